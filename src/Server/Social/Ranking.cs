using System.Data.Common;
using EmberWilds.Server.Calls;

namespace EmberWilds.Server.Social;

/// <summary>One ranking as a player sees it: with the players of the same zone, or of all zones.</summary>
/// <remarks>
/// A place far down is counted from the nearest of the <see cref="PlaceMarks"/>, and may be a few minutes out of date.
/// </remarks>
internal sealed class Ranking(Actor actor, string board, bool isEverywhere)
{
    /// <summary>Replaces the zone's id in rankings of all zones.</summary>
    public const string AllZones = "";
    private const int ExactPlaces = 500;

    public static readonly FormattableString Order = $"sort, sort2, made, player";

    /// <summary>Comes before every score, in the columns of <see cref="Order" />.</summary>
    public static readonly FormattableString BeforeAll = $"{long.MinValue}, 0, 0, 0";

    private string Zone => isEverywhere ? AllZones : actor.Zone;

    private FormattableString Scores => ScoresOf(board, Zone);

    public static FormattableString ScoresOf(string board, string zone) =>
        zone == AllZones
            ? (FormattableString)$"scores WHERE board = {board}"
            : $"scores WHERE board = {board} AND zone = {zone}";

    public static FormattableString MarksOf(string board, string zone) =>
        $"milestones WHERE board = {board} AND zone = {zone}";

    public FormattableString Best(long length) =>
        $"SELECT value, value2, {Order} FROM {Scores} ORDER BY {Order} LIMIT {length}";

    /// <summary>Counted from 1; 0 when the player isn't in the ranking.</summary>
    public long OwnPlace()
    {
        var scores = actor.Store.Rows(
            $"SELECT {Order} FROM scores WHERE board = {board} AND player = {actor.Player}",
            Position
        );
        if (scores is not [var own])
            return 0;
        long ahead = Count($"({Order}) < ({own})");
        return ahead < ExactPlaces ? ahead + 1 : Math.Max(ExactPlaces + 1, FromMark(own));
    }

    private long FromMark(FormattableString own)
    {
        var passed = actor.Store.Rows(
            $"""
            SELECT {Order}, place FROM {MarksOf(board, Zone)} AND ({Order}) <= ({own})
            ORDER BY sort DESC, sort2 DESC, made DESC, player DESC LIMIT 1
            """,
            row => (Position: Position(row), Place: row.GetInt64(4))
        );
        return passed is [var last]
            ? last.Place + Count($"({Order}) > ({last.Position}) AND ({Order}) <= ({own})")
            : 0;
    }

    private long Count(FormattableString stretch) =>
        actor.Store.Number(
            $"SELECT count(*) FROM (SELECT 1 FROM {Scores} AND {stretch} ORDER BY {Order} LIMIT {ExactPlaces}) counted"
        );

    /// <summary>The row has to begin with the columns of <see cref="Order"/>.</summary>
    public static FormattableString Position(DbDataReader row) =>
        $"{row.GetInt64(0)}, {row.GetInt64(1)}, {row.GetInt64(2)}, {row.GetInt64(3)}";
}
