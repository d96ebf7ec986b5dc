using System.Data.Common;
using EmberWilds.Server.Calls;

namespace EmberWilds.Server.Social;

/// <summary>One board as a player sees it: of its zone, or of all.</summary>
/// <remarks>
/// The first places are counted one by one. Counting a hundred thousand for every question would take too long, so a later place is
/// counted from the nearest milestone, and misses what has changed before that milestone in the last few minutes.
/// </remarks>
internal sealed class Ranking(Actor actor, string board, bool isEverywhere)
{
    private const int ExactPlaces = 500,
        MilestoneEvery = 200,
        MilestoneSeconds = 300;

    private static readonly FormattableString Order = $"sort, sort2, made, player";

    /// <summary>Empty for all zones.</summary>
    private string Zone => isEverywhere ? "" : actor.Zone;

    private FormattableString Scores =>
        isEverywhere
            ? (FormattableString)$"scores WHERE board = {board}"
            : $"scores WHERE board = {board} AND zone = {Zone}";

    private FormattableString Milestones => $"milestones WHERE board = {board} AND zone = {Zone}";

    /// <summary>A query for the first scores.</summary>
    public FormattableString Best(long length) =>
        $"SELECT value, value2, {Order} FROM {Scores} ORDER BY {Order} LIMIT {length}";

    /// <summary>0: the player isn't in it.</summary>
    public long OwnPlace()
    {
        var scores = actor.Store.Rows(
            $"SELECT {Order} FROM scores WHERE board = {board} AND player = {actor.Player}",
            Position
        );
        if (scores is not [var own])
            return 0;
        long ahead = Count($"({Order}) < ({own})");
        return ahead < ExactPlaces ? ahead + 1 : Math.Max(ExactPlaces + 1, FromMilestone(own));
    }

    private long FromMilestone(FormattableString own)
    {
        if (!AreMilestonesFresh())
            SetMilestones();
        var passed = actor.Store.Rows(
            $"""
            SELECT {Order}, place FROM {Milestones} AND ({Order}) <= ({own})
            ORDER BY sort DESC, sort2 DESC, made DESC, player DESC LIMIT 1
            """,
            row => (Position: Position(row), Place: row.GetInt64(4))
        );
        return passed is [var last] ? last.Place + Count($"({Order}) > ({last.Position}) AND ({Order}) <= ({own})") : 0;
    }

    private bool AreMilestonesFresh() =>
        Math.Abs(actor.Now - actor.Store.Number($"SELECT counted FROM {Milestones} LIMIT 1")) < MilestoneSeconds;

    private void SetMilestones()
    {
        actor.Store.Hold($"milestones of {board} in {Zone}");
        if (AreMilestonesFresh())
            return; // somebody else was at it
        actor.Store.Run($"DELETE FROM {Milestones}");
        actor.Store.Run(
            $"""
            INSERT INTO milestones(board, zone, {Order}, place, counted)
            SELECT {board}, {Zone}, {Order}, place, {actor.Now}
            FROM (SELECT {Order}, row_number() OVER (ORDER BY {Order}) AS place FROM {Scores}) places WHERE place % {MilestoneEvery} = 0
            """
        );
    }

    /// <summary>Stops at the number of exact places.</summary>
    private long Count(FormattableString stretch) =>
        actor.Store.Number(
            $"SELECT count(*) FROM (SELECT 1 FROM {Scores} AND {stretch} ORDER BY {Order} LIMIT {ExactPlaces}) counted"
        );

    private static FormattableString Position(DbDataReader row) =>
        $"{row.GetInt64(0)}, {row.GetInt64(1)}, {row.GetInt64(2)}, {row.GetInt64(3)}";
}
