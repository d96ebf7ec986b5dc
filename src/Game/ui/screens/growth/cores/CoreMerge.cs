namespace EmberWilds;

/// <summary>
/// Makes one core of the next rarity from five cores of one rarity, or from three red cores.
/// </summary>
public static class CoreMerge
{
    /// <summary>
    /// The key of the core that the merge is sure to give. Null when chance decides, or when materials are lacking.
    /// </summary>
    public static string? SureResult(List<CollectObj> cores) =>
        Merge.JudgePieces(cores) == MergeVerdict.Ready && Merge.AreOneKind(cores)
            ? Merge.NextKey(cores[0])
            : null;

    /// <summary>
    /// Merges the cores into a new one. Returns null when a material is no longer in the bag: then none is taken.
    /// </summary>
    public static CollectObj? Make(List<CollectObj> cores)
    {
        if (!Feed.Take(cores))
            return null;
        int next = cores[0].Record.rarity + 1;
        var result = new CollectObj(SureResult(cores) ?? DropUtil.levelUpOneCore(cores, next), count: 1);
        Merge.Grant(result);
        Merge.OfferSaleIfPink(next, SaleKind.PinkCore);
        Merge.Log(next, Merge.Names(cores), result.ShownName);
        EventQuests.Count(EventQuestKind.MergeCore, timesOrReached: 1, next);
        return result;
    }
}
