namespace Engine;

/// <summary>Shows one picture at the object's place.</summary>
public class Sprite : Drawable
{
    /// <summary>How far a shake may move the camera, in world units.</summary>
    private const float Slack = 0.5f;

    /// <summary>The name of the picture, such as "props#crate".</summary>
    [PictureName]
    public string Art
    {
        get => _art;
        set
        {
            _art = value;
            _picture = null;
        }
    }

    public bool FlipX { get; set; }
    public bool FlipY { get; set; }

    /// <summary>How many drawing units are one local unit: <see cref="Units.PerWorldUnit"/>, or <see cref="Units.PerActorUnit"/> below an actor's root.</summary>
    public float UnitsInOne { get; set; } = Units.PerWorldUnit;

    public Pass Pass { get; set; } = Pass.Standing;
    public override Pass Passes => Pass;

    /// <summary>How far the picture reaches from its place.</summary>
    public override float DrawnRadius
    {
        get
        {
            if (Picture is not { } picture)
                return 0;
            ref readonly var m = ref Object.ToWorld;
            float scale = MathF.Sqrt(Math.Max(m.M11 * m.M11 + m.M12 * m.M12, m.M21 * m.M21 + m.M22 * m.M22)),
                stretch = Math.Max(Math.Abs(Stretch.X), Math.Abs(Stretch.Y));
            return picture.FarthestCorner / UnitsInOne * stretch * scale + Slack;
        }
    }

    /// <summary>Factors for the width and height of the picture, seen from its pivot.</summary>
    public Vector2 Stretch { get; set; } = Vector2.One;

    public float Width
    {
        get => Natural * Stretch.X;
        set => Stretch = Stretch with { X = Natural > 0 ? value / Natural : 1 };
    }

    private float Natural => (Picture?.Width ?? 0) / UnitsInOne;

    public override (Vector2 Low, Vector2 High) Bounds
    {
        get
        {
            if (Picture is not { } p)
                return (Position, Position);
            var m = Local * Object.ToWorld;
            Vector2 a = Vector2.Transform(-p.Pivot, m),
                b = Vector2.Transform(new Vector2(p.Width, p.Height) - p.Pivot, m);
            return (Vector2.Min(a, b), Vector2.Max(a, b));
        }
    }

    public Picture? Picture => _picture ??= _art.Length == 0 ? null : World.Pictures[_art];

    [CopiedToClones]
    private string _art = "";
    private Picture? _picture;

    private Matrix3x2 Local =>
        Matrix3x2.CreateScale(
            (FlipX ? -Stretch.X : Stretch.X) / UnitsInOne,
            (FlipY ? Stretch.Y : -Stretch.Y) / UnitsInOne
        );

    public override void Draw(QuadBatch batch, Pass pass)
    {
        if (Picture is not { } picture)
            return;
        var colour = pass == Pass.Standing ? Tint * World.Lights.At(Position) : Tint;
        batch.Draw(picture, Local * DrawnToWorld, colour, Flash);
    }
}
