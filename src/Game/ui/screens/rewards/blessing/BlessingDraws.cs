namespace EmberWilds;

/// <summary>Decides which items the player draws in the blessing event.</summary>
/// <remarks>The caller counts each paid draw before it asks this class.</remarks>
public sealed class BlessingDraws(BlessingActivityObj blessing)
{
    public const int Ten = 10;

    /// <summary>
    /// Rare items form groups by their <c>tenTimeParam</c>: 0 to 9, 10 to 19 and so on. Ten draws bring at most one
    /// item of each group.
    /// </summary>
    private const int DrawsOfGroup = 10;

    /// <summary>
    /// For items that come by chance, although they aren't due, the groups are 0 to 10, 11 to 21 and so on.
    /// </summary>
    private const int DrawsOfLuckGroup = 11;
    private const int Thousand = 1000;

    public CollectObj One()
    {
        int number = blessing.oneDrawCount;
        BlessingPoolRewardObj[] due =
        [
            // oneTimeParam: the item is due at every multiple of this number of single draws that were paid for
            .. blessing.listBlessingPoolReward.Where(rare =>
                number >= 1 && rare.CanGet() && rare.oneTimeParam >= 1 && number % rare.oneTimeParam == 0
            ),
        ];
        return due.Length > 0 ? Win(Any(due)) : Ordinary();
    }

    public List<CollectObj> TenAtOnce()
    {
        var results = Rare()
            .GroupBy(rare => rare.tenTimeParam / DrawsOfGroup)
            .Select(group => Win(Any([.. group])))
            .ToList();
        while (results.Count < Ten)
            results.Add(Ordinary());
        return ClacUtil.ListRandomItem(results);
    }

    private List<BlessingPoolRewardObj> Rare()
    {
        int last = blessing.tenDrawCount;
        // tenTimeParam: the item is due once in this number of draws. Only draws made ten at a time are counted.
        // otherParam: the chance in 1000 that the item comes when it isn't due
        var candidates = blessing.listBlessingPoolReward.FindAll(rare =>
            rare.CanGet() && rare.tenTimeParam >= 1
        );
        var chosen = candidates.FindAll(rare => last % rare.tenTimeParam < Ten);
        HashSet<int> taken = [.. chosen.Select(LuckGroup)];
        foreach (var rare in candidates)
            if (!taken.Contains(LuckGroup(rare)) && Util.rndInt(0, Thousand) < rare.otherParam)
            {
                chosen.Add(rare);
                taken.Add(LuckGroup(rare));
            }
        return chosen;
    }

    private static int LuckGroup(BlessingPoolRewardObj rare) => rare.tenTimeParam / DrawsOfLuckGroup;

    private static T Any<T>(T[] choices) => choices[Util.rndInt(0, choices.Length)];

    private static CollectObj Win(BlessingPoolRewardObj rare)
    {
        rare.hasGetNumber++;
        return rare.Item;
    }

    private CollectObj Ordinary() => HolidayDataClass.GetCollect(Any([.. blessing.listBlessingNormalItem]));
}
