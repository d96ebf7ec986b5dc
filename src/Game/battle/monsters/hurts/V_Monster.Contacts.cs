namespace EmberWilds;

// What touches it, and what hit that is
public partial class V_Monster
{
    private const float SparedByOwnBlastSeconds = 0.2f;

    /// <summary>It has been hit in this fixed step. What else touches it hits it in the next one.</summary>
    public bool triggerBugFix;

    /// <inheritdoc cref="triggerBugFix"/>
    public ref bool IsHitThisStep => ref triggerBugFix;

    /// <summary>Game time; see <see cref="isByNormalShooting"/>.</summary>
    private float _sparedByBlastUntil;

    /// <summary>A revolver's bullet has just hit it, whose blast is only for its neighbours.</summary>
    public bool isByNormalShooting => Clock.Now < _sparedByBlastUntil;

    /// <summary>A bullet that doesn't pierce ends in the monster; a revolver's bursts there.</summary>
    /// <param name="blastHurtsOthers">The blast is a skill of the player that spares this monster.</param>
    public void Spend(V_Bullet bullet, bool blastHurtsOthers)
    {
        if (bullet.isHit || bullet.bullet_type is not (BulletKind.Ordinary or BulletKind.OfRevolver))
            return;
        bullet.isHit = true;
        if (bullet.bullet_type == BulletKind.OfRevolver)
            BlastAt(bullet.Position, blastHurtsOthers);
        bullet.destroySelf();
    }

    private void BlastAt(Vector2 place, bool hurtsOthers)
    {
        if (!hurtsOthers)
        {
            Bursts.Play(Registry.RevolverBlast, place);
            return;
        }
        Bursts.PlayRevolverBlast(place);
        _sparedByBlastUntil = Clock.Now + SparedByOwnBlastSeconds;
    }

    protected override void FixedUpdate() => IsHitThisStep = false;

    protected override void OnTriggerEnter(Collider mine, Collider other)
    {
        if (isDead || (mine != hurtBox && mine != footBox))
            return;
        var source = other.Object;
        if (source.Tag == MonsterHit.BulletTag)
        {
            if (mine == hurtBox && source.Find<V_Bullet>() is { } bullet)
                TakeBullet(bullet, other);
        }
        else if (source.Find<boss_skill_one_ball>() is { } skill)
            TakeBox(skill, mine, other);
    }

    private void TakeBullet(V_Bullet bullet, Collider touched)
    {
        // all shots of a volley count, though they arrive together
        if (IsHitThisStep && !V_Player.IsInModeWithRunBuffs)
        {
            World.Contacts.TellAgain(hurtBox, touched);
            return;
        }
        IsHitThisStep = true;
        hurtNow(bullet.Object, knownDamage: null, withoutStagger: false, bullet);
        Spend(bullet, blastHurtsOthers: true);
    }

    private void TakeBox(boss_skill_one_ball skill, Collider mine, Collider touched)
    {
        if (skill.HitBoxKind == AllyBox.Smoke)
        {
            SmokeClouds++;
            return;
        }
        if (mine != hurtBox || AllyBox.IsLaidMine(skill.HitBoxKind))
            return;
        if (IsHitThisStep)
        {
            World.Contacts.TellAgain(mine, touched);
            return;
        }
        IsHitThisStep = true;
        hurtNow(
            skill.Object,
            knownDamage: null,
            withoutStagger: false,
            bullet: null,
            showsNumberOnGuard: false,
            skill
        );
    }

    /// <summary>Null when the contact does no damage.</summary>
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
            bool isBeam = bullet.bullet_type == BulletKind.Beam;
            int shooter = bullet.Shooter;
            return Weigh(shooter, bullet) is { } shot
                ? new(source, HitWay.Shot, shooter, shot, Staggers: staggers && !isBeam, bullet)
                : null;
        }
        if (skill != null && source.Tag == MonsterHit.SkillTag)
            return Deliver(skill);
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
        if (skill.Damage != null)
        {
            foreach (var buff in skill.Buffs)
                Afflict(buff.Key, buff.Seconds, blow: buff.ValueFromSource);
        }
        var damage = skill.Damage is { } carried ? Copy(carried) : Weigh(caster, bullet: null);
        if (damage is null or { damageType: HitKind.BuffsOnly })
            return null;
        if (skill.sendBuff.Length > 0)
            Afflict(skill.sendBuff, seconds: skill.BuffSeconds);
        int id = skill.HitBoxKind;
        if (!SkillBoxHits.Strike(this, skill, damage))
            return null;
        return new(skill.Object, HitWay.SkillOrEffect, caster, damage, AllyBox.Staggers(id), HitBoxKind: id);
    }

    /// <summary>What a fighter's weapon does to it. Null when he has left since he struck.</summary>
    private DamageObj? Weigh(int fighter, V_Bullet? bullet)
    {
        if (fighter == FighterId.Player)
            return DamageUtil.clacPlayerAtkMonster(this, bullet, bullet?.atkRate ?? 1);
        if (Fighters.IsFollower(fighter))
            return Fighters.FollowerStats(fighter) is { } stats
                ? DamageUtil.clacFollowerAtkMonster(this, bullet, stats)
                : null;
        return Registry.OtherPlayer == null
            ? null
            : DamageUtil.clacOtherPlayerAtkMonster(this, isShoot: bullet != null);
    }

    private static int CasterOf(boss_skill_one_ball? skill) =>
        skill?.Caster is FighterId.Follower or FighterId.SecondFollower or FighterId.OtherPlayer
            ? skill.Caster
            : FighterId.Player;

    private static DamageObj Copy(DamageObj damage) =>
        new(damage.damageType, damage.damage, damage.LeastShareOfPlayersHealth);
}
