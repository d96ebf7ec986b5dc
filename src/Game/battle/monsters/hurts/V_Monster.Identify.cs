/*
 * Works out who has dealt a hit and with how much damage. Identify tries a bullet first, then a
 * skill's box, then a damage given by the caller, and last a blow of the striker's weapon. Weigh
 * asks DamageUtil for the fighter's damage, while Deliver also applies the box's buffs and side
 * effects. A null anywhere means that hurtNow stops.
 */
namespace EmberWilds;

public partial class V_Monster
{
    /// <summary>How much of its damage the one bullet that counts of each of the mech's salvos does to the boss of a chapter.</summary>
    private const float SalvoShare = 0.1f;

    /// <summary>Describes the hit that a contact makes; null when the contact does no damage.</summary>
    private MonsterHit? Identify(
        SceneObject source,
        DamageObj? given,
        bool staggers,
        V_Bullet? bullet,
        boss_skill_one_ball? skill
    )
    {
        if (bullet != null)
        {
            // A beam never staggers, whatever the caller asks for.
            bool isBeam = bullet.bullet_type == BulletKind.Beam;
            int shooter = bullet.Shooter;
            return Weigh(shooter, bullet) is { } shot
                ? new(source, HitWay.Shot, shooter, shot, Staggers: staggers && !isBeam, bullet)
                : null;
        }
        if (skill != null && source.Tag == MonsterHit.SkillTag)
            return Deliver(skill);
        // A given damage is put down to the player, whatever the source is.
        if (given != null)
            return new(source, HitWay.SkillOrEffect, FighterId.Player, Copy(given), staggers);
        int striker = CasterOf(skill);
        return Weigh(striker, bullet: null) is { } blow
            ? new(source, HitWay.Blow, striker, blow, staggers)
            : null;
    }

    private MonsterHit? Deliver(boss_skill_one_ball skill)
    {
        int caster = CasterOf(skill);
        // These buffs come before the check for BuffsOnly, so a box of that type still gives them;
        // sendBuff comes after it and needs a hit with damage.
        if (skill.Damage != null)
        {
            foreach (var buff in skill.Buffs)
                Afflict(buff.Key, buff.Seconds, blow: buff.ValueFromSource);
        }
        // The box may touch several monsters, and hurtNow and Strike change the damage, so each
        // hit gets a copy.
        var damage = skill.Damage is { } carried ? Copy(carried) : Weigh(caster, bullet: null);
        if (damage is null or { damageType: HitKind.BuffsOnly })
            return null;
        if (skill.sendBuff.Length > 0)
            Afflict(skill.sendBuff, seconds: skill.BuffSeconds);
        // Read before Strike, which may return the box to the pool.
        int id = skill.HitBoxKind;
        if (!SkillBoxHits.Strike(this, skill, damage))
            return null;
        return new(skill.Object, HitWay.SkillOrEffect, caster, damage, AllyBox.Staggers(id), HitBoxKind: id);
    }

    /// <summary>Works out the damage of a hit.</summary>
    private DamageObj? Weigh(int fighter, V_Bullet? bullet)
    {
        if (fighter == FighterId.Player)
        {
            var damage = DamageUtil.clacPlayerAtkMonster(this, bullet, bullet?.atkRate ?? 1);
            // Makes up for TakeBullet, which lets one bullet of a salvo count: 1000 with
            // MoreBullets at 2 gives 1000 * 0.1 * 3 = 300.
            if (bullet is { Salvo: > 0 } && IsBossOfChapter)
                damage.damage = (long)(damage.damage * SalvoShare * (1 + Registry.Player.Mech.MoreBullets));
            return damage;
        }
        // A follower without stats does no damage, and neither does another player who isn't
        // there.
        if (Fighters.IsFollower(fighter))
            return Fighters.FollowerStats(fighter) is { } stats
                ? DamageUtil.clacFollowerAtkMonster(this, bullet, stats)
                : null;
        return Registry.OtherPlayer == null
            ? null
            : DamageUtil.clacOtherPlayerAtkMonster(this, isShoot: bullet != null);
    }

    /// <summary>
    /// No box, or a caster not listed here, counts as the player.
    /// </summary>
    private static int CasterOf(boss_skill_one_ball? skill) =>
        skill?.Caster is FighterId.Follower or FighterId.SecondFollower or FighterId.OtherPlayer
            ? skill.Caster
            : FighterId.Player;

    private static DamageObj Copy(DamageObj damage) =>
        new(damage.damageType, damage.damage, damage.LeastShareOfPlayersHealth);
}
