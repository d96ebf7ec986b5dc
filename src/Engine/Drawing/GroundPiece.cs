using Microsoft.Xna.Framework.Graphics;

namespace Engine;

/// <summary>
/// A square of a scene's painted ground, in a texture of its own. It is unpacked in the background as soon as the scene loads,
/// and gone with the scene.
/// </summary>
public sealed class GroundPiece : Drawable
{
    /// <summary>Pixels by which it reaches under its neighbours: places are rounded, and a gap would show as a dark line.</summary>
    private const float Overlap = 0.25f;

    public string Picture { get; set; } = "";
    public override Pass Passes => Pass.Ground;
    public override float Reach => _size.Length() / Units.PixelsInWorld; // from its upper left corner

    private Vector2 _size;
    private Task<Pixels>? _texels;
    private Texture2D? _texture;

    protected internal override void Awake()
    {
        var picture = World.Pictures.Find(Picture) ?? throw new KeyNotFoundException($"no picture \"{Picture}\"");
        _size = new(picture.Width, picture.Height);
        _texels = Task.Run(() => World.Pictures.Read(picture));
    }

    public override void Draw(QuadBatch batch, Pass pass)
    {
        if (!IsSeen)
            return;
        _texture ??= Upload(batch.Device);
        var place = Matrix3x2.CreateScale(1 / Units.PixelsInWorld, -1 / Units.PixelsInWorld) * Place * batch.View;
        var size = _size + new Vector2(Overlap);
        Vector2 Corner(float x, float y) => Vector2.Transform(size * new Vector2(x, y), place);
        batch.Quad(
            _texture,
            Corner(0, 0),
            Corner(1, 0),
            Corner(1, 1),
            Corner(0, 1),
            default,
            Vector2.One,
            Tint,
            Tint,
            Tint,
            Tint
        );
    }

    /// <summary>An exact look, because a piece that is only near would cost its texture for nothing.</summary>
    private bool IsSeen
    {
        get
        {
            var half = _size / 2 / Units.PixelsInWorld;
            var away =
                Vector2.Abs(Position + half with { Y = -half.Y } - World.Camera.Position)
                - half
                - World.Camera.HalfSize;
            return away.X < 0.2f && away.Y < 0.2f;
        }
    }

    private Texture2D Upload(GraphicsDevice device)
    {
        var texture = new Texture2D(device, (int)_size.X, (int)_size.Y);
        texture.SetData(_texels!.Result.Texels);
        _texels = null;
        return texture;
    }

    protected internal override void OnDestroy() => _texture?.Dispose();
}
