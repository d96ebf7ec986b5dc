namespace Engine;

/// <summary>Plays one take of a short sound, a little higher or lower each time.</summary>
public sealed class TakeVoice : Voice
{
    private Memory<short> _samples;
    private double _at, _step;
    private bool _loops;

    public SoundKind Kind { get; private set; } = new("", 0, false);

    public void Begin(SoundItem item, int take, SoundGroup group, float volume, float pitch, bool loops)
    {
        Begin(item.Name, group, volume);
        (Kind, _samples, Channels, _at, _step, _loops) = (item.Kind, item.Takes[take], item.Channels, 0, pitch, loops);
    }

    private int Channels { get; set; } = 1;
    private int Frames => _samples.Length / Channels;

    protected override void Add(Span<float> stereo, float left, float right, float leftStep, float rightStep)
    {
        const float Scale = 1f / 32768;
        ReadOnlySpan<short> samples = _samples.Span;
        int frames = Frames, other = Channels - 1;
        for (int i = 0; i < stereo.Length; i += 2)
        {
            if (_at >= frames)
            {
                if (!_loops) { IsOver = true; return; }
                _at -= frames;
            }
            int a = (int)_at, b = a + 1 < frames ? a + 1 : _loops ? 0 : a;
            float between = (float)(_at - a);
            a *= Channels;
            b *= Channels;
            stereo[i] += (samples[a] + (samples[b] - samples[a]) * between) * Scale * left;
            stereo[i + 1] += (samples[a + other] + (samples[b + other] - samples[a + other]) * between) * Scale * right;
            left += leftStep;
            right += rightStep;
            _at += _step;
        }
    }

    protected override void Pass(int frames)
    {
        _at += frames * _step;
        if (_at >= Frames && _loops) _at %= Frames;
        IsOver |= _at >= Frames;
    }
}
