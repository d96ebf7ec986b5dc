/*
 * Weighs the spare copies in the player's bag against the price of breakthroughs for worn tools,
 * kits, mech parts and wings. The worn items are gathered from their slots, with empty slots left
 * out, and each one's price is looked up by its kind and current step. One question and the report
 * look at the next breakthrough only, while the comparison of two items adds up several. Nothing
 * here changes the player.
 */
using EmberWilds;

namespace Play;

/// <summary>Counts the copies of worn items, which breakthroughs use up.</summary>
internal static class Copies
{
    public static bool AreMissing(PlayerObj player, string key) =>
        RaisedByCopies(player).FirstOrDefault(thing => thing.Key == key) is { } worn
        && Spare(player, worn) < Needed(worn);

    /// <summary>Whether the copies are enough to bring a better tool or kit to the level of the old one.</summary>
    public static bool AreEnoughFor(PlayerObj player, CollectObj better, CollectObj old)
    {
        int[] caps = better.Record.type == ItemKind.Kit ? Consts.KitLevelCaps : Consts.BodyToolLevelCaps;
        int copies = Spare(player, better),
            step = 0;
        // Pays step by step until the cap reaches the old level or the copies run out. With prices
        // of 1 and 2, three copies pay for two steps.
        for (; caps[step] < LevelOf(old) && copies >= Needed(better, step); step++)
            copies -= Needed(better, step);
        return caps[step] >= LevelOf(old);
    }

    public static string Report(PlayerObj player) =>
        string.Join(
            ", ",
            RaisedByCopies(player)
                .Select(worn => $"{worn.Key}+{StepOf(worn)} {Spare(player, worn)}/{Needed(worn)}")
        );

    private static IEnumerable<CollectObj> RaisedByCopies(PlayerObj player) =>
        player
            .BodyTools.Fitted.Concat(player.Kits.Fitted)
            .Concat(player.Mech.Parts.Select(part => part?.Item))
            .Concat(player.Wings.WingArr)
            .OfType<CollectObj>();

    /// <summary>
    /// A copy that has been through a breakthrough itself doesn't count.
    /// </summary>
    private static int Spare(PlayerObj player, CollectObj worn) =>
        player.Bag.getItemsByOneKey(worn.Key).Count(copy => copy != worn && StepOf(copy) == 0);

    private static int Needed(CollectObj worn) => Needed(worn, StepOf(worn));

    private static int Needed(CollectObj thing, int step)
    {
        int[] counts = thing.Record.type switch
        {
            ItemKind.BodyTool => Consts.BodyToolBreakCopies,
            ItemKind.Kit => Consts.KitBreakCopies,
            ItemKind.Wing => Consts.WingBreakCopies,
            _ => Consts.MechBreakCopies,
        };
        // Past the last step the price is 0, so no copies are missing.
        return step < counts.Length ? counts[step] : 0;
    }

    private static int LevelOf(CollectObj gadget) => (gadget.BodyToolRecord ?? gadget.KitRecord)!.level;

    private static int StepOf(CollectObj thing) => thing.OwnBreakStep + thing.wing_step;
}
