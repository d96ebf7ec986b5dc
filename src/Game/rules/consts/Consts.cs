namespace EmberWilds;

/// <summary>The numbers that the rules and screens share. Nothing changes them while the game runs but those declared without readonly.</summary>
public static partial class Consts
{
    private static int[] Times(int count, int value) => [.. Enumerable.Repeat(value, count)];

    private static int[] Steps(int first, int last, int step) => [.. Enumerable.Range(0, (last - first) / step + 1).Select(i => first + i * step)];
}
