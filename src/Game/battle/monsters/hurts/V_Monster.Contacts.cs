namespace EmberWilds;

public partial class V_Monster
{
    /// <summary>Whether the monster has been hit in the present time step of 0.02 s.</summary>
    public bool triggerBugFix;
    public ref bool IsHitThisStep => ref triggerBugFix;

    /// <summary>How much of its damage the one bullet that counts of each of the mech's salvos does to the boss of a chapter.</summary>
    private const float SalvoShare = 0.1f;

    private int _lastSalvo;

    private bool IsBossOfChapter => isBigBoss() && Registry.IsInChapter;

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
        if (bullet.Salvo != 0 && bullet.Salvo == _lastSalvo && IsBossOfChapter)
        {
            bullet.destroySelf(); // only one bullet of a salvo hurts the boss of a chapter, or he would fall in a few seconds
            return;
        }
        if (IsHitThisStep && !V_Player.IsInModeWithRunBuffs)
        {
            World.Contacts.TellAgain(hurtBox, touched);
            return;
        }
        IsHitThisStep = true;
        if (bullet.Salvo != 0)
            _lastSalvo = bullet.Salvo;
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

    /// <summary>Works out the damage of a hit.</summary>
    private DamageObj? Weigh(int fighter, V_Bullet? bullet)
    {
        if (fighter == FighterId.Player)
        {
            var damage = DamageUtil.clacPlayerAtkMonster(this, bullet, bullet?.atkRate ?? 1);
            if (bullet is { Salvo: > 0 } && IsBossOfChapter)
                damage.damage = (long)(damage.damage * SalvoShare * (1 + Registry.Player.Mech.MoreBullets));
            return damage;
        }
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
