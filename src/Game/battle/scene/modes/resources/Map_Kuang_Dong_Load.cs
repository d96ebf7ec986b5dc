/*
 * Lays out the gems that the drill has made since the last visit: single gems at two sets of
 * places, and heaps of ten beyond twenty. ResourceMap calls LayOut with at most MostUnits, adds up
 * the itemCount of the piles it returns and saves what is left as each is taken.
 */
namespace EmberWilds;

/// <summary>The mouth of the mine.</summary>
public class Map_Kuang_Dong_Load : ResourceMap
{
    private const int GemsInARow = 10;

    /// <summary>The first ten gems.</summary>
    public SceneObject[] rock_arr_10 = [];

    /// <summary>The eleventh to the twentieth gem.</summary>
    public SceneObject[] rock_arr_20 = [];
    public V_Collect[] rock_box_arr = [];

    protected override float SecondsUntilGift => 30;
    protected override int UnitsOfFirstVisit => 5;
    protected override int MostUnits => 299;
    protected override float UnitsADay => Registry.Account.DrillRecord?.grow_count_2 ?? 0;

    /// <summary>
    /// Above 20, the first row is full and the last digit goes to the second: 21 gives 10, 1 and 1
    /// heap, 299 gives 10, 9 and 28 heaps. Exactly 20 gives 10, 10 and no heap.
    /// </summary>
    public static (int First, int Second, int Heaps) GemsOf(int units) =>
        units <= 2 * GemsInARow
            ? (Math.Min(units, GemsInARow), Math.Max(0, units - GemsInARow), 0)
            : (GemsInARow, units % GemsInARow, units / GemsInARow - 1);

    protected override string LoadLastVisit() => SaveUtil.LoadLastMineVisit();

    protected override void SaveLastVisit(DateTime time) => SaveUtil.SaveLastMineVisit(time);

    protected override IReadOnlyCollection<V_Collect> LayOut(int units)
    {
        var (first, second, heaps) = GemsOf(units);
        return
        [
            .. ClacUtil
                .DrawDifferent(first, least: 0, most: rock_arr_10.Length - 1)
                .Select(gem => Lay(rock_arr_10[gem], count: 1)),
            .. rock_arr_20.Take(second).Select(gem => Lay(gem, count: 1)),
            .. rock_box_arr.Take(heaps).Select(heap => Lay(heap.Object, GemsInARow)),
        ];
    }

    private static V_Collect Lay(SceneObject place, int count)
    {
        var gem = place.Get<V_Collect>();
        (gem.itemKey, gem.itemCount) = (GemMerge.AnyOf(Rarity.White), count);
        place.Active = true;
        return gem;
    }
}
