using Microsoft.Xna.Framework.Graphics;
using Xna = Microsoft.Xna.Framework;

namespace Engine;

/// <summary>
/// Draws everything as textured quads with four free corners, all from one page, in as few calls as possible.
/// A quad's own white flash and its additive light need no batch of their own.
/// </summary>
public sealed partial class QuadBatch : IDisposable
{
    private const int Most = 16000;

    private readonly GraphicsDevice _device;
    private readonly BasicEffect _effect;
    private readonly VertexPositionColorTexture[] _corners = new VertexPositionColorTexture[Most * 4];
    private readonly short[] _indices = new short[Most * 6];
    private int _count;
    private Texture2D? _texture;
    private BlendState _blend = BlendState.AlphaBlend;
    private SamplerState _sampler;
    private float _gain = 1;
    private Vector2 _targetSize;

    /// <summary>Leads from what is drawn (world units, interface units) to pixels of the target.</summary>
    public Matrix3x2 View = Matrix3x2.Identity;

    /// <summary>Multiplies the alpha of everything drawn; windows fade by it.</summary>
    public float Alpha = 1;

    /// <summary>Cuts quads at this rectangle of target pixels (left, top, right, bottom); null = draw everything.</summary>
    public Vector4? Clip;

    /// <summary>Where pixels may be filled at all.</summary>
    public RasterizerState Raster { get; set; } = RasterizerState.CullNone;

    /// <summary>Quads drawn since the frame began.</summary>
    public int Quads { get; private set; }

    /// <summary>Is shown the corners of each draw call, four for a quad, and the size of its target.</summary>
    public Action<ReadOnlySpan<VertexPositionColorTexture>, Vector2>? DrawCallWatcher { get; set; }

    internal GraphicsDevice Device => _device;

    /// <summary>Page that pictures and glyphs lie on.</summary>
    public Pictures Pictures { get; }

    /// <summary>Its own, since it belongs to the device that has used it first.</summary>
    private readonly SamplerState _smooth = new()
    {
        Filter = TextureFilter.LinearMipPoint,
        AddressU = TextureAddressMode.Clamp,
        AddressV = TextureAddressMode.Clamp,
        MaxMipLevel = PicturePage.SmallerCopies,
        MipMapLevelOfDetailBias = -0.9f, // drawings are shown at half size; a breath smaller, and they would turn soft
    };

    public QuadBatch(GraphicsDevice device, Pictures pictures)
    {
        _device = device;
        Pictures = pictures;
        pictures.BeforeMoving = Flush;
        _sampler = _smooth;
        _effect = new BasicEffect(device)
        {
            TextureEnabled = true,
            VertexColorEnabled = true,
            FogEnabled = true,
            FogColor = Xna.Vector3.One,
            FogStart = 0,
            FogEnd = 1, // the fog is the white flash
        };
        _litEffect = new DualTextureEffect(device) { VertexColorEnabled = true };
        for (int i = 0, at = 0; i < Most; i++)
        {
            short corner = (short)(i * 4);
            _indices[at++] = corner;
            _indices[at++] = (short)(corner + 1);
            _indices[at++] = (short)(corner + 2);
            _indices[at++] = corner;
            _indices[at++] = (short)(corner + 2);
            _indices[at++] = (short)(corner + 3);
        }
    }

    /// <summary>Starts a pass. <paramref name="gain"/> 2 lets colours be up to twice as bright as the picture.</summary>
    public void Begin(
        int width,
        int height,
        BlendState? blend = null,
        float gain = 1,
        SamplerState? sampler = null
    )
    {
        Flush();
        (_blend, _gain, _sampler) = (blend ?? BlendState.AlphaBlend, gain, sampler ?? _smooth);
        _targetSize = new(width, height);
        _light = null;
        _effect.Projection = Xna.Matrix.CreateOrthographicOffCenter(
            0,
            width,
            height,
            0,
            zNearPlane: -1,
            zFarPlane: 2
        );
        _effect.DiffuseColor = new Xna.Vector3(gain);
        Alpha = 1;
        Clip = null;
    }

    internal void BeginFrame()
    {
        Quads = 0;
        Pictures.BeginFrame();
    }

    /// <summary>
    /// Draws a picture around its pivot. <paramref name="place"/> leads from drawing units (y down, pivot at 0,0) to the space of <see cref="View"/>.
    /// </summary>
    public void Draw(Picture picture, in Matrix3x2 place, Colour colour, float flash = 0, bool additive = false)
    {
        var m = place * View;
        var origin = Vector2.Transform(-picture.Pivot, m);
        Vector2 along = new Vector2(m.M11, m.M12) * picture.Width,
            down = new Vector2(m.M21, m.M22) * picture.Height;
        if (IsOutside(origin, along, down))
            return;
        Pictures.Use(picture);
        Quad(
            origin,
            origin + along,
            origin + along + down,
            origin + down,
            new(picture.U0, picture.V0),
            new(picture.U1, picture.V1),
            colour,
            flash,
            additive
        );
    }

    /// <summary>What isn't seen must not take a place on the page either.</summary>
    private bool IsOutside(Vector2 origin, Vector2 along, Vector2 down)
    {
        Vector2 middle = origin + (along + down) / 2,
            reach = (Vector2.Abs(along) + Vector2.Abs(down)) / 2,
            low = middle - reach,
            high = middle + reach;
        return high.X < 0 || high.Y < 0 || low.X > _targetSize.X || low.Y > _targetSize.Y;
    }

    /// <summary>A quad of the page in target pixels: corners from the upper left one round, and the page's rectangle that they show.</summary>
    public void Quad(
        Vector2 a,
        Vector2 b,
        Vector2 c,
        Vector2 d,
        Vector2 from,
        Vector2 to,
        Colour colour,
        float flash = 0,
        bool additive = false
    )
    {
        if (Clip != null)
        {
            Quad(Pictures.Page, a, b, c, d, from, to, colour, colour, colour, colour, flash, additive);
            return;
        }
        var paint = Paint(colour, additive);
        Put(Pictures.Page, a, b, c, d, from, to, paint, paint, paint, paint, flash);
    }

    /// <summary>A quad of any texture in target pixels, with a colour for each corner: from the upper left one round, and the texture's rectangle that they show.</summary>
    public void Quad(
        Texture2D? texture,
        Vector2 a,
        Vector2 b,
        Vector2 c,
        Vector2 d,
        Vector2 from,
        Vector2 to,
        Colour ca,
        Colour cb,
        Colour cc,
        Colour cd,
        float flash = 0,
        bool additive = false
    )
    {
        if (Clip is { } clip)
        {
            bool upright =
                Math.Abs(a.Y - b.Y) < 0.01f && Math.Abs(a.X - d.X) < 0.01f && b.X != a.X && d.Y != a.Y;
            if (!upright)
            {
                Turned(
                    texture,
                    clip,
                    [new(a, from), new(b, new(to.X, from.Y)), new(c, to), new(d, new(from.X, to.Y))],
                    ca,
                    flash,
                    additive
                );
                return;
            }
            if (!Cut(clip, ref a, ref b, ref c, ref d, ref from, ref to))
                return;
        }
        Put(
            texture,
            a,
            b,
            c,
            d,
            from,
            to,
            Paint(ca, additive),
            Paint(cb, additive),
            Paint(cc, additive),
            Paint(cd, additive),
            flash
        );
    }

    private void Put(
        Texture2D? texture,
        Vector2 a,
        Vector2 b,
        Vector2 c,
        Vector2 d,
        Vector2 from,
        Vector2 to,
        Xna.Color ca,
        Xna.Color cb,
        Xna.Color cc,
        Xna.Color cd,
        float flash
    )
    {
        if (texture != _texture || _count == Most)
        {
            Flush();
            _texture = texture;
        }
        var corners = _corners.AsSpan(_count++ * 4, 4);
        Quads++;
        // The deeper a corner lies, the more of the white fog it gets
        corners[0] = new(new(a.X, a.Y, -flash), ca, new(from.X, from.Y));
        corners[1] = new(new(b.X, b.Y, -flash), cb, new(to.X, from.Y));
        corners[2] = new(new(c.X, c.Y, -flash), cc, new(to.X, to.Y));
        corners[3] = new(new(d.X, d.Y, -flash), cd, new(from.X, to.Y));
    }

    /// <summary>A colour as the vertices carry it: premultiplied, halved where the pass may brighten, without alpha when it adds light.</summary>
    private Xna.Color Paint(Colour colour, bool additive)
    {
        float alpha = colour.A * Alpha;
        var bytes =
            Vector4.Clamp(
                new Vector4(colour.R, colour.G, colour.B, _gain) * (alpha / _gain),
                Vector4.Zero,
                Vector4.One
            ) * 255
            + new Vector4(0.5f);
        uint packed = (uint)bytes.X | (uint)bytes.Y << 8 | (uint)bytes.Z << 16;
        return new Xna.Color(additive ? packed : packed | (uint)bytes.W << 24);
    }

    /// <summary>A corner of what is left of a turned quad, and the place of the page that it shows.</summary>
    private readonly record struct Corner(Vector2 At, Vector2 Shows);

    /// <summary>Cuts a turned quad at a rectangle, edge by edge, and draws the polygon that is left.</summary>
    private void Turned(
        Texture2D? texture,
        Vector4 clip,
        ReadOnlySpan<Corner> corners,
        Colour colour,
        float flash,
        bool additive
    )
    {
        const int MostCorners = 8; // each side of the rectangle adds one at most
        Span<Corner> left = stackalloc Corner[MostCorners],
            next = stackalloc Corner[MostCorners];
        corners.CopyTo(left);
        int count = corners.Length;
        for (int side = 0; side < 4 && count > 0; side++)
        {
            float Inside(Vector2 p) =>
                side switch
                {
                    0 => p.X - clip.X,
                    1 => p.Y - clip.Y,
                    2 => clip.Z - p.X,
                    _ => clip.W - p.Y,
                };
            int kept = 0;
            for (int i = 0; i < count; i++)
            {
                Corner p = left[i],
                    q = left[(i + 1) % count];
                float from = Inside(p.At),
                    to = Inside(q.At);
                if (from >= 0)
                    next[kept++] = p;
                if (from >= 0 != to >= 0)
                    next[kept++] = new(
                        Vector2.Lerp(p.At, q.At, from / (from - to)),
                        Vector2.Lerp(p.Shows, q.Shows, from / (from - to))
                    );
            }
            next[..kept].CopyTo(left);
            count = kept;
        }
        for (int i = 1; i + 1 < count; i += 2)
        {
            if (texture != _texture || _count == Most)
            {
                Flush();
                _texture = texture;
            }
            int at = _count++ * 4;
            Quads++;
            ReadOnlySpan<Corner> four = [left[0], left[i], left[i + 1], left[Math.Min(i + 2, count - 1)]];
            var paint = Paint(colour, additive);
            for (int k = 0; k < 4; k++)
                _corners[at + k] = new(
                    new(four[k].At.X, four[k].At.Y, -flash),
                    paint,
                    new(four[k].Shows.X, four[k].Shows.Y)
                );
        }
    }

    /// <summary>Cuts an upright quad at a rectangle, its texture with it.</summary>
    private static bool Cut(
        Vector4 clip,
        ref Vector2 a,
        ref Vector2 b,
        ref Vector2 c,
        ref Vector2 d,
        ref Vector2 from,
        ref Vector2 to
    )
    {
        Vector2 low = Vector2.Min(Vector2.Min(a, b), Vector2.Min(c, d)),
            high = Vector2.Max(Vector2.Max(a, b), Vector2.Max(c, d));
        if (high.X <= clip.X || high.Y <= clip.Y || low.X >= clip.Z || low.Y >= clip.W)
            return false;
        if (low.X >= clip.X && low.Y >= clip.Y && high.X <= clip.Z && high.Y <= clip.W)
            return true;
        float WithinX(float x) => (Math.Clamp(x, clip.X, clip.Z));
        float WithinY(float y) => (Math.Clamp(y, clip.Y, clip.W));
        float x0 = WithinX(a.X),
            x1 = WithinX(b.X),
            y0 = WithinY(a.Y),
            y1 = WithinY(d.Y);
        Vector2 size = new(b.X - a.X, d.Y - a.Y),
            span = to - from,
            start = from;
        from = start + span * new Vector2((x0 - a.X) / size.X, (y0 - a.Y) / size.Y);
        to = start + span * new Vector2((x1 - a.X) / size.X, (y1 - a.Y) / size.Y);
        (a, b, c, d) = (new(x0, y0), new(x1, y0), new(x1, y1), new(x0, y1));
        return true;
    }

    public void Flush()
    {
        if (_count == 0)
            return;
        if (_isInGroup)
            GrowGroupBounds();
        DrawCallWatcher?.Invoke(
            _corners.AsSpan(0, _count * 4),
            new(_device.Viewport.Width, _device.Viewport.Height)
        );
        Pictures.Upload();
        _device.BlendState = _blend;
        _device.SamplerStates[0] = _sampler;
        _device.DepthStencilState = DepthStencilState.None;
        _device.RasterizerState = Raster;
        if (_light != null)
            DrawLit(_light);
        else
            DrawPlain();
        _count = 0;
    }

    private void DrawPlain()
    {
        _effect.Texture = _texture;
        _effect.CurrentTechnique.Passes[0].Apply();
        _device.DrawUserIndexedPrimitives(
            PrimitiveType.TriangleList,
            _corners,
            0,
            _count * 4,
            _indices,
            0,
            _count * 2
        );
    }

    public void Dispose()
    {
        _effect.Dispose();
        _litEffect.Dispose();
        _groupTarget?.Dispose();
        _smooth.Dispose();
    }
}
