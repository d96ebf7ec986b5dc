/*
 * Measures how much of a sound's energy lies in a band of frequencies. The constructor pads the
 * wave with zeros to a power of two, which Transform needs, and keeps the power of each frequency
 * and their sum. Share then only adds up a band, so one Spectrum can answer for several.
 */
using System.Collections.Concurrent;
using System.Numerics;

namespace ContentBuild.Sound;

public sealed class Spectrum
{
    private static readonly ConcurrentDictionary<int, (float[] Cosines, float[] Sines)> Turns = new();

    private readonly float[] _power;
    private readonly double _all;

    public Spectrum(ReadOnlySpan<float> wave)
    {
        int size = (int)BitOperations.RoundUpToPowerOf2((uint)Math.Max(2, wave.Length));
        float[] real = new float[size],
            imaginary = new float[size];
        wave.CopyTo(real);
        Transform(real, imaginary);
        // For real samples the upper half mirrors the lower one, so it is left out.
        _power = new float[size / 2];
        for (int i = 0; i < _power.Length; i++)
            _all += _power[i] = real[i] * real[i] + imaginary[i] * imaginary[i];
    }

    /// <summary>In dB; 0 stands for all of the energy.</summary>
    public float Share(float from, float to)
    {
        double step = Recipe.SampleRate / 2.0 / _power.Length,
            sum = 0;
        // The upper end is excluded, so two bands that meet count no frequency twice.
        for (int i = (int)Math.Ceiling(from / step); i < Math.Min(_power.Length, to / step); i++)
            sum += _power[i];
        // NotNothing keeps silence from dividing 0 by 0, and LeastShare keeps the logarithm of an
        // empty band finite. Half of the energy gives 10 * log10(.5), about -3 dB.
        const double NotNothing = 1e-12,
            LeastShare = 1e-6; // -60 dB
        return (float)(10 * Math.Log10(sum / (_all + NotNothing) + LeastShare));
    }

    private static (float[] Cosines, float[] Sines) Circle(int size)
    {
        float[] cosines = new float[size / 2],
            sines = new float[size / 2];
        for (int i = 0; i < size / 2; i++)
            (sines[i], cosines[i]) = MathF.SinCos(-MathF.Tau * i / size);
        return (cosines, sines);
    }

    /// <summary>The results of the fast Fourier transform replace the samples.</summary>
    private static void Transform(float[] real, float[] imaginary)
    {
        int size = real.Length,
            bits = BitOperations.Log2((uint)size);
        for (int i = 0; i < size; i++)
        {
            // The bits of i in reverse: with 8 samples, 1 (001) swaps with 4 (100). The loops
            // below need this order.
            int mirror = 0;
            for (int b = 0, rest = i; b < bits; b++, rest >>= 1)
                mirror = mirror << 1 | rest & 1;
            if (mirror > i)
                (real[i], real[mirror]) = (real[mirror], real[i]);
        }
        var (cosines, sines) = Turns.GetOrAdd(size, Circle);
        // Each round joins pairs of transforms of length half into one twice as long. With size 8
        // and half 2, turn is 0, then 2.
        for (int half = 1; half < size; half *= 2)
        for (int start = 0; start < size; start += 2 * half)
        for (int i = start, turn = 0; i < start + half; i++, turn += size / 2 / half)
        {
            float c = cosines[turn],
                s = sines[turn],
                re = real[i + half],
                im = imaginary[i + half];
            float otherRe = re * c - im * s,
                otherIm = re * s + im * c;
            (real[i + half], imaginary[i + half]) = (real[i] - otherRe, imaginary[i] - otherIm);
            real[i] += otherRe;
            imaginary[i] += otherIm;
        }
    }
}
