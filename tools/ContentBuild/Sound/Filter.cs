using System.Numerics;
using System.Runtime.InteropServices;

namespace ContentBuild.Sound;

/// <summary>Filters and distortion, in place.</summary>
public static class Filter
{
    private const int Update = 8; // samples between two looks at a gliding frequency

    public static void Run(Span<float> wave, Pass pass, float frequency, float q) => Run(wave, pass, [frequency], q);

    /// <summary>State variable filter; <paramref name="frequency"/> holds one value, or one for each sample.</summary>
    public static void Run(Span<float> wave, Pass pass, ReadOnlySpan<float> frequency, float q)
    {
        double k = 1 / q,
            a1 = 0,
            a2 = 0,
            a3 = 0,
            c1 = 0,
            c2 = 0;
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
            if (i == 0 || frequency.Length > 1 && i % Update == 0)
            {
                double g = Math.Tan(Math.PI * Math.Clamp(frequency[i], 20, 18000) / Recipe.Rate);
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

    /// <summary>tanh(strength * x) / tanh(strength)</summary>
    public static void Drive(Span<float> wave, float strength, float scale)
    {
        var lanes = MemoryMarshal.Cast<float, Vector<float>>(wave);
        var two = new Vector<float>(2 * strength);
        var full = new Vector<float>(scale);
        for (int i = 0; i < lanes.Length; i++)
            lanes[i] =
                full - 2 * full / (Vector.Exp(Vector.Min(lanes[i] * two, new Vector<float>(40))) + Vector<float>.One);
        for (int i = lanes.Length * Vector<float>.Count; i < wave.Length; i++)
            wave[i] = scale * MathF.Tanh(strength * wave[i]);
    }
}
