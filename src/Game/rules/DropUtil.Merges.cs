/*
 * Decides what a merge of cores or accessories makes. Identical cores give their own kind at the
 * wanted rarity; otherwise lower rarities are rolled at once and higher ones come from the saved
 * queues. NextRolledExcept draws from those queues while passing over results that the player has
 * enough of, which it learns from the bag. Because the queues are filled through AnyCoreOf and
 * levelUpOneStone, those must be able to roll without touching a queue.
 */
namespace EmberWilds;

public static partial class DropUtil
{
    /// <summary>
    /// Ends the search when a queue keeps giving unwanted results.
    /// </summary>
    private const int MostSkipped = 200;
    private const int PinkCoresOfKind = 4,
        CoresOfAMerge = 5,
        CoresOfAPinkMerge = 3;
    private const int StoneKinds = 18;

    /// <summary>Returns the key of the core that a merge brings.</summary>
    public static string levelUpOneCore(List<CollectObj>? merged, int wantedRarity)
    {
        if (merged == null)
            return AnyCoreOf(wantedRarity);
        if (merged.Count > 1)
        {
            // One core stands for the group: if five cores share its key, the result keeps their
            // kind. Three are enough when the wanted rarity is pink.
            var one = merged[1];
            int alike = merged.Count(core => core.Key == one.Key);
            if (alike == CoresOfAMerge || (alike == CoresOfAPinkMerge && wantedRarity == Rarity.Pink))
                return GradedKey.Of(one.Record.pb_key, wantedRarity);
        }
        return wantedRarity switch
        {
            < Rarity.Orange => AnyCoreOf(wantedRarity),
            Rarity.Pink => NextRolledExcept(RolledAhead.MergedCore, wantedRarity, HasEnoughPinkCores),
            _ => SaveUtil.NextRolled(RolledAhead.MergedCore, wantedRarity),
        };
    }

    /// <summary>
    /// Counts bag entries with this key.
    /// </summary>
    private static bool HasEnoughPinkCores(string key) =>
        Registry.Player.Bag.Items.Count(i =>
            i.Record is { type: ItemKind.Core, rarity: Rarity.Pink } && i.Key == key
        ) >= PinkCoresOfKind;

    /// <param name="takesRolledAhead">
    /// Whether orange and better accessories come from the queue that was rolled in advance; false = every accessory is
    /// rolled now.
    /// </param>
    public static string levelUpOneStone(int wantedRarity, bool takesRolledAhead)
    {
        // Refilling the queue calls this method with false; with true, it would ask the queue for
        // a result while that queue is being filled.
        if (wantedRarity >= Rarity.Orange && takesRolledAhead)
            return NextRolledExcept(RolledAhead.MergedStone, wantedRarity, IsSpareReturnSpring);
        if (CommonStoneByChance(wantedRarity) is { } common)
            return common;
        // Numbers 7 and 9 are redirected, so kinds 13 and 14 each have two of the 18 numbers.
        int kind = Util.rndInt(1, StoneKinds + 1) switch
        {
            // There are no accessories of these two kinds
            9 => 14,
            7 => 13,
            var any => any,
        };
        return GradedKey.Of($"stone{kind}", wantedRarity);
    }

    public static string AnyCoreOf(int rarity) =>
        GradedKey.Of($"core{Util.rndInt(1, Consts.core_kinds_max_count + 1)}", rarity);

    /// <summary>
    /// Rolls 41 to 99 succeed, 59 of 99 values, and give stone13, stone14 or stone15.
    /// </summary>
    private static string? CommonStoneByChance(int rarity) =>
        Util.rndInt(1, 100) > 40 ? GradedKey.Of($"stone{Util.rndInt(13, 16)}", rarity) : null;

    private static bool IsSpareReturnSpring(string key) =>
        key == GradedKey.Of("stone1", Rarity.Red) && Registry.Player.Bag.getItem(key) != null;

    /// <summary>
    /// Results passed over are removed from the queue for good. After 200 skips the latest result
    /// is returned even if it is unwanted, so callers can't rely on the exclusion.
    /// </summary>
    private static string NextRolledExcept(int queue, int rarityOrBox, Predicate<string> isUnwanted)
    {
        string key = SaveUtil.NextRolled(queue, rarityOrBox);
        for (int skipped = 0; skipped < MostSkipped && isUnwanted(key); skipped++)
            key = SaveUtil.NextRolled(queue, rarityOrBox);
        return key;
    }
}
