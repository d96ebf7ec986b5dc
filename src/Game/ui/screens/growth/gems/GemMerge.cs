namespace EmberWilds;

/// <summary>
/// Merges a stack's gems into gems of the next rarity, but leaves those in sockets alone. A batch is the number of gems
/// that become one.
/// </summary>
public static class GemMerge
{
    private const int Kinds = 3;

    /// <summary>
    /// The gem bench can be marked as new until the player is this many levels above the level that opens the bench.
    /// </summary>
    private const int LevelsOfNovelty = 5;

    private static BenchLuck Luck => new(SkinGroup.GemBench);

    /// <param name="kind">What the gem raises: a <see cref="StatKind"/>.</param>
    [ItemKey]
    public static string Key([CheckedWith("1..3")] int kind, [CheckedWith("1..8")] int rarity) =>
        $"rock{kind}_0_{rarity}";

    /// <summary>A <see cref="StatKind"/>, which the table of items keeps in the column "point".</summary>
    public static int StatOf(GDEItemRootData gem) => gem.point;

    public static int Batches(CollectObj stack) =>
        stack.CountOutsideSockets / Merge.PiecesNeeded(stack.Record.rarity);

    public static string? Refusal(CollectObj? stack) =>
        stack == null ? $"再放{Feed.Slots}块同样的晶石"
        : Batches(stack) > 0 ? null
        : $"还差{Merge.PiecesNeeded(stack.Record.rarity) - stack.CountOutsideSockets}块{stack.ShownName}";

    /// <summary>What merging the stack gives.</summary>
    public static CollectObj ResultOf(CollectObj stack) =>
        new(Key(StatOf(stack.Record), stack.Record.rarity + 1), Math.Max(1, Batches(stack)));

    public static (string Item, string Wearer) Effects(GDEItemRootData gem)
    {
        string value = LangUtil.getBasePNameByType(StatOf(gem));
        return (
            $"{value}+{Merge.Percent(gem.value1)}",
            gem.rarity == Rarity.Pink ? $"角色{value}额外+{Merge.Percent(gem.value2)}" : ""
        );
    }

    /// <param name="stack">The stack must have at least one batch.</param>
    public static void Make(CollectObj stack)
    {
        var result = ResultOf(stack);
        int made = result.count,
            next = result.Record.rarity;
        Merge.Grant(result);
        Announce.Toast("合成成功");
        EventQuests.Count(EventQuestKind.MergeGem, made, next);

        int saved = next <= Rarity.Purple ? Luck.SavedMaterials(made) : 0,
            spent = made * Merge.PiecesNeeded(stack.Record.rarity) - saved;
        Merge.OfferSaleIfPink(next, SaleKind.PinkGem);
        Merge.Log(next, $"-{spent}_{stack.count}", $"{result.ShownName}x{made}");
        Registry.Player.Bag.TakeFrom(stack, spent);
        if (Registry.Player.curLevel <= Consts.GemsOpenAt + LevelsOfNovelty)
            Util.MarkAsHappened("SysIsUse_RockLevelUp");

        int gifts = Luck.GiveGifts(made, small: () => AnyOf(Rarity.White), big: () => AnyOf(Rarity.Green));
        if (gifts > 0)
            Announce.Toast($"外观特性触发，获得{gifts}块晶石", seconds: 3);
    }

    /// <summary>Returns the item key of a gem of this rarity; chance decides its kind.</summary>
    public static string AnyOf(int rarity) => Key(Util.rndInt(1, Kinds + 1), rarity);
}
