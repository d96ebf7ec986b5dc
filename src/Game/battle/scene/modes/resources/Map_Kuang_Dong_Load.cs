namespace EmberWilds;

/// <summary>The mouth of the mine: what has been drilled lies about as rocks, and each further ten of them as a crystal.</summary>
public class Map_Kuang_Dong_Load : ResourceMap
{
    private const int RocksInARow = 10,
        KindsOfCrystal = 3;

    /// <summary>The first ten rocks, and the second.</summary>
    public SceneObject[] rock_arr_10 = [],
        rock_arr_20 = [];
    public V_Collect[] rock_box_arr = [];

    protected override float PickBoxSeconds => 30;
    protected override int UnitsOfFirstVisit => 5;
    protected override int MostUnits => 299;
    protected override float UnitsADay => Account.zuanJingJiRoot?.grow_count_2 ?? 0;

    public static (int First, int Second, int Crystals) RocksOf(int units) =>
        units <= 2 * RocksInARow
            ? (Math.Min(units, RocksInARow), Math.Max(0, units - RocksInARow), 0)
            : (RocksInARow, units % RocksInARow, units / RocksInARow - 1);

    protected override string LoadLastVisit() => SaveUtil.loadKuangTime();

    protected override void SaveLastVisit(DateTime time) => SaveUtil.saveKuangTime(time);

    protected override void LayOut(int units)
    {
        var (first, second, crystals) = RocksOf(units);
        foreach (int rock in ClacUtil.GetRandomArray(first, 0, rock_arr_10.Length - 1))
            rock_arr_10[rock].Active = true;
        ShowFirst(second, rock_arr_20);
        foreach (var crystal in rock_box_arr.Take(crystals))
            crystal.itemKey = Crystal(Util.rndInt(1, KindsOfCrystal + 1));
        ShowFirst(crystals, rock_box_arr.Select(crystal => crystal.Object));
    }

    [ItemKey]
    private static string Crystal([Tried("1..3")] int kind) => $"rock{kind}_0_1";
}
