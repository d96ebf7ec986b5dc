namespace Engine;

/// <summary>The samples of one take of a sound.</summary>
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

    internal Take(Memory<short> samples, int channels, Func<byte[]> packed) =>
        (_samples, _channels, _packed) = (samples, channels, packed);

    public static implicit operator Take(short[] samples) => new(samples);

    /// <summary>The number of samples, those of all channels together.</summary>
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
    /// Unpacks the samples before <paramref name="end"/>, but at most 65,536 in one call. Returns all
    /// samples, also those that aren't unpacked yet.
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
            // the coder unpacks because it gets a reader; with a writer it would pack
            _coder.Code(ref _reader, _samples.Span[_ready..end]);
            _ready = end;
            if (end == Length)
                _reader = default;
        }
    }
}
