using EmberWilds.Server.Calls;
using EmberWilds.Server.Players;

namespace EmberWilds.Server.Social;

/// <summary>Makes the rows of rankings and friend lists from players.</summary>
internal static class Rows
{
    private const string FirstStep = "1";

    /// <summary>
    /// How the name of the player "p" looks (plain, red or glowing), and which titles are shown beside it.
    /// </summary>
    public static readonly FormattableString ShownTitles = Shown("nameFlag", otherwise: "0");
    private static readonly FormattableString Step = Shown("playerStep", FirstStep),
        Skin = Shown("player_skin", otherwise: "0"),
        Slots = Shown("equip_list", otherwise: ""),
        Gear = Shown("item_about_list_2", otherwise: "", ProfileColumns.LongestWornGear);

    /// <summary>All that the game needs to draw the player "p" in his gear.</summary>
    public static readonly FormattableString Look = $"{Skin}, {Slots}, {Gear}";

    /// <summary>From the profile of the player "p"; values that are too long are left out.</summary>
    private static FormattableString Shown(
        string column,
        string otherwise,
        int longest = ProfileColumns.LongestRecord
    ) =>
        $"coalesce((SELECT value FROM profile WHERE player = p.id AND name = {column} AND length(value) <= {longest}), {otherwise})";

    private static string SoundStep(string step) => ProfileColumns.Fits("playerStep", step) ? step : FirstStep;

    /// <summary>
    /// <paramref name="source"/> is the rest of the query after "SELECT …", and has to call the player "p". <paramref
    /// name="values"/> are three columns: rankValue, rankValue2, and the likes or the zone.
    /// </summary>
    public static List<object> OfRanking(Call call, FormattableString values, FormattableString source)
    {
        int number = 0;
        return call.Store.Rows<object>(
            $"SELECT p.id, p.name, {values}, {ShownTitles}, {Step}, {Look}, p.level {source}",
            row => new
            {
                userid = $"{row.GetInt64(0)}",
                displayName = row.GetString(1),
                rankNum = ++number,
                rankValue = ClampedToInt(row.GetInt64(2)),
                rankValue2 = ClampedToInt(row.GetInt64(3)),
                like = row.GetString(4),
                nameFlag = row.GetString(5),
                playerStep = SoundStep(row.GetString(6)),
                player_skin = row.GetString(7),
                equip_list = row.GetString(8), // which piece of gear is in which slot
                item_about_list_2 = row.GetString(9), // the gear that the player wears, with its accessories
                level = $"{row.GetInt64(10)}",
            }
        );
    }

    public static List<object> OfFriends(Call call, FormattableString source) =>
        call.Store.Rows<object>(
            $"SELECT p.id, p.name, p.level, p.seen, {ShownTitles}, {Step}, {Look} {source}",
            row => new
            {
                userid = $"{row.GetInt64(0)}",
                displayName = row.GetString(1),
                level = $"{row.GetInt64(2)}",
                lastLoginTime = $"{row.GetInt64(3)}",
                flag = row.GetString(4),
                playerStep = SoundStep(row.GetString(5)),
                player_skin = row.GetString(6),
                equip_list = row.GetString(7), // which piece of gear is in which slot
                item_about_list_2 = row.GetString(8), // the gear that the player wears, with its accessories
            }
        );

    /// <summary>The game reads places and values as ints.</summary>
    public static int ClampedToInt(long value) => (int)Math.Clamp(value, int.MinValue, int.MaxValue);
}
