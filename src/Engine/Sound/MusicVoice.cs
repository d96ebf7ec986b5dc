using NVorbis;

namespace Engine;

/// <summary>
/// Plays a piece of music, from its end straight on to its beginning. The file is decoded once, on another thread and
/// far ahead of what is heard: decoding while playing would make work for the garbage collector in every frame.
/// </summary>
public sealed class MusicVoice : Voice, IDisposable
{
    private readonly string _path;
    private short[] _samples = [];
    private int _at;
    private volatile int _decoded;
    private volatile bool _stop;
    private Task? _decoding;

    public MusicVoice(string name, string path, SoundGroup group, float volume)
    {
        _path = path;
        Begin(name, group, volume);
    }

    /// <summary>How far into the piece it is.</summary>
    public float Seconds => _at / 2f / SoundPack.Rate;

    /// <summary>Begins where another has broken off the same piece; false when that has played something else.</summary>
    internal bool GoOnFrom(Voice? broken)
    {
        if (broken is not MusicVoice music || music.Name != Name)
            return false;
        _at = music._at;
        return true;
    }

    protected override void Add(Span<float> stereo, float left, float right, float leftStep, float rightStep)
    {
        const float Scale = 1f / short.MaxValue;
        _decoding ??= Task.Run(Decode);
        if (_decoding.IsFaulted)
        {
            IsOver = true;
            return;
        }
        int ready = _decoded;
        for (int i = 0; i < stereo.Length && _at < ready; i += 2)
        {
            stereo[i] += _samples[_at] * Scale * left;
            stereo[i + 1] += _samples[_at + 1] * Scale * right;
            left += leftStep;
            right += rightStep;
            if ((_at += 2) == _samples.Length)
                _at = 0;
        }
    }

    /// <summary>Unheard music needs no place in its piece: it begins where it was left.</summary>
    protected override void Pass(int frames) { }

    /// <summary>For a listener whose time runs faster than the decoding.</summary>
    internal void AwaitSamples() => (_decoding ??= Task.Run(Decode)).Wait();

    private void Decode()
    {
        using var reader = new VorbisReader(_path) { ClipSamples = true };
        if (reader.SampleRate != SoundPack.Rate || reader.Channels != 2)
            throw new InvalidDataException($"music needs two channels of {SoundPack.Rate} samples a second");
        _samples = new short[2 * reader.TotalSamples];
        float[] part = new float[8192];
        for (
            int got;
            !_stop && (got = reader.ReadSamples(part, 0, Math.Min(part.Length, _samples.Length - _decoded))) > 0;

        )
        {
            for (int i = 0; i < got; i++)
                _samples[_decoded + i] = (short)(part[i] * short.MaxValue);
            _decoded += got;
        }
    }

    public void Dispose()
    {
        _stop = true;
        if (_decoding?.Exception is { } error)
            Log.Error(_path, error.InnerException!);
    }
}
