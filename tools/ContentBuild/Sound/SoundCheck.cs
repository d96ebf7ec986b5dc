namespace ContentBuild.Sound;

/// <summary>Finds faults in finished sounds by measuring them.</summary>
public static class SoundCheck
{
    /// <summary>In dB.</summary>
    private const float Leeway = 1.5f,
        MostLost = 6;
    private const float HighestPeak = -1;

    private const float LowestOfPhone = 200;

    /// <summary>Shares of the sound's energy, in dB.</summary>
    private const float Half = -3,
        Quarter = -6;

    public static string? Fault(Recipe recipe, float[][] channels)
    {
        float[] mono =
            channels.Length == 1 ? channels[0] : [.. channels[0].Zip(channels[1], (a, b) => (a + b) / 2)];
        float loudness = Loudness.Of(channels),
            target = recipe.Kind.Loudness + recipe.GainDecibel,
            peak = channels.Max(Synthesiser.Peak);
        if (!float.IsFinite(peak))
            return "a filter or a feedback ran away";
        if (Math.Abs(loudness - target) > Leeway)
            return $"reaches {loudness:0.0} LUFS instead of {target:0.0}: its peaks are too short for its kind; add body, or lower its gain";
        if (peak > LayerPlayer.FactorOfDecibel(HighestPeak))
            return $"peaks at {20 * MathF.Log10(peak):0.0} dB, above {HighestPeak}";

        float[] small = [.. mono];
        Filter.Run(small, Pass.High, LowestOfPhone, q: .54f); // with these two values of Q, the two filters together are steep and have no peak
        Filter.Run(small, Pass.High, LowestOfPhone, q: 1.31f);
        float lost = Loudness.Of(mono) - Loudness.Of(small);
        if (lost > MostLost)
            return $"loses {lost:0.0} dB on a phone's speaker, which plays nothing below {LowestOfPhone} Hz; {MostLost} at most";

        var spectrum = new Spectrum(mono);
        if (spectrum.Share(from: 2500, to: 7000) > Half)
            return "is sharp: more than half of its energy lies between 2.5 and 7 kHz";
        if (spectrum.Share(from: 7000, to: 20000) > Quarter)
            return "is sharp: more than a quarter of its energy lies above 7 kHz";
        return recipe.Loop == null ? Click(mono) : channels.Select(Seam).FirstOrDefault(s => s != null);
    }

    private const float Silence = .003f;

    private static string? Click(float[] wave) =>
        Math.Abs(wave[0]) > Silence || Math.Abs(wave[^1]) > Silence
            ? "clicks: it doesn't begin and end in silence"
            : null;

    /// <summary>
    /// A loop clicks when the step from its end to its beginning is larger than the steps between samples near it.
    /// </summary>
    private static string? Seam(float[] wave)
    {
        const int Near = 2000;
        float usual = 0;
        for (int i = 1; i < Near; i++)
            usual = Math.Max(
                usual,
                Math.Max(Math.Abs(wave[i] - wave[i - 1]), Math.Abs(wave[^i] - wave[^(i + 1)]))
            );
        return Math.Abs(wave[0] - wave[^1]) > usual ? "clicks where the loop begins again" : null;
    }
}
