using EmberWilds.Server.Calls;

namespace EmberWilds.Server.Players;

/// <summary>What players show of themselves, column by column.</summary>
internal static class Profiles
{
    private const int LongestName = 16,
        LongestColumn = 1 << 16;

    /// <summary>Everything else that a request names is left out.</summary>
    private static readonly HashSet<string> Columns =
    [
        "base_info",
        "equip_list",
        "weapon_list",
        "item_about_list_1",
        "item_about_list_2",
        "item_about_list_3",
        "prop_info",
        "pet_info",
        "follower_info",
        "follower_info_2",
        "bodyTool_info",
        "skin_info",
        "s_s_info",
        "player_skin",
        "kit_info",
        "ji_jia_list",
        "wing_info",
        "eq_break_info",
        "show_pet_info",
        "core_info",
        "nameFlag",
        "playerStep",
        "BaseCityLevel",
        "BFloorLevel",
        "SeasonLevel",
        "pass",
    ];

    public static Reply Write(Call call)
    {
        foreach (string column in call["keys"].Split('|').Where(call.Has))
        {
            if (column == "displayName")
            {
                if (!Rename(call, call[column]))
                    return Reply.Ok(false);
            }
            else if (column == "level")
                SetLevel(call, call.Number(column));
            else if (column == "download_last_count")
                Saves.SetDownloadsLeft(call, call.Number(column));
            else if (Columns.Contains(column))
                Set(call, column, call.Shown(column, LongestColumn));
        }
        return Reply.Ok();
    }

    public static void SetLevel(Call call, long level) =>
        call.Store.Run($"UPDATE players SET level = {level} WHERE id = {call.Player}");

    private static void Set(Call call, string column, string value) =>
        call.Store.Run(
            $"""
            INSERT INTO profile(player, name, value) VALUES({call.Player}, {column}, {value})
            ON CONFLICT(player, name) DO UPDATE SET value = excluded.value
            """
        );

    /// <summary>Letters and digits only: names stand between all kinds of signs in what the game keeps and sends.</summary>
    private static bool Rename(Call call, string name)
    {
        if (
            name.Length is 0 or > LongestName
            || !name.All(char.IsLetterOrDigit)
            || name.Equals("null", StringComparison.OrdinalIgnoreCase)
        )
            return false;
        string zone = call.Store.Text($"SELECT zone FROM players WHERE id = {call.Player}")!;
        if (call.Store.Any($"SELECT 1 FROM players WHERE zone = {zone} AND name = {name} AND id <> {call.Player}"))
            return false;
        call.Store.Run($"UPDATE players SET name = {name} WHERE id = {call.Player}");
        return true;
    }

    public static Reply Read(Call call)
    {
        long player = call.Number("userid");
        var reply = new Reply();
        string[] asked = call["keys"].Split('|', StringSplitOptions.RemoveEmptyEntries);
        foreach (
            var (name, value) in call.Store.Rows(
                $"SELECT name, value FROM profile WHERE player = {player}",
                row => (row.GetString(0), row.GetString(1))
            )
        )
            if (asked.Contains(name))
                reply[name] = value;
        if (call.Store.Text($"SELECT name FROM players WHERE id = {player}") is not { } displayName)
            return reply;
        reply["userid"] = $"{player}";
        reply["ip_region"] = call.Settings.Region;
        if (asked.Contains("displayName"))
            reply["displayName"] = displayName;
        return reply;
    }
}
