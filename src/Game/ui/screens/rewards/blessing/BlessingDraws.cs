namespace EmberWilds;

/// <summary>What the blessing's draws bring: rare things at fixed numbers of draws or by luck, and ordinary ones for the rest.</summary>
/// <remarks>The event counts a draw before it is made. A rare thing that was won is counted here.</remarks>
public sealed class BlessingDraws(BlessingActivityObj blessing)
{
    public const int Ten = 10;

    /// <summary>Of ten draws, things of one group are won one at a time.</summary>
    private const int DrawsOfGroup = 10;

    /// <summary>Who takes part by luck is judged by slightly wider groups.</summary>
    private const int DrawsOfLuckGroup = 11;
    private const int Thousand = 1000;

    /// <summary>What a single draw brings.</summary>
    public CollectObj One()
    {
        int number = blessing.oneDrawCount;
        BlessingPoolRewardObj[] due =
        [
            // oneTimeParam: due with every so many single draws
            .. blessing.listBlessingPoolReward.Where(rare =>
                number >= 1 && rare.CanGet() && rare.oneTimeParam >= 1 && number % rare.oneTimeParam == 0
            ),
        ];
        return due.Length > 0 ? Win(Any(due)) : Ordinary();
    }

    /// <summary>What ten draws bring.</summary>
    public List<CollectObj> TenAtOnce()
    {
        var results = Rare()
            .GroupBy(rare => rare.tenTimeParam / DrawsOfGroup)
            .Select(group => Win(Any([.. group])))
            .ToList();
        while (results.Count < Ten)
            results.Add(Ordinary());
        return ClacUtil.Shuffle(results);
    }

    /// <summary>Those whose number is among these ten draws, and then those that luck adds from other groups.</summary>
    private List<BlessingPoolRewardObj> Rare()
    {
        int last = blessing.tenDrawCount;
        // tenTimeParam: due with every so many draws in tens; otherParam: the chance in 1000 when it isn't due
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
