using Microsoft.Xna.Framework.Graphics;

namespace Engine;

/// <summary>
/// A large picture that only one scene needs, such as a piece of its ground or a wall, in a texture of its own.
/// It is unpacked in the background as soon as the scene loads, and gone with the scene.
/// </summary>
public sealed class BakedPicture : Drawable
{
    /// <summary>Light changes over a wall; it is taken anew after this many world units.</summary>
    private const float LightStep = 0.6f;

    public string Scene { get; set; } = "";
    public string Picture { get; set; } = "";
    public Pass In { get; set; } = Pass.Ground;
    public override Pass Passes => In;
    public override float Reach => _reach;

    private Picture? _info;
    private Task<Pixels>? _texels;
    private Texture2D? _texture;
    private Colour[] _light = [];
    private float _reach;

    protected internal override void Awake()
    {
        var pack = World.Scenes.PicturesOf(Scene);
        _info = pack?.Find(Picture) ?? throw new KeyNotFoundException($"no picture \"{Picture}\" in scene \"{Scene}\"");
        _reach = new Vector2(Math.Max(_info.Pivot.X, _info.Width - _info.Pivot.X), Math.Max(_info.Pivot.Y, _info.Height - _info.Pivot.Y)).Length() / Units.PixelsInWorld;
        _texels = Task.Run(() => pack!.Read(Picture));
    }

    public override void Draw(QuadBatch batch, Pass pass)
    {
        if (_info is not { } info) return;
        var texture = _texture ??= Upload(batch.Device);
        var size = new Vector2(info.Width, info.Height);
        var place = Matrix3x2.CreateTranslation(-info.Pivot) * Matrix3x2.CreateScale(1 / Units.PixelsInWorld, -1 / Units.PixelsInWorld) * Place;
        if (pass == Pass.Standing) DrawLit(batch, texture, size, place);
        else Part(batch, texture, place * batch.View, size, default, Vector2.One, Tint, Tint, Tint, Tint);
    }

    private Texture2D Upload(GraphicsDevice device)
    {
        var texture = new Texture2D(device, _info!.Width, _info.Height);
        texture.SetData(_texels!.Result.Texels);
        _texels = null;
        return texture;
    }

    /// <summary>Draws a net of quads whose corners each have the light of their own place.</summary>
    private void DrawLit(QuadBatch batch, Texture2D texture, Vector2 size, in Matrix3x2 place)
    {
        const float Pixels = LightStep * Units.PixelsInWorld;
        int columns = (int)MathF.Ceiling(size.X / Pixels), rows = (int)MathF.Ceiling(size.Y / Pixels);
        if (_light.Length == 0) _light = new Colour[columns + 1];
        var view = place * batch.View;
        for (int y = 0; y <= rows; y++)
        {
            Colour left = default;
            for (int x = 0; x <= columns; x++)
            {
                var light = Tint * World.Lights.At(Vector2.Transform(size * new Vector2((float)x / columns, (float)y / rows), place));
                if (x > 0 && y > 0)
                    Part(batch, texture, view, size, new((x - 1f) / columns, (y - 1f) / rows), new((float)x / columns, (float)y / rows),
                        _light[x - 1], _light[x], light, left);
                if (x > 0) _light[x - 1] = left;
                left = light;
            }
            _light[columns] = left;
        }
    }

    private static void Part(QuadBatch batch, Texture2D texture, in Matrix3x2 view, Vector2 size, Vector2 from, Vector2 to, Colour a, Colour b, Colour c, Colour d) =>
        batch.Quad(texture, Vector2.Transform(size * from, view), Vector2.Transform(size * new Vector2(to.X, from.Y), view),
            Vector2.Transform(size * to, view), Vector2.Transform(size * new Vector2(from.X, to.Y), view), from, to, a, b, c, d);

    protected internal override void OnDestroy() => _texture?.Dispose();
}
