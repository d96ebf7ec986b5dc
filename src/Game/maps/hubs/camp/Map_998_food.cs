using System.Globalization;

namespace EmberWilds;

/// <summary>The group of all plots of one kind in the camp.</summary>
public class Map_998_food : Component
{
    private const float RefreshSeconds = 2;

    public camp_one_food[] food_arr = [];

    /// <summary>A <see cref="PlotType"/>.</summary>
    public int food_type = PlotType.Tomatoes;

    public string[] saveStrSet = [];
    public bool isInit;
    public float checkTimeTip = 1;

    public void init()
    {
        if (SaveUtil.getCampFoodInfo().Length == 0)
            // The first call marks all plots of the camp as ripe
            SaveUtil.saveCampFoodInfo(food_type, plot: 0);
        ReadTimes();
        isInit = true;
    }

    /// <summary>How many units have grown: one an hour.</summary>
    public int clacGenNum(DateTime last) => Math.Max(0, (int)(Registry.LastServerTime - last).TotalHours);

    protected override void Awake()
    {
        for (int i = 0; i < food_arr.Length; i++)
            (food_arr[i].food_type, food_arr[i].gruop_idx) = (food_type, i);
    }

    protected override void Update()
    {
        if (isInit && Clock.CountDown(ref checkTimeTip))
            Refresh();
    }

    private void ReadTimes() => saveStrSet = SaveUtil.getCampFoodInfo().Split('|');

    /// <summary>Shows what has grown on the plots.</summary>
    private void Refresh()
    {
        checkTimeTip = RefreshSeconds;
        ReadTimes();
        int slot = PlotKind.Of(food_type).FirstSlot;
        foreach (var plot in food_arr)
        {
            _ = DateTime.TryParse(
                saveStrSet.ElementAtOrDefault(slot++),
                CultureInfo.InvariantCulture,
                out var last
            );
            plot.updateCount(clacGenNum(last), last);
        }
    }
}
