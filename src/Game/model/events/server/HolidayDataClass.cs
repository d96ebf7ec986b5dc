using System.Globalization;

namespace EmberWilds;

/// <summary>Turns what the server's events tell into items and rows.</summary>
public static class HolidayDataClass
{
    /// <summary>First and last place of the bands that rewards of rankings belong to.</summary>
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

    /// <summary>The thing that the server names, newly made.</summary>
    public static CollectObj GetCollect(HolidayItem item) => Make(item.name, item.count);

    /// <inheritdoc cref="GetCollect(HolidayItem)"/>
    public static CollectObj GetCollect(BlessingItem item) => Make(item.name, item.count);

    private static CollectObj Make(string key, string count) =>
        new(key, int.Parse(count, CultureInfo.InvariantCulture));

    /// <summary>A row like those of the game's own rankings; it has room for four rewards.</summary>
    public static GDESellRootData GetRootData(BlessingRankRewardData data)
    {
        var row = new GDESellRootData();
        (row.item_key, row.item_str) = Reward(data, place: 0);
        (row.item_key_2, row.item_str_2) = Reward(data, place: 1);
        (row.item_key_3, row.item_str_3) = Reward(data, place: 2);
        (row.item_key_4, row.item_str_4) = Reward(data, place: 3);
        return row;
    }

    /// <summary>The tables write the count behind a star; nobody reads what stands before it.</summary>
    private static (string Key, string Terms) Reward(BlessingRankRewardData data, int place) =>
        place >= data.rewards.Count
            ? ("", "")
            : (
                data.rewards[place].name,
                "0*"
                    + int.Parse(data.rewards[place].count, CultureInfo.InvariantCulture)
                        .ToString(CultureInfo.InvariantCulture)
            );

    /// <summary>A row like those of the game's own rankings, with the places that it is for.</summary>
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
