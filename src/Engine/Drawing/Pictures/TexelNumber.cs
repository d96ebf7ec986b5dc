/*
 * Codes a number as a row of yes-or-no bits, in the same steps for packing and unpacking: the
 * result is built only from the bits that the coder returns, so both directions ask the same
 * questions in the same order.
 */
using System.Runtime.CompilerServices;

namespace Engine;

/// <summary>Packs or unpacks a whole number.</summary>
internal static class TexelNumber
{
    /// <summary>How many probabilities are kept for the bits of one number.</summary>
    public const int Chances = 32;

    [MethodImpl(MethodImplOptions.AggressiveOptimization)]
    public static int Code<T>(ref T bits, Span<ushort> chances, int number)
        where T : struct, IBitCoder
    {
        const int Counted = 10,
            MostBits = 8;
        if (bits.Code(ref chances[0], number == 0))
            return 0;
        bool isNegative = bits.Code(ref chances[1], number < 0);
        int rest = Math.Abs(number) - 1,
            size = 0;
        while (size < Counted && bits.Code(ref chances[2 + size], rest > size))
            size++;
        if (size == Counted)
        {
            // When packing, rest is at least 10 here, so at least 1 remains and its top bit
            // needn't be packed. For -13, rest goes from 12 to 3, length becomes 1, value 3 and
            // size 12.
            rest -= Counted - 1;
            int length = 0,
                value = 1;
            // The limit keeps the places below Chances: the last one used is 2 + 10 + 8 + 7 = 27.
            while (length < MostBits && bits.Code(ref chances[2 + Counted + length], rest >> length + 1 != 0))
                length++;
            while (length-- > 0)
                value =
                    value << 1
                    | (
                        bits.Code(ref chances[2 + Counted + MostBits + length], (rest >> length & 1) != 0)
                            ? 1
                            : 0
                    );
            size = Counted - 1 + value;
        }
        return isNegative ? -size - 1 : size + 1;
    }
}
