using Microsoft.Xna.Framework.Graphics;

namespace Engine;

/// <summary>The effects in the air in front of the world: low sun, mist, dark corners and drifting sparks.</summary>
/// <remarks>The sizes, paths and strengths of the single clouds and sparks were chosen by eye.</remarks>
public sealed class Atmosphere
{
    /// <summary>Colour and strength of the mist at the upper and lower edge; alpha 0 = none.</summary>
    public Colour Mist { get; set; } = Colour.FromBytes(0xb8, 0xa8, 0xe0, 26);

    /// <summary>Colour of the dark corners; alpha is their strength in the very corner.</summary>
    public Colour CornerShade { get; set; } = Colour.FromBytes(0x14, 0x0e, 0x2c, 158);

    /// <summary>A colour over the whole world.</summary>
    public Colour ColourOverWorld { get; set; } = Colour.Clear;

    public Colour SparkColour { get; set; } = Colour.FromBytes(0xff, 0xb0, 0x50);

    /// <summary>How many sparks a screen of 1280 x 720 has.</summary>
    public int SparkCount { get; set; } = 40;

    /// <summary>The screen height, in pixels, for which the lengths in the formulas are given.</summary>
    private const float LinesDrawnFor = 720;

    /// <summary>Light from the upper left, strongest in that corner.</summary>
    private static readonly SoftVeil SunVeil = new(
        columns: 16,
        rows: 9,
        at => Math.Clamp(1.15f - 0.75f * (at.X + at.Y), 0, 1)
    );
    private static readonly SoftVeil EvenVeil = new(columns: 1, rows: 1, _ => 1);
    private static readonly SoftVeil CornerVeil = new(
        columns: 32,
        rows: 18,
        at => MathF.Pow(Math.Clamp(((at * 2 - Vector2.One).Length() - 0.62f) / 0.8f, 0, 1), 1.4f)
    );

    internal static void DrawSun(QuadBatch batch, Texture2D white, int width, int height, AmbientLight air)
    {
        if (air.SunStrength > 0)
            SunVeil.Draw(
                batch,
                white,
                width,
                height,
                GlowInAir(air.Sun, air.SunStrength, brightnessBehind: 0.35f)
            );
    }

    /// <summary>
    /// Returns the colour of a veil that looks like light in the air: it brightens dark things and leaves white ones as
    /// they are.
    /// </summary>
    internal static Colour GlowInAir(Colour light, float strength, float brightnessBehind)
    {
        float cover = 0.3f * light.R + 0.59f * light.G + 0.11f * light.B;
        if (cover <= 0)
            return Colour.Clear;
        var veil = Colour.Lerp(light, new(cover, cover, cover), brightnessBehind) * (1 / cover);
        return veil.Fade(strength * cover);
    }

    internal void Draw(
        QuadBatch batch,
        Texture2D white,
        Texture2D disc,
        int width,
        int height,
        float seconds,
        Vector2 camera
    )
    {
        if (Mist.A > 0)
            DrawMist(batch, disc, width, height, seconds, camera);
        if (CornerShade.A > 0)
            CornerVeil.Draw(batch, white, width, height, CornerShade);
        if (ColourOverWorld.A > 0)
            EvenVeil.Draw(batch, white, width, height, ColourOverWorld);
    }

    private void DrawMist(
        QuadBatch batch,
        Texture2D disc,
        int width,
        int height,
        float seconds,
        Vector2 camera
    )
    {
        const int Clouds = 11;
        float k = height / LinesDrawnFor;
        for (int i = 0; i < Clouds; i++)
        {
            float half = (160 + 170 * Noise(i, trait: 0)) * k * 1.25f;
            float span = width + 2 * half;
            float x =
                Wrap(
                    Noise(i, trait: 1) * span + seconds * (4 + 6 * Noise(i, trait: 2)) * k - camera.X * 40 * k,
                    span
                ) - half;
            float y =
                i % 2 == 0 ? height - (60 - 80 * Noise(i, trait: 3)) * k : (60 * Noise(i, trait: 3) - 20) * k;
            DrawDisc(batch, disc, new(x, y), new(half, half * 0.24f), Mist, additive: false);
        }
    }

    /// <summary>Draws sparks that rise to the right.</summary>
    internal void DrawSparks(
        QuadBatch batch,
        Texture2D disc,
        int width,
        int height,
        float seconds,
        Vector2 camera
    )
    {
        float k = height / LinesDrawnFor;
        int count = (int)(SparkCount * (width / (1280 * k)));
        for (int i = 0; i < count; i++)
        {
            float rise = (14 + 22 * Noise(i, trait: 4)) * k,
                sway = MathF.Sin(seconds * (0.5f + Noise(i, trait: 5)) + i) * 9 * k;
            float x =
                Wrap(
                    Noise(i, trait: 6) * width
                        + seconds * rise * 0.45f
                        - camera.X * Units.PixelsPerWorldUnit * k,
                    width + 20 * k
                )
                - 10 * k
                + sway;
            float y =
                Wrap(
                    Noise(i, trait: 7) * height - seconds * rise + camera.Y * Units.PixelsPerWorldUnit * k,
                    height + 20 * k
                )
                - 10 * k;
            float radius = (1 + 1.3f * Noise(i, trait: 8)) * k;
            float glow = 0.75f + 0.25f * MathF.Sin(seconds * (2 + 3 * Noise(i, trait: 9)) + i * 2);
            DrawDisc(batch, disc, new(x, y), new(radius * 5), SparkColour.Fade(0.38f * glow), additive: true);
            DrawDisc(batch, disc, new(x, y), new(radius * 1.9f), SparkColour.Fade(glow), additive: true);
            DrawDisc(
                batch,
                disc,
                new(x, y),
                new(radius * 1.1f),
                Colour.White.Fade(0.8f * glow),
                additive: true
            );
        }
    }

    internal static void DrawDisc(
        QuadBatch batch,
        Texture2D disc,
        Vector2 at,
        Vector2 half,
        Colour colour,
        bool additive
    ) =>
        batch.Quad(
            disc,
            at - half,
            at + half with { Y = -half.Y },
            at + half,
            at + half with { X = -half.X },
            from: default,
            Vector2.One,
            colour,
            colour,
            colour,
            colour,
            additive: additive
        );

    private static float Wrap(float v, float span) => v - MathF.Floor(v / span) * span;

    /// <summary>A number from 0 to 1 that is always the same for one cloud or spark.</summary>
    private static float Noise(int number, int trait)
    {
        uint x = (uint)(number * 73856093 ^ trait * 19349663) * 2654435761;
        x ^= x >> 15;
        x *= 2246822519;
        return ((x ^ x >> 13) & 0xffffff) / (float)0x1000000;
    }
}
