using System.Runtime.InteropServices;

namespace EmberWilds;

/// <summary>Whoever or whatever hits the hero next. All are null if nothing does.</summary>
/// <param name="Thing">A pool, or the ball of a trap or of a dead monster.</param>
public readonly record struct NextHit(
    V_Monster? Monster = null,
    SceneObject? Thing = null,
    RunsOver? Vehicle = null
);

/// <summary>Finds out what is about to hit the hero.</summary>
public sealed class Threats
{
    /// <summary>How long before a hit its striker is known.</summary>
    public const float LeadSeconds = 1.2f;

    private const float ShadeSeconds = 0.2f;

    /// <summary>The player can't watch more strikers than this at once.</summary>
    private const int MostStrikers = 3;

    private readonly List<ComingBlow> _blows = [];
    private readonly List<HarmfulThing> _things = [];
    private readonly List<HarmfulPool> _pools = [];
    private readonly List<(V_Monster Monster, float Seconds)> _strikers = [];

    /// <summary>
    /// The monsters who will hit the hero if he stays, or if he goes on as he does, and the time until then. The next hit comes first.
    /// </summary>
    public IReadOnlyList<(V_Monster Monster, float Seconds)> Strikers => _strikers;

    /// <summary>What is about to hit the hero next.</summary>
    public NextHit Next { get; private set; }

    public bool IsStriker(V_Monster monster)
    {
        foreach (var (striker, _) in _strikers)
            if (striker == monster)
                return true;
        return false;
    }

    /// <summary>Expects a blow on a piece of ground.</summary>
    /// <param name="seconds">The time until the blow lands.</param>
    /// <param name="mark">What shows the ground.</param>
    /// <param name="isOnItsWay">Whether nothing stops the blow any more.</param>
    public void Expect(
        V_Monster attacker,
        in StruckGround ground,
        float seconds,
        Playing? mark = null,
        bool isOnItsWay = false
    ) => _blows.Add(new(attacker, ground, attacker.Clock.Now + seconds, mark, isOnItsWay));

    /// <summary>Watches a thing that hurts whoever it touches, until it is gone or the time is over.</summary>
    /// <param name="attacker">Null for the ball of a trap.</param>
    public void Watch(V_Monster? attacker, SceneObject? thing, float seconds = float.PositiveInfinity)
    {
        if (thing == null)
            return;
        for (int i = _things.Count - 1; i >= 0; i--)
            if (_things[i].Thing == thing) // the game uses things again
                _things.RemoveAt(i);
        for (int i = _pools.Count - 1; i >= 0; i--)
            if (_pools[i].Object == thing)
                _pools.RemoveAt(i);
        if (HarmfulPool.Of(thing) is { } pool)
            _pools.Add(pool);
        else
            _things.Add(new(attacker, thing, thing.World.Clock.Now + seconds));
    }

    public void FindStrikers(V_Player hero)
    {
        _strikers.Clear();
        _blows.RemoveAll(static blow => blow.IsOver);
        foreach (ref readonly var blow in CollectionsMarshal.AsSpan(_blows))
        {
            float? seconds = blow.SecondsUntilHit(hero);
            Add(blow.By, seconds);
            blow.ShadeMark(hits: seconds != null, hero.Clock.Delta / ShadeSeconds);
        }
        _things.RemoveAll(static thing => thing.IsOver);
        foreach (ref var thing in CollectionsMarshal.AsSpan(_things))
        {
            thing.Follow(hero);
            if (thing.By != null)
                Add(thing.By, thing.SecondsUntilHit);
        }
        _strikers.Sort(static (one, other) => one.Seconds.CompareTo(other.Seconds));
        if (_strikers.Count > MostStrikers)
            _strikers.RemoveRange(MostStrikers, _strikers.Count - MostStrikers);
        _pools.RemoveAll(static pool => pool.IsOver);
        Next = Registry.IsPlayerDead ? default : FindNext(hero);
    }

    public void Forget()
    {
        _blows.Clear();
        _things.Clear();
        _pools.Clear();
        _strikers.Clear();
        Next = default;
    }

    private void Add(V_Monster monster, float? seconds)
    {
        if (seconds is not <= LeadSeconds || !monster.IsUp)
            return;
        for (int i = 0; i < _strikers.Count; i++)
        {
            if (_strikers[i].Monster != monster)
                continue;
            _strikers[i] = (monster, Math.Min(_strikers[i].Seconds, seconds.Value));
            return;
        }
        _strikers.Add((monster, seconds.Value));
    }

    private NextHit FindNext(V_Player hero)
    {
        NextHit next = default;
        float first = StrikersInFront.RimSeconds;
        if (_strikers is [var striker, ..] && striker.Seconds <= first)
            (next, first) = (new(striker.Monster), striker.Seconds);
        foreach (ref readonly var pool in CollectionsMarshal.AsSpan(_pools))
            if (pool.SecondsUntilHit(hero) is { } seconds && seconds < first)
                (next, first) = (new(Thing: pool.Object), seconds);
        foreach (ref readonly var thing in CollectionsMarshal.AsSpan(_things))
            if (thing is { By: not { IsUp: true }, SecondsUntilHit: { } seconds } && seconds < first)
                (next, first) = (new(Thing: thing.Thing), seconds);
        foreach (var vehicle in Registry.VehiclesOnTheirWay)
            if (vehicle.SecondsUntilHit(hero) is { } seconds && seconds < first)
                (next, first) = (new(Vehicle: vehicle), seconds);
        return next != default ? next : FindBeside(hero);
    }

    /// <summary>Returns what would hit the hero if he took a step.</summary>
    private NextHit FindBeside(V_Player hero)
    {
        const float step = 0.4f;
        NextHit beside = default;
        float first = StrikersInFront.RimSeconds;
        foreach (ref readonly var blow in CollectionsMarshal.AsSpan(_blows))
            if (blow.By.IsUp && blow.SecondsLeft < first && blow.Ground.Covers(hero.getFootPos(), step))
                (beside, first) = (new(blow.By), blow.SecondsLeft);
        if (beside == default)
            foreach (ref readonly var pool in CollectionsMarshal.AsSpan(_pools))
                if (pool.IsWithin(step, hero))
                    return new(Thing: pool.Object);
        return beside;
    }
}
