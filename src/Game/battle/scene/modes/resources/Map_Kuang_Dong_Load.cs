namespace EmberWilds;

/// <summary>The mouth of the mine: the white crystals that have been drilled lie about one by one, and each further ten of them in one place.</summary>
public class Map_Kuang_Dong_Load : ResourceMap
{
    private const int RocksInARow = 10;

    /// <summary>The first ten rocks.</summary>
    public SceneObject[] rock_arr_10 = [];

    /// <summary>The next ten.</summary>
    public SceneObject[] rock_arr_20 = [];
    public V_Collect[] rock_box_arr = [];

    protected override float SecondsUntilPickBox => 30;
    protected override int UnitsOfFirstVisit => 5;
    protected override int MostUnits => 299;
    protected override float UnitsADay => Account.DrillRecord?.grow_count_2 ?? 0;

    public static (int First, int Second, int Crystals) RocksOf(int units) =>
        units <= 2 * RocksInARow
            ? (Math.Min(units, RocksInARow), Math.Max(0, units - RocksInARow), 0)
            : (RocksInARow, units % RocksInARow, units / RocksInARow - 1);

    protected override string LoadLastVisit() => SaveUtil.LoadDrillTime();

    protected override void SaveLastVisit(DateTime time) => SaveUtil.SaveDrillTime(time);

    protected override IReadOnlyCollection<V_Collect> LayOut(int units)
    {
        var (first, second, crystals) = RocksOf(units);
        return
        [
            .. ClacUtil
                .GetRandomArray(first, least: 0, rock_arr_10.Length - 1)
                .Select(rock => Lay(rock_arr_10[rock], count: 1)),
            .. rock_arr_20.Take(second).Select(rock => Lay(rock, count: 1)),
            .. rock_box_arr.Take(crystals).Select(crystal => Lay(crystal.Object, RocksInARow)),
        ];
    }

    private static V_Collect Lay(SceneObject place, int count)
    {
        var crystal = place.Get<V_Collect>();
        (crystal.itemKey, crystal.itemCount) = (GemMerge.AnyOf(Rarity.White), count);
        place.Active = true;
        return crystal;
    }
}
