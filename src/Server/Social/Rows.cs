using System.Data.Common;
using EmberWilds.Server.Calls;

namespace EmberWilds.Server.Social;

/// <summary>Players as rankings and friend lists show them.</summary>
internal static class Rows
{
    /// <summary>What the player "p" of a query shows beside its name.</summary>
    private static readonly FormattableString Looks = $"""
        coalesce((SELECT value FROM profile WHERE player = p.id AND name = 'nameFlag'), '0'),
        coalesce((SELECT value FROM profile WHERE player = p.id AND name = 'playerStep'), '1'),
        coalesce((SELECT value FROM profile WHERE player = p.id AND name = 'player_skin'), '0'),
        coalesce((SELECT value FROM profile WHERE player = p.id AND name = 'equip_list'), ''),
        coalesce((SELECT value FROM profile WHERE player = p.id AND name = 'item_about_list_2'), '')
        """;

    /// <summary><paramref name="source"/> goes on after "SELECT …" and brings the player "p"; <paramref name="values"/> are the two that count and the row's last word: likes, or a zone.</summary>
    public static List<object> OfRanking(Call call, FormattableString values, FormattableString source)
    {
        int number = 0;
        return call.Store.Rows<object>(
            $"SELECT p.id, p.name, {values}, {Looks} {source}",
            row => new
            {
                userid = $"{row.GetInt64(0)}",
                displayName = row.GetString(1),
                rankNum = ++number,
                rankValue = Short(row.GetInt64(2)),
                rankValue2 = Short(row.GetInt64(3)),
                like = row.GetString(4),
                nameFlag = row.GetString(5),
                playerStep = row.GetString(6),
                player_skin = row.GetString(7),
                equip_list = row.GetString(8),
                item_about_list_2 = row.GetString(9),
            }
        );
    }

    public static List<object> OfFriends(Call call, FormattableString source) =>
        call.Store.Rows<object>(
            $"SELECT p.id, p.name, p.level, p.seen, {Looks} {source}",
            row => new
            {
                userid = $"{row.GetInt64(0)}",
                displayName = row.GetString(1),
                level = $"{row.GetInt64(2)}",
                lastLoginTime = $"{row.GetInt64(3)}",
                flag = row.GetString(4),
                playerStep = row.GetString(5),
            }
        );

    /// <summary>The game reads places and values as short whole numbers.</summary>
    private static int Short(long value) => (int)Math.Clamp(value, int.MinValue, int.MaxValue);
}
