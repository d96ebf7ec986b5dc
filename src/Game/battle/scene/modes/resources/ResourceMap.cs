namespace EmberWilds;

/// <summary>A map on which a machine of the shelter piles up its goods between two visits, by the server's clock.</summary>
public abstract class ResourceMap : Component
{
    private const float AskForRankSeconds = 2,
        AskAgainSeconds = 2;

    public SceneObject? pickBox;

    protected abstract float SecondsUntilGift { get; }
    protected abstract int UnitsOfFirstVisit { get; }
    protected abstract int MostUnits { get; }
    protected abstract float UnitsADay { get; }

    /// <summary>The saved time of the last visit; empty before the first.</summary>
    protected abstract string LoadLastVisit();

    protected abstract void SaveLastVisit(DateTime time);

    protected abstract IReadOnlyCollection<V_Collect> LayOut(int units);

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

    /// <summary>Asks for the server's time until an answer comes.</summary>
    private void AskForTime() =>
        MyHttpUtil.getServerTime(answer => Harvest(answer.Time), _ => After(AskAgainSeconds, AskForTime));

    /// <summary>Asks for a ranking only because the server's answer also tells who has visited or invited the player.</summary>
    private static void AskForRank() =>
        MyHttpUtil.getRank(resultCallback: null, "kuang_dong_floor", places: 1);

    /// <summary>
    /// Lays out what the machine has made. An answer that comes after the player has left is ignored, so that it takes
    /// nothing from his next visit.
    /// </summary>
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

        // Sets the saved time back, so that the next visit brings the remaining units again
        void Remember(int left) =>
            SaveLastVisit(growth.Until.AddSeconds(-left * Growth.SecondsAUnit(UnitsADay)));
    }
}
