using System.Diagnostics;
using System.Globalization;
using NVorbis;

namespace Engine;

/// <summary>The samples of a piece of music.</summary>
internal sealed class MusicFile(string path) : IDisposable
{
    private const string SectionsTag = "SECTIONS";

    /// <summary>The music is decoded this many times faster than it plays.</summary>
    private const int Pace = 12;
    private const int RestMilliseconds = 20;
    private const int FramesAhead = 3 * SoundPack.SampleRate;

    private volatile int _ready,
        _heard;
    private volatile bool _stop,
        _isAwaited;
    private Task? _decoding;

    /// <summary>The samples, left and right in turns. Samples from <see cref="ReadySamples"/> on aren't decoded yet.</summary>
    public short[] Samples { get; private set; } = [];
    public int ReadySamples => _ready;

    /// <summary>The first sound frame of each section, known as soon as anything is ready.</summary>
    public int[] Sections { get; private set; } = [0];
    public bool IsBroken => _decoding is { IsFaulted: true };

    /// <param name="heard">The sound frame that is heard now.</param>
    public void Decode(int heard)
    {
        _heard = heard;
        _decoding ??= Task.Run(Read);
    }

    /// <summary>Waits until the whole piece is decoded. Only for programs whose time runs faster than the decoding.</summary>
    public void Await()
    {
        _isAwaited = true;
        Decode(_heard);
        _decoding!.Wait();
    }

    private async Task Read()
    {
        using var reader = new VorbisReader(path) { ClipSamples = true };
        if (reader.SampleRate != SoundPack.SampleRate || reader.Channels != 2)
            throw new InvalidDataException(
                $"music needs two channels of {SoundPack.SampleRate} samples a second"
            );
        if (reader.Tags.GetTagSingle(SectionsTag) is { Length: > 0 } sections)
            Sections =
            [
                .. sections.Split(' ').Select(start => int.Parse(start, CultureInfo.InvariantCulture)),
            ];
        Samples = new short[2 * reader.TotalSamples];
        await ReadSamples(reader);
    }

    private async Task ReadSamples(VorbisReader reader)
    {
        var time = Stopwatch.StartNew();
        float[] part = new float[8192];
        for (
            int got;
            !_stop && (got = reader.ReadSamples(part, 0, Math.Min(part.Length, Samples.Length - _ready))) > 0;

        )
        {
            for (int i = 0; i < got; i++)
                Samples[_ready + i] = (short)(part[i] * short.MaxValue);
            _ready += got;
            while (IsFarAhead(time.Elapsed))
                await Task.Delay(RestMilliseconds);
        }
    }

    private bool IsFarAhead(TimeSpan passed)
    {
        int frames = _ready / 2;
        return !_stop
            && !_isAwaited
            && frames > _heard + FramesAhead
            && frames > passed.TotalSeconds * Pace * SoundPack.SampleRate;
    }

    public void Dispose()
    {
        _stop = true;
        if (_decoding?.Exception is { } error)
            Log.Error(path, error.InnerException!);
    }
}
