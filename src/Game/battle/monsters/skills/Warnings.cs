namespace EmberWilds;

/// <summary>Marks the ground that a boss's skill is about to hurt. A mark is full when the blow lands.</summary>
public static class Warnings
{
    /// <summary>The rest of a mark's time is the flash of the full shape.</summary>
    private const float FullAt = 0.92f;

    /// <summary>How flat a round mark is, and where the bodies are whose feet stand on it.</summary>
    private const float Flatness = 0.6f,
        Middle = 0.3f,
        HalfBody = 0.2f,
        LeastDepth = 0.05f;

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
        if (hit?.Find<Collider>() is not { Shape: ColliderShape.Circle } collider)
            return;
        // Floor hazards meet feet; all else meets the body above them
        float body = collider.Layer == "floor_hazard" ? 0 : 1 / scale;
        (collider.Shape, collider.Offset) = (ColliderShape.Polygon, Vector2.Zero);
        collider.Points = Rim(collider.Radius, body);
    }

    /// <summary>Lays a collider over a round mark, whatever the size of the one who carries it.</summary>
    public static void Cover(Collider collider, Vector2 at, float radius)
    {
        (collider.Shape, collider.Offset) = (ColliderShape.Polygon, Vector2.Zero);
        collider.Points = [.. Rim(radius, body: 1).Select(point => collider.Object.ToLocal(at + point))];
    }

    private static Vector2[] Rim(float radius, float body)
    {
        var size = new Vector2(radius, Math.Max(LeastDepth, radius * Flatness - HalfBody * body));
        var centre = new Vector2(0, Middle * body);
        return [.. SkillPlaces.Ring(count: 12, radius: 1).Select(way => centre + way * size)];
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
