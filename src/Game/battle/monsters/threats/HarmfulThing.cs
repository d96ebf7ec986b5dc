namespace EmberWilds;

/// <summary>Something that hurts whoever it touches: a bullet, a ball, or a monster's body as it runs.</summary>
/// <param name="By">Null for the ball of a trap.</param>
public record struct HarmfulThing(V_Monster? By, SceneObject Thing, float EndsAt)
{
    /// <summary>What has reached the hero for so long has hit him, or misses him.</summary>
    private const float HitSeconds = 0.1f;

    private Vector2? _before;
    private float _secondsAtHero;

    /// <summary>Whether the thing belongs to the monster's body. Then it may open and shut several times in one attack.</summary>
    private readonly bool IsPartOfMonster =>
        By != null && (Thing.Parent == By.Object || Thing.Parent?.Parent == By.Object);

    /// <summary>Whether the thing can hit the hero again while it touches him.</summary>
    private readonly bool HitsAgain =>
        (IsPartOfMonster && float.IsInfinity(EndsAt))
        || Thing.Find<boss_skill_one_ball>() is { HitBoxKind: MonsterBox.FireBreath };

    /// <summary>The collider that hurts now; null if none does.</summary>
    private readonly Collider? OpenCollider
    {
        get
        {
            for (int i = 0; i < Thing.Components.Count; i++)
                if (Thing.Components[i] is Collider { Enabled: true } collider)
                    return collider;
            return null;
        }
    }

    public readonly bool IsOver =>
        !Thing.Exists
        || Thing.World.Clock.Now > EndsAt
        || (IsPartOfMonster ? By is not { isAttacking: true, IsUp: true } : !Thing.ActiveInHierarchy);

    /// <summary>Seconds until the thing hits the hero, if both go on as they do now; null if it doesn't.</summary>
    public float? SecondsUntilHit { get; private set; }

    /// <summary>Looks how the thing and the hero move. This has to happen once in each frame.</summary>
    public void Follow(V_Player hero)
    {
        bool isPart = IsPartOfMonster;
        var at = Thing.Position;
        if (isPart)
            at.Y += Warnings.HitHeight;
        float delta = hero.Clock.Delta;
        var moves = delta > 0 && _before is { } before ? (at - before) / delta : default;
        _before = at;

        var open = OpenCollider;
        float radius = (open ?? Thing.Find<Collider>())?.Radius ?? 0;
        var reach = Warnings.HalfBody + new Vector2(radius * Math.Abs(Thing.Scale.Y));
        float? seconds =
            open != null && Thing.World.Contacts.AreTouching(hero.HitBody.hurtBox, open) ? 0
            : open != null || isPart
                ? Meeting.SecondsUntil(at - hero.Middle.Position, moves - hero.Running, reach)
            : null;
        _secondsAtHero = seconds == 0 && !HitsAgain ? _secondsAtHero + delta : 0;
        SecondsUntilHit = _secondsAtHero > HitSeconds ? null : seconds;
    }
}
