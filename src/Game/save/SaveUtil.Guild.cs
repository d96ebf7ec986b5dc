namespace EmberWilds;

// The player's part in a guild
public static partial class SaveUtil
{
    public static string loadGuildContributionValue() => Saved("guild_contribution_value", "0");
    public static void saveGuildContributionValue(string str) => saveLocalNow("guild_contribution_value", str, false);
}
