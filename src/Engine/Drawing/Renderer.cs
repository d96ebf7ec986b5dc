using Microsoft.Xna.Framework.Graphics;
using Xna = Microsoft.Xna.Framework;

namespace Engine;

/// <summary>Draws a frame of the world: ground, light, figures, air, windows.</summary>
public sealed partial class Renderer : IDisposable
{
    /// <summary>How far beyond the screen's edge pictures are made ready, in world units.</summary>
    private const float PreloadMargin = 2.5f;

    /// <summary>
    /// If more frames than this have passed since the last drawn one, a new scene's pictures are loaded all together.
    /// </summary>
    private const int MostFramesBetween = 5;

    private readonly World _world;
    private readonly GraphicsDevice _device;
    private readonly Texture2D _white,
        _disc;

    /// <summary>The present frame, the same frame bent by shock waves, and its light and haze.</summary>
    private RenderTarget2D? _picture,
        _bent,
        _lightMap,
        _air;

    /// <summary>The frame at half, quarter and eighth size, for blurring it.</summary>
    private readonly RenderTarget2D?[] _smaller = new RenderTarget2D?[3];
    private readonly Action<float> _blur;
    private readonly Action<Box, string> _save;

    public QuadBatch Batch { get; }

    /// <summary>The number of the last frame that was drawn.</summary>
    private int _lastDrawn;

    public long DrawCalls { get; private set; }

    /// <param name="page">A page for pictures that was made in advance; null makes a new one.</param>
    public Renderer(World world, GraphicsDevice device, PicturePage? page = null)
    {
        (_world, _device) = (world, device);
        (_blur, _save) = (Blur, Save);
        world.Pictures.Attach(device, page);
        Batch = new QuadBatch(device, world.Pictures);
        _white = new Texture2D(device, 1, 1);
        _white.SetData([Xna.Color.White]);
        _disc = SoftDisc(device, size: 128);
    }

    /// <summary>Draws the whole frame into a picture of its own; <see cref="Show"/> puts that on the screen.</summary>
    public void Draw(int width, int height)
    {
        long before = _device.Metrics.DrawCount;
        _world.Camera.Screen = new(width, height);
        _picture = Target(_picture, width, height);
        _lightMap = Target(_lightMap, (width + 3) / LightMapShrinks, (height + 3) / LightMapShrinks);
        _air = Target(_air, (width + 7) / AirShrinks, (height + 7) / AirShrinks);
        Batch.BeginFrame();

        DrawLightMap();
        bool isHazy = DrawAir(_air);
        _device.SetRenderTarget(_picture);
        _device.Clear(Xna.Color.Black);
        DrawScene(width, height, isHazy);
        if (_world.ShockWaves.Any)
            Bend(width, height);
        DrawInterface(width, height);
        Batch.Flush();
        _device.SetRenderTarget(null);
        DrawCalls = _device.Metrics.DrawCount - before;
        _world.Snapshots.SaveTaken(_save);
    }

    /// <summary>Draws the scene.</summary>
    private void DrawScene(int width, int height, bool isHazy)
    {
        int frame = _world.Clock.FrameNumber;
        bool mayLeaveOut = _world.IsSceneDark() && frame <= _lastDrawn + MostFramesBetween;
        _lastDrawn = frame;
        _world.Pictures.BeginScene(mayLeaveOut);
        _world.Clutter.Settle();
        DrawWorld(width, height, isHazy);
        Batch.Flush();
        _world.Pictures.EndScene();
        _world.IsSceneOpening = mayLeaveOut && _world.Pictures.HasLeftOut;
    }

    private void DrawWorld(int width, int height, bool isHazy)
    {
        var seen = _world.Camera.HalfSize + new Vector2(PreloadMargin);
        _world.Drawables.PreloadPictures(
            _world.Pictures,
            _world.Camera.Position - seen,
            _world.Camera.Position + seen
        );
        Batch.BeginLit(width, height, _lightMap!);
        Draw(Pass.Ground);
        Batch.Begin(width, height);
        Draw(Pass.Floor);
        // lamps may make things up to twice as bright as their drawings
        Batch.Begin(width, height, gain: 2);
        Draw(Pass.Standing);
        Draw(Pass.Over);
        Batch.Begin(width, height, sampler: SamplerState.LinearClamp);
        if (isHazy)
            Full(_air!, width, height);
        _world.Atmosphere.DrawSparks(Batch, _disc, width, height, _world.Clock.Now, _world.Camera.Position);
        Batch.Begin(width, height);
        Draw(Pass.Lens);
    }

    private void Draw(Pass pass)
    {
        var camera = _world.Camera;
        Batch.View = camera.View;
        _world.Drawables.Draw(
            pass,
            Batch,
            camera.Position - camera.HalfSize,
            camera.Position + camera.HalfSize
        );
    }

    /// <summary>Draws a texture over the whole target.</summary>
    private void Full(Texture2D texture, int width, int height, float alpha = 1)
    {
        var colour = Colour.White.Fade(alpha);
        Batch.Quad(
            texture,
            default,
            new(width, 0),
            new(width, height),
            new(0, height),
            from: default,
            Vector2.One,
            colour,
            colour,
            colour,
            colour
        );
    }

    private void DrawInterface(int width, int height)
    {
        Batch.Begin(width, height);
        _world.Interface.Draw(Batch, _blur);
    }

    public void Show()
    {
        if (_picture == null)
            return;
        var port = _device.Viewport;
        Batch.Begin(port.Width, port.Height, BlendState.Opaque, sampler: SamplerState.LinearClamp);
        Full(_picture, port.Width, port.Height);
        Batch.Flush();
    }

    /// <summary>Returns a target of this size: the old one, if it has that size.</summary>
    private RenderTarget2D Target(RenderTarget2D? old, int width, int height)
    {
        if (old != null && old.Width == width && old.Height == height)
            return old;
        old?.Dispose();
        return new RenderTarget2D(
            _device,
            width,
            height,
            mipMap: false,
            SurfaceFormat.Color,
            DepthFormat.None,
            preferredMultiSampleCount: 0,
            RenderTargetUsage.PreserveContents
        );
    }

    public void Dispose()
    {
        _picture?.Dispose();
        _bent?.Dispose();
        _lightMap?.Dispose();
        _air?.Dispose();
        foreach (var target in _smaller)
            target?.Dispose();
        _white.Dispose();
        _disc.Dispose();
        Batch.Dispose();
    }
}
