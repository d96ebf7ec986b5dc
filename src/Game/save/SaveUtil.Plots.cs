namespace EmberWilds;

public static partial class SaveUtil
{
    private const string CampFoodKey = "camp_food_info";
    private const int FoodSpots = 22,
        HoursToGrow = 3;

    public static string getCampFoodInfo() => Load(CampFoodKey);

    /// <summary>
    /// Notes that a plot is harvested now. The very first call comes before any harvest, and only marks all
    /// plots as ripe.
    /// </summary>
    /// <param name="plotType">A <see cref="PlotType"/>.</param>
    /// <param name="plot">The plot's number among the plots of its type, from 0.</param>
    public static void saveCampFoodInfo(int plotType, int plot)
    {
        string grown = ClacUtil.timeToStr(Registry.LastServerTime.AddHours(-HoursToGrow));
        if (getCampFoodInfo().Length == 0)
            Save(CampFoodKey, string.Join('|', Enumerable.Repeat(grown, FoodSpots)));
        else
            SaveHarvest(PlotKind.Of(plotType).FirstSlot + plot, Registry.ServerNow);
    }

    /// <param name="spot">The plot's number among the plots of all types, from 0.</param>
    public static void SaveHarvest(int spot, DateTime harvestedAt)
    {
        string[] times = getCampFoodInfo().Split('|');
        Array.Resize(ref times, FoodSpots);
        if (spot >= 0 && spot < times.Length)
            times[spot] = ClacUtil.timeToStr(harvestedAt);
        Save(CampFoodKey, string.Join('|', times));
    }
}
