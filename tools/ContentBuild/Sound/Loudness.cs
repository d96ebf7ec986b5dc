namespace ContentBuild.Sound;

/// <summary>Measures how loud people hear the loudest 0.2 seconds of a sound, in LUFS (ITU-R BS.1770).</summary>
public static class Loudness
{
    private const int Window = Recipe.SampleRate / 5;

    /// <summary>With this offset, a tone of 1 kHz at full level has the loudness that the standard demands.</summary>
    private const double Offset = -.691;

    /// <summary>The power that counts as silence.</summary>
    private const double LeastPower = 1e-12;

    public static float Of(params ReadOnlySpan<float[]> channels)
    {
        float[] power = new float[channels[0].Length];
        foreach (float[] channel in channels)
        {
            var ear = new Ear();
            for (int i = 0; i < power.Length; i++)
            {
                double heard = ear.Next(channel[i]);
                power[i] += (float)(heard * heard);
            }
        }
        double sum = 0,
            most = 0;
        for (int i = 0; i < power.Length; i++)
        {
            sum += power[i] - (i >= Window ? power[i - Window] : 0);
            most = Math.Max(most, sum);
        }
        return Of(most / Window);
    }

    /// <param name="power">The mean square of what an <see cref="Ear"/> hears, added up over both channels.</param>
    public static float Of(double power) => (float)(Offset + 10 * Math.Log10(Math.Max(power, LeastPower)));
}
