/*
 * Decides whether a buff takes hold of a fighter, and keeps stats and display in step with the
 * fighter's list of buffs. Land rolls for a miss, plays the sound, checks resistance and immunity,
 * and only then adds the buff. End removes it again. Both recompute the stats after the list has
 * changed, and only for gains.
 */
namespace EmberWilds;

public interface IBuffTarget
{
    BuffListObj Buffs { get; }

    /// <summary>The fighter's <see cref="FighterId"/>.</summary>
    int OwnFighterId { get; }

    bool IsImmune(int buffKind);

    /// <summary>
    /// Null if the buff makes no sound on this fighter.
    /// </summary>
    string? SoundOf(int buffKind);

    void ShowBuff(int buffKind);

    bool GlowsAsGain(int buffKind);
    void ShowGain();
    void ComputeStats();
}

public static class BuffLanding
{
    /// <summary>Whether every fighter who gets a buff of this kind glows. Some fighters glow for other kinds, too.</summary>
    public static bool GlowsOnEverybody(int buffKind) =>
        buffKind
            is BuffKind.AttackSpeedUp
                or BuffKind.AttackUp
                or BuffKind.DefenceUp
                or BuffKind.HitRateUp
                or BuffKind.MoveSpeedUp
                or BuffKind.Invincible
                or BuffKind.DodgeUp
                or BuffKind.Regeneration
                or BuffKind.CriticalUp
                or BuffKind.BlockUp
                or BuffKind.HealthUp;

    /// <summary>
    /// With <paramref name="alwaysLands"/>, only the fighter's resistance or immunity can stop the buff.
    /// </summary>
    public static void Land<T>(T fighter, BuffObj buff, bool alwaysLands)
        where T : FighterStats, IBuffTarget
    {
        int subType = buff.Record.sub_type;
        // Only these three kinds can miss here, when the roll exceeds value1. A miss ends
        // silently, without sound or number.
        if (
            !alwaysLands
            && subType is BuffKind.Freeze or BuffKind.Stun or BuffKind.Web
            && World.Current.Chance.Next() > buff.Record.value1
        )
            return;
        // Played before resistance is checked, so a resisted buff is heard too.
        if (fighter.SoundOf(subType) is { } sound)
            Audio_Util.Play(sound);
        // The chance is rolled first, so even an immune fighter uses up a random number if the
        // kind has a resistance rate.
        if (ResistsByChance(fighter, subType) || fighter.IsImmune(subType))
        {
            Announce.To(() =>
                NumberUtil.showPlayerDamage(new DamageObj(HitKind.Resisted, damage: 0), fighter.OwnFighterId)
            );
            return;
        }
        // The result only decides about ShowBuff. Stats and glow follow even when addBuff returns
        // false.
        bool isNew = fighter.Buffs.addBuff(buff);
        if (buff.Record.main_type == BuffNature.Gain)
            fighter.ComputeStats();
        if (isNew)
            fighter.ShowBuff(subType);
        if (fighter.GlowsAsGain(subType))
            fighter.ShowGain();
    }

    public static void End<T>(T fighter, BuffObj buff)
        where T : IBuffTarget
    {
        // The buff has to leave the list before ComputeStats runs, or the stats could still
        // include it.
        fighter.Buffs.delBuff(buff);
        if (buff.Record.main_type == BuffNature.Gain)
            fighter.ComputeStats();
    }

    /// <summary>Rolls whether the fighter resists the buff.</summary>
    private static bool ResistsByChance(FighterStats fighter, int buffKind) =>
        buffKind switch
        {
            BuffKind.Poison or BuffKind.Burn => Rolls(fighter.ChanceToResistPoisonAndBurn),
            BuffKind.Slow => Rolls(fighter.curMissMoveSlowRate),
            BuffKind.Freeze or BuffKind.ShortFreeze => Rolls(fighter.curMissFreezeRate),
            BuffKind.Stun => Rolls(fighter.curMissDizzyRate),
            _ => false,
        };

    /// <summary>
    /// A roll equal to the rate doesn't resist: at a rate of 0.3, a roll of 0.29 resists and 0.3
    /// does not.
    /// </summary>
    private static bool Rolls(float rate) => World.Current.Chance.Next() < rate;

    public static string? HarmSound(int buffKind) =>
        buffKind switch
        {
            BuffKind.Poison => "ice_ball",
            BuffKind.Burn => "buff_burn",
            BuffKind.Slow or BuffKind.Stun => "black3_boom",
            BuffKind.Freeze => "ice_boom",
            BuffKind.Web => "buff_web",
            _ => null,
        };
}
