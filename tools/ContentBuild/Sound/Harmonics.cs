namespace ContentBuild.Sound;

/// <summary>A wave that consists of several overtones.</summary>
/// <param name="most">The greatest number of tones, including the lowest one.</param>
/// <param name="highest">The frequency, in Hz, above which there are no overtones.</param>
/// <param name="level">Returns the level of a tone by its number, which begins with 1.</param>
public sealed class Harmonics(int most, float highest, Func<int, double> level)
{
    private const int SamplesInPeriod = 2048;

    public static readonly Harmonics Saw = new(most: 59, highest: 16000, k => .6 / k);

    public static readonly Harmonics Throat = new(most: 49, highest: 9000, k => Math.Pow(k, -.8));

    private static readonly System.Collections.Concurrent.ConcurrentDictionary<float, Harmonics> Pulses =
        new();

    private readonly float[]?[] _periods = new float[most + 1][];

    public static Harmonics Pulse(float width) =>
        Pulses.GetOrAdd(
            width,
            w => new Harmonics(most: 59, highest: 16000, k => 1.2 * Math.Sin(Math.PI * k * w) / k)
        );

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
        float[] period = new float[SamplesInPeriod + 2]; // reading interpolates between a sample and the next one
        for (int k = 1; k <= count; k++)
        for (int i = 0; i < period.Length; i++)
            period[i] += (float)(level(k) * Math.Sin(2 * Math.PI * k * i / SamplesInPeriod));
        return period;
    }
}
