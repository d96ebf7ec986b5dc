namespace EmberWilds;

/// <summary>
/// The costs of a follower's upgrades and breakthroughs, and the values that the hero inherits from the follower.
/// </summary>
public static class FollowerBreak
{
    /// <summary>
    /// Each time the follower gains this much experience, his own values rise by
    /// <see cref="Consts.const_f_fight_break_sub_level_up_rate"/>.
    /// </summary>
    private const int ExpOfARise = 10;

    /// <summary>The button to a follower's upgrades appears this many levels before it works.</summary>
    public const int ShownEarly = 5;

    /// <summary>How many upgrades the player must be able to pay before the button gets a dot.</summary>
    private const int PressesForDot = 3;

    public static FFightBreakObj Of(bool isSecond) => Registry.Player.FollowerBreaks.getBreakObj(isSecond);

    public static Need Cost(FFightBreakObj state) =>
        state.NeedsBreak
            ? new(ItemKey.FollowerBreak, Consts.const_f_fight_break_sub_level_arr[state.curLevel])
            : new(ItemKey.FollowerAdvance, BreakLadder.CostOfAdvance(state.maxExp, costOfLongest: 50));

    public static bool IsWorthADot(FFightBreakObj state) =>
        !state.isMaxLevel
        && Cost(state) is var cost
        && Purse.Held(cost.Key) >= cost.Amount * (state.NeedsBreak ? 1 : PressesForDot);

    public static long Gain(long valueBeforePercentages, int addedExp) =>
        (long)(Consts.const_f_fight_break_sub_level_up_rate * valueBeforePercentages * addedExp / ExpOfARise);

    /// <summary>
    /// Says what the hero gets from the follower: health from the first one, and attack from the second.
    /// </summary>
    public static string FirstTrait(int step, bool isSecond) =>
        Percent(Consts.const_f_fight_break_up_rate_1, step) + (isSecond ? "%攻击" : "%生命");

    /// <summary>Says how much defence the hero gets from either follower.</summary>
    public static string SecondTrait(int step) =>
        Percent(Consts.const_f_fight_break_up_rate_2, step) + "%防御";

    private static int Percent(float rate, int step) => (int)MathF.Round(rate * step * 100);
}
