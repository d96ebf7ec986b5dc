namespace EmberWilds;

/// <summary>In late fights, keeps monsters from hitting the hero at nearly the same time, so that the player sees who it was.</summary>
public sealed class HitTimes
{
    private const float SecondsApart = 0.5f,
        LongestDelay = 1.4f;

    private const int MostAtOnce = 3;

    /// <summary>The monsters that are winding up, and the game time at which each would hit the hero. A pool has no monster.</summary>
    private readonly List<(V_Monster? By, float At)> _coming = [];

    /// <summary>Whether so many monsters are winding up that others should wait.</summary>
    public bool AreFull
    {
        get
        {
            int coming = 0;
            foreach (var hit in _coming)
                coming += hit.By == null || IsOver(hit) ? 0 : 1;
            return coming >= MostAtOnce;
        }
    }

    /// <summary>Notes when a monster will hit the hero. Returns how long it should hold back its blow.</summary>
    /// <param name="seconds">The time until the hit if the monster doesn't hold back.</param>
    public float Add(V_Monster attacker, float seconds)
    {
        _coming.RemoveAll(hit => hit.By == attacker);
        return AddHit(attacker, seconds);
    }

    /// <summary>Lets a new pool in which the hero stands hurt him a little later, if somebody else hits him then.</summary>
    public void Add(in HarmfulPool pool)
    {
        if (pool.SecondsUntilHit(Registry.Hero) is { } seconds)
            pool.Box.openDelayTimeTip += AddHit(null, seconds);
    }

    private float AddHit(V_Monster? attacker, float seconds)
    {
        float now = Registry.Hero.Clock.Now,
            at = now + seconds;
        _coming.RemoveAll(IsOver);
        // The count ends the search even if the clock is too coarse to tell the times apart
        for (int left = _coming.Count; left > 0 && HitNear(at) is { } other; left--)
            at = other + SecondsApart;
        at = Math.Min(at, now + seconds + LongestDelay);
        _coming.Add((attacker, at));
        return at - now - seconds;
    }

    /// <summary>Returns the latest hit that comes less than <see cref="SecondsApart"/> before or after a time.</summary>
    private float? HitNear(float time)
    {
        const float rounding = 0.001f;
        float? latest = null;
        foreach (var (_, at) in _coming)
            if (Math.Abs(at - time) < SecondsApart - rounding && !(latest > at))
                latest = at;
        return latest;
    }

    private static bool IsOver((V_Monster? By, float At) hit) =>
        hit.By is not (null or { isAttacking: true, IsUp: true }) || Registry.Hero.Clock.Now > hit.At;
}
