namespace EmberWilds;

/// <summary>The rules of the parts machine.</summary>
public static class PartsOutput
{
    private const int MostDays = 3;

    public static int TopLevel => Consts.m12_build_grow_power_arr.Length;

    /// <param name="thousands">The power rating in thousands.</param>
    public static int LevelAt(int thousands) =>
        Consts.m12_build_grow_power_arr.Count(needed => needed <= thousands);

    public static int ThousandsFor(int level) => Consts.m12_build_grow_power_arr[level - 1];

    /// <summary>Returns for how many days the player can claim parts.</summary>
    public static int DaysStored(int today, int firstUnclaimed) =>
        Math.Clamp(today - firstUnclaimed + 1, 0, MostDays);
}
