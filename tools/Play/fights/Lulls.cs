/*
 * Adds up, for bosses and elites, the seconds in which the player stood near and the monster could
 * have attacked but didn't. Watch runs before each frame: it opens a new Lull when a monster turns
 * up or strikes, and feeds the current one while an attack is possible. The longest Lull for each
 * name stays in _longest, which Stop turns into one remark on the trial.
 */
using System.Numerics;
using EmberWilds;
using EmberWilds.Rehearsal;

namespace Play;

/// <summary>Measures how long bosses and elites don't attack while the player is free to fight.</summary>
internal sealed class Lulls
{
    private const float Near = 4,
        Long = 5,
        JustNow = 0.1f;

    private readonly Trial _trial;
    private readonly Dictionary<V_Monster, Lull> _present = [];
    /// <summary>
    /// Holds the same Lull objects as _present, so a record that is still running goes on growing
    /// here without being stored again.
    /// </summary>
    private readonly Dictionary<string, Lull> _longest = [];

    public Lulls(Trial trial)
    {
        _trial = trial;
        trial.Session.BeforeFrame += Watch;
    }

    /// <summary>Reports which bosses and elites have waited too long.</summary>
    public void Stop()
    {
        _trial.Session.BeforeFrame -= Watch;
        var tooLong = _longest
            .Where(lull => lull.Value.Seconds > Long)
            .OrderByDescending(lull => lull.Value.Seconds)
            .ToList();
        if (tooLong.Count > 0)
            _trial.Remarks.Add(
                $"near him, and no attack for long: {string.Join(", ", tooLong.Select(lull => $"{lull.Key} {lull.Value}"))}"
            );
    }

    private void Watch()
    {
        foreach (var monster in Registry.Monsters.Where(monster => !monster.IsAwake))
            _present.Remove(monster); // a gate or the door of a house has shut between the monster and the player
        foreach (var monster in TestPlayer.Living.Where(monster => monster.IsBossOrElite()))
        {
            // A strike gets a new object instead of setting the old one to zero, since _longest
            // may still hold the old one.
            if (!_present.TryGetValue(monster, out var lull) || IsStriking(monster))
                _present[monster] = lull = new();
            bool mayAttack =
                monster is { IsFrozenOrDizzy: false, IsAwake: true }
                && Registry.InControl != Guide.Scene
                && !Registry.IsPlayerDead
                && Vector2.Distance(monster.Position, Registry.Hero.Position) < Near;
            // Time without a chance to attack is a gap, not a reset: 3 s near, 10 s out of reach
            // and 4 s near again make a lull of 7 s, which is over the limit.
            if (!mayAttack || IsStriking(monster))
                continue;
            lull.Add(DoingOf(monster), _trial.Session.World.Clock.Delta);
            string name = $"{(monster.IsElite ? "elite " : "")}{monster.Kind}";
            if (!_longest.TryGetValue(name, out var longest) || lull.Seconds > longest.Seconds)
                _longest[name] = lull;
        }
    }

    /// <summary>Guarding, splitting, laying a mine and calling helpers don't count.</summary>
    private static bool IsStriking(V_Monster monster) =>
        monster.isAttacking
        && monster.Figure.State
            is not (MonsterState.Guard or MonsterState.GuardEnd or MonsterState.Split or MonsterState.LayMine)
        && !monster.is_boss_skill_113_cast;

    /// <summary>
    /// A stamp less than 0.1 s old counts as waiting for a turn now, whatever state the figure is
    /// in.
    /// </summary>
    private string DoingOf(V_Monster monster) =>
        monster.waitedForTurnAt > _trial.Session.World.Clock.Now - JustNow
            ? "waits for others"
            : monster.Figure.State;

    private sealed class Lull
    {
        private readonly Dictionary<string, float> _doings = [];

        public float Seconds { get; private set; }

        public void Add(string doing, float seconds)
        {
            Seconds += seconds;
            _doings[doing] = _doings.GetValueOrDefault(doing) + seconds;
        }

        public override string ToString() =>
            $"{Seconds:0.0} s ({string.Join(", ", _doings.OrderByDescending(doing => doing.Value).Select(doing => $"{doing.Key} {doing.Value:0.0}"))})";
    }
}
