using System.Runtime.Intrinsics;

namespace Engine;

/// <summary>The neighbours of a texel that are packed or unpacked before it.</summary>
internal struct TexelNeighbours
{
    public uint Left,
        SecondLeft,
        Above,
        AboveLeft,
        AboveRight,
        SecondAbove;

    /// <summary>Which of the neighbours are equal, as a number below <see cref="TexelWalk.Kinds"/>.</summary>
    public readonly int Kind =>
        (Left == Above ? 1 : 0)
        | (Above == AboveRight ? 2 : 0)
        | (Above == AboveLeft ? 4 : 0)
        | (Left == SecondLeft ? 8 : 0)
        | (Above == SecondAbove ? 16 : 0);

    /// <summary>Whether the neighbours in the row above all have one colour, and the two neighbours to the left have one colour, too.</summary>
    public readonly bool AreEven => Above == AboveRight && Above == AboveLeft && Left == SecondLeft;

    /// <summary>The neighbour that differs most from the left one, and the channel in which the two differ most.</summary>
    public readonly (uint Colour, int Channel) MostDifferent()
    {
        var colours = Vector128.Create(Above, AboveRight, AboveLeft, SecondAbove);
        Vector128<byte> left = Vector128.Create(Left).AsByte(),
            spans = Vector128.Max(colours.AsByte(), left) - Vector128.Min(colours.AsByte(), left);
        var (lower, upper) = Vector128.Widen(spans);
        var places = Vector128.Create((ushort)0, 1, 2, 3, 4, 5, 6, 7);
        var largest = Vector128.Max(lower << 4 | places, upper << 4 | places + Vector128.Create((ushort)8));
        largest = Vector128.Max(
            largest,
            Vector128.Shuffle(largest, Vector128.Create((ushort)4, 5, 6, 7, 0, 1, 2, 3))
        );
        largest = Vector128.Max(
            largest,
            Vector128.Shuffle(largest, Vector128.Create((ushort)2, 3, 0, 1, 6, 7, 4, 5))
        );
        int place = Math.Max(largest[0], largest[1]) & 15;
        return (colours[place / 4], place % 4 * 8);
    }
}
