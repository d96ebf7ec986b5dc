namespace ContentBuild.Sound;

/// <summary>Finds by figures what a trained ear would send back.</summary>
public static class SoundCheck
{
    /// <summary>The first thing that is wrong with a finished take, or null.</summary>
    public static string? Fault(Recipe recipe, float[][] channels)
    {
        float[] mono = channels.Length == 1 ? channels[0] : [.. channels[0].Zip(channels[1], (a, b) => (a + b) / 2)];
        float loudness = Loudness.Of(channels),
            target = recipe.Kind.Loudness + recipe.Gain,
            peak = channels.Max(Synthesiser.Peak);
        if (!float.IsFinite(peak))
            return "a filter or a feedback ran away";
        if (Math.Abs(loudness - target) > 1.5f)
            return $"reaches {loudness:0.0} LUFS instead of {target:0.0}: its peaks are too short for its kind; add body, or lower its gain";
        if (peak > LayerPlayer.Decibel(-1))
            return $"peaks at {20 * MathF.Log10(peak):0.0} dB, above -1";

        float[] small = [.. mono];
        Filter.Run(small, Pass.High, 200, .54f);
        Filter.Run(small, Pass.High, 200, 1.31f);
        float lost = Loudness.Of(mono) - Loudness.Of(small);
        if (lost > 6)
            return $"loses {lost:0.0} dB on a phone's speaker, which plays nothing below 200 Hz; 6 at most";

        var spectrum = new Spectrum(mono);
        if (spectrum.Share(2500, 7000) > -3)
            return "is sharp: more than half of its energy lies between 2.5 and 7 kHz";
        if (spectrum.Share(7000, 20000) > -6)
            return "is sharp: more than a quarter of its energy lies above 7 kHz";
        return recipe.Loop == null ? Click(mono) : channels.Select(Seam).FirstOrDefault(s => s != null);
    }

    private static string? Click(float[] wave) =>
        Math.Abs(wave[0]) > .003f || Math.Abs(wave[^1]) > .003f ? "clicks: it doesn't begin and end in silence" : null;

    private static string? Seam(float[] wave)
    {
        float usual = 0;
        for (int i = 1; i < 2000; i++)
            usual = Math.Max(usual, Math.Max(Math.Abs(wave[i] - wave[i - 1]), Math.Abs(wave[^i] - wave[^(i + 1)])));
        return Math.Abs(wave[0] - wave[^1]) > usual ? "clicks where the loop begins again" : null;
    }
}
