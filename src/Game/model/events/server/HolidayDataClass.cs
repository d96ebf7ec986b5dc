using System.Globalization;

namespace EmberWilds;

/// <summary>Turns the rewards that the server's events name into items and records.</summary>
public static class HolidayDataClass
{
    /// <summary>The first and the last place of each band in a ranking's rewards.</summary>
    private static readonly (int First, int Last)[] Bands =
    [
        (0, 0),
        (1, 1),
        (2, 2),
        (3, 3),
        (4, 10),
        (11, 20),
        (21, 40),
        (41, 70),
        (71, 120),
        (121, 200),
        (201, 500),
        (501, 8000),
    ];

    public static CollectObj GetCollect(HolidayItem item) => Make(item.name, item.count);

    public static CollectObj GetCollect(BlessingItem item) => Make(item.name, item.count);

    private static CollectObj Make(string key, string count) =>
        new(key, int.Parse(count, CultureInfo.InvariantCulture));

    public static GDESellRootData GetRootData(BlessingRankRewardData data)
    {
        var row = new GDESellRootData();
        (row.item_key, row.item_str) = Reward(data, place: 0);
        (row.item_key_2, row.item_str_2) = Reward(data, place: 1);
        (row.item_key_3, row.item_str_3) = Reward(data, place: 2);
        (row.item_key_4, row.item_str_4) = Reward(data, place: 3);
        return row;
    }

    /// <summary>Returns the item's key, and its count in the form of the game's tables: "0*COUNT". The 0 isn't used.</summary>
    private static (string Key, string Terms) Reward(BlessingRankRewardData data, int place) =>
        place >= data.rewards.Count
            ? ("", "")
            : (
                data.rewards[place].name,
                "0*"
                    + int.Parse(data.rewards[place].count, CultureInfo.InvariantCulture)
                        .ToString(CultureInfo.InvariantCulture)
            );

    public static GDESellRootData RankRow(BlessingRankRewardData data)
    {
        var row = GetRootData(data);
        int band = int.TryParse(data.rank, CultureInfo.InvariantCulture, out int number) ? number : -1;
        if (band < 0 || band >= Bands.Length)
            throw new FormatException($"rank rewards {data.key}: there is no band \"{data.rank}\"");
        (row.rank_1, row.rank_2) = Bands[band];
        return row;
    }
}
