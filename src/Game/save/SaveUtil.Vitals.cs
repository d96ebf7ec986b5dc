namespace EmberWilds;

public static partial class SaveUtil
{
    /// <summary>
    /// Saves health, food and water. In the survival mode the player has other values, which aren't saved.
    /// </summary>
    public static void savePlayerVal()
    {
        if (Registry.IsInSurvival)
            return;
        var player = Registry.Player;
        Save(VitalsKey, $"{player.Health}|{player.curFood}|{player.curWater}");
    }

    public static void SaveVitals() => savePlayerVal();

    public static void savePlayerHp() => SaveVitals();

    public static void savePlayerFood() => SaveVitals();

    public static void savePlayerWater() => SaveVitals();

    private static SavedRecord Vitals => new("the player's health", Load(VitalsKey));

    /// <summary>Returns health, food or water as it is saved: field 0, 1 or 2.</summary>
    public static string getPlayerVal(int field) =>
        new SavedRecord("the player's health", Saved(VitalsKey, whenEmpty: "0|0|0")).Text(field);

    public static long getPlayerHp() => Vitals.Long(0);

    public static int getPlayerFood() => Vitals.Int(1, otherwise: Consts.MostFood);

    public static int getPlayerWater() => Vitals.Int(2, otherwise: Consts.MostWater);
}
