using System.Globalization;
using NVorbis;

namespace Engine;

/// <summary>
/// The samples of a piece of music. They are decoded once, on another thread and far ahead of what is heard: decoding while
/// playing would make work for the garbage collector in every frame.
/// </summary>
internal sealed class MusicFile(string path) : IDisposable
{
    private const string SectionsTag = "SECTIONS";

    private volatile int _ready;
    private volatile bool _stop;
    private Task? _decoding;

    /// <summary>Left and right by turns; those from <see cref="ReadySamples"/> on are still to come.</summary>
    public short[] Samples { get; private set; } = [];
    public int ReadySamples => _ready;
    public bool IsWhole => _ready > 0 && _ready == Samples.Length;

    /// <summary>The first frame of each section, known as soon as anything is ready.</summary>
    public int[] Sections { get; private set; } = [0];
    public bool IsBroken => _decoding is { IsFaulted: true };

    public Task Decode() => _decoding ??= Task.Run(Read);

    private void Read()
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
        ReadSamples(reader);
    }

    private void ReadSamples(VorbisReader reader)
    {
        float[] part = new float[8192];
        for (
            int got;
            !_stop && (got = reader.ReadSamples(part, 0, Math.Min(part.Length, Samples.Length - _ready))) > 0;

        )
        {
            for (int i = 0; i < got; i++)
                Samples[_ready + i] = (short)(part[i] * short.MaxValue);
            _ready += got;
        }
    }

    public void Dispose()
    {
        _stop = true;
        if (_decoding?.Exception is { } error)
            Log.Error(path, error.InnerException!);
    }
}
