/*
 * Sets off the side effects of a hit in four stages, meant to be called in this order: OnContact
 * when the damage is known, OnLanded if the hit neither missed nor met a guard, OnSettled after
 * health or shield has changed, and OnReeled after the stagger. Effects reach the monster mostly
 * through Afflict, and the player through HealPlayer, which KillRewards uses too.
 */
namespace EmberWilds;

/// <summary>What a hit on a monster sets off besides its damage, such as bleeding, healing or rage.</summary>
public static class HitProcs
{
    private const float AxeWoundSeconds = 4,
        ArrowFreezeSeconds = 1,
        CriticalStunSeconds = 2,
        SecondHitSeconds = 0.12f,
        AirCannonFreezePercent = 4;

    /// <summary>
    /// Gives 0 when nothing is in hand.
    /// </summary>
    public static int FamilyInHand => Registry.Player.Weapons.InHand?.Record.sub_type ?? 0;

    /// <summary>Does nothing after the player's death, when his last shots still hit.</summary>
    public static void HealPlayer(float share)
    {
        // The share is a fraction, while the effect takes a percentage: 0.05 is passed on as 5.
        if (!Registry.IsPlayerDead)
            Registry.Player.ApplyEffect(ItemEffect.Heal, share * 100, withoutHealBonus: true);
    }

    /// <summary>Applies effects as soon as the damage is known, even if the hit then misses or meets a guard.</summary>
    public static void OnContact(V_Monster monster, in MonsterHit hit)
    {
        if (!hit.CountsAsOwnWeapon)
            return;
        var talents = Registry.Player.Talents;
        if (!Registry.IsInSurvival && IsRealCritical(hit) && Happens(talents.crticalHeal_adRate))
            HealPlayer(talents.crticalHeal_hpRate);
        if (!V_Player.IsInModeWithRunBuffs)
            return;
        if (Registry.Player.RunBuffs.HasBleedingArrows)
            monster.Afflict(BuffKey.MonsterBleeding, blow: hit.Damage.damage);
        if (Registry.Player.RunBuffs.ice_arrow)
            monster.FreezeByRunBuff(ArrowFreezeSeconds);
    }

    /// <summary>Applies the effects of a weapon's hit that has neither missed nor met a guard.</summary>
    public static void OnLanded(V_Monster monster, in MonsterHit hit)
    {
        if (hit.Way == HitWay.SkillOrEffect)
            return;
        // A shot of the player's rolls only with its main bullet, so that several bullets of one
        // shot don't each get a roll. Blows, which have no bullet, and hits by others roll each
        // time.
        if (!hit.IsByPlayer || hit.Bullet is null or { IsMainShot: true })
            RollProcsOf(hit.Attacker, monster);
        // The bullet itself, not hit.Way, tells a shot from a blow here.
        if (hit.Bullet is { } bullet)
            OnShot(monster, hit, bullet);
        else
            OnBlow(monster, hit);
    }

    private static void OnBlow(V_Monster monster, in MonsterHit hit)
    {
        if (hit.IsByPlayer && FamilyInHand == WeaponFamily.Axe)
            monster.Afflict(BuffKey.MonsterBleeding, AxeWoundSeconds, blow: hit.Damage.damage);
        Audio_Util.PlayUnlessHeard("monster_hurt_near_normal", monster.Object);
    }

    private static void OnShot(V_Monster monster, in MonsterHit hit, V_Bullet bullet)
    {
        if (hit.IsByPlayer)
            OnOwnShot(monster, bullet);
        else if (Fighters.IsFollower(hit.Attacker) && bullet.IsIceBolt)
            monster.Afflict(BuffKey.Freeze, ArrowFreezeSeconds);
        Audio_Util.PlayUnlessHeard("monster_hurt_gun_normal", monster.Object);
    }

    /// <summary>Applies effects after the hit has changed the monster's health or shield.</summary>
    public static void OnSettled(V_Monster monster, in MonsterHit hit)
    {
        // A hit that did no damage gives no rage.
        if (hit.CountsAsOwnWeapon && !hit.IsByBystander && hit.Damage.damage > 0)
            Registry.Hero.ChangeRageForHit(RageGain.Monster, hit.Damage.damageType);
        // The second strike repeats the type and amount of the first, in a new object, 0.12
        // seconds later.
        if (hit.CountsAsOwnWeapon && hit.HasTalents && Happens(Registry.Player.Talents.SecondStrikeChance))
            HitAgain(monster, new DamageObj(hit.Damage.damageType, hit.Damage.damage));
        // An attacker without follower stats or buffs leaves here, so the sure stun and freeze
        // below come only from followers that carry those buffs.
        if (Fighters.FollowerStats(hit.Attacker)?.Buffs is not { } buffs)
            return;
        if (buffs.getOneBuff(BuffKind.SureStun) != null)
            monster.Afflict(BuffKey.Stun);
        if (buffs.getOneBuff(BuffKind.SureFreeze) != null)
            monster.Afflict(BuffKey.Freeze);
    }

    /// <summary>Applies effects after the monster has staggered, so that it is stunned in that pose.</summary>
    public static void OnReeled(V_Monster monster, in MonsterHit hit)
    {
        if (hit.HasTalents && IsRealCritical(hit) && Happens(Registry.Player.Talents.crticalStop2sRate))
            monster.Afflict(BuffKey.Stun, CriticalStunSeconds);
    }

    private static void OnOwnShot(V_Monster monster, V_Bullet bullet)
    {
        // At most one of these branches runs for a hit. The mark is cleared as it is used, so only
        // the first monster is weakened, and the next one hit by the same bullet gets the branch
        // of the bullet's kind.
        if (bullet.WeakensFirstMonster)
        {
            bullet.WeakensFirstMonster = false;
            monster.Afflict(BuffKey.AttackDown);
        }
        else if (bullet.bullet_type == BulletKind.OfMech)
        {
            // Reads the bullet's position, so it has to come before destroySelf.
            Bursts.Play(Registry.Hero.MechShotBurst, bullet.Position);
            bullet.destroySelf();
        }
        else if (bullet.bullet_type == BulletKind.OfAirCannon)
        {
            if (monster.World.Chance.Percent(AirCannonFreezePercent))
                monster.Afflict(BuffKey.Freeze);
            bullet.destroySelf();
        }
        else if (bullet.IsIceBolt)
            monster.Afflict(BuffKey.Freeze, ArrowFreezeSeconds);
    }

    private static void RollProcsOf(int attacker, V_Monster monster)
    {
        // An attacker who is neither the player nor a follower is taken to be the other player,
        // and nothing is rolled if that actor doesn't exist.
        if (attacker == FighterId.Player)
            Registry.Hero.RollProcs(monster.Middle.Position, monster);
        else if (Fighters.IsFollower(attacker))
            Fighters.Follower(attacker)?.RollProcs(monster.Middle.Position, monster);
        else if (Registry.OtherPlayerActor is { Exists: true } other)
            other.RollProcs(monster.Middle.Position, monster);
    }

    private static void HitAgain(V_Monster monster, DamageObj damage) =>
        monster.After(
            SecondHitSeconds,
            () =>
            {
                // The monster may have been switched off during the delay, and then the second
                // strike is dropped.
                if (monster.IsSwitchedOn)
                    monster.hurtNow(Registry.Hero.Object, damage, withoutStagger: true);
            }
        );

    /// <summary>
    /// A critical hit whose damage came to 0 doesn't count, so it neither heals nor stuns.
    /// </summary>
    private static bool IsRealCritical(in MonsterHit hit) => hit.IsCritical && hit.Damage.damage != 0;

    /// <summary>
    /// A rate of 0 returns without drawing a random number. With a rate of 0.25, a draw of 0.1
    /// succeeds and one of 0.25 fails.
    /// </summary>
    private static bool Happens(float rate) => rate != 0 && World.Current.Chance.Next() < rate;
}
