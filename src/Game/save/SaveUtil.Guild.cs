using System.Globalization;

namespace EmberWilds;

// The player's part in a guild; the guild itself lives on the server
public static partial class SaveUtil
{
    /// <summary>The contribution points that the player can spend.</summary>
    public static string loadGuildContributionValue() => Saved("guild_contribution_value", whenEmpty: "0");

    /// <inheritdoc cref="loadGuildContributionValue"/>
    public static void saveGuildContributionValue(string record) => Save("guild_contribution_value", record);

    /// <summary>Points earned in this cycle of the salary. Those that can be spent are in <see cref="loadGuildContributionValue"/>.</summary>
    public static string loadGuildContributionSeason() => Load("guild_contribution_season");

    /// <inheritdoc cref="loadGuildContributionSeason"/>
    public static void saveGuildContributionSeason(string record) => Save("guild_contribution_season", record);

    /// <summary>The first day of this salary cycle; "" before the first cycle.</summary>
    public static string loadGuildSalaryRefreshTime() => Load("guild_salary_refresh_time");

    /// <inheritdoc cref="loadGuildSalaryRefreshTime"/>
    public static void saveGuildSalaryRefreshTime(string firstDayOfCycle) =>
        Save("guild_salary_refresh_time", firstDayOfCycle);

    /// <summary>Of each day of the salary cycle: whether it was claimed, can be, and was claimed again for an advert.</summary>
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

    /// <summary>For scripts: the game itself only clears it.</summary>
    public static string loadGuildNineDayItemKey() => Load("guild_nineday_itemkey");

    public static void saveGuildNineDayItemKey(string record) => Save("guild_nineday_itemkey", record);

    /// <summary>A new salary cycle; what was earned for spending stays.</summary>
    public static void clearGuildData()
    {
        Clear("guild_salary", "guild_nineday_itemkey");
        saveGuildContributionSeason("0");
    }

    /// <summary>1 for silver, 10 for gold, 11 for both.</summary>
    public static string loadGuildSignInData() => Load("guild_signin");

    /// <inheritdoc cref="loadGuildSignInData"/>
    public static void saveGuildSignInData(bool isSignSilver, bool isSignGold) =>
        Save("guild_signin", (isSignSilver ? 1 : 0) + (isSignGold ? 10 : 0));

    /// <summary>When the player's last day in the guild began.</summary>
    public static string loadGuildDailyRefreshTime() => Load("guild_daily_refresh_time");

    /// <inheritdoc cref="loadGuildDailyRefreshTime"/>
    public static void saveGuildDailyRefreshTime(string lastRefresh) =>
        Save("guild_daily_refresh_time", lastRefresh);

    /// <summary>Places of the goods that the guild asks for today in <see cref="GuildConst.listDonateData"/>, given or not.</summary>
    public static string loadGuildDonateToday() => Load("guild_donate_today");

    /// <inheritdoc cref="loadGuildDonateToday"/>
    public static void saveGuildDonateToday(List<int> offers) =>
        Save("guild_donate_today", string.Concat(offers.Select(offer => Text(offer) + "_")));

    /// <summary>Keys of the goods that the player has given to the guild today.</summary>
    public static string loadAlreadyGuildDonateToday() => Load("guild_already_donate_today");

    /// <inheritdoc cref="loadAlreadyGuildDonateToday"/>
    public static void saveAlreadyGuildDonateToday(List<string> given) =>
        Save("guild_already_donate_today", string.Concat(given.Select(made => made + "|")));

    /// <summary>The trades that the guild offers today: the key in <see cref="GuildConst.dictRecyclingData"/>, and 1 once it was made.</summary>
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

    /// <summary>The player's day at the ore vein: 1 once the reward for the guild's place was claimed, his entries, bonuses and burdens.</summary>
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

    /// <summary>All that he has dug for his guild on a day, and how much of it the server has answered for.</summary>
    public static (int Dug, int Heard) LoadOreOfDay(DateTime day)
    {
        var saved = new SavedRecord("ore of the day", Load("guild_ore_dug"));
        return saved.Time(0) == day ? (saved.Amount(1), saved.Amount(2)) : (0, 0);
    }

    /// <summary>Saves all that he has dug for his guild on a day.</summary>
    public static void SaveOreDug(DateTime day, int dug) => SaveOreOfDay(day, dug, LoadOreOfDay(day).Heard);

    /// <summary>Saves how much of the ore dug on a day the server has answered for.</summary>
    public static void SaveOreHeard(DateTime day, int heard) =>
        SaveOreOfDay(day, LoadOreOfDay(day).Dug, heard);

    private static void SaveOreOfDay(DateTime day, int dug, int heard) =>
        Save("guild_ore_dug", $"{ClacUtil.timeToStr(day)}|{dug}|{heard}");

    /// <summary>A new day at the ore vein: he has done nothing there yet.</summary>
    public static void clearGuildMineDataToday() => Save("guild_mine_data", "0_0_0_0");

    /// <summary>The names under which he has tried to found a guild since the server last told him of one: he owes the price of the one that is his.</summary>
    public static string[] loadUnpaidGuilds() => Load("guild_unpaid").Split('|');

    /// <summary>He tries to found a guild of this name, and may owe its price.</summary>
    public static void addUnpaidGuild(string name) =>
        Append("guild_unpaid", '|', WithoutSeparators(name, "|"));

    /// <summary>He owes for no guild any more.</summary>
    public static void clearUnpaidGuilds() => Clear("guild_unpaid");

    /// <summary>Fights against guild bosses that the server hasn't confirmed.</summary>
    public static List<BossReport> loadBossReports() =>
        [
            .. from entry in Load("guild_boss_reports").Split('|', StringSplitOptions.RemoveEmptyEntries)
            let saved = new SavedRecord("guild_boss_reports", entry, separator: '*')
            select new BossReport(
                Boss: saved.Text(0),
                Damage: saved.Float(1),
                GoldForLastBlow: saved.Amount(2)
            ),
        ];

    /// <inheritdoc cref="loadBossReports"/>
    public static void saveBossReports(List<BossReport> reports) =>
        Save(
            "guild_boss_reports",
            string.Join(
                '|',
                reports.Select(r =>
                    string.Create(CultureInfo.InvariantCulture, $"{r.Boss}*{r.Damage}*{r.GoldForLastBlow}")
                )
            )
        );

    /// <summary>The server couldn't be reached when it was made.</summary>
    public static void KeepUnheardDonation(string goods, string exp, string contribution) =>
        Append("unheard_donations", '|', $"{goods}*{exp}*{contribution}");

    /// <summary>Goods, experience and contribution of each gift to tell again; forgets them.</summary>
    public static string[][] TakeUnheardDonations()
    {
        string saved = Load("unheard_donations");
        if (saved.Length == 0)
            return [];
        Clear("unheard_donations");
        return [.. saved.Split('|').Select(donation => donation.Split('*'))];
    }
}
