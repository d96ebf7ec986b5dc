/*
 * Builds int arrays of equal or evenly spaced values.
 */
namespace EmberWilds;

static partial class Consts
{
    private static int[] Times(int count, int value) => [.. Enumerable.Repeat(value, count)];

    /// <summary>
    /// Steps(0, 10, 4) gives 0, 4, 8: last needn't be hit.
    /// </summary>
    private static int[] Steps(int first, int last, int step) => [.. Enumerable.Range(0, (last - first) / step + 1).Select(i => first + i * step)];
}
