using System.Runtime.CompilerServices;

namespace Engine;

/// <summary>Goes through the texels of a picture, and packs or unpacks them on its way.</summary>
/// <remarks>
/// The published machine code of these methods is slow, and the runtime replaces it only after a while. The first
/// pictures of a map can't wait for that, so the methods are compiled fully at their first call.
/// </remarks>
internal readonly struct TexelWalk(TexelMemory memory, int tolerance)
{
    /// <summary>How many lengths of runs are told apart. A run is a row of texels of one colour. A run of more than 31 texels counts as one of 31.</summary>
    public const int RunKinds = 32;

    /// <summary>In how many ways the neighbours of a texel can be equal.</summary>
    public const int Kinds = 32;

    /// <summary>Factors that spread the values of a hash.</summary>
    public const ulong Scatter = 0x9E3779B97F4A7C15;
    private const ulong SecondScatter = 0xC2B2AE3D27D4EB4F,
        ThirdScatter = 0xD6E8FEB86659FD93,
        FourthScatter = 0xA0761D6478BD642F;

    private const int ShortestRun = 4,
        FirstRun = 16,
        LongestRun = 256;

    public void Code<T>(ref T bits, TexelRows rows)
        where T : struct, IBitCoder
    {
        var none = new uint[rows[0].Length];
        int longest = FirstRun;
        for (int y = 0; y < rows.Height; y++)
        {
            Span<uint> row = rows[y],
                above = y > 0 ? rows[y - 1] : none,
                higher = y > 1 ? rows[y - 2] : above;
            CodeRow(ref bits, row, above, higher, ref longest);
        }
    }

    [MethodImpl(MethodImplOptions.AggressiveOptimization)]
    private void CodeRow<T>(
        ref T bits,
        Span<uint> row,
        ReadOnlySpan<uint> above,
        ReadOnlySpan<uint> higher,
        ref int longest
    )
        where T : struct, IBitCoder
    {
        int brokenUntil = 0,
            surprises = 0; // for each of the last two texels, whether it differed from the first guess
        var near = new TexelNeighbours
        {
            Left = above[0],
            SecondLeft = above[0],
            AboveLeft = above[0],
        };
        for (int x = 0; x < row.Length; x++)
        {
            near.Above = above[x];
            near.AboveRight = above[Math.Min(x + 1, above.Length - 1)];
            near.SecondAbove = higher[x];
            if (x >= brokenUntil && near.AreEven)
            {
                int most = Math.Min(longest, row.Length - x),
                    length = above.Slice(x, most).IndexOfAnyExcept(near.Above);
                if (length < 0)
                    length = most;
                if (length >= ShortestRun)
                {
                    if (CodeRun(ref bits, row.Slice(x, length), near))
                    {
                        x += length - 1;
                        near.AboveLeft = near.Above;
                        if (length == longest)
                            longest = Math.Min(2 * longest, LongestRun);
                        continue;
                    }
                    brokenUntil = x + length;
                    longest = Math.Max(FirstRun, longest / 2);
                }
            }
            row[x] = CodeTexel(ref bits, row[x], near, ref surprises);
            (near.SecondLeft, near.Left, near.AboveLeft) = (near.Left, row[x], near.Above);
        }
    }

    /// <summary>Packs or unpacks one bit: whether the whole run has the colour of the texel to its left.</summary>
    private bool CodeRun<T>(ref T bits, Span<uint> run, in TexelNeighbours near)
        where T : struct, IBitCoder
    {
        int kind = (near.Left == near.Above ? 0 : RunKinds) + Math.Min(run.Length, RunKinds - 1);
        if (!bits.Code(ref memory.Runs[kind], typeof(T) == typeof(BitWriter) && AreAll(run, near.Left)))
            return false;
        run.Fill(near.Left);
        return true;
    }

    [MethodImpl(MethodImplOptions.AggressiveOptimization)]
    private uint CodeTexel<T>(ref T bits, uint texel, in TexelNeighbours near, ref int surprises)
        where T : struct, IBitCoder
    {
        ulong few = ((ulong)near.Left << 32 | near.Above) * Scatter ^ near.AboveRight * SecondScatter,
            many =
                few
                ^ ((ulong)near.AboveLeft << 32 | near.SecondLeft) * ThirdScatter
                ^ near.SecondAbove * FourthScatter;
        ref var afterMany = ref memory.AfterMany(many);
        ref var afterFew = ref memory.AfterFew(few);
        int kind = near.Kind;
        uint second = afterFew.Or(near.Left),
            first = afterMany.Or(second);
        int question = (kind * TexelMemory.Sures + afterMany.Sure) * TexelMemory.Surprises + surprises;
        bool isFirst = bits.Code(ref memory.First[question], IsNear(texel, first));
        surprises = (surprises << 1 | (isFirst ? 0 : 1)) % TexelMemory.Surprises;
        if (isFirst)
            texel = first;
        else if (
            second != first
            && bits.Code(ref memory.Second[kind * TexelMemory.Sures + afterFew.Sure], IsNear(texel, second))
        )
            texel = second;
        else if (
            near.Left != first
            && near.Left != second
            && bits.Code(ref memory.Left[kind], IsNear(texel, near.Left))
        )
            texel = near.Left;
        else if (
            near.Above != first
            && near.Above != second
            && near.Above != near.Left
            && bits.Code(ref memory.Above[kind], IsNear(texel, near.Above))
        )
            texel = near.Above;
        else
            texel = CodeNew(ref bits, texel, near);
        afterMany.Learn(texel);
        afterFew.Learn(texel);
        return texel;
    }

    /// <summary>Packs or unpacks a colour that wasn't guessed.</summary>
    [MethodImpl(MethodImplOptions.NoInlining | MethodImplOptions.AggressiveOptimization)]
    private uint CodeNew<T>(ref T bits, uint texel, in TexelNeighbours near)
        where T : struct, IBitCoder
    {
        const int LeastSpan = 4;
        var (other, leading) = near.MostDifferent();
        int span = Channel(other, leading) - Channel(near.Left, leading);
        int left = Channel(near.Left, leading),
            above = Channel(near.Above, leading),
            corner = Channel(near.AboveLeft, leading),
            unrest = TexelMemory.SizeOf(Math.Max(Math.Abs(left - corner), Math.Abs(above - corner))),
            guess = Slope(left, above, corner),
            off = TexelNumber.Code(
                ref bits,
                memory.Leading.AsSpan(unrest * TexelNumber.Chances),
                Channel(texel, leading) - guess
            ),
            value = guess + off & 255,
            step = value - left,
            // where the new colour lies: 3 = between near.Left and other, 2 = beyond other, 1 = beyond near.Left;
            // 0 = near.Left and other hardly differ
            mixture = Math.Abs(span) < LeastSpan ? 0
            : step * Math.Sign(span) < 0 ? 1
            : Math.Abs(step) > Math.Abs(span) ? 2
            : 3;
        uint made = (uint)value << leading;
        int number = 0,
            before = 0;
        for (int i = 1; i <= 4; i++)
        {
            int channel = 8 * i & 24;
            if (channel == leading)
                continue;
            left = Channel(near.Left, channel);
            guess =
                mixture > 0
                    ? left + (Channel(other, channel) - left) * step / span
                    : off + Slope(left, Channel(near.Above, channel), Channel(near.AboveLeft, channel));
            guess = Math.Clamp(guess, 0, 255);
            int kind = mixture * TexelMemory.FollowingChannels + number++;
            kind = kind * TexelMemory.SmallSizes + TexelMemory.SmallSizeOf(off);
            kind = kind * TexelMemory.SmallSizes + TexelMemory.SmallSizeOf(before);
            before = TexelNumber.Code(
                ref bits,
                memory.Following.AsSpan(kind * TexelNumber.Chances),
                Channel(texel, channel) - guess
            );
            made |= (uint)(guess + before & 255) << channel;
        }
        return made;
    }

    private static int Channel(uint texel, int shift) => (int)(texel >> shift & 255);

    /// <summary>Guesses a channel from the neighbours to the left, above and in the corner between them.</summary>
    private static int Slope(int left, int above, int corner)
    {
        int low = Math.Min(left, above),
            high = Math.Max(left, above);
        return corner >= high ? low
            : corner <= low ? high
            : left + above - corner;
    }

    private bool AreAll(ReadOnlySpan<uint> texels, uint colour)
    {
        foreach (uint texel in texels)
            if (!IsNear(texel, colour))
                return false;
        return true;
    }

    private bool IsNear(uint texel, uint colour)
    {
        if (texel == colour || tolerance == 0)
            return texel == colour;
        for (int channel = 0; channel < 32; channel += 8)
            if (Math.Abs(Channel(texel, channel) - Channel(colour, channel)) > tolerance)
                return false;
        return true;
    }
}
