namespace EmberWilds;

/// <summary>The parts machine makes as many parts a day as it has levels, and its level follows the power rating.</summary>
public static class PartsOutput
{
    private const int MostDays = 3;

    public static int TopLevel => Consts.m12_build_grow_power_arr.Length;

    /// <param name="thousands">Of the power rating.</param>
    public static int LevelAt(int thousands) =>
        Consts.m12_build_grow_power_arr.Count(needed => needed <= thousands);

    /// <summary>Thousands of the power rating from which on it has this level.</summary>
    public static int ThousandsFor(int level) => Consts.m12_build_grow_power_arr[level - 1];

    /// <summary>The days whose parts lie ready. What has waited longer is lost.</summary>
    public static int DaysStored(int today, int firstUnclaimed) =>
        Math.Clamp(today - firstUnclaimed + 1, 0, MostDays);
}
