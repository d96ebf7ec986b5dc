/*
 * Lays out the wood that has grown since the last visit as small piles, then big ones, then one
 * loose remainder. ResourceMap works out the units from the rate and saved time given here, caps
 * them at MostUnits and passes them to LayOut. The piles that LayOut returns are summed by
 * itemCount, and each taking is saved.
 */
namespace EmberWilds;

/// <summary>The lumber camp.</summary>
public class Map_Fa_Mu_Chang_Load : ResourceMap
{
    private const int InASmallPile = 5,
        InABigPile = 10,
        SmallPiles = 30;
    public SceneObject[] wood_arr_little = [],
        wood_arr_big = [];

    public V_Collect wood_few;

    /// <summary>The mark on the way into the forest.</summary>
    public SceneObject? frostAlertPoint;

    protected override float SecondsUntilGift => 40;
    protected override int UnitsOfFirstVisit => 20 * InASmallPile;
    protected override int MostUnits => 400;
    protected override float UnitsADay => Registry.Account.LumberMachineRecord?.grow_count_2 ?? 0;

    /// <summary>
    /// Small piles fill up first: 100 wood gives 20 of them. Beyond 150 the rest goes into big
    /// ones, so 163 gives 30 small, 1 big and 3 loose.
    /// </summary>
    public static (int Small, int Big, int Loose) PilesOf(int wood)
    {
        int beyondSmall = wood - SmallPiles * InASmallPile;
        return beyondSmall < 0
            ? (wood / InASmallPile, 0, wood % InASmallPile)
            : (SmallPiles, beyondSmall / InABigPile, beyondSmall % InABigPile);
    }

    protected override void Start()
    {
        // Stays hidden until LayOut, which runs only once the server's time has come.
        wood_few.Object.Active = false;
        frostAlertPoint?.Active = Registry.Account.ForestFightsLeft == DailyTries.Forest;
        base.Start();
    }

    protected override string LoadLastVisit() => SaveUtil.LoadLastLumberVisit();

    protected override void SaveLastVisit(DateTime time) => SaveUtil.SaveLastLumberVisit(time);

    protected override IReadOnlyCollection<V_Collect> LayOut(int units)
    {
        var (small, big, loose) = PilesOf(units);
        ShowFirst(small, wood_arr_little);
        ShowFirst(big, wood_arr_big);
        wood_few.itemCount = loose;
        wood_few.Object.Active = loose > 0;
        SceneObject[] piles = [.. wood_arr_little.Take(small), .. wood_arr_big.Take(big)];
        return
        [
            .. piles.Select(pile => pile.Get<V_Collect>()),
            .. loose > 0 ? [wood_few] : Array.Empty<V_Collect>(),
        ];
    }
}
