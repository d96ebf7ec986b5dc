namespace Engine;

/// <summary>The samples of a sound. Those from a pack are unpacked when they are first heard, and only as far as that.</summary>
public sealed class Take
{
    private readonly Lock _unpacking = new();
    private readonly Memory<short> _samples;
    private readonly Func<byte[]>? _packed;
    private readonly int _channels;
    private volatile int _ready;
    private BitReader _reader;
    private SampleCoder? _coder;

    public Take(short[] samples) => (_samples, _ready) = (samples, samples.Length);

    /// <param name="samples">Where they go.</param>
    /// <param name="packed">Gets what <see cref="SampleCoder"/> has made of them.</param>
    internal Take(Memory<short> samples, int channels, Func<byte[]> packed) =>
        (_samples, _channels, _packed) = (samples, channels, packed);

    public static implicit operator Take(short[] samples) => new(samples);

    /// <summary>In samples, those of all channels together.</summary>
    public int Length => _samples.Length;

    public ReadOnlySpan<short> All
    {
        get
        {
            while (_ready < Length)
                Unpack(Length);
            return _samples.Span;
        }
    }

    /// <summary>
    /// All samples, of which only those before <paramref name="end"/> have to be there. Who has gone on unheard for long and is
    /// heard again hears silence for a moment, rather than that everybody waits.
    /// </summary>
    public ReadOnlySpan<short> AllReadyUntil(int end)
    {
        if (_ready < Math.Min(end, Length))
            Unpack(end);
        return _samples.Span;
    }

    private void Unpack(int end)
    {
        const int Ahead = 1 << 10,
            MostAtOnce = 1 << 16;
        lock (_unpacking)
        {
            if (_coder == null)
            {
                byte[] packed = _packed!();
                (_reader, _coder) = (
                    new BitReader(packed, start: 0, packed.Length),
                    new SampleCoder(_channels)
                );
            }
            end = Math.Min(Length, Math.Min(end + Ahead, _ready + MostAtOnce));
            if (_ready >= end)
                return;
            // with a reader it decodes
            _coder.Code(ref _reader, _samples.Span[_ready..end]);
            _ready = end;
            if (end == Length)
                _reader = default; // what is unpacked is needed no more
        }
    }
}
