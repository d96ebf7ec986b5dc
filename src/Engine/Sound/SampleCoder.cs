/*
 * Codes 16-bit samples as rounded differences from a guess based on earlier samples. Code serves
 * both directions, because numbers are rebuilt from the bits that the coder returns. The channel
 * whose turn it is makes the guess, CodeNumber codes the difference, and the channel learns from
 * the rebuilt sample. Packing and unpacking must go through the same states in the same order, so
 * a change to this arithmetic makes existing packs unpack wrongly.
 */
namespace Engine;

/// <summary>Packs sounds to a third of their size.</summary>
internal sealed class SampleCoder
{
    private const int MostBits = 18,
        Loudnesses = 32,
        ChancesOfLoudness = 3 * MostBits + 2;

    private readonly Channel[] _channels;
    /// <summary>
    /// One row for each loudness, shared by the channels. A row starts with the chances for a
    /// number's length; those for the bit below the highest start at MostBits.
    /// </summary>
    private readonly ushort[] _chances = new ushort[Loudnesses * ChancesOfLoudness];
    /// <summary>
    /// Kept between calls, so a span may end between left and right.
    /// </summary>
    private int _next;

    public SampleCoder(int channels)
    {
        _channels = [.. Enumerable.Range(0, channels).Select(_ => new Channel())];
        Array.Fill(_chances, IBitCoder.EvenChance);
    }

    public static byte[] Pack(ReadOnlySpan<short> samples, int channels)
    {
        var writer = new BitWriter();
        // Code overwrites its samples, so it gets a copy.
        new SampleCoder(channels).Code(ref writer, samples.ToArray());
        return writer.End();
    }

    /// <summary>When packing, the samples are replaced with those that unpacking will give.</summary>
    public void Code<T>(ref T bits, Span<short> samples)
        where T : struct, IBitCoder
    {
        for (int i = 0; i < samples.Length; i++)
        {
            var channel = _channels[_next];
            _next = _next + 1 == _channels.Length ? 0 : _next + 1;
            int guess = channel.Guess(),
                step = channel.Step,
                off = CodeNumber(ref bits, channel.Loudness, Rounded(samples[i] - guess, step));
            samples[i] = (short)Math.Clamp(guess + off * step, short.MinValue, short.MaxValue);
            // The rebuilt sample and the rounded mistake are all that unpacking knows, so packing
            // must learn from the same values.
            channel.Learn(samples[i], off * step);
        }
    }

    /// <summary>
    /// Rounds to the nearest step, halves away from zero: with step 4, 7 gives 2, 5 gives 1 and -6
    /// gives -2.
    /// </summary>
    private static int Rounded(int number, int step) => (number + Math.Sign(number) * (step / 2)) / step;

    /// <summary>
    /// Codes the number of bits, then the bits below the highest, then the sign. For -5 the length
    /// 3 is coded as yes, yes, yes, no; the highest bit is implied, 0 and 1 follow, and the sign
    /// comes last.
    /// </summary>
    private int CodeNumber<T>(ref T bits, int loudness, int number)
        where T : struct, IBitCoder
    {
        var chances = _chances.AsSpan(
            Math.Min(loudness, Loudnesses - 1) * ChancesOfLoudness,
            ChancesOfLoudness
        );
        int size = Math.Abs(number),
            length = 0;
        while (length < MostBits && bits.Code(ref chances[length], size >> length != 0))
            length++;
        if (length == 0)
            return 0;
        int value = 1;
        for (int i = length - 2; i >= 0; i--)
        {
            ushort even = IBitCoder.EvenChance;
            ref ushort chance = ref even;
            if (i == length - 2)
                chance = ref chances[MostBits + length];
            value = value << 1 | (bits.Code(ref chance, (size >> i & 1) != 0) ? 1 : 0);
        }
        ushort sign = IBitCoder.EvenChance;
        return bits.Code(ref sign, number < 0) ? -value : value;
    }

    /// <summary>Predicts how a sound goes on, by a filter that adjusts its weights after each wrong guess.</summary>
    private sealed class Channel
    {
        private const int Taps = 16,
            One = 13, // weights are fixed-point numbers with this many fractional bits
            Slowness = 5,
            StepsInMistake = 16;

        private readonly int[] _weights = new int[Taps];

        /// <summary>Each sample is stored twice, so that the latest ones always lie side by side.</summary>
        private readonly int[] _past = new int[2 * Taps];
        private int _newest,
            _last,
            _secondLast,
            _trend,
            _mistakes;

        /// <summary>How wrong the guesses are at the moment, on a logarithmic scale.</summary>
        public int Loudness
        {
            get
            {
                // Twice the bit length of the mistakes counted in steps, plus the bit below the
                // highest: 4 gives 6, and 6 gives 7.
                int length = 32 - BitOperations.LeadingZeroCount((uint)_mistakes / (uint)Step);
                return 2 * length + (length > 1 ? _mistakes / Step >> length - 2 & 1 : 0);
            }
        }

        /// <summary>1 for quiet sounds, which keep every bit.</summary>
        public int Step => 1 + (_mistakes >> Slowness) / StepsInMistake;

        public int Guess()
        {
            _trend = _last + (_last - _secondLast) / 2;
            const int BitsAgainstOverflow = 4;
            // Each product loses four bits before it is added, and the sum loses the other nine.
            // The result is the same for any vector width, so packs don't depend on the machine.
            var sum = Vector<int>.Zero;
            for (int i = 0; i < Taps; i += Vector<int>.Count)
                sum +=
                    new Vector<int>(_past, _newest + i) * new Vector<int>(_weights, i) >> BitsAgainstOverflow;
            return Math.Clamp(
                _trend + (Vector.Sum(sum) >> One - BitsAgainstOverflow),
                short.MinValue,
                short.MaxValue
            );
        }

        /// <summary>
        /// Must follow Guess, whose trend and window of past values it uses. Weights move by one
        /// towards what would have made the guess better.
        /// </summary>
        public void Learn(int sample, int mistake)
        {
            if (mistake != 0)
                for (int i = 0; i < Taps; i += Vector<int>.Count)
                {
                    var signs = Vector.Min(
                        Vector.Max(new Vector<int>(_past, _newest + i), -Vector<int>.One),
                        Vector<int>.One
                    );
                    var weights = new Vector<int>(_weights, i);
                    (mistake > 0 ? weights + signs : weights - signs).CopyTo(_weights, i);
                }
            // The newest value comes first: when _newest goes from 0 to 15, the value is stored at
            // 15 and 31, and the window is 15 to 30.
            _newest = (_newest + Taps - 1) % Taps;
            _past[_newest] = _past[_newest + Taps] = sample - _trend;
            // A fading sum, which settles at about 32 times the usual mistake.
            _mistakes += Math.Abs(mistake) - (_mistakes >> Slowness);
            (_secondLast, _last) = (_last, sample);
        }
    }
}
