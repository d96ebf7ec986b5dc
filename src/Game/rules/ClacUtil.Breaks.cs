/*
 * Works out the health, attack and defence that breakthroughs add to body tools and kits. Each
 * public method multiplies the step by the growth rate of its own stat. ToolBreak or KitBreak then
 * supplies the table of rarity factors, and BreakGain passes the matching factor and the growth to
 * RoundUp.Share.
 */
namespace EmberWilds;

public static partial class ClacUtil
{
    public static int getBodyToolHpByBreak(int step, int rarity) =>
        ToolBreak(rarity, step * Consts.body_tool_break_hp_grow_rate);

    public static int getBodyToolAtkByBreak(int step, int rarity) =>
        ToolBreak(rarity, step * Consts.body_tool_break_atk_grow_rate);

    public static int getBodyToolDefByBreak(int step, int rarity) =>
        ToolBreak(rarity, step * Consts.body_tool_break_def_grow_rate);

    public static int getKitHpByBreak(int step, int rarity) =>
        KitBreak(rarity, step * Consts.kit_break_hp_grow_rate);

    public static int getKitAtkByBreak(int step, int rarity) =>
        KitBreak(rarity, step * Consts.kit_break_atk_grow_rate);

    public static int getKitDefByBreak(int step, int rarity) =>
        KitBreak(rarity, step * Consts.kit_break_def_grow_rate);

    /// <summary>
    /// The table starts at purple, so purple reads index 0 and the next rarity index 1. A rarity
    /// below purple or past the table's end gains 0 instead of failing.
    /// </summary>
    private static int ToolBreak(int rarity, float grown) =>
        BreakGain(Consts.body_tool_break_p_rarity_4_5_6_7_rate_arr, rarity, grown);

    private static int KitBreak(int rarity, float grown) =>
        BreakGain(Consts.kit_break_p_rarity_4_5_6_7_rate_arr, rarity, grown);

    /// <param name="byRarity">Factors from purple on: things of lower rarity have no breakthroughs.</param>
    private static int BreakGain(float[] byRarity, int rarity, float grown) =>
        rarity >= Rarity.Purple && rarity - Rarity.Purple < byRarity.Length
            ? RoundUp.Share(byRarity[rarity - Rarity.Purple], grown)
            : 0;
}
