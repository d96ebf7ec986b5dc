using static EmberWilds.KorruEngine.TagLayerHelper;

namespace EmberWilds.KorruEngine;

/// <summary>
/// One edge of a level. It stops the camera and removes what leaves the level. The lower edge kills actors who fall
/// into a pit. The level ends at the place of this object. Its collider is a thick band beyond that line.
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

    /// <summary>Whether everybody who falls beyond the edge dies.</summary>
    public bool isBottomlessPit;
    public bool isSolid;
    public Collider? boxCollider;
    public SceneBoundaries? sceneBoundaries;

    /// <summary>Whether this is the left or the right edge.</summary>
    private bool IsUpright => edge is Edge.Left or Edge.Right;

    /// <summary>The sign of the direction out of the level: 1 at the right and the upper edge, -1 at the left and the lower one.</summary>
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

    /// <summary>Tells the camera where the level ends.</summary>
    public void SetSceneBoundary() =>
        KorruCameraBase.Main?.SetCameraBoundary(edge, IsUpright ? Position.X : Position.Y);

    public void SetPosition(Vector2 p)
    {
        Position = p;
        SetSceneBoundary();
    }

    public void GetSceneBoundaries()
    {
        // Looks beside this edge first: for a moment the previous level is still there, with edges of the same names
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

    /// <summary>How long the level is along this edge.</summary>
    public float GetBoundarySize() =>
        (IsUpright ? boxCollider?.Size.Y : boxCollider?.Size.X) - 2 * Margin ?? 0;

    /// <summary>
    /// Lays the band along the whole edge. If the neighbouring edges are missing, the band stays as it is.
    /// </summary>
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
