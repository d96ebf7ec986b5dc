namespace EmberWilds;

/// <summary>Marks the ground that a boss's skill is about to hurt. A mark is full when the blow lands.</summary>
public static class Warnings
{
    /// <summary>The rest of a mark's time is the flash of the full shape.</summary>
    private const float FullAt = 0.92f;

    /// <summary>Marks that are one unit wide, by their length.</summary>
    private static readonly (float Length, string Effect)[] Lanes =
    [
        (2, "danger_lane_2"),
        (3, "danger_lane_3"),
        (4, "danger_lane_4"),
        (6, "danger_lane_6"),
        (10, "danger_lane_10"),
    ];

    public static void Circle(World world, Vector2 at, float radius, float seconds)
    {
        Sound(at);
        world.Effects.Play("danger_round", at, scale: radius, seconds: seconds / FullAt, important: true);
    }

    /// <summary>Covers the round collider of a template or a box, as if that stood at the place.</summary>
    public static void Circle(SceneObject? hit, Vector2 at, float seconds)
    {
        if (hit?.Find<Collider>() is { } collider)
            Circle(hit.World, at, collider.Radius, seconds);
    }

    /// <summary>Lays a round collider as flat as its mark, so that it hits those whose feet are on the mark.</summary>
    /// <param name="scale">Of the object, when it is at its largest.</param>
    public static void Fit(SceneObject? hit, float scale = 1)
    {
        const float flatness = 0.6f,
            middle = 0.3f,
            halfBody = 0.2f,
            leastDepth = 0.05f;
        if (hit?.Find<Collider>() is not { Shape: ColliderShape.Circle } collider)
            return;
        // Floor hazards meet feet; all else meets the body above them
        float body = collider.Layer == "floor_hazard" ? 0 : 1 / scale;
        var size = new Vector2(collider.Radius, Math.Max(leastDepth, collider.Radius * flatness - halfBody * body));
        var centre = new Vector2(0, middle * body);
        (collider.Shape, collider.Offset) = (ColliderShape.Polygon, Vector2.Zero);
        collider.Points = [.. SkillPlaces.Ring(12, 1).Select(way => centre + way * size)];
    }

    public static void Lane(World world, Vector2 from, Vector2 to, float width, float seconds)
    {
        Sound(from);
        float length = Vector2.Distance(from, to) / width;
        string effect = Lanes.FirstOrDefault(lane => lane.Length >= length - 0.01f, Lanes[^1]).Effect;
        world.Effects.Play(effect, from, Bursts.Degrees(to - from), width, seconds: seconds / FullAt, important: true);
    }

    /// <summary>Who looks elsewhere hears it coming. A row of marks is one blow.</summary>
    private static void Sound(Vector2 at)
    {
        if (!Audio_Util.IsPlaying("blow_coming"))
            Audio_Util.PlayAt("blow_coming", at);
    }
}
