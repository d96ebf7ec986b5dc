/*
 * Takes a hit on a monster from its description to its end. hurtNow gets the hit from Identify,
 * settles misses and guards, lands it on the shield or the health, shows the reaction and kills
 * last, with calls to HitProcs in between. The hit holds one DamageObj that these steps change in
 * place, so each sees what the earlier ones made of it, and their order matters.
 */
namespace EmberWilds;

public partial class V_Monster
{
    private const float RunFreezeRestSeconds = 4,
        InTenThousands = 0.0001f;

    private float _runFreezeRestsUntil;

    /// <summary>Whether the monster is the world boss or a guild's boss.</summary>
    public bool IsUndying => Kind is Monster_All_Pb.world_boss_1 or Monster_All_Pb.guild_boss_1;

    /// <param name="knownDamage">The damage, if it is known already; null lets the attacker's weapon decide.</param>
    public void hurtNow(
        SceneObject attacker,
        DamageObj? knownDamage,
        bool withoutStagger,
        V_Bullet? bullet = null,
        bool showsNumberOnGuard = false,
        boss_skill_one_ball? skill = null
    )
    {
        if (isDead || Stats == null)
            return;
        // Even when this gives null, a skill's box may already have put its buffs on the monster.
        if (Identify(attacker, knownDamage, staggers: !withoutStagger, bullet, skill) is not { } hit)
            return;
        HitProcs.OnContact(this, hit);
        HitFeel.Spark(this, hit);

        var damage = hit.Damage;
        // Changes hit.Damage too, since it is the same object. A jump goes before a guard.
        if (isJumping)
            damage.damageType = HitKind.Miss;
        else if (IsInvulnerable && !showsNumberOnGuard)
            (damage.damageType, damage.damage) = (HitKind.BlockedByMonster, 0);
        // An invulnerable monster takes no damage even with showsNumberOnGuard, which only keeps
        // the number from becoming 0.
        bool lands = damage.damageType != HitKind.Miss && !IsInvulnerable;
        if (lands)
            Land(hit);
        HitProcs.OnSettled(this, hit);

        if (lands)
            hurtBack(hit);
        else
            NumberUtil.showDamage(hit.Origin, damage, Middle.Position);
        if (IsInvulnerable)
            HitFeel.Clang(this, hit);
        // Relies on HitHealth having marked the damage as Resisted.
        SplitIfSpared(damage);
        HitProcs.OnReeled(this, hit);
        // Death waits until here, so the last hit still shows its number and reaches all the
        // HitProcs calls.
        if (isDead)
            Kill(hit);
    }

    /// <summary>Shows the hit's number, and lets the monster flash, stagger or give way.</summary>
    public void hurtBack(in MonsterHit hit)
    {
        HitFeel.Shake(hit);
        HitFeel.HoldPictures(this, hit);
        if (hit.Staggers && CanStagger)
        {
            Stagger();
            KnockBackFrom(hit.Origin);
        }
        else
            Nudge(hit);
        if (Registry.ShowsEffects && hit.Damage.damage != 0)
            Flash();
        NumberUtil.showDamage(hit.Origin, hit.Damage, Middle.Position, isByAlly: !hit.IsByPlayer);
        // Hits of the other player aren't added to this account's total.
        if (Kind == Monster_All_Pb.world_boss_1 && hit.Attacker != FighterId.OtherPlayer)
            CountForWorldBoss(hit.Damage);
    }

    private static void CountForWorldBoss(DamageObj damage)
    {
        // A hit of 25,000 adds 2.5.
        Registry.Account.WorldBossDamageInTenThousands += damage.damage * InTenThousands;
        SaveUtil.saveWorldBossInfo();
    }

    private void Flash()
    {
        if (_bossPresence != null)
            _bossPresence.Flash();
        else
            Util.setHurtColor(Figure, initColor);
    }

    /// <summary>Freezes the monster by an ice arrow, but not again for a while.</summary>
    public void FreezeByRunBuff(float seconds)
    {
        if (Clock.Now < _runFreezeRestsUntil)
            return;
        // The rest runs from the start of the freeze, so a freeze of 3 s leaves 1 s before the
        // next can begin.
        _runFreezeRestsUntil = Clock.Now + RunFreezeRestSeconds;
        Afflict(BuffKey.Freeze, seconds);
    }

    private void ResetHurts()
    {
        IsShieldUp = IsHitThisStep = _isSplitting = false;
        _runFreezeRestsUntil = _sparedByBlastUntil = _steadyUntil = _staggerEnds = 0;
        TimesGuarded = MinesLaid = 0;
        // 1 means that the monster hasn't split yet, which LivesToSplit and checkFenLie rely on.
        NextSplit = 1;
        defHurtBox?.Active = false;
    }

    private void Land(in MonsterHit hit)
    {
        HitProcs.OnLanded(this, hit);
        if (IsShieldUp)
            HitShield(hit);
        else
            HitHealth(hit);
    }

    private void HitHealth(in MonsterHit hit)
    {
        var damage = hit.Damage;
        bool isFromWithin = hit.Source == Object; // such as poison
        EventSounds.playMonsterHurtAudio(Kind, Object, isFromWithin ? null : hit.Source);
        // A deadly hit is cut to one point while the monster still has its split to come: 500
        // against 300 health takes 1. SplitIfSpared then makes it split.
        if (LivesToSplit && damage.damage >= Stats.curHp)
            (damage.damageType, damage.damage) = (HitKind.Resisted, 1);
        if (Registry.IsInMechBattle)
            MeetDarkDefence(damage);
        // An undying boss keeps its health; its hits only count through the numbers and totals.
        long left = IsUndying ? Stats.curHp : Stats.changeHp(-damage.damage, damage.damageType);
        if (left < 1)
            isDead = true;
        else if (Stats.checkInBlockStep() != MonsterObj.NoBlockStep) // checkInBlockStep reports each shield only once, so nothing else may call it in a fight
            RaiseShield();
        ShowHealth();
    }

    /// <summary>
    /// Takes the defence's share off the damage in place but leaves at least 1: a rate of 0.25
    /// turns 100 into 75, and a rate of 1 leaves 1 and shows the hint.
    /// </summary>
    private static void MeetDarkDefence(DamageObj damage)
    {
        float rate = Registry.MechBattleMonsterDefenceBonus;
        if (rate <= 0)
            return;
        damage.damage -= RoundUp.LongShare(rate, damage.damage);
        if (damage.damage > 0)
            return;
        damage.damage = 1;
        Toast("无法攻破敌人暗属性防御", seconds: 1);
    }

    private static void Toast(string text, float seconds = 2) =>
        Registry.Hud?.ShowHint(LangUtil.getStr(text), seconds);
}
