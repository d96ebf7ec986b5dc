namespace EmberWilds;

/// <summary>Something of a monster's that hurts whoever it touches: a bullet, a ball, a pool, or the monster itself as it runs.</summary>
public record struct HarmfulThing(V_Monster By, SceneObject Thing, float EndsAt)
{
    private const float HeroRadius = 0.35f;

    private Vector2? _before;

    public readonly bool IsOver => !Thing.Exists || !Thing.ActiveInHierarchy || Thing.World.Clock.Now > EndsAt;

    /// <summary>Seconds until the thing hits the hero, if both go on as they do now; null if it doesn't.</summary>
    public float? SecondsUntilHit(V_Player hero)
    {
        var at = Thing.Position;
        float delta = hero.Clock.Delta;
        var moves = delta > 0 && _before is { } before ? (at - before) / delta : default;
        _before = at;
        float reach = HeroRadius + (Thing.Find<Collider>()?.Radius ?? 0);
        var seconds = SecondsUntilMeeting(at - hero.Middle.Position, moves - hero.Running, reach);
        // Who stands in a pool is hurt when it next touches him
        return seconds == 0 && moves == default
            ? Thing.Find<playDelayEnableBox>()?.SecondsUntilTouch
            : seconds;
    }

    /// <param name="apart">The way from one to the other.</param>
    /// <param name="moves">How the other moves as the first one sees it, in a second.</param>
    public static float? SecondsUntilMeeting(Vector2 apart, Vector2 moves, float reach)
    {
        if (apart.Length() < reach)
            return 0;
        float nearing = -Vector2.Dot(apart, moves);
        if (nearing <= 0)
            return null;
        float seconds = nearing / moves.LengthSquared();
        return (apart + moves * seconds).Length() < reach ? seconds : null;
    }
}
