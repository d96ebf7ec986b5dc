namespace EmberWilds;

/// <summary>The five views in which the hero is drawn.</summary>
public enum HeroView
{
    None,
    Up,

    /// <summary>The hero is seen from behind, turned a little to the side.</summary>
    UpAside,
    Side,

    /// <summary>The hero is seen from the front, turned a little to the side.</summary>
    DownAside,
    Down,
}

/// <summary>The eight ways in which the hero looks, counter-clockwise from the right.</summary>
public static class Facing
{
    public const int Right = 1,
        UpRight = 2,
        Up = 3,
        UpLeft = 4,
        Left = 5,
        DownLeft = 6,
        Down = 7,
        DownRight = 8;

    private const float Sector = 45;

    /// <summary>The angle of a direction in degrees, 0 to 360, counter-clockwise from the right.</summary>
    public static float DegreesOf(Vector2 way)
    {
        float degrees = float.RadiansToDegrees(MathF.Atan2(way.Y, way.X));
        return degrees < 0 ? degrees + 360 : degrees;
    }

    /// <summary>Returns a vector of length 1: 0° points right, 90° up.</summary>
    public static Vector2 WayAt(float degrees)
    {
        var (sin, cos) = MathF.SinCos(float.DegreesToRadians(degrees));
        return new(cos, sin);
    }

    public static Vector2 WayOf(int facing) => WayAt((facing - Right) * Sector);

    public static int TowardsTarget(float degrees) => (int)MathF.Ceiling(degrees / Sector - 0.5f) % 8 + Right;

    /// <summary>Where the hero looks as he walks.</summary>
    public static int OfStick(float degrees) =>
        degrees switch
        {
            > 1 and <= 22.5f => UpRight,
            > 157.5f and <= 177 => UpLeft,
            _ => TowardsTarget(degrees),
        };

    public static bool IsMirrored(int facing) => facing is Right or UpRight or DownRight;

    public static bool ShowsBack(int facing) => facing is UpRight or Up or UpLeft;

    public static HeroView ViewOf(int facing) =>
        facing switch
        {
            Up => HeroView.Up,
            UpRight or UpLeft => HeroView.UpAside,
            Right or Left => HeroView.Side,
            DownLeft or DownRight => HeroView.DownAside,
            Down => HeroView.Down,
            _ => HeroView.None,
        };
}
