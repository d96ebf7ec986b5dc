using System.Data.Common;
using System.Globalization;
using EmberWilds.Server.Calls;

namespace EmberWilds.Server.Social;

/// <summary>Rankings. A board is a name and the players' values; any name will do.</summary>
internal static class Boards
{
    private const string AllZones = "_muli_server", Time = "_time";

    /// <summary>Boards that show how a player stands today; the others keep its best.</summary>
    private static readonly string[] OfToday = ["power_rank", "atk_rank", "def_rank", "hp_rank", "boss_damage"];
    private static readonly string[] OfAllZones = ["deep_hole_2", "kuang_dong_floor_2", "holiday_rank_", "lottery_rank_", "prayer_rank_", "hunting_rank_"];

    public readonly record struct Place(long Player, string Name, long Value, long Value2, string Zone);

    // ---- writing

    public static Reply Write(Call call)
    {
        string board = call["rankName"], value = call["rankValue"];
        string[] parts = value.Split('|');
        if (board == "atk_def_hp_rank_val" && parts.Length == 3)
        {
            Set(call, "atk_rank", Whole(parts[0]));
            Set(call, "def_rank", Whole(parts[1]));
            Set(call, "hp_rank", Whole(parts[2]));
        }
        else if (board == "chapter" && value.Split('_') is [var difficulty, var chapter]) Set(call, board, Whole(difficulty), Whole(chapter));
        else Set(call, board, Whole(value));

        if (board.StartsWith("power_rank_", StringComparison.Ordinal)) Set(call, "power_rank", Whole(value));
        if (board.StartsWith("hunting_rank_", StringComparison.Ordinal) && board.LastIndexOf('_') is > 12 and var at) SumHunting(call, board[..at]);
        return Reply.Ok();
    }

    private static void Set(Call call, string board, long value, long value2 = 0)
    {
        bool isToday = OfToday.Any(b => board.StartsWith(b, StringComparison.Ordinal));
        int way = isToday ? 0 : IsLeastBest(board) ? -1 : 1;
        call.Store.Run($"""
            INSERT INTO scores(board, player, zone, value, value2, made) SELECT {board}, id, zone, {value}, {value2}, {call.Now} FROM players WHERE id = {call.Player}
            ON CONFLICT(board, player) DO UPDATE SET value = excluded.value, value2 = excluded.value2, made = excluded.made
            WHERE {way} = 0 OR {way} * excluded.value > {way} * scores.value OR excluded.value = scores.value AND excluded.value2 > scores.value2
            """);
    }

    /// <summary>A hunt has two days; both count.</summary>
    private static void SumHunting(Call call, string hunt)
    {
        string first = hunt + "_1", second = hunt + "_2";
        Set(call, hunt, call.Store.Number($"SELECT sum(value) FROM scores WHERE player = {call.Player} AND board IN ({first}, {second})"));
    }

    /// <summary>Damage may come with a fraction, or empty for none.</summary>
    private static long Whole(string text) =>
        double.TryParse(text, NumberStyles.Float, CultureInfo.InvariantCulture, out double value) && double.IsFinite(value) ? (long)Math.Clamp(value, -1e15, 1e15) : 0;

    // ---- reading

    public static Reply Read(Call call)
    {
        string asked = call["rankName"];
        bool everywhere = asked.EndsWith(AllZones, StringComparison.Ordinal) || OfAllZones.Any(b => asked.StartsWith(b, StringComparison.Ordinal));
        string board = asked.EndsWith(AllZones, StringComparison.Ordinal) ? asked[..^AllZones.Length] : asked;
        int any = everywhere ? 1 : 0, way = IsLeastBest(board) ? 1 : -1;
        var places = call.Store.Rows($"""
            SELECT s.player, p.name, s.value, s.value2, s.zone FROM scores s JOIN players p ON p.id = s.player JOIN players me ON me.id = {call.Player}
            WHERE s.board = {board} AND ({any} = 1 OR s.zone = me.zone)
            ORDER BY {way} * s.value, {way} * s.value2, s.made LIMIT {call.Length("length")}
            """, Entry);
        var reply = new Reply
        {
            ["rank"] = places.Select((place, i) => Described(call, place, i + 1, everywhere ? null : board)).ToList(),
            ["myRankNo"] = MyPlace(call, board, any, way) is > 0 and var mine ? mine : false,
        };
        Visits.Tell(call, reply);
        return reply;
    }

    private static long MyPlace(Call call, string board, int any, int way) => call.Store.Number($"""
        SELECT count(*) FROM scores mine JOIN scores s ON s.board = mine.board AND ({any} = 1 OR s.zone = mine.zone)
        WHERE mine.board = {board} AND mine.player = {call.Player} AND (s.player = mine.player
            OR {way} * s.value < {way} * mine.value
            OR s.value = mine.value AND {way} * s.value2 < {way} * mine.value2
            OR s.value = mine.value AND s.value2 = mine.value2 AND s.made < mine.made)
        """);

    private static bool IsLeastBest(string board) => board.Contains(Time, StringComparison.Ordinal);

    public static Place Entry(DbDataReader row) => new(row.GetInt64(0), row.GetString(1), row.GetInt64(2), row.GetInt64(3), row.GetString(4));

    /// <summary>A row as the game reads it. Where all zones meet (<paramref name="board"/> is null), the likes give way to the zone's number.</summary>
    public static object Described(Call call, Place place, int number, string? board) => new
    {
        displayName = place.Name, userid = $"{place.Player}", rankValue = (int)Math.Clamp(place.Value, int.MinValue, int.MaxValue), rankValue2 = (int)place.Value2, rankNum = number,
        like = board == null ? place.Zone : $"{call.Store.Number($"SELECT count(*) FROM likes WHERE target = {place.Player} AND board = {board}")}",
        nameFlag = Column(call, place.Player, "nameFlag", "0"), playerStep = Column(call, place.Player, "playerStep", "1"),
        player_skin = Column(call, place.Player, "player_skin", "0"), equip_list = Column(call, place.Player, "equip_list", ""),
        item_about_list_2 = Column(call, place.Player, "item_about_list_2", ""),
    };

    public static string Column(Call call, long player, string name, string otherwise) =>
        call.Store.Text($"SELECT value FROM profile WHERE player = {player} AND name = {name}") ?? otherwise;

    /// <summary>One a day for each board.</summary>
    public static Reply Like(Call call)
    {
        call.Store.Run($"""
            INSERT INTO likes(target, board, player, day) VALUES({call.Number("userid")}, {call["itemName"]}, {call.Player}, {call.Today})
            ON CONFLICT(target, board, player, day) DO NOTHING
            """);
        return Reply.Ok();
    }
}
