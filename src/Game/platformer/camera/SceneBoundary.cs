using static EmberWilds.KorruEngine.TagLayerHelper;

namespace EmberWilds.KorruEngine;

/// <summary>
/// One edge of a level: it stops the camera and removes what leaves the level. The level ends at the place of this
/// object, and its collider is a thick band beyond that line.
/// </summary>
public sealed partial class SceneBoundary : Component
{
    public enum Edge
    {
        Left,
        Right,
        Bottom,
        Top,
        None,
    }

    public sealed class SceneBoundaries
    {
        public SceneBoundary? top,
            bottom,
            left,
            right;
    }

    private const float Margin = 10 * GlobalValues.tileSize,
        HalfThickness = 5 * GlobalValues.tileSize;

    public Edge edge;

    public bool isBottomlessPit;
    public bool isSolid;
    public Collider? boxCollider;
    public SceneBoundaries? sceneBoundaries;

    private bool IsUpright => edge is Edge.Left or Edge.Right;

    /// <summary>1 at the right and the upper edge, -1 at the left and the lower one.</summary>
    private int Outwards => edge is Edge.Right or Edge.Top ? 1 : -1;

    public void Init()
    {
        SetSceneBoundary();
        PositionCollider();
        if (boxCollider == null)
            return;
        if (isSolid)
            boxCollider.Layer = Layer_name.SceneBoundary;
        if (isBottomlessPit)
            // This layer touches everybody who falls into the band, and is solid for nobody, unlike Layer_name.SceneBoundary
            boxCollider.Layer = Layer_name.Enemy;
    }

    public void SetSceneBoundary() =>
        KorruCameraBase.Main?.SetCameraBoundary(edge, IsUpright ? Position.X : Position.Y);

    public void SetPosition(Vector2 p)
    {
        Position = p;
        SetSceneBoundary();
    }

    public void GetSceneBoundaries()
    {
        // Looks among this edge's siblings first: for a moment the previous level is still there, with edges
        // of the same names
        SceneBoundary? Named(string side) =>
            (
                Object.Parent?.Child($"SceneBoundary_{side}") ?? World.Scenes.Find($"SceneBoundary_{side}")
            )?.Find<SceneBoundary>();
        sceneBoundaries = new()
        {
            left = Named("left"),
            right = Named("right"),
            top = Named("top"),
            bottom = Named("bottom"),
        };
    }

    public float GetMarginSize() => Margin;

    public float GetBoundarySize() =>
        (IsUpright ? boxCollider?.Size.Y : boxCollider?.Size.X) - 2 * Margin ?? 0;

    /// <summary>Lays the band along the level's edge.</summary>
    public void PositionCollider()
    {
        boxCollider ??= Object.Find<Collider>();
        if (boxCollider == null)
            return;
        if (sceneBoundaries == null)
            GetSceneBoundaries();
        var all = sceneBoundaries!;
        float line = Outwards * HalfThickness;
        if (IsUpright && all is { top: { } top, bottom: { } bottom })
        {
            float height = MathF.Abs(top.Position.Y - bottom.Position.Y) + 2 * Margin;
            boxCollider.Size = new(Margin, height);
            boxCollider.Offset = new(line, top.Position.Y + Margin - height / 2);
            Position = Position with { Y = 0 };
        }
        else if (!IsUpright && all is { left: { } left, right: { } right })
        {
            float width = MathF.Abs(left.Position.X - right.Position.X) + 2 * Margin;
            boxCollider.Size = new(width, Margin);
            boxCollider.Offset = new(left.Position.X - Margin + width / 2, line);
            Position = Position with { X = 0 };
        }
    }
}
