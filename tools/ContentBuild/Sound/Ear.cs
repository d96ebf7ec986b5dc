/*
 * Weighs samples by running them through two filters in turn, a shelf that raises high tones by
 * about 4 dB and a high pass that removes the lowest. Both are designed once for the sample rate
 * and copied into each new Ear. An Ear remembers earlier samples, so it must get one channel in
 * order, and another channel needs a new one.
 */
namespace ContentBuild.Sound;

/// <summary>Changes a sound to what people hear of it: less of the lowest tones, more of the highest.</summary>
public sealed class Ear
{
    private static readonly Biquad Head = Shelf(),
        Rumble = HighPass();

    /// <summary>
    /// Biquad is a struct, so these are copies with a state of their own. They can't be readonly,
    /// or Next would change a temporary copy and forget the state.
    /// </summary>
    private Biquad _head = Head,
        _rumble = Rumble;

    public double Next(double sample) => _rumble.Next(_head.Next(sample));

    private static Biquad Shelf()
    {
        const double gain = 3.999843853973347,
            q = .7071752369554196,
            frequency = 1681.974450955533;
        double k = Math.Tan(Math.PI * frequency / Recipe.SampleRate),
            high = Math.Pow(10, gain / 20),
            mid = Math.Pow(high, .4996667741545416);
        double a0 = 1 + k / q + k * k;
        return new Biquad(
            (high + mid * k / q + k * k) / a0,
            2 * (k * k - high) / a0,
            (high - mid * k / q + k * k) / a0,
            2 * (k * k - 1) / a0,
            (1 - k / q + k * k) / a0
        );
    }

    private static Biquad HighPass()
    {
        const double q = .5003270373238773,
            frequency = 38.13547087602444;
        double k = Math.Tan(Math.PI * frequency / Recipe.SampleRate),
            a0 = 1 + k / q + k * k;
        // The first three factors add up to 0, so a constant offset dies away completely.
        return new Biquad(1, -2, 1, 2 * (k * k - 1) / a0, (1 - k / q + k * k) / a0);
    }

    private struct Biquad(double b0, double b1, double b2, double a1, double a2)
    {
        private double _first,
            _second;

        public double Next(double x)
        {
            double y = b0 * x + _first;
            // Must come before the next line, because it needs the old _second.
            _first = b1 * x - a1 * y + _second;
            _second = b2 * x - a2 * y;
            return y;
        }
    }
}
