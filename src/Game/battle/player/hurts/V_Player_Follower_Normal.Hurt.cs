namespace EmberWilds;

// Works out what each hit does to a fighter of the player's side. All hits go through the method hurt
public partial class V_Player_Follower_Normal
{
    private const float ShareWithoutAttacker = 0.1f;

    /// <summary>
    /// Whether nothing can hurt the fighters now. Nobody may die behind the loading screen, which would then never
    /// disappear.
    /// </summary>
    private bool IsOutOfReach =>
        Registry.IsPlayerDead
        || Registry.IsMapChanging
        || Registry.Hud is { LoadingScreen.Active: true }
        || Registry.IsChapterWonOrBossEntering
        || AsFollower is { isDead: true }
        || AsOtherPlayer is { isDead: true };

    /// <summary>Whether no enemy is left on the map of a mode's fight.</summary>
    private static bool IsFightWon =>
        MapId.IsModeFight(Registry.Player.getCurMapId())
        && Registry.Monsters.TrueForAll(static enemy => enemy.isDead);

    private static bool IsSpared(int hurtType) =>
        Registry.InControl == Guide.Scene && hurtType != HurtType.TimeIsUp;

    /// <summary>The share of each hurt that reaches a fighter in the secret realm; null outside the realm.</summary>
    private static float? ShareInSecretRealm =>
        Registry.IsBreakingUpMeeting ? Consts.const_MiJing_A_damage_down_rate
        : Registry.IsInHeadquarters ? Consts.const_MiJing_B_damage_down_rate
        : null;

    /// <param name="hurtType">The <see cref="HurtType"/>.</param>
    /// <param name="damageDone">The damage of the attack, if it is known.</param>
    public void hurt(SceneObject? attacker, int hurtType, DamageObj? damageDone = null)
    {
        if (IsOutOfReach || IsSpared(hurtType) || (HurtType.IsOfEnemies(hurtType) && IsFightWon))
            return;
        DamageObj damage;
        if (hurtType is not (HurtType.Monster or HurtType.IceBullet or HurtType.FireBullet))
            Suffer(hurtType, damage = CopyOf(damageDone));
        else if (attacker?.Find<V_Monster>() is not { Stats: not null } monster)
            damage = new DamageObj(HitKind.Plain, (long)(ShareWithoutAttacker * Registry.Player.maxHp));
        else if (hurtType == HurtType.Monster)
            damage = TakeBlow(monster, damageDone == null ? null : CopyOf(damageDone));
        else
            damage = TakeElement(monster, hurtType);

        Protect(hurtType, damage);
        if (damage.damageType is not (HitKind.Miss or HitKind.BlockedByPlayersSide or HitKind.Absorbed))
        {
            LoseHealth(hurtType, damage);
            if (IsHero && HurtType.IsStrike(hurtType))
                Announce.To(static () => Registry.Hud?.CloseWindowsWhenStruck());
        }
        if (!IsTutorialPractice)
            NumberUtil.showPlayerDamage(damage, Companion?.OwnFighterId ?? FighterId.Player);
    }

    private static DamageObj CopyOf(DamageObj? damage) =>
        new(damage?.damageType ?? HitKind.Plain, damage?.damage ?? 0, damage?.LeastShareOfPlayersHealth ?? 0);

    /// <summary>Applies a hurt whose damage doesn't come from a monster's values.</summary>
    private void Suffer(int hurtType, DamageObj damage)
    {
        if (IsHero)
            SufferAsHero(hurtType, damage);
        if (hurtType == HurtType.PoisonFloor)
            Bursts.Play(posionDeBuffBoomPb, Feet.Position);
        if (Hazards.Status(hurtType, IsHero) is var (key, isSure))
            addBuff(
                new BuffObj(
                    key,
                    BuffObj.SecondsOfRecord,
                    valueFromSource: key is BuffKey.Poison or BuffKey.Burn ? damage.damage : 0
                ),
                isSure
            );
    }

    private void SufferAsHero(int hurtType, DamageObj damage)
    {
        if (
            Hazards.LossBy(
                hurtType,
                Registry.Player.Health,
                Registry.Player.maxHp,
                Registry.Player.getCurDifficult(),
                ShareInSecretRealm
            ) is
            { } toll
        )
            (damage.damageType, damage.damage) = toll;
        else if (hurtType == HurtType.RescuePoisonFog)
            (damage.damageType, damage.damage) = (
                HitKind.Skill,
                (long)(Math.Max(0, RescueThreat(kitAgainstIt: KitKind.Giant)) * Registry.Player.maxHp)
            );
        if (Hazards.Shake(hurtType) is var (preset, count))
            Util.shakeCamera(preset, jolts: count);
        if (hurtType == HurtType.PoisonFog)
            openPosionBuffBoomEffect();
    }
}
