using Microsoft.Xna.Framework.Graphics;
using Xna = Microsoft.Xna.Framework;

namespace Engine;

/// <summary>Draws everything as textured quads, whose four corners can lie anywhere.</summary>
public sealed partial class QuadBatch : IDisposable
{
    /// <summary>How many quads one draw call can have.</summary>
    private const int Most = 16000;

    private readonly GraphicsDevice _device;
    private readonly BasicEffect _effect;
    private readonly VertexPositionColorTexture[] _corners = new VertexPositionColorTexture[Most * 4];
    private readonly short[] _indices = new short[Most * 6];

    /// <summary>How many quads wait for the next draw call.</summary>
    private int _count;
    private Texture2D? _texture;
    private BlendState _blend = BlendState.AlphaBlend;
    private SamplerState _sampler;
    private float _gain = 1;
    private Vector2 _targetSize;

    /// <summary>The matrix from the space in which code draws (world units or interface units) to pixels of the target.</summary>
    public Matrix3x2 View = Matrix3x2.Identity;

    /// <summary>A factor for the alpha of everything that is drawn.</summary>
    public float Alpha = 1;

    /// <summary>The rectangle of target pixels (left, top, right, bottom) at which quads are cut off; null when everything is drawn.</summary>
    public Vector4? Clip;

    /// <summary>The rasterizer's settings for all draw calls.</summary>
    public RasterizerState Raster { get; set; } = RasterizerState.CullNone;

    /// <summary>The colour that a flash gives to what is drawn. It is white, unless somebody changes it for a while.</summary>
    public Colour FlashColour
    {
        get;
        set
        {
            if (field == value)
                return;
            Flush();
            field = value;
            _effect.FogColor = new(value.R, value.G, value.B);
        }
    } = Colour.White;

    /// <summary>How many quads were drawn since the frame began.</summary>
    public int Quads { get; private set; }

    /// <summary>Called with the corners of each draw call, four for a quad, and the size of its target.</summary>
    public Action<ReadOnlySpan<VertexPositionColorTexture>, Vector2>? DrawCallWatcher { get; set; }

    internal GraphicsDevice Device => _device;

    public Pictures Pictures { get; }

    /// <summary>
    /// Smooths pictures that are drawn smaller. Each batch has its own sampler, since a sampler belongs to the device
    /// that has used it first.
    /// </summary>
    private readonly SamplerState _smooth = new()
    {
        Filter = TextureFilter.LinearMipPoint,
        AddressU = TextureAddressMode.Clamp,
        AddressV = TextureAddressMode.Clamp,
        MaxMipLevel = PicturePage.SmallerCopies,
        MipMapLevelOfDetailBias = -0.9f, // a smaller copy would look soft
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
            FogEnd = 1, // the white flash is drawn as fog
        };
        _litEffect = new DualTextureEffect(device) { VertexColorEnabled = true };
        NumberCorners();
    }

    /// <summary>Fills the index buffer: two triangles for each quad.</summary>
    private void NumberCorners()
    {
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

    /// <summary>Starts a pass. With a <paramref name="gain"/> of 2, colours can be up to twice as bright as in the picture.</summary>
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
