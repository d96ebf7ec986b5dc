/*
 * Takes the scores that players report and keeps one row for each player and board. Write serves
 * the request and Report does the work: it turns away closed contests, checks the value, splits
 * combined ones and also fills the boards that follow from the reported one, such as the sum of a
 * hunt. Set and Withdraw change the player's row, and tell PlaceMarks when a row has really
 * changed, so that the marks are counted anew.
 */
using System.Globalization;
using EmberWilds.Server.Calls;
using EmberWilds.Server.Events;
using EmberWilds.Server.Guilds;

namespace EmberWilds.Server.Social;

internal static class Scores
{
    /// <summary>
    /// On day 10 a report clears some rows of day 7, so days 8 and 9 stay untouched.
    /// </summary>
    private const int DaysKept = 3;

    /// <summary>How many old scores a transaction deletes.</summary>
    private const int ClearedAtOnce = 40;

    /// <summary>
    /// A closed ranking is answered with false and not with a refusal.
    /// </summary>
    public static Reply Write(Call call)
    {
        string board = call["rankName"];
        if (BoardRules.NamesItsDay(board))
            throw Refusal.OutOfRange("rankName"); // the rankings of single days can't be changed from outside
        return Reply.Ok(Report(call, board, call["rankValue"]));
    }

    /// <summary>False when the ranking is closed.</summary>
    public static bool Report(Actor actor, string board, string value)
    {
        if (BoardBounds.Of(board) != null && Contests.IsClosed(actor, board))
            return false;
        // One text carries three scores: "120|80|900" sets attack to 120, defence to 80 and health
        // to 900. A text without exactly three parts goes on to the ordinary check below.
        if (board == "atk_def_hp_rank_val" && value.Split('|') is [var attack, var defence, var health])
        {
            Set(actor, "atk_rank", BoardBounds.Check("atk_rank", attack));
            Set(actor, "def_rank", BoardBounds.Check("def_rank", defence));
            Set(actor, "hp_rank", BoardBounds.Check("hp_rank", health));
            return true;
        }
        if (board == "chapter")
        {
            var (difficulty, chapter) = Chapter(value);
            Set(actor, board, difficulty, chapter);
            return true;
        }
        long score = BoardBounds.Check(board, value);
        if (BoardRules.IsOfEvent(board) && score == 0) // a player who has only looked into the event's window gets no place
            Withdraw(actor, board);
        else if (BoardRules.IsDaily(board))
        {
            // The server's own day completes the board's name, so a report can't choose the day it
            // counts for.
            Set(actor, BoardRules.OfDay(board, actor.Today), score);
            ClearSome(actor, BoardRules.OfDay(board, actor.Today - DaysKept));
        }
        else
            Set(actor, board, score);

        if (board.StartsWith("power_rank_", StringComparison.Ordinal))
            Set(actor, "power_rank", score); // the ranking of all zones has no periods, since each zone has periods of its own
        // A name such as "hunting_rank_7_1" belongs to hunt 7. The sum is read from the table, so
        // this has to come after the new score is set.
        if (board.Split('_') is ["hunting", "rank", var number, _] && int.TryParse(number, out int hunt))
            SumHunt(actor, hunt);
        return true;
    }

    /// <summary>
    /// Rankings sort upwards, so values are negated where more is better: 500 is stored as -500 and
    /// comes before -300. An equal score changes nothing and keeps its older time, which decides
    /// ties. Boards that keep the latest value also accept a worse one.
    /// </summary>
    private static void Set(Actor actor, string board, long value, long value2 = 0)
    {
        int way = BoardRules.IsLeastBest(board) ? 1 : -1;
        var counts = BoardRules.KeepsLatest(board)
            ? (FormattableString)$"excluded.value <> scores.value"
            : $"(excluded.sort, excluded.sort2) < (scores.sort, scores.sort2)";
        int changed = actor.Store.Run(
            $"""
            INSERT INTO scores(board, player, zone, value, value2, sort, sort2, made)
            VALUES({board}, {actor.Player}, {actor.Zone}, {value}, {value2}, {way * value}, {way
                * value2}, {actor.Now})
            ON CONFLICT(board, player) DO UPDATE
            SET value = excluded.value, value2 = excluded.value2, sort = excluded.sort, sort2 = excluded.sort2, made = excluded.made
            WHERE {counts}
            """
        );
        // A report that didn't beat the stored score moves nobody, so no count is needed.
        if (changed > 0)
            PlaceMarks.NoteChange(actor, board);
    }

    /// <summary>
    /// Places behind a deleted row move up, so this counts as a change too, but only if there was a
    /// row.
    /// </summary>
    private static void Withdraw(Actor actor, string board)
    {
        if (actor.Store.Run($"DELETE FROM scores WHERE board = {board} AND player = {actor.Player}") > 0)
            PlaceMarks.NoteChange(actor, board);
    }

    /// <summary>Deletes a part of an old day's scores.</summary>
    private static void ClearSome(Actor actor, string board) =>
        actor.Store.OncePerTransaction(
            $"clearing of {board}",
            () =>
                actor.Store.Run(
                    $"DELETE FROM scores WHERE board = {board} AND player IN (SELECT player FROM scores WHERE board = {board} LIMIT {ClearedAtOnce})"
                )
        );

    /// <summary>
    /// Adds up the player's scores on the hunt's two day boards, then passes the same sum to the
    /// hunt's ranking and the guild's score.
    /// </summary>
    private static void SumHunt(Actor actor, int hunt)
    {
        string[] days = Hunts.DayBoards(hunt);
        long sum = actor.Store.Number(
            $"SELECT sum(value) FROM scores WHERE player = {actor.Player} AND board IN ({days[0]}, {days[1]})"
        );
        Set(actor, Hunts.Board + hunt, sum);
        Hunts.JoinGroup(actor, hunt);
        GuildHunts.SetScore(actor, hunt, sum);
    }

    /// <summary>
    /// "2_5" becomes difficulty 2 and chapter 5; "2_0", a third part or a chapter beyond the
    /// difficulty's last is refused.
    /// </summary>
    private static (long Difficulty, long Chapter) Chapter(string value) =>
        value.Split('_') is [var first, var second]
        && long.TryParse(first, CultureInfo.InvariantCulture, out long difficulty)
        && long.TryParse(second, CultureInfo.InvariantCulture, out long chapter)
        && chapter >= 1
        && chapter <= BoardBounds.ChaptersOf(difficulty)
            ? (difficulty, chapter)
            : throw Refusal.OutOfRange("rankValue");
}
