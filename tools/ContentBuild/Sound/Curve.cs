/*
 * Holds a value as a list of points in time and writes it out sample by sample. Parse and Of build
 * the two arrays, in which a point without a written time has NaN. Fill first lets Spread turn
 * these into seconds, for which the length of the sound must be known, and then joins neighbouring
 * points. ValueOf reads a single point and can be used alone.
 */
using System.Globalization;
using System.Text.RegularExpressions;

namespace ContentBuild.Sound;

/// <summary>A value that changes from point to point: "320>85", "60>90@.2>40" (90 after 0.2 seconds), or a note such as "d5".</summary>
public sealed partial class Curve
{
    private readonly float[] _values;
    private readonly float[] _times; // in seconds; NaN for a time that is spread evenly between its neighbours

    private Curve(float[] values, float[] times) => (_values, _times) = (values, times);

    public bool IsSteady => _values.Length == 1;

    public static Curve Of(params float[] values)
    {
        float[] times = new float[values.Length];
        Array.Fill(times, float.NaN);
        return new Curve(values, times);
    }

    public static Curve Parse(string text)
    {
        string[] points = text.Split('>');
        // Of sets the times to NaN, and the loop below then replaces those written after an "@".
        // In "60>90@.2>40" only the middle point gets one.
        var curve = Of([.. points.Select(p => ValueOf(p.Split('@')[0]))]);
        for (int i = 0; i < points.Length; i++)
            if (points[i].IndexOf('@') is >= 0 and int at)
                curve._times[i] = ValueOf(points[i][(at + 1)..]);
        return curve;
    }

    /// <summary>
    /// Writes the value at each sample. Between two points it changes by equal ratios, as pitches do, or by equal steps
    /// if it is <paramref name="straight"/>.
    /// </summary>
    /// <param name="stretch">A factor for all written times.</param>
    public void Fill(Span<float> into, float factor, float stretch, bool straight = false)
    {
        // The last value is written everywhere first, so it also holds after the last point if
        // that comes before the end.
        into.Fill(_values[^1] * factor);
        if (IsSteady)
            return;
        Span<float> times = stackalloc float[_times.Length];
        Spread(times, (float)into.Length / Recipe.SampleRate, stretch);
        // Equal ratios can't reach or cross zero, so one value of zero or less makes the whole
        // curve straight.
        straight |= _values.Min() <= 0;
        // A first point with a time of its own holds its value from the beginning until then.
        into[..Math.Clamp((int)(times[0] * Recipe.SampleRate), 0, into.Length)].Fill(_values[0] * factor);
        for (int i = 0; i + 1 < _values.Length; i++)
        {
            int start = Math.Clamp((int)(times[i] * Recipe.SampleRate), 0, into.Length);
            // An end before the start is raised to it, so points out of order give an empty
            // stretch instead of writing backwards.
            int end = Math.Clamp((int)(times[i + 1] * Recipe.SampleRate), start, into.Length);
            // Counted from the unclamped times, so a stretch that goes on past the end keeps its
            // slope and is cut off. At least 1 avoids a division by zero.
            double steps = Math.Max(1, (times[i + 1] - times[i]) * Recipe.SampleRate);
            double value = _values[i] * factor,
                last = _values[i + 1] * factor;
            // From 100 to 400 in 4 steps the ratio is 1.414: 100, 141, 200, 283. The 400 itself
            // belongs to the next stretch or the first fill.
            double ratio = straight ? 1 : Math.Pow(last / value, 1 / steps),
                add = straight ? (last - value) / steps : 0;
            for (int s = start; s < end; s++, value = value * ratio + add)
                into[s] = (float)value;
        }
    }

    private void Spread(Span<float> times, float seconds, float stretch)
    {
        // NaN times any factor stays NaN, so open times are still recognisable below.
        for (int i = 0; i < times.Length; i++)
            times[i] = _times[i] * stretch;
        if (float.IsNaN(times[0]))
            times[0] = 0;
        if (float.IsNaN(times[^1]))
            times[^1] = seconds;
        for (int i = 1; i < times.Length; i++)
        {
            if (!float.IsNaN(times[i]))
                continue;
            int next = i;
            while (float.IsNaN(times[next]))
                next++;
            // Four points without times in one second: the second gets 0 + 1 / 3, the third 1/3 +
            // (2/3) / 2 = 2/3. The search for the next known time ends because the last one is set
            // above.
            times[i] = times[i - 1] + (times[next] - times[i - 1]) / (next - i + 1);
        }
    }

    /// <summary>Reads a number, or a note by its name: "a4" is 440.</summary>
    public static float ValueOf(string text)
    {
        if (float.TryParse(text, NumberStyles.Float, CultureInfo.InvariantCulture, out float number))
            return number;
        var note = Note().Match(text);
        if (!note.Success)
            throw new FormatException($"\"{text}\" is neither a number nor a note");
        const float ConcertPitch = 440;
        const int KeyOfConcertPitch = 69,
            KeysInOctave = 12;
        // The place of the letter in the string is its distance from c in semitones; the blanks
        // stand for the black keys. "d5" gives 2 + 12 * 6 - 69 = 5 semitones above a4, which is
        // about 587 Hz.
        int key =
            "c d ef g a b".IndexOf(text[0])
            + (
                note.Groups[1].Value switch
                {
                    "#" => 1,
                    "b" => -1,
                    _ => 0,
                }
            );
        int octave = text[^1] - '0';
        return ConcertPitch
            * MathF.Pow(2, (key + KeysInOctave * (octave + 1) - KeyOfConcertPitch) / (float)KeysInOctave);
    }

    [GeneratedRegex("^[a-g]([#b]?)[0-9]$")]
    private static partial Regex Note();
}
