namespace EmberWilds;

/// <summary>
/// The costs of a follower's upgrades and breakthroughs, and the values that the hero inherits from the follower.
/// </summary>
public static class FollowerBreak
{
    /// <summary>
    /// How much experience raises the follower's own values once by
    /// <see cref="Consts.const_f_fight_break_sub_level_up_rate"/>.
    /// </summary>
    private const int ExpOfARise = 10;

    /// <summary>The button to a follower's upgrades appears this many levels before it works.</summary>
    public const int ShownEarly = 5;

    /// <summary>How many upgrades the player must be able to pay before the button gets a dot.</summary>
    private const int PressesForDot = 3;

    /// <summary>Returns how far the first or the second follower was upgraded.</summary>
    public static FFightBreakObj Of(bool isSecond) => Registry.Player.FollowerBreaks.getBreakObj(isSecond);

    /// <summary>
    /// Returns what the next tap on the button costs: a breakthrough when the tier is complete, otherwise a small
    /// upgrade.
    /// </summary>
    public static Need Cost(FFightBreakObj state) =>
        state.NeedsBreak
            // a breakthrough costs one item for each sub-level of its tier
            ? new(ItemKey.FollowerBreak, Consts.const_f_fight_break_sub_level_arr[state.curLevel])
            : new(ItemKey.FollowerAdvance, BreakLadder.CostOfAdvance(state.maxExp, costOfLongest: 50));

    /// <summary>Whether the player can pay for a breakthrough, or for several small upgrades.</summary>
    public static bool IsWorthADot(FFightBreakObj state) =>
        !state.isMaxLevel
        && Cost(state) is var cost
        && Purse.Held(cost.Key) >= cost.Amount * (state.NeedsBreak ? 1 : PressesForDot);

    /// <summary>Returns what this much experience adds to a value of the follower.</summary>
    public static long Gain(long valueBeforePercentages, int addedExp) =>
        (long)(Consts.const_f_fight_break_sub_level_up_rate * valueBeforePercentages * addedExp / ExpOfARise);

    /// <summary>Returns the first value that the hero inherits, such as "6%生命": the first follower passes on his health, the second his attack.</summary>
    public static string FirstTrait(int step, bool isSecond) =>
        Percent(Consts.const_f_fight_break_up_rate_1, step) + (isSecond ? "%攻击" : "%生命");

    /// <summary>Returns the second value that the hero inherits, such as "6%防御": either follower passes on his defence, too.</summary>
    public static string SecondTrait(int step) =>
        Percent(Consts.const_f_fight_break_up_rate_2, step) + "%防御";

    private static int Percent(float rate, int step) => (int)MathF.Round(rate * step * 100);
}
