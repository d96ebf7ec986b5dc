namespace EmberWilds;

/// <summary>Announces blows by a sound, and by a mark on the ground where they will hurt.</summary>
public static class Warnings
{
    public const string GreatBlow = "blow_coming",
        Swing = "swing_coming",
        Leap = "leap_coming",
        Ambush = "ambush_coming",
        Shot = "shot_coming";

    /// <summary>A mark is full after this share of its time.</summary>
    private const float FullAt = 0.92f;

    /// <summary>The height above a fighter's feet at which he is hit, in world units.</summary>
    public const float HitHeight = 0.3f;

    /// <summary>Half of a fighter's width and height, in world units.</summary>
    public static readonly Vector2 HalfBody = new(0.16f, 0.28f);

    private const float Flatness = 0.6f;
    private const float LeastDepth = 0.05f;

    /// <summary>The effects that mark a lane one unit wide, by the length of the lane.</summary>
    private static readonly (float Length, string Effect)[] Lanes =
    [
        (1, "danger_lane_1"),
        (1.5f, "danger_lane_1_5"),
        (2, "danger_lane_2"),
        (2.5f, "danger_lane_2_5"),
        (3, "danger_lane_3"),
        (3.5f, "danger_lane_3_5"),
        (4, "danger_lane_4"),
        (5, "danger_lane_5"),
        (6, "danger_lane_6"),
        (8, "danger_lane_8"),
        (10, "danger_lane_10"),
        (20, "danger_lane_20"),
        (40, "danger_lane_40"),
    ];

    /// <param name="isHeard">Whether the sound of a great blow plays.</param>
    public static Playing Circle(
        SceneObject attacker,
        Vector2 at,
        float radius,
        float seconds,
        bool isHeard = true
    )
    {
        if (isHeard)
            Sound(GreatBlow, attacker);
        var mark = attacker.World.Effects.Play(
            "danger_round",
            at,
            scale: radius,
            seconds: seconds / FullAt,
            important: true
        );
        return Expected(mark, attacker, StruckGround.Circle(at, radius), seconds);
    }

    /// <summary>Marks a circle as large as the round collider of <paramref name="hit"/>.</summary>
    public static Playing Circle(SceneObject attacker, SceneObject? hit, Vector2 at, float seconds) =>
        hit?.Find<Collider>() is { } collider ? Circle(attacker, at, collider.Radius, seconds) : default;

    public static bool IsInCircle(Vector2 feet, Vector2 at, float radius) =>
        Unflatten(feet - at).Length() < radius;

    /// <summary>Turns a way on the ground, as it is seen from the side, into the way as it is seen from above.</summary>
    public static Vector2 Unflatten(Vector2 way) => way with { Y = way.Y / Flatness };

    public static bool IsInLane(Vector2 feet, Vector2 from, Vector2 to, float width)
    {
        var ahead = Bursts.DirectionFromTo(from, to);
        float along = Math.Clamp(Vector2.Dot(feet - from, ahead), 0, Vector2.Distance(from, to));
        return Vector2.Distance(feet, from + ahead * along) < width / 2;
    }

    /// <summary>Makes a round collider as flat as its mark.</summary>
    /// <param name="scale">The size of the object when it is at its largest.</param>
    public static void FitToMark(SceneObject? hit, float scale = 1)
    {
        if (hit?.Find<Collider>() is not { Shape: ColliderShape.Circle } collider)
            return;
        // Floor hazards hit a fighter's feet; all other colliders hit his body
        float body = collider.Layer == "floor_hazard" ? 0 : 1 / scale;
        (collider.Shape, collider.Offset) = (ColliderShape.Polygon, Vector2.Zero);
        collider.Points = Rim(collider.Radius, body);
    }

    /// <summary>Narrows a round collider, so that it spares fighters whose feet are beside the lane.</summary>
    /// <param name="scale">The size of the monster that carries the collider.</param>
    public static void FitToLane(Collider collider, float scale = 1)
    {
        collider.Shape = ColliderShape.Polygon;
        collider.Points = Rim(collider.Radius, bodyScale: 1 / scale, flatness: 1);
    }

    /// <summary>Flattens a round collider.</summary>
    /// <param name="scale">The size of the monster that carries the collider.</param>
    public static void FlattenRoundBlow(Collider collider, float scale)
    {
        var size = new Vector2(collider.Radius, collider.Radius - (HalfBody.Y - HalfBody.X) / scale);
        collider.Points =
        [
            .. SkillPlaces.Ring(count: 12, radius: 1).Select(way => collider.Offset + way * size),
        ];
        collider.Shape = ColliderShape.Polygon;
    }

    public static void Cover(Collider collider, Vector2 at, float radius)
    {
        (collider.Shape, collider.Offset) = (ColliderShape.Polygon, Vector2.Zero);
        collider.Points = [.. Rim(radius, bodyScale: 1).Select(point => collider.Object.ToLocal(at + point))];
    }

    /// <summary>The corners of a collider for a round mark.</summary>
    private static Vector2[] Rim(float radius, float bodyScale, float flatness = Flatness)
    {
        var size = new Vector2(
            HalfBlow(radius, bodyScale),
            Math.Max(LeastDepth, radius * flatness - HalfBody.Y * bodyScale)
        );
        var centre = new Vector2(0, HitHeight * bodyScale);
        return [.. SkillPlaces.Ring(count: 12, radius: 1).Select(way => centre + way * size)];
    }

    private static float HalfBlow(float radius, float bodyScale = 1) =>
        Math.Max(radius / 2, radius - HalfBody.Y * bodyScale);

    /// <summary>Marks the lane in which a monster runs.</summary>
    public static Playing Run(
        SceneObject attacker,
        Vector2 to,
        float width,
        float seconds,
        bool isHeard = true
    )
    {
        var from = attacker.Position;
        var ahead = Bursts.DirectionFromTo(from, to);
        return Lane(
            attacker,
            from,
            to + ahead * (HalfBlow(width / 2) + HalfBodyAlong(ahead)),
            width,
            seconds,
            isHeard
        );
    }

    public static float HalfBodyAlong(Vector2 way) => Vector2.Dot(Vector2.Abs(way), HalfBody);

    public static Playing Lane(
        SceneObject attacker,
        Vector2 from,
        Vector2 to,
        float width,
        float seconds,
        bool isHeard = true
    )
    {
        const float onTheWay = 0.15f; // it takes a moment until whoever comes down the lane reaches the hero
        if (isHeard)
            Sound(GreatBlow, attacker);
        float length = Vector2.Distance(from, to) / width;
        string effect = Lanes.FirstOrDefault(lane => lane.Length >= length - 0.01f, Lanes[^1]).Effect;
        var mark = attacker.World.Effects.Play(
            effect,
            from,
            Bursts.Degrees(to - from),
            width,
            seconds: seconds / FullAt,
            important: true
        );
        return Expected(mark, attacker, new(from, to, width), seconds + onTheWay);
    }

    /// <summary>Tells the hero's <see cref="Threats"/> about a monster's mark, and returns it.</summary>
    public static Playing Expected(Playing mark, SceneObject attacker, in StruckGround ground, float seconds)
    {
        if (attacker.Find<V_Monster>() is { } monster)
            Registry.Hero.Threats.Expect(monster, ground, seconds, mark);
        return mark;
    }

    /// <summary>Sounds a warning.</summary>
    public static void Sound(string cue, SceneObject attacker) => Audio_Util.PlayUnlessHeard(cue, attacker);
}
