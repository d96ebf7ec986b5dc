namespace EmberWilds.Showcase;

/// <summary>The eight ways to look, as the word in front of a clip's name and whether the picture is mirrored.</summary>
public static class Facing
{
    private static readonly (string View, bool Mirrored)[] Sectors =
    [
        ("dir_left_", true),
        ("dir_45_n_", true),
        ("dir_up_", false),
        ("dir_45_n_", false),
        ("dir_left_", false),
        ("dir_45_s_", false),
        ("dir_down_", false),
        ("dir_45_s_", true),
    ];

    public static (string View, bool Mirrored) Of(Vector2 way)
    {
        float degrees = MathF.Atan2(way.Y, way.X) * (180 / MathF.PI);
        return Sectors[((int)MathF.Floor((degrees + 382.5f) / 45)) % 8];
    }
}
