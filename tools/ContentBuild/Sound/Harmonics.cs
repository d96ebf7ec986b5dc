namespace ContentBuild.Sound;

/// <summary>Waves made of a row of overtones, ready to read: one period for each number of overtones, so that none is above what can be heard.</summary>
public sealed class Harmonics(int most, float highest, Func<int, double> level)
{
    private const int Size = 2048;

    public static readonly Harmonics Saw = new(59, 16000, k => .6 / k);
    public static readonly Harmonics Throat = new(49, 9000, k => Math.Pow(k, -.8));

    private static readonly System.Collections.Concurrent.ConcurrentDictionary<float, Harmonics> Pulses = new();

    private readonly float[]?[] _periods = new float[most + 1][];

    public static Harmonics Pulse(float width) =>
        Pulses.GetOrAdd(width, w => new Harmonics(59, 16000, k => 1.2 * Math.Sin(Math.PI * k * w) / k));

    /// <summary>One wave period with as many overtones as fit over this pitch.</summary>
    public float[] For(float pitch)
    {
        int count = Math.Clamp((int)(highest / pitch), 1, most);
        return _periods[count] ??= Make(count);
    }

    public static float Read(float[] period, double phase)
    {
        double at = (phase - Math.Floor(phase)) * Size;
        int i = (int)at;
        return period[i] + (period[i + 1] - period[i]) * (float)(at - i);
    }

    private float[] Make(int count)
    {
        float[] period = new float[Size + 2];
        for (int k = 1; k <= count; k++)
        for (int i = 0; i < period.Length; i++)
            period[i] += (float)(level(k) * Math.Sin(2 * Math.PI * k * i / Size));
        return period;
    }
}
