namespace EmberWilds;

/// <summary>Finds the item for keys whose kind changes every day: "kit_x_6" is today's kit, "kit_xx_6" tomorrow's.</summary>
public static class ThemeItems
{
    /// <summary>Returns the day's item key for a key such as "kit_x_6".</summary>
    public static string Resolve(string key, int serverDay)
    {
        if (key.Split('_') is not [var family, ("x" or "xx") and var when, var rarity])
            return key;
        int day = when == "x" ? serverDay : serverDay + 1;
        return family switch
        {
            "bodyTool" => $"bodyTool{day % 4 + 1}_0_{rarity}",
            "kit" => $"kit{day % 3 + 1}_0_{rarity}",
            "jijia" => $"jijia1_{day % 6 + 1}_{rarity}",
            "wing" => $"wing_{day % 3 + 1}_{rarity}",
            _ => key,
        };
    }
}
