namespace Engine;

/// <summary>A ring that spreads over the finished picture and bends it.</summary>
public sealed class ShockWave
{
    public Vector2 Middle { get; init; }

    /// <summary>How fast the ring spreads, in world units a second.</summary>
    public float Speed { get; init; } = 6;

    /// <summary>The radius at which the ring disappears, in world units.</summary>
    public float Radius { get; init; } = 4;

    /// <summary>How far the ring shifts the picture, in pixels at 720 lines.</summary>
    public float Strength { get; init; } = 16;

    /// <summary>Width of the ring in pixels at 720 lines.</summary>
    public float Width { get; init; } = 34;
    internal float Age;
    internal float At => Age * Speed;
}

/// <summary>The shock waves now on the screen.</summary>
public sealed class ShockWaves
{
    /// <summary>The vertical radius of a ring, as a share of the horizontal radius.</summary>
    private const float Flat = 0.6f;

    /// <summary>The width of the border in which the picture is bent less and less, in pixels at 720 lines.</summary>
    private const float CalmEdge = 40;
    private readonly List<ShockWave> _waves = [];

    public bool Any => _waves.Count > 0;

    public void Add(ShockWave wave) => _waves.Add(wave);

    internal void Frame(float seconds)
    {
        foreach (var wave in _waves)
            wave.Age += seconds;
        _waves.RemoveAll(static w => w.At > w.Radius);
    }

    /// <summary>Returns how far the shock waves shift the picture at this pixel, in pixels.</summary>
    internal Vector2 ShiftAt(Vector2 pixel, Camera camera)
    {
        Vector2 sum = default;
        float k = camera.Screen.Y / 720; // the size of a pixel at 720 lines, in pixels of this screen
        foreach (var wave in _waves)
        {
            var away = pixel - camera.ToScreen(wave.Middle);
            float d = new Vector2(away.X, away.Y / Flat).Length();
            if (d < 1)
                continue;
            float off = (d - wave.At * camera.PixelsInUnit) / k,
                fade = 1 - wave.At / wave.Radius;
            sum -=
                away / d * (wave.Strength * k * fade * MathF.Exp(-off * off / (2 * wave.Width * wave.Width)));
        }
        var edge = Vector2.Min(pixel, camera.Screen - pixel) / (CalmEdge * k);
        return sum * Math.Clamp(MathF.Min(edge.X, edge.Y), 0, 1);
    }
}
