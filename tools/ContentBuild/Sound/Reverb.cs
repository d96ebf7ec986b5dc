using System.Runtime.Intrinsics;

namespace ContentBuild.Sound;

/// <summary>Adds the echo of a room.</summary>
public static class Reverb
{
    private const int Lines = 8;

    /// <summary>In samples. They have no common factor, or the echoes would come at the same time.</summary>
    private static readonly int[] Lengths = [1031, 1327, 1523, 1801, 2053, 2311, 2647, 2953];

    /// <param name="seconds">After this time the echo is 60 dB quieter.</param>
    /// <param name="level">How loud the echo is, in decibels; 0 = as loud as the sound.</param>
    public static void Add(float[] wave, float seconds, float level)
    {
        float[] wet = Wet(wave, seconds, Math.Min(1, .25f + seconds / 2));
        double energy = 0,
            wetEnergy = 1e-12;
        for (int i = 0; i < wave.Length; i++)
        {
            energy += wave[i] * wave[i];
            wetEnergy += wet[i] * wet[i];
        }
        float gain = LayerPlayer.FactorOfDecibel(level) * (float)Math.Sqrt(energy / wetEnergy);
        for (int i = 0; i < wave.Length; i++)
            wave[i] += wet[i] * gain;
    }

    /// <param name="size">A factor for the length of the delay lines: small rooms have short ones.</param>
    private static float[] Wet(float[] wave, float seconds, float size)
    {
        float[][] lines = [.. Lengths.Select(l => new float[(int)(l * size)])];
        float[] wet = new float[wave.Length];
        Span<int> at = stackalloc int[Lines];
        Span<float> soft = stackalloc float[Lines],
            keep = stackalloc float[Lines],
            sign = [.35f, .35f, -.35f, -.35f, .35f, .35f, -.35f, -.35f];
        for (int j = 0; j < Lines; j++)
            keep[j] = MathF.Pow(10, -3f * lines[j].Length / Recipe.SampleRate / seconds);
        var softs = Vector256.Create<float>(soft);
        var keeps = Vector256.Create<float>(keep);
        var signs = Vector256.Create<float>(sign);
        var alternate = Vector256.Create(1f, -1, 1, -1, 1, -1, 1, -1);
        for (int i = 0; i < wave.Length; i++)
        {
            var heard = Vector256.Create(
                lines[0][at[0]],
                lines[1][at[1]],
                lines[2][at[2]],
                lines[3][at[3]],
                lines[4][at[4]],
                lines[5][at[5]],
                lines[6][at[6]],
                lines[7][at[7]]
            );
            softs += (heard - softs) * .65f; // walls absorb high tones first
            var output = softs * keeps;
            wet[i] = Vector256.Sum(output * alternate) * .5f;
            var back = signs * wave[i] + output - Vector256.Create(Vector256.Sum(output) * .25f);
            for (int j = 0; j < Lines; j++)
            {
                lines[j][at[j]] = back.GetElement(j);
                if (++at[j] == lines[j].Length)
                    at[j] = 0;
            }
        }
        return wet;
    }
}
