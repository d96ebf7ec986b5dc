using EmberWilds;

namespace Play;

/// <summary>What a chapter costs the player: his time, his time against its boss, and his health.</summary>
public sealed class Measures
{
    private readonly Trial _trial;
    private readonly int _level;
    private readonly double _healthsBefore;
    private double _healthsBeforeBoss;
    private IEnumerable<string> _goals = [];

    public Measures(Trial trial)
    {
        _trial = trial;
        _level = trial.Session.Player.curLevel;
        _healthsBefore = trial.Player.HealthsLost;
        trial.Session.BeforeFrame += Watch;
    }

    /// <summary>Of the last try against the boss; the time in which he talks doesn't count.</summary>
    public float BossSeconds { get; private set; }
    public double BossHealths { get; private set; }
    private double HealthsLost => _trial.Player.HealthsLost - _healthsBefore;

    public void Stop()
    {
        _trial.Session.BeforeFrame -= Watch;
        _goals = _trial.Session.Player.mapQuestObj.Collections.Select(goal => $"{goal.Count}/{goal.Target}").ToList();
    }

    public static IEnumerable<string> Table(IEnumerable<Outcome> outcomes)
    {
        var measured = outcomes.Where(outcome => outcome.Measures != null).ToList();
        if (measured.Count == 0)
            return [];
        const string Head =
            "                                     level   time   deaths   healths lost   boss   healths lost to him   map goals";
        return measured.Select(outcome => outcome.Measures!.Row(outcome)).Prepend(Head);
    }

    private string Row(Outcome outcome) =>
        $"{outcome.Run.Name, -36}  {_level, 4}  {outcome.Seconds, 3:0} s   {outcome.Deaths, 6}   {HealthsLost, 12:0.0}"
        + $"  {BossSeconds, 3:0} s   {BossHealths, 19:0.0}   {string.Join("  ", _goals)}";

    private void Watch()
    {
        if (Registry.isGameOver)
            (BossSeconds, _healthsBeforeBoss) = (0, HealthsLost);
        bool isFighting =
            Registry.InControl != Guide.Scene
            && Registry.allMonsterList.Exists(monster => monster.isBigBoss() && !monster.isDead);
        if (!isFighting)
            return;
        if (BossSeconds == 0)
            _healthsBeforeBoss = HealthsLost;
        BossSeconds += _trial.Session.World.Clock.RealDelta;
        BossHealths = HealthsLost - _healthsBeforeBoss;
    }
}
