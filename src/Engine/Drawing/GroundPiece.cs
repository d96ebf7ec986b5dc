using Microsoft.Xna.Framework.Graphics;

namespace Engine;

/// <summary>A square of a scene's painted ground, in a texture of its own.</summary>
public sealed class GroundPiece : Drawable
{
    /// <summary>Side of a piece in pixels; pieces at a map's edge are smaller.</summary>
    public const int SidePixels = 1024;

    /// <summary>
    /// How many pixels a piece reaches under its neighbours. Without this a gap could show as a dark line.
    /// </summary>
    private const float Overlap = 0.25f;

    /// <summary>
    /// Distances from the screen's edge in world units: within the first a piece is drawn, within the second it is made
    /// ready, and beyond the third its texture is released.
    /// </summary>
    private const float Seen = 0.2f,
        Near = 2.5f,
        Far = 4;

    public string Picture { get; set; } = "";
    public override Pass Passes => Pass.Ground;

    /// <summary>Infinite, so that <see cref="Draw"/> is also called for far pieces.</summary>
    public override float DrawnRadius => float.PositiveInfinity;

    private Picture _picture = null!;
    private Vector2 _size;
    private GroundAhead.Place? _unpacked;
    private Texture2D? _texture;

    protected internal override void Awake()
    {
        _picture = World.Pictures.Find(Picture) ?? throw new KeyNotFoundException($"no picture \"{Picture}\"");
        _size = new(_picture.Width, _picture.Height);
    }

    public override void Draw(QuadBatch batch, Pass pass)
    {
        float away = Away;
        if (away < Near)
            _texture ??= Find(batch.Device, isSeen: away < Seen);
        else
            GivePlaceBack();
        if (away > Far)
            LetGo();
        if (away > Seen || _texture == null)
            return;
        var place =
            Matrix3x2.CreateScale(1 / Units.PixelsPerWorldUnit, -1 / Units.PixelsPerWorldUnit)
            * DrawnToWorld
            * batch.View;
        var size = _size + new Vector2(Overlap);
        Vector2 Corner(float x, float y) => Vector2.Transform(size * new Vector2(x, y), place);
        batch.Quad(
            _texture,
            Corner(0, 0),
            Corner(1, 0),
            Corner(1, 1),
            Corner(0, 1),
            from: default,
            _size / SidePixels,
            Tint,
            Tint,
            Tint,
            Tint
        );
    }

    /// <returns>The texture; null while it isn't ready.</returns>
    private Texture2D? Find(GraphicsDevice device, bool isSeen)
    {
        var pictures = World.Pictures;
        bool canWait = !isSeen || pictures.MayLeaveOut || World.HidesScene();
        if (canWait)
        {
            _unpacked ??= pictures.GroundAhead.Begin(_picture);
            if (
                _unpacked is not { Unpacking.IsCompleted: true }
                || (!isSeen && !pictures.TakeGroundUploadTurn())
            )
            {
                if (isSeen)
                    pictures.LeaveOut();
                return null;
            }
        }
        _unpacked?.Unpacking.Wait();
        var texture = pictures.SpareGroundTextures.Take(device);
        var (width, height) = (_picture.Width, _picture.Height);
        uint[] texels = _unpacked?.Texels ?? pictures.GroundAhead.Unpack(_picture);
        texture.SetData(level: 0, new(0, 0, width, height), texels, startIndex: 0, width * height);
        GivePlaceBack();
        return texture;
    }

    private float Away
    {
        get
        {
            var half = _size / 2 / Units.PixelsPerWorldUnit;
            var away =
                Vector2.Abs(Position + half with { Y = -half.Y } - World.Camera.Position)
                - half
                - World.Camera.HalfSize;
            return Math.Max(away.X, away.Y);
        }
    }

    private void LetGo()
    {
        if (_texture != null)
            World.Pictures.SpareGroundTextures.GiveBack(_texture);
        _texture = null;
        GivePlaceBack();
    }

    private void GivePlaceBack()
    {
        if (_unpacked != null)
            _unpacked.IsTaken = false;
        _unpacked = null;
    }

    protected internal override void OnDestroy() => LetGo();
}
