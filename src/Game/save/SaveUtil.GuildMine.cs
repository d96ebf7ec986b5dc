namespace EmberWilds;

public static partial class SaveUtil
{
    /// <summary>What the player has done at the ore vein today.</summary>
    public static string loadGuildMineDataToday() => Load("guild_mine_data");

    /// <inheritdoc cref="loadGuildMineDataToday"/>
    public static void saveGuildMineDataToday()
    {
        var day = Registry.GuildWindows.Membership.VeinDay;
        Save(
            "guild_mine_data",
            $"{day.PlaceRewardTaken}_{day.EntriesToday}_{day.HelpsGivenToday}_{day.BurdensGivenToday}"
        );
    }

    /// <summary>All ore that the player has dug for his guild on a day, and how much of it the server has confirmed.</summary>
    public static (int Dug, int Heard) LoadOreOfDay(DateTime day)
    {
        var saved = new SavedRecord("ore of the day", Load("guild_ore_dug"));
        return saved.Time(0) == day ? (saved.Amount(1), saved.Amount(2)) : (0, 0);
    }

    public static void SaveOreDug(DateTime day, int dug) => SaveOreOfDay(day, dug, LoadOreOfDay(day).Heard);

    public static void SaveOreHeard(DateTime day, int heard) =>
        SaveOreOfDay(day, LoadOreOfDay(day).Dug, heard);

    private static void SaveOreOfDay(DateTime day, int dug, int heard) =>
        Save("guild_ore_dug", $"{ClacUtil.timeToStr(day)}|{dug}|{heard}");

    /// <summary>The last contest for ore whose reward the player has got, or has been sent; null before the first.</summary>
    public static DateTime? LoadRewardedContest() =>
        new SavedRecord("rewarded contest", Load("guild_vein_rewarded")).Time(0) is var day && day != default
            ? day.Date
            : null;

    /// <inheritdoc cref="LoadRewardedContest"/>
    public static void SaveRewardedContest(DateTime day) =>
        Save("guild_vein_rewarded", ClacUtil.timeToStr(day));

    public static void clearGuildMineDataToday() => Save("guild_mine_data", "0_0_0_0");
}
