namespace Engine;

/// <summary>What the screen shows of the world: follows an object, looks away for a while, shakes.</summary>
public sealed class Camera(Clock clock)
{
    /// <summary>The middle of the picture in world units, without any shake.</summary>
    public Vector2 Position { get; set; }

    /// <summary>Half of the picture's height in world units.</summary>
    public float HalfHeight { get; set; } = 2.3f;

    public Vector2 Screen { get; set; } = new(1280, 720);

    public SceneObject? Target { get; set; }

    /// <summary>The object that must be seen behind walls, also while the camera follows another one; null = the target.</summary>
    public SceneObject? SeenThroughWalls { get; set; }

    /// <summary>Further components that walls must not hide.</summary>
    public IReadOnlyList<Component> AlsoSeenThroughWalls { get; set; } = [];

    /// <summary>Whether the camera follows its target; off = it stays where it is.</summary>
    public bool Follows { get; set; } = true;

    /// <summary>The way from the target to the middle of the picture, in world units.</summary>
    public Vector2 Offset { get; set; }

    /// <summary>The lower left and the upper right corner of the area that the picture may show; null when it may show everything.</summary>
    public (Vector2 Low, Vector2 High)? Limits { get; set; }

    /// <summary>How much space above the target is always seen, in world units, even at the upper edge of <see cref="Limits"/>.</summary>
    public float RoomAboveTarget { get; set; }

    /// <summary>How many seconds the picture lags behind the target: sideways (X), and up and down (Y).</summary>
    public Vector2 LagSeconds { get; set; }

    /// <summary>The offset of a shake, in world units, added to the position.</summary>
    public Vector2 ShakeOffset { get; set; }

    /// <summary>A second offset, for shakes that the player must feel even while the camera is already shaking.</summary>
    public Vector2 RumbleOffset { get; set; }

    /// <summary>The object that moves with the camera and carries everything that is fixed to the screen; null when a scene has none.</summary>
    public SceneObject? Mount { get; internal set; }

    public float PixelsInUnit => Screen.Y / (2 * HalfHeight);

    /// <summary>Half of the picture's size in world units.</summary>
    public Vector2 HalfSize => new(HalfHeight * Screen.X / Screen.Y, HalfHeight);

    /// <summary>Whether a place is on the screen or a little beyond its edge.</summary>
    public bool IsNear(Vector2 place)
    {
        const float Margin = 1;
        var fromMiddle = Vector2.Abs(place - Position);
        return fromMiddle.X < HalfSize.X + Margin && fromMiddle.Y < HalfSize.Y + Margin;
    }

    /// <summary>The matrix from world units to pixels of the screen.</summary>
    public Matrix3x2 View
    {
        get
        {
            float k = PixelsInUnit;
            var at = Position + ShakeOffset + RumbleOffset;
            return new(k, 0, 0, -k, Screen.X / 2 - at.X * k, Screen.Y / 2 + at.Y * k);
        }
    }

    public Vector2 ToScreen(Vector2 world) => Vector2.Transform(world, View);

    public Vector2 ToWorld(Vector2 pixel) =>
        Matrix3x2.Invert(View, out var back) ? Vector2.Transform(pixel, back) : Position;

    internal void Frame()
    {
        if (Follows && Target is { Exists: true } target)
            Follow(target);
        if (Mount != null)
            Mount.Position = Position + ShakeOffset + RumbleOffset;
    }

    /// <summary>Returns where the picture comes to rest when it shows an object.</summary>
    internal Vector2 PositionToShow(SceneObject target) => Inside(target.Position + Offset, target.Position);

    private void Follow(SceneObject target)
    {
        var goal = target.Position + target.DrawOffset + Offset;
        float Near(float from, float to, float smooth) =>
            smooth <= 0 ? to : to + (from - to) * MathF.Exp(-clock.RealDelta / smooth);
        Position = Inside(
            new(Near(Position.X, goal.X, LagSeconds.X), Near(Position.Y, goal.Y, LagSeconds.Y)),
            target.Position
        );
    }

    /// <summary>Keeps the picture within <see cref="Limits"/>, as long as the target itself is inside.</summary>
    private Vector2 Inside(Vector2 at, Vector2 target)
    {
        if (Limits is not { } edge || target != Vector2.Clamp(target, edge.Low, edge.High))
            return at;
        Vector2 low = edge.Low + HalfSize,
            high = edge.High - HalfSize,
            middle = (edge.Low + edge.High) / 2;
        high.Y = Math.Max(high.Y, target.Y + RoomAboveTarget - HalfHeight);
        return new(
            low.X < high.X ? Math.Clamp(at.X, low.X, high.X) : middle.X,
            low.Y < high.Y ? Math.Clamp(at.Y, low.Y, high.Y) : middle.Y
        );
    }
}
