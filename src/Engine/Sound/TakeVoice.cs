/*
 * Mixes a take into the stereo output at any pitch by blending neighbouring samples. Begin rewinds
 * and sets what to play. Voice then calls Add for stretches that are mixed and Pass for skipped
 * ones, and both advance _at, which counts frames of the take and keeps its fraction between
 * calls.
 */
namespace Engine;

/// <summary>Plays one take (variant) of a sound from the pack.</summary>
public sealed class TakeVoice : Voice
{
    private Take _take = new([]);
    private double _at,
        _step;
    private int _channels = 1;
    private bool _loops;

    internal bool Loops => _loops;

    public SoundKind Kind { get; private set; } = new(Name: "", Importance: 0, QuietensMusic: false);

    public void Begin(SoundItem item, int take, SoundGroup group, float volume, float pitch, bool loops)
    {
        Begin(item.Name, group, volume);
        (Kind, _take, _channels, _at, _step, _loops) = (
            item.Kind,
            item.Takes[take],
            item.Channels,
            0,
            pitch,
            loops
        );
    }

    private int Frames => _take.Length / _channels;

    protected override void Add(Span<float> stereo, float left, float right, float leftStep, float rightStep)
    {
        const float Scale = 1f / 32768;
        int frames = Frames,
            channels = _channels,
            toRight = _channels - 1; // the step from a frame's left sample to its right one, which in mono is the same
        double at = _at,
            step = _step,
            end = at + step * stereo.Length / 2 + 2;
        // The 2 leaves room for the frame after the last position, which the blend reads. From
        // 10.5 at step 1, 8 floats end at position 13.5, which needs frames 13 and 14; 16 are
        // requested.
        var samples = _take.AllReadyUntil(end < frames ? (int)end * channels : _take.Length);
        for (int i = 0; i + 1 < stereo.Length; i += 2, at += step)
        {
            if (at >= frames)
            {
                if (!_loops)
                {
                    IsOver = true;
                    break;
                }
                // Keeps the fraction, so a loop runs on evenly across its seam.
                at -= frames;
            }
            int a = (int)at,
                b = a + 1 < frames ? a + 1
                : _loops ? 0
                : a;
            float between = (float)(at - a);
            a *= channels;
            b *= channels;
            float first = samples[a],
                second = samples[a + toRight];
            stereo[i] += (first + (samples[b] - first) * between) * Scale * left;
            stereo[i + 1] += (second + (samples[b + toRight] - second) * between) * Scale * right;
            left += leftStep;
            right += rightStep;
        }
        _at = at;
    }

    protected override void Pass(int frames)
    {
        _at += frames * _step;
        // A skip can span several rounds of a loop, so a single subtraction wouldn't be enough.
        if (_at >= Frames && _loops)
            _at %= Frames;
        IsOver |= _at >= Frames;
    }
}
