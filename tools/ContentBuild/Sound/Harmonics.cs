namespace ContentBuild.Sound;

/// <summary>Waves made of a row of overtones, ready to read: one period for each number of overtones, so that none is above what can be heard.</summary>
/// <param name="most">So many tones, the lowest included.</param>
/// <param name="highest">In Hz: none sounds above it.</param>
/// <param name="level">That of each tone by its number, from 1.</param>
public sealed class Harmonics(int most, float highest, Func<int, double> level)
{
    private const int SamplesInPeriod = 2048;

    public static readonly Harmonics Saw = new(most: 59, highest: 16000, k => .6 / k);

    /// <summary>The sound of a throat, before a mouth shapes it.</summary>
    public static readonly Harmonics Throat = new(most: 49, highest: 9000, k => Math.Pow(k, -.8));

    private static readonly System.Collections.Concurrent.ConcurrentDictionary<float, Harmonics> Pulses =
        new();

    /// <summary>By how many tones they hold.</summary>
    private readonly float[]?[] _periods = new float[most + 1][];

    /// <param name="width">The share of the period that the pulse fills.</param>
    public static Harmonics Pulse(float width) =>
        Pulses.GetOrAdd(
            width,
            w => new Harmonics(most: 59, highest: 16000, k => 1.2 * Math.Sin(Math.PI * k * w) / k)
        );

    /// <summary>One wave period with as many overtones as fit over this pitch.</summary>
    public float[] For(float pitch)
    {
        int count = Math.Clamp((int)(highest / pitch), 1, most);
        return _periods[count] ??= Make(count);
    }

    /// <param name="phase">In periods.</param>
    public static float Read(float[] period, double phase)
    {
        double at = (phase - Math.Floor(phase)) * SamplesInPeriod;
        int i = (int)at;
        return period[i] + (period[i + 1] - period[i]) * (float)(at - i);
    }

    private float[] Make(int count)
    {
        float[] period = new float[SamplesInPeriod + 2]; // one reads between a sample and the next
        for (int k = 1; k <= count; k++)
        for (int i = 0; i < period.Length; i++)
            period[i] += (float)(level(k) * Math.Sin(2 * Math.PI * k * i / SamplesInPeriod));
        return period;
    }
}
