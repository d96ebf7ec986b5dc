/*
 * Works out the damage that the player and allies do to destructible props, and that of their
 * skills. Props neither dodge nor have defence here, so a hit is the raised attack, a critical
 * roll and a bonus against props. Effects that wreck a prop outright replace that result. Skills
 * are a plain share of the attack, without a critical roll.
 */
namespace EmberWilds;

public static partial class DamageUtil
{
    /// <summary>
    /// Three times the full health, so it exceeds what any prop can have left: 100 gives 300.
    /// </summary>
    private static long Ruin(DestroyObj prop) => 3 * prop.maxHp;

    public static DamageObj clacPlayerAtkDestroy(DestroyObj destroyObj, bool isShot)
    {
        var player = Registry.Player;
        long damage = Raise(player.Attack, BuffOf(player.Buffs, BuffKind.AttackUp));
        damage = Raise(damage, MechBonus(player, isShot));
        damage = Math.Max(0, VarySlightly(damage));
        int kind = HitKind.Plain;
        // Uses the same stored second chance as hits on monsters, so hitting a prop can spend or
        // earn it.
        if (RollCritical(player, player.curCrticalRate, out bool isSecondChance))
            (damage, kind) = (
                RaiseCritical(player, damage, bonusOfWings: 0, isSecondChance),
                HitKind.Critical
            );
        damage = Raise(damage, player.curUpToDestroyDamageRate);
        // With this skin each hit wrecks the prop, whatever the affix roll says.
        if (
            Util.RollAffix(SuperAffix.Wrecker, Util.AllThatHeCarries) != null
            || player.ChosenSkin == HeroSkin.Lamplight
        )
            (damage, kind) = (Ruin(destroyObj), HitKind.ByAffix);
        // Stands last so that driving also overrides the kind that the affix set.
        if (Registry.IsDriving)
            (damage, kind) = (Ruin(destroyObj), HitKind.Plain);
        return new DamageObj(kind, damage);
    }

    public static DamageObj clacFollowerAtkDestroy(
        DestroyObj destroyObj,
        V_Bullet? shot,
        FollowerFightObj followerFightObj
    )
    {
        long damage = AllyOnProp(followerFightObj, shot, out bool isCritical);
        // Returns before the buff, so a critical hit that also wrecks the prop brings the follower
        // none.
        if (Util.RollFollowersAffix(SuperAffix.Wrecker, followerFightObj) != null)
            return new DamageObj(HitKind.ByAffix, Ruin(destroyObj));
        if (isCritical)
            GiveCriticalBuff(followerFightObj);
        return new DamageObj(isCritical ? HitKind.Critical : HitKind.Plain, damage);
    }

    public static DamageObj clacOtherPlayerAtkDestroy(DestroyObj destroyObj, V_Bullet? bullet = null)
    {
        long damage = AllyOnProp(Registry.OtherPlayer!, shot: null, out bool isCritical);
        return new DamageObj(isCritical ? HitKind.Critical : HitKind.Plain, damage);
    }

    /// <summary>
    /// The floor of 0 precedes the critical roll, and the bonus against props comes last, so it
    /// raises critical damage too.
    /// </summary>
    private static long AllyOnProp(Companion ally, V_Bullet? shot, out bool isCritical)
    {
        long damage = Math.Max(0, VarySlightly(Raise(ally.curAtk, BuffOf(ally.Buffs, BuffKind.AttackUp))));
        isCritical = TryCritical(ally, shot, resistance: 0, ref damage);
        return Raise(damage, ally.curUpToDestroyDamageRate);
    }

    /// <summary>
    /// Only the hero's skill varies slightly: a share of 1.5 of an attack of 200 varies around 300,
    /// while an ally's stays at 300.
    /// </summary>
    public static DamageObj clacPlayerSkill(float shareOfAttack) =>
        new(
            HitKind.Skill,
            Math.Max(0, VarySlightly(RoundUp.LongShare(shareOfAttack, Registry.Player.Attack)))
        );

    public static DamageObj DamageOfHeroSkill(float shareOfAttack) => clacPlayerSkill(shareOfAttack);

    public static DamageObj clacFollowerSkill(float shareOfAttack, FollowerFightObj follower) =>
        new(HitKind.Skill, RoundUp.LongShare(shareOfAttack, follower.curAtk));

    public static DamageObj clacOtherPlayerSkill(float shareOfAttack) =>
        new(HitKind.Skill, RoundUp.LongShare(shareOfAttack, Registry.OtherPlayer!.curAtk));
}
