using System.Globalization;
using EmberWilds.Server.Calls;

namespace EmberWilds.Server.Social;

/// <summary>Takes in what players have reached.</summary>
internal static class Scores
{
    private const int DaysKept = 3;
    private const double Most = 1e15;

    public static Reply Write(Call call)
    {
        string board = call["rankName"],
            value = call["rankValue"];
        if (board == "atk_def_hp_rank_val" && value.Split('|') is [var attack, var defence, var health])
        {
            Set(call, "atk_rank", Whole(attack));
            Set(call, "def_rank", Whole(defence));
            Set(call, "hp_rank", Whole(health));
        }
        else if (board == "chapter" && value.Split('_') is [var difficulty, var chapter])
            Set(call, board, Whole(difficulty), Whole(chapter));
        else
            Set(call, board, Whole(value));

        if (board.StartsWith("power_rank_", StringComparison.Ordinal))
            Set(call, "power_rank", Whole(value)); // all zones, whatever their period
        if (board.Split('_') is ["hunting", "rank", var hunt, _])
            SumHunt(call, "hunting_rank_" + hunt);
        if (BoardRules.IsDaily(board))
        {
            Set(call, BoardRules.OfDay(board, call.Today), Whole(value));
            call.Store.Run($"DELETE FROM scores WHERE board = {BoardRules.OfDay(board, call.Today - DaysKept)}");
        }
        return Reply.Ok();
    }

    private static void Set(Call call, string board, long value, long value2 = 0)
    {
        int way =
            BoardRules.KeepsLatest(board) ? 0
            : BoardRules.IsLeastBest(board) ? -1
            : 1;
        call.Store.Run(
            $"""
            INSERT INTO scores(board, player, zone, value, value2, made) SELECT {board}, id, zone, {value}, {value2}, {call.Now} FROM players WHERE id = {call.Player}
            ON CONFLICT(board, player) DO UPDATE SET value = excluded.value, value2 = excluded.value2, made = excluded.made
            WHERE {way} = 0 OR {way} * excluded.value > {way} * scores.value OR excluded.value = scores.value AND excluded.value2 > scores.value2
            """
        );
    }

    /// <summary>A hunt has two days; both count.</summary>
    private static void SumHunt(Call call, string hunt)
    {
        string first = hunt + "_1",
            second = hunt + "_2";
        Set(
            call,
            hunt,
            call.Store.Number(
                $"SELECT sum(value) FROM scores WHERE player = {call.Player} AND board IN ({first}, {second})"
            )
        );
    }

    /// <summary>Damage may come with a fraction, or empty for none.</summary>
    private static long Whole(string text) =>
        double.TryParse(text, NumberStyles.Float, CultureInfo.InvariantCulture, out double value)
        && double.IsFinite(value)
            ? (long)Math.Clamp(value, -Most, Most)
            : 0;
}
