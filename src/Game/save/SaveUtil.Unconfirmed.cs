using System.Globalization;

namespace EmberWilds;

public static partial class SaveUtil
{
    /// <summary>
    /// The names of guilds that the player has tried to found, and may not have paid for. If he turns out to lead one
    /// of them, he owes its price.
    /// </summary>
    public static string[] loadUnpaidGuilds() => Load("guild_unpaid").Split('|');

    public static void addUnpaidGuild(string name) =>
        Append("guild_unpaid", '|', WithoutSeparators(name, "|"));

    public static void clearUnpaidGuilds() => Clear("guild_unpaid");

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

    public static void KeepUnheardDonation(string goods, string exp, string contribution) =>
        Append("unheard_donations", '|', $"{goods}*{exp}*{contribution}");

    /// <summary>Takes out the donations that have to be reported again: the goods, experience and contribution of each.</summary>
    public static string[][] TakeUnheardDonations()
    {
        string saved = Load("unheard_donations");
        if (saved.Length == 0)
            return [];
        Clear("unheard_donations");
        return [.. saved.Split('|').Select(donation => donation.Split('*'))];
    }
}
