namespace Engine;

/// <summary>Turns the sum down before it would distort, and lets it up again slowly. It looks a moment ahead, so that nobody hears it work.</summary>
public sealed class Limiter
{
    private const int Ahead = 64;
    private const float Ceiling = .8f, Top = .98f, Release = 1 - 1f / (.2f * SoundPack.Rate);

    private readonly float[] _delay = new float[2 * Ahead];
    private int _at, _hold;
    private float _peak, _gain = 1;

    public void Run(Span<float> stereo)
    {
        for (int i = 0; i < stereo.Length; i += 2)
        {
            float peak = Math.Max(Math.Abs(stereo[i]), Math.Abs(stereo[i + 1]));
            if (peak > _peak) (_peak, _hold) = (peak, Ahead);
            else if (_hold > 0) _hold--;
            else _peak *= Release;
            _gain += ((_peak > Ceiling ? Ceiling / _peak : 1) - _gain) * .07f;
            (stereo[i], _delay[_at]) = (Bend(_delay[_at] * _gain), stereo[i]);
            (stereo[i + 1], _delay[_at + 1]) = (Bend(_delay[_at + 1] * _gain), stereo[i + 1]);
            _at = (_at + 2) % _delay.Length;
        }
    }

    /// <summary>Whatever still gets through is bent, never cut.</summary>
    private static float Bend(float x)
    {
        float size = Math.Abs(x);
        return size <= Ceiling ? x : MathF.CopySign(Ceiling + (Top - Ceiling) * MathF.Tanh((size - Ceiling) / (Top - Ceiling)), x);
    }
}
