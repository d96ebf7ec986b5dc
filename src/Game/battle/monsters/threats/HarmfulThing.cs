namespace EmberWilds;

/// <summary>Something that hurts whoever it touches: a bullet, a ball, or a monster's body as it runs.</summary>
/// <param name="By">Null for the ball of a trap.</param>
public record struct HarmfulThing(V_Monster? By, SceneObject Thing, float EndsAt)
{
    private const float HeroRadius = 0.35f;

    /// <summary>What has touched the hero for so long has hit him, and won't again.</summary>
    private const float HitSeconds = 0.1f;

    private Vector2? _before;
    private float _touches;

    /// <summary>Whether the thing belongs to the monster's body. Then it may open and shut several times in one attack.</summary>
    private readonly bool IsPartOfMonster =>
        By != null && (Thing.Parent == By.Object || Thing.Parent?.Parent == By.Object);

    /// <summary>Whether the thing is a breath of fire, which is long, and hurts again and again.</summary>
    private readonly bool IsFire => Thing.Find<boss_skill_one_ball>() is { HitBoxKind: MonsterBox.FireBreath };

    public readonly bool IsOver =>
        !Thing.Exists
        || Thing.World.Clock.Now > EndsAt
        || (IsPartOfMonster ? !By!.isAttacking : !Thing.ActiveInHierarchy);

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
        var collider = Thing.Find<Collider>();
        float reach = HeroRadius + (collider?.Radius ?? 0);
        bool isFire = IsFire;
        float? seconds =
            isFire && collider != null && Thing.World.Contacts.AreTouching(hero.HitBody.hurtBox, collider)
                ? 0
                : SecondsUntilMeeting(at - hero.Middle.Position, moves - hero.Running, reach);
        bool hitsOnce = isPart ? float.IsFinite(EndsAt) : !isFire;
        _touches = seconds == 0 && hitsOnce ? _touches + delta : 0;
        bool hurts = _touches <= HitSeconds && (isPart || collider is { Enabled: true });
        SecondsUntilHit = hurts ? seconds : null;
    }

    /// <summary>Seconds until two round things touch; null if they pass each other.</summary>
    /// <param name="apart">The way from one to the other.</param>
    /// <param name="moves">How the other moves as the first one sees it, in a second.</param>
    public static float? SecondsUntilMeeting(Vector2 apart, Vector2 moves, float reach)
    {
        if (apart.Length() < reach)
            return 0;
        float nearing = -Vector2.Dot(apart, moves);
        if (nearing <= 0)
            return null;
        float nearestAt = nearing / moves.LengthSquared();
        float gap = (apart + moves * nearestAt).Length();
        return gap < reach ? nearestAt - MathF.Sqrt(reach * reach - gap * gap) / moves.Length() : null;
    }
}
