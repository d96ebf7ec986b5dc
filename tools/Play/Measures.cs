/*
 * Gathers the numbers for one trial's line in the closing table. The constructor notes the
 * starting values and hooks Watch to the session's BeforeFrame, where it compares the player's
 * bullets with the frame before and times the boss fight. Stop unhooks it and keeps the map goals
 * as text, and Table later turns the finished outcomes into aligned rows.
 */
using EmberWilds;

namespace Play;

/// <summary>Measures what a chapter costs the player: time, health and rounds.</summary>
public sealed class Measures
{
    private readonly Trial _trial;
    private readonly int _level;
    private readonly double _fullHealthsLostBefore;
    private double _fullHealthsLostBeforeBoss;
    private IEnumerable<string> _goals = [];
    private int _rounds,
        _roundsShot,
        _roundsFound;

    public Measures(Trial trial)
    {
        _trial = trial;
        _level = trial.Session.Player.curLevel;
        _fullHealthsLostBefore = trial.Player.FullHealthsLost;
        // Must be set before the first Watch, or the bullets he starts with would count as found.
        _rounds = RoundsLeft;
        trial.Session.BeforeFrame += Watch;
    }

    /// <summary>Only the last try, without the time in which the boss talks.</summary>
    public float BossSeconds { get; private set; }
    public double FullHealthsLostToBoss { get; private set; }

    public static bool IsBossThere =>
        Registry.Monsters.Exists(monster => monster.isBigBoss() && !monster.isDead);

    private int RoundsLeft =>
        _trial
            .Session.Player.Bag.Items.Where(item => item.Record.type == ItemKind.Bullets)
            .Sum(item => item.count);

    private double FullHealthsLost => _trial.Player.FullHealthsLost - _fullHealthsLostBefore;

    public void Stop()
    {
        _trial.Session.BeforeFrame -= Watch;
        // ToList fixes the texts at this moment; a lazy query would read the goals only when the
        // row is printed.
        _goals = _trial
            .Session.Player.MapQuest.Collections.Select(goal => $"{goal.Count}/{goal.Target}")
            .ToList();
    }

    public static IEnumerable<string> Table(IEnumerable<Outcome> outcomes)
    {
        var measured = outcomes.Where(outcome => outcome.Measures != null).ToList();
        // Without a measured outcome not even the heading is printed.
        if (measured.Count == 0)
            return [];
        const string Head =
            "                                     level   time   deaths   healths lost   boss   healths lost to him   rounds shot, found   map goals";
        return measured.Select(outcome => outcome.Measures!.Row(outcome)).Prepend(Head);
    }

    /// <summary>
    /// The widths fit the columns of Head in Table, so change both together.
    /// </summary>
    private string Row(Outcome outcome) =>
        $"{outcome.Run.Name, -36}  {_level, 4}  {outcome.Seconds, 3:0} s   {outcome.Deaths, 6}   {FullHealthsLost, 12:0.0}"
        + $"  {BossSeconds, 3:0} s   {FullHealthsLostToBoss, 19:0.0}   {_roundsShot, 11}  {_roundsFound, 5}   {string.Join("  ", _goals)}";

    private void Watch()
    {
        int rounds = RoundsLeft;
        // Only the net change between two frames counts: from 30 to 27 adds 3 shot, from 27 to 47
        // adds 20 found.
        _roundsShot += Math.Max(0, _rounds - rounds);
        _roundsFound += Math.Max(0, rounds - _rounds);
        _rounds = rounds;
        // A death starts the boss's time afresh, so that the next try is measured alone.
        if (Registry.IsPlayerDead)
            (BossSeconds, _fullHealthsLostBeforeBoss) = (0, FullHealthsLost);
        if (Registry.InControl == Guide.Scene || !IsBossThere)
            return;
        // Zero seconds mark the first frame of a try, and what was lost on the way to the boss
        // stays out.
        if (BossSeconds == 0)
            _fullHealthsLostBeforeBoss = FullHealthsLost;
        BossSeconds += _trial.Session.World.Clock.RealDelta;
        FullHealthsLostToBoss = FullHealthsLost - _fullHealthsLostBeforeBoss;
    }
}
