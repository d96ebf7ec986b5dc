/*
 * Sums up a stereo stream in blocks of a tenth of a second and books each block to a scene. Hear
 * gathers the sums sample by sample, and EndBlock stores them and follows silences. Lines is meant
 * for the end, when it closes an open silence and gives one row per scene, then the long silences.
 */
using ContentBuild.Sound;
using Engine;

namespace Play;

/// <summary>Measures how loud and how wide each scene of a recording is, and lists where nothing was heard.</summary>
internal sealed class SoundTable
{
    /// <summary>
    /// Counted in pairs of left and right, not in single samples.
    /// </summary>
    private const int Block = SoundPack.SampleRate / 10;

    private const double SilenceLufs = -60;

    /// <summary>A part that is this far below the average of its scene doesn't count.</summary>
    private const double GateDecibels = -10;
    private const double LongestSilenceSeconds = 2;

    private readonly Dictionary<string, Scene> _scenes = [];
    private readonly List<string> _silences = [];
    /// <summary>
    /// Each channel has its own ear and feeds it in order.
    /// </summary>
    private readonly Ear _left = new(),
        _right = new();
    private double _heard,
        _middle,
        _sides,
        _silentSince;
    private float _peak;
    private int _samples;
    private long _blocks;
    /// <summary>
    /// Empty means that no silence is open.
    /// </summary>
    private string _silentIn = "";

    private sealed class Scene
    {
        public readonly List<double> Powers = [];
        public double Middle,
            Sides;
        public float Peak;
    }

    /// <summary>
    /// Moves in steps of whole blocks, a tenth of a second each.
    /// </summary>
    private double Seconds => _blocks * (double)Block / SoundPack.SampleRate;

    /// <summary>Left and right samples take turns.</summary>
    public void Hear(ReadOnlySpan<float> stereo, string scene)
    {
        // A last sample without a partner is left out.
        for (int i = 0; i + 1 < stereo.Length; i += 2)
        {
            float left = stereo[i],
                right = stereo[i + 1];
            double heardLeft = _left.Next(left),
                heardRight = _right.Next(right);
            _heard += heardLeft * heardLeft + heardRight * heardRight;
            // With 0.5 on both sides the middle gets 1 and the sides get 0. With 0.5 on one side
            // only, both get 0.25, which Lines shows as 0 dB.
            _middle += (left + right) * (left + right);
            _sides += (left - right) * (left - right);
            _peak = Math.Max(_peak, Math.Max(Math.Abs(left), Math.Abs(right)));
            // The whole block goes to the scene that is on when it fills up. A block that never
            // fills isn't counted.
            if (++_samples == Block)
                EndBlock(scene);
        }
    }

    public IEnumerable<string> Lines()
    {
        NoteSilence();
        yield return "seconds   LUFS   peak  sides  scene";
        // The peak is squared because Decibel expects a power: 0.5 gives about -6 dB.
        foreach (var (name, scene) in _scenes)
            yield return $"{scene.Powers.Count * (double)Block / SoundPack.SampleRate, 7:0.0} {LoudnessOf(scene.Powers), 6:0.0} "
                + $"{Decibel(scene.Peak * scene.Peak), 6:0.0} {Decibel(scene.Sides / Math.Max(scene.Middle, 1e-12)), 6:0.0}  {name}";
        foreach (string silence in _silences)
            yield return silence;
    }

    private void EndBlock(string name)
    {
        if (!_scenes.TryGetValue(name, out var scene))
            _scenes.Add(name, scene = new Scene());
        double power = _heard / Block;
        scene.Powers.Add(power);
        scene.Middle += _middle;
        scene.Sides += _sides;
        scene.Peak = Math.Max(scene.Peak, _peak);
        // The block isn't counted yet, so Seconds is its start. If blocks 50 to 74 are silent, the
        // silence runs from 5.0 to 7.5 s and is listed. It keeps the name of the scene it began
        // in.
        if (Loudness.Of(power) > SilenceLufs)
            NoteSilence();
        else if (_silentIn == "")
            (_silentIn, _silentSince) = (name, Seconds);
        _blocks++;
        (_heard, _middle, _sides, _peak, _samples) = (0, 0, 0, 0, 0);
    }

    private void NoteSilence()
    {
        if (_silentIn != "" && Seconds - _silentSince > LongestSilenceSeconds)
            _silences.Add(
                $"silent for {Seconds - _silentSince:0.0} s from {_silentSince:0.0} s on: {_silentIn}"
            );
        _silentIn = "";
    }

    /// <summary>Pauses, and parts that are much softer than the rest, don't count.</summary>
    private static float LoudnessOf(List<double> powers)
    {
        var heard = powers.Where(power => Loudness.Of(power) > SilenceLufs).ToList();
        // Average throws on an empty list, so a silent scene ends here.
        if (heard.Count == 0)
            return float.NegativeInfinity;
        // The powers are averaged before the gate is set: an average of -20 leaves only blocks
        // above -30.
        float least = Loudness.Of(heard.Average()) + (float)GateDecibels;
        return Loudness.Of(heard.Where(power => Loudness.Of(power) > least).Average());
    }

    /// <summary>
    /// The floor avoids the logarithm of zero and shows as -120 dB.
    /// </summary>
    private static double Decibel(double power) => 10 * Math.Log10(Math.Max(power, 1e-12));
}
