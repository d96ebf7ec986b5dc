using System.Runtime.InteropServices;

namespace EmberWilds;

/// <summary>Whoever or whatever hits the hero next. All are null if nothing does.</summary>
public readonly record struct NextHit(
    V_Monster? Monster = null,
    HarmfulPool? Pool = null,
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
    public void Expect(V_Monster attacker, in StruckGround ground, float seconds, Playing? mark = null) =>
        _blows.Add(new(attacker, ground, attacker.Clock.Now + seconds, mark));

    /// <summary>Watches a thing that hurts whoever it touches, until it is gone or the time is over.</summary>
    public void Watch(V_Monster attacker, SceneObject? thing, float seconds = float.PositiveInfinity)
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
            _things.Add(new(attacker, thing, attacker.Clock.Now + seconds));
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
            Add(thing.By, thing.SecondsUntilHit);
        }
        _strikers.Sort(static (one, other) => one.Seconds.CompareTo(other.Seconds));
        if (_strikers.Count > MostStrikers)
            _strikers.RemoveRange(MostStrikers, _strikers.Count - MostStrikers);
        FindNext(hero);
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

    private void FindNext(V_Player hero)
    {
        float first = StrikersInFront.RimSeconds;
        Next = default;
        if (Registry.IsPlayerDead)
            return;
        if (_strikers is [var striker, ..] && striker.Seconds <= first)
            (Next, first) = (new(striker.Monster), striker.Seconds);
        _pools.RemoveAll(static pool => pool.IsOver);
        foreach (ref readonly var pool in CollectionsMarshal.AsSpan(_pools))
            if (pool.SecondsUntilHit(hero) is { } seconds && seconds < first)
                (Next, first) = (new(Pool: pool), seconds);
        foreach (var vehicle in Registry.VehiclesOnTheirWay)
            if (vehicle.SecondsUntilHit(hero) is { } seconds && seconds < first)
                (Next, first) = (new(Vehicle: vehicle), seconds);
    }
}
