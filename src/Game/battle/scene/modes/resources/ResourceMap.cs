namespace EmberWilds;

/// <summary>A map on which a machine of the shelter piles up its goods between two visits, by the server's clock.</summary>
public abstract class ResourceMap : Component
{
    private const float AskForRankSeconds = 2,
        AskAgainSeconds = 2;

    /// <summary>A small gift that comes a while after the player.</summary>
    public SceneObject? pickBox;

    protected abstract float SecondsUntilGift { get; }
    protected abstract int UnitsOfFirstVisit { get; }
    protected abstract int MostUnits { get; }
    protected abstract float UnitsADay { get; }

    /// <summary>Empty before the first visit.</summary>
    protected abstract string LoadLastVisit();

    protected abstract void SaveLastVisit(DateTime time);

    /// <returns>All that lies there now.</returns>
    protected abstract IReadOnlyCollection<V_Collect> LayOut(int units);

    /// <summary>Shows so many of the things, and hides the others.</summary>
    protected static void ShowFirst(int count, IEnumerable<SceneObject> things)
    {
        foreach (var (i, thing) in things.Index())
            thing.Active = i < count;
    }

    protected override void Start()
    {
        AskForTime();
        After(AskForRankSeconds, AskForRank);
        After(SecondsUntilGift, () => pickBox?.Active = true);
    }

    /// <summary>Without an answer he would stand on an empty map.</summary>
    private void AskForTime() =>
        MyHttpUtil.getServerTime(answer => Harvest(answer.Time), _ => After(AskAgainSeconds, AskForTime));

    /// <summary>Not for the ranking: with any ranking the server tells who has visited or invited him.</summary>
    private static void AskForRank() =>
        MyHttpUtil.getRank(resultCallback: null, "kuang_dong_floor", places: 1);

    /// <summary>An answer that comes after the player has left takes nothing from his next visit.</summary>
    private void Harvest(DateTime now)
    {
        if (!Exists || Registry.IsMapChanging)
            return;
        string lastVisit = LoadLastVisit();
        var growth =
            lastVisit.Length == 0
                ? new Growth(UnitsOfFirstVisit, now)
                : Growth.Between(ClacUtil.strToTime(lastVisit), now, UnitsADay);
        if (growth.Units < 1)
            return;
        var goods = LayOut((int)Math.Min(growth.Units, MostUnits));
        int lying = goods.Sum(pile => pile.itemCount);
        foreach (var pile in goods)
            pile.WhenTaken = () => Remember(lying -= pile.itemCount);
        Remember(lying);

        // What nobody takes counts as not yet made, and so lies there again the next time
        void Remember(int left) =>
            SaveLastVisit(growth.Until.AddSeconds(-left * Growth.SecondsAUnit(UnitsADay)));
    }
}
