using Microsoft.Xna.Framework.Graphics;
using Xna = Microsoft.Xna.Framework;

namespace Engine;

/// <summary>Draws a frame of the world: ground, light, figures, air, windows.</summary>
public sealed class Renderer : IDisposable
{
    /// <summary>Pictures of things so near to the screen's edge are made ready ahead, in world units.</summary>
    private const float PreloadMargin = 2.5f;

    /// <summary>Light and haze are soft, so pictures of a quarter and an eighth of the screen's width hold them.</summary>
    private const int LightMapShrinks = 4,
        AirShrinks = 8;
    private readonly World _world;
    private readonly GraphicsDevice _device;
    private readonly Texture2D _white,
        _disc;
    private RenderTarget2D? _picture,
        _bent,
        _lightMap,
        _air;
    private readonly RenderTarget2D?[] _smaller = new RenderTarget2D?[3];
    private readonly Action<float> _blur;
    private readonly Action<Box, string> _save;

    public QuadBatch Batch { get; }

    /// <summary>Draw calls of the last frame.</summary>
    public long DrawCalls { get; private set; }

    /// <param name="page">A page that was made in advance; null = a new one.</param>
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

    private static Texture2D SoftDisc(GraphicsDevice device, int size)
    {
        var texture = new Texture2D(device, size, size);
        var texels = new Xna.Color[size * size];
        for (int y = 0; y < size; y++)
        for (int x = 0; x < size; x++)
        {
            float d = new Vector2(x + 0.5f - size / 2f, y + 0.5f - size / 2f).Length() / (size / 2f - 1);
            byte v = (byte)(255 * MathF.Pow(Math.Clamp(1 - d, 0, 1), Lights.FalloffPower) + 0.5f);
            texels[y * size + x] = new Xna.Color(v, v, v, v);
        }
        texture.SetData(texels);
        return texture;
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
        DrawWorld(width, height, isHazy);
        if (_world.ShockWaves.Any)
            Bend(width, height);
        DrawInterface(width, height);
        Batch.Flush();
        _device.SetRenderTarget(null);
        DrawCalls = _device.Metrics.DrawCount - before;
        _world.Snapshots.SaveTaken(_save);
    }

    /// <summary>How much air, lamps and pulses count on the ground is a matter of taste, as in <see cref="Lights.At"/>.</summary>
    private void DrawLightMap()
    {
        _device.SetRenderTarget(_lightMap);
        var air = _world.Lights.AmbientLight.Ground * 0.5f; // BeginLit makes it twice as bright again
        _device.Clear(new Xna.Color(air.R, air.G, air.B, 1));
        Batch.Begin(_lightMap!.Width, _lightMap.Height, sampler: SamplerState.LinearClamp);
        var view = _world.Camera.View * Matrix3x2.CreateScale(1f / LightMapShrinks);
        float unit = _world.Camera.PixelsInUnit / LightMapShrinks;
        foreach (var lamp in _world.Lights.Lamps)
            Glow(
                lamp.Position + lamp.Object.DrawOffset,
                lamp.Radius,
                Colour.Brighter(lamp.Colour * 0.66f, air * 0.72f) with
                {
                    A = 0.75f * lamp.StrengthNow,
                },
                additive: false
            );
        foreach (var pulse in _world.Lights.Pulses)
            Glow(pulse.At, pulse.Radius, pulse.Colour * (pulse.Power * 0.55f), additive: true);
        Batch.Flush();

        void Glow(Vector2 at, float radius, Colour colour, bool additive) =>
            Atmosphere.DrawDisc(
                Batch,
                _disc,
                Vector2.Transform(at, view),
                new Vector2(radius, radius * Lights.HeightPerWidth) * unit,
                colour,
                additive
            );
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
        // lamps may light what stands up to twice as bright as its drawing
        Batch.Begin(width, height, gain: 2);
        Draw(Pass.Standing);
        Batch.Begin(width, height);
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

    /// <summary>Draws what hangs between the world and the eye. All of it is soft, so a small picture holds it; false when there is nothing.</summary>
    private bool DrawAir(RenderTarget2D air)
    {
        _device.SetRenderTarget(air);
        _device.Clear(Xna.Color.Transparent);
        Batch.Begin(air.Width, air.Height);
        int before = Batch.Quads;
        var camera = _world.Camera;
        var shrink = new Vector2(air.Width, air.Height) / camera.Screen;
        foreach (var lamp in _world.Lights.Lamps)
            Atmosphere.DrawDisc(
                Batch,
                _disc,
                camera.ToScreen(lamp.Position + lamp.Object.DrawOffset) * shrink,
                new Vector2(lamp.Radius, lamp.Radius * Lights.HeightPerWidth) * camera.PixelsInUnit * shrink,
                Atmosphere.GlowInAir(lamp.Colour, 0.13f * lamp.StrengthNow, brightnessBehind: 0.6f), // it shines on what is there
                additive: false
            );
        Atmosphere.DrawSun(Batch, _white, air.Width, air.Height, _world.Lights.AmbientLight);
        _world.Atmosphere.Draw(Batch, _white, _disc, air.Width, air.Height, _world.Clock.Now, camera.Position);
        Batch.Flush();
        return Batch.Quads > before;
    }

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

    /// <summary>Draws the finished world once more through a grid that the shock waves shift.</summary>
    private void Bend(int width, int height)
    {
        const int Columns = 64,
            Rows = 36;
        var bent = _bent = Target(_bent, width, height);
        Batch.Flush();
        _device.SetRenderTarget(bent);
        Batch.Begin(width, height, BlendState.Opaque, sampler: SamplerState.LinearClamp);
        var size = new Vector2(width, height);
        for (int y = 0; y < Rows; y++)
        for (int x = 0; x < Columns; x++)
        {
            Vector2 At(int i, int j) => new((float)width * i / Columns, (float)height * j / Rows);
            Vector2 From(Vector2 p) => (p + _world.ShockWaves.ShiftAt(p, _world.Camera)) / size;
            Vector2 a = At(x, y),
                c = At(x + 1, y + 1);
            Batch.Quad(
                _picture,
                a,
                new(c.X, a.Y),
                c,
                new(a.X, c.Y),
                From(a),
                From(c),
                Colour.White,
                Colour.White,
                Colour.White,
                Colour.White
            );
        }
        Batch.Flush();
        _device.Textures[0] = null;
        (_picture, _bent) = (_bent, _picture);
    }

    private void DrawInterface(int width, int height)
    {
        Batch.Begin(width, height);
        _world.Interface.Draw(Batch, _blur);
    }

    /// <summary>Softens the finished picture by making it smaller in three steps and larger again, and lays that over it.</summary>
    private void Blur(float share)
    {
        var (picture, width, height) = (_picture!, _picture!.Width, _picture.Height);
        for (int i = 0; i < _smaller.Length; i++)
            _smaller[i] = Target(_smaller[i], Math.Max(1, width >> (i + 1)), Math.Max(1, height >> (i + 1)));
        Copy(picture, _smaller[0]!);
        Copy(_smaller[0]!, _smaller[1]!);
        Copy(_smaller[1]!, _smaller[2]!);
        Copy(_smaller[2]!, _smaller[1]!);
        Copy(_smaller[1]!, _smaller[0]!);
        Copy(_smaller[0]!, picture, share);
        Batch.Begin(width, height);
    }

    private void Copy(RenderTarget2D from, RenderTarget2D to, float share = 1)
    {
        _device.SetRenderTarget(to);
        Batch.Begin(
            to.Width,
            to.Height,
            share < 1 ? null : BlendState.Opaque,
            sampler: SamplerState.LinearClamp
        );
        Full(from, to.Width, to.Height, share);
        Batch.Flush();
        _device.Textures[0] = null;
    }

    /// <summary>Puts the last frame on the screen.</summary>
    public void Show()
    {
        if (_picture == null)
            return;
        var port = _device.Viewport;
        Batch.Begin(port.Width, port.Height, BlendState.Opaque, sampler: SamplerState.LinearClamp);
        Full(_picture, port.Width, port.Height);
        Batch.Flush();
    }

    /// <summary>The last frame, for whoever looks at its pixels.</summary>
    public Pixels ReadPixels()
    {
        var texels = new uint[_picture!.Width * _picture.Height];
        _picture.GetData(texels);
        return new(_picture.Width, _picture.Height, Pivot: default, texels);
    }

    /// <summary>Saves the last frame as a PNG file.</summary>
    public void Save(string path) => Save(new Box(default, new(_picture!.Width, _picture.Height)), path);

    private void Save(Box pixels, string path)
    {
        var whole = new Xna.Rectangle(0, 0, _picture!.Width, _picture.Height);
        var part = Xna.Rectangle.Intersect(
            whole,
            new((int)pixels.Low.X, (int)pixels.Low.Y, (int)pixels.Size.X, (int)pixels.Size.Y)
        );
        if (part.IsEmpty)
            throw new IOException($"{path} would show nothing: {pixels} is not on the screen");
        var texels = new Xna.Color[part.Width * part.Height];
        _picture.GetData(level: 0, part, texels, startIndex: 0, texels.Length);
        foreach (ref var texel in texels.AsSpan())
            texel.A = 255;
        using var picture = new Texture2D(_device, part.Width, part.Height);
        picture.SetData(texels);
        Directory.CreateDirectory(Path.GetDirectoryName(Path.GetFullPath(path))!);
        File.Delete(path); // a link there would lead to another file
        using var file = File.Create(path);
        picture.SaveAsPng(file, part.Width, part.Height);
        _device.Textures[0] = null; // else the next draw would use the picture just saved
    }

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
