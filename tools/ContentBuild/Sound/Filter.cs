/*
 * Changes samples in place, either with a filter whose frequency may move or with a soft
 * distortion. Run computes its factors from the frequency, then passes the samples through two
 * memories, from which it mixes the low, high or band output. The memories start at zero in each
 * call, so a sound must be passed in one piece. Drive has no memory and handles samples in any
 * order.
 */
using System.Numerics;
using System.Runtime.InteropServices;

namespace ContentBuild.Sound;

/// <summary>Filters and distorts sounds. The results replace the samples.</summary>
public static class Filter
{
    /// <summary>
    /// A moving frequency is read at every 8th sample, which saves most of the costly tangents.
    /// </summary>
    private const int SamplesBetweenLooks = 8;
    private const float LowestHertz = 20,
        HighestHertz = 18000;

    public static void Run(Span<float> wave, Pass pass, float frequency, float q) =>
        Run(wave, pass, [frequency], q);

    /// <summary><paramref name="frequency"/> has one value, or one for each sample.</summary>
    /// <param name="q">With .7 the filter has no peak at its frequency.</param>
    public static void Run(Span<float> wave, Pass pass, ReadOnlySpan<float> frequency, float q)
    {
        // The band output is multiplied by k, so its peak stays at 1 however sharp the filter is.
        double k = 1 / q,
            a1 = 0,
            a2 = 0,
            a3 = 0,
            c1 = 0,
            c2 = 0;
        // v1 below is the band and v2 the low part. High is what remains of the input: x - k * v1
        // - v2.
        double dry = pass == Pass.High ? 1 : 0,
            first = pass switch
            {
                Pass.High => -k,
                Pass.Band => k,
                _ => 0,
            };
        double second = pass switch
        {
            Pass.High => -1,
            Pass.Band => 0,
            _ => 1,
        };
        for (int i = 0; i < wave.Length; i++)
        {
            if (i == 0 || frequency.Length > 1 && i % SamplesBetweenLooks == 0)
            {
                // The limits keep the tangent finite and positive for any number in the curve. A
                // list of several frequencies must be as long as the wave.
                double g = Math.Tan(
                    Math.PI * Math.Clamp(frequency[i], LowestHertz, HighestHertz) / Recipe.SampleRate
                );
                a1 = 1 / (1 + g * (g + k));
                a2 = g * a1;
                a3 = g * a2;
            }
            double v3 = wave[i] - c2,
                v1 = a1 * c1 + a2 * v3,
                v2 = c2 + a2 * c1 + a3 * v3;
            c1 = 2 * v1 - c1;
            c2 = 2 * v2 - c2;
            wave[i] = (float)(dry * wave[i] + first * v1 + second * v2);
        }
    }

    /// <summary>scale * tanh(strength * x).</summary>
    public static void Drive(Span<float> wave, float strength, float scale)
    {
        const float SurelyFull = 40; // from here on tanh is 1, and the exponential in it would soon be too large
        // The lanes are a view of the same memory, so writing them changes the wave.
        var lanes = MemoryMarshal.Cast<float, Vector<float>>(wave);
        var two = new Vector<float>(2 * strength);
        var full = new Vector<float>(scale);
        // Uses tanh(x) = 1 - 2 / (exp(2x) + 1): x = 0 gives 1 - 2 / 2 = 0, and a very negative x
        // gives 1 - 2 = -1.
        for (int i = 0; i < lanes.Length; i++)
            lanes[i] =
                full
                - 2
                    * full
                    / (
                        Vector.Exp(Vector.Min(lanes[i] * two, new Vector<float>(SurelyFull)))
                        + Vector<float>.One
                    );
        // The samples that don't fill a whole vector, such as the last 3 of 35 with vectors of 8.
        for (int i = lanes.Length * Vector<float>.Count; i < wave.Length; i++)
            wave[i] = scale * MathF.Tanh(strength * wave[i]);
    }
}
