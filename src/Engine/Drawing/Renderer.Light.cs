using Microsoft.Xna.Framework.Graphics;
using Xna = Microsoft.Xna.Framework;

namespace Engine;

/// <summary>Draws the light on the ground and the light in the air, each into a small picture of its own.</summary>
public sealed partial class Renderer
{
    /// <summary>How many times smaller the pictures of the light and of the haze are than the screen.</summary>
    private const int LightMapShrinks = 4,
        AirShrinks = 8;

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

    /// <summary>Draws the light on the ground.</summary>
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

    /// <summary>Draws the mist and the light in the air into a picture. False when there is nothing to draw.</summary>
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
                Atmosphere.GlowInAir(lamp.Colour, 0.13f * lamp.StrengthNow, brightnessBehind: 0.6f),
                additive: false
            );
        Atmosphere.DrawSun(Batch, _white, air.Width, air.Height, _world.Lights.AmbientLight);
        _world.Atmosphere.Draw(Batch, _white, _disc, air.Width, air.Height, _world.Clock.Now, camera.Position);
        Batch.Flush();
        return Batch.Quads > before;
    }
}
