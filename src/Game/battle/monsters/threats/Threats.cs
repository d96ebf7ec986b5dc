using System.Runtime.InteropServices;

namespace EmberWilds;

/// <summary>Finds out which monsters are about to hit the hero.</summary>
public sealed class Threats
{
    /// <summary>How long before a hit its striker is known.</summary>
    public const float LeadSeconds = 0.6f;

    /// <summary>The player can't watch more strikers than this at once.</summary>
    private const int MostStrikers = 3;

    private readonly List<ComingBlow> _blows = [];
    private readonly List<HarmfulThing> _things = [];
    private readonly List<(V_Monster Monster, float Seconds)> _strikers = [];

    /// <summary>
    /// The monsters who will hit the hero if he stays, or if he goes on as he does, and the time until then. The next hit comes first.
    /// </summary>
    public IReadOnlyList<(V_Monster Monster, float Seconds)> Strikers => _strikers;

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
            if (_things[i].Thing == thing) // the pool uses things again
                _things.RemoveAt(i);
        _things.Add(new(attacker, thing, attacker.Clock.Now + seconds));
    }

    public void FindStrikers(V_Player hero)
    {
        _strikers.Clear();
        _blows.RemoveAll(static blow => blow.IsOver);
        foreach (ref readonly var blow in CollectionsMarshal.AsSpan(_blows))
            Add(blow.By, blow.SecondsUntilHit(hero));
        _things.RemoveAll(static thing => thing.IsOver);
        foreach (ref var thing in CollectionsMarshal.AsSpan(_things))
            Add(thing.By, thing.SecondsUntilHit(hero));
        _strikers.Sort(static (one, other) => one.Seconds.CompareTo(other.Seconds));
        if (_strikers.Count > MostStrikers)
            _strikers.RemoveRange(MostStrikers, _strikers.Count - MostStrikers);
    }

    public void Forget()
    {
        _blows.Clear();
        _things.Clear();
        _strikers.Clear();
    }

    private void Add(V_Monster monster, float? seconds)
    {
        if (seconds is not <= LeadSeconds || monster is not { Exists: true, isDead: false })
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
}
