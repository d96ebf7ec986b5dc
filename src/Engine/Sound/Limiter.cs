namespace Engine;

/// <summary>Makes the whole mix softer before it would distort, and lets it become louder again slowly.</summary>
public sealed class Limiter
{
    private const int Ahead = 64;
    private const float Ceiling = .8f,
        Top = .98f,
        Following = .07f, // with each sample, the volume goes this share of the way to its goal
        Release = 1 - 1f / (.2f * SoundPack.SampleRate);

    private readonly float[] _delay = new float[2 * Ahead];
    private int _at,
        _hold;
    private float _peak,
        _gain = 1;

    public void Run(Span<float> stereo)
    {
        float[] delay = _delay;
        float peak = _peak,
            gain = _gain;
        for (int i = 0; i + 1 < stereo.Length; i += 2)
        {
            float now = Math.Max(Math.Abs(stereo[i]), Math.Abs(stereo[i + 1]));
            if (now > peak)
                (peak, _hold) = (now, Ahead);
            else if (_hold > 0)
                _hold--;
            else
                peak *= Release;
            gain += ((peak > Ceiling ? Ceiling / peak : 1) - gain) * Following;
            (stereo[i], delay[_at]) = (Bend(delay[_at] * gain), stereo[i]);
            (stereo[i + 1], delay[_at + 1]) = (Bend(delay[_at + 1] * gain), stereo[i + 1]);
            _at = (_at + 2) & (2 * Ahead - 1);
        }
        (_peak, _gain) = (peak, gain);
    }

    private static float Bend(float x)
    {
        float size = Math.Abs(x);
        return size <= Ceiling
            ? x
            : MathF.CopySign(Ceiling + (Top - Ceiling) * MathF.Tanh((size - Ceiling) / (Top - Ceiling)), x);
    }
}
