namespace EmberWilds;

public static partial class SaveUtil
{
    public static string loadGuildContributionValue() => Saved("guild_contribution_value", whenEmpty: "0");

    public static void saveGuildContributionValue(string record) => Save("guild_contribution_value", record);

    /// <summary>A <see cref="GuildPlace"/>.</summary>
    public static string loadGuildPlace() => Load("guild_place");

    /// <inheritdoc cref="loadGuildPlace"/>
    public static void saveGuildPlace(string record) => Save("guild_place", record);

    /// <summary>Points earned in this cycle of the salary.</summary>
    public static string loadGuildContributionSeason() => Load("guild_contribution_season");

    /// <inheritdoc cref="loadGuildContributionSeason"/>
    public static void saveGuildContributionSeason(string record) => Save("guild_contribution_season", record);

    /// <summary>The first day of this salary cycle; "" before the first cycle.</summary>
    public static string loadGuildSalaryRefreshTime() => Load("guild_salary_refresh_time");

    /// <inheritdoc cref="loadGuildSalaryRefreshTime"/>
    public static void saveGuildSalaryRefreshTime(string firstDayOfCycle) =>
        Save("guild_salary_refresh_time", firstDayOfCycle);

    /// <summary>For each day of the salary cycle: whether its salary was claimed, can be claimed, and was claimed again for an advert.</summary>
    public static string loadGuildSalaryAbout() => Load("guild_salary");

    /// <inheritdoc cref="loadGuildSalaryAbout"/>
    public static void saveGuildSalaryAbout() =>
        Save(
            "guild_salary",
            string.Join(
                '|',
                Registry.GuildWindows.guildSalaryData.Select(day =>
                    $"{day.day}_{day.RewardTaken}_{day.canGet}_{day.ClaimedForAdvert}"
                )
            )
        );

    public static string loadGuildNineDayItemKey() => Load("guild_nineday_itemkey");

    public static void saveGuildNineDayItemKey(string record) => Save("guild_nineday_itemkey", record);

    /// <summary>Clears the guild's salary and the points of its cycle.</summary>
    public static void clearGuildData()
    {
        Clear("guild_salary", "guild_nineday_itemkey");
        saveGuildContributionSeason("0");
    }

    /// <summary>How the player has signed in at the guild today: 1 with coins, 10 with gold, 11 with both.</summary>
    public static string loadGuildSignInData() => Load("guild_signin");

    /// <inheritdoc cref="loadGuildSignInData"/>
    public static void saveGuildSignInData(bool isSignSilver, bool isSignGold) =>
        Save("guild_signin", (isSignSilver ? 1 : 0) + (isSignGold ? 10 : 0));

    public static string loadGuildDailyRefreshTime() => Load("guild_daily_refresh_time");

    public static void saveGuildDailyRefreshTime(string lastRefresh) =>
        Save("guild_daily_refresh_time", lastRefresh);

    /// <summary>The goods that the guild asks for today, given or not, by their indexes in <see cref="GuildConst.listDonateData"/>.</summary>
    public static string loadGuildDonateToday() => Load("guild_donate_today");

    /// <inheritdoc cref="loadGuildDonateToday"/>
    public static void saveGuildDonateToday(List<int> offers) =>
        Save("guild_donate_today", string.Concat(offers.Select(offer => Text(offer) + "_")));

    public static string loadAlreadyGuildDonateToday() => Load("guild_already_donate_today");

    public static void saveAlreadyGuildDonateToday(List<string> given) =>
        Save("guild_already_donate_today", string.Concat(given.Select(made => made + "|")));

    /// <summary>For each trade that the guild offers today: its key in <see cref="GuildConst.dictRecyclingData"/>, and 1 once it was made.</summary>
    public static string loadGuildRecyclingToday() => Load("guild_donate_recycling_today");

    /// <inheritdoc cref="loadGuildRecyclingToday"/>
    public static void saveGuildRecyclingToday()
    {
        if (Registry.GuildWindows?.Membership.recyclingListToday is { } trades)
            Save(
                "guild_donate_recycling_today",
                string.Join('|', trades.Select(trade => $"{trade.index}_{trade.hasGet}"))
            );
    }
}
