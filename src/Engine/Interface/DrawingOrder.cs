namespace Engine;

/// <summary>The numbers by which widgets are sorted from back to front.</summary>
/// <remarks>
/// The highest bits are the panel's depth, followed by the bit <see cref="Going"/> and the panel's number in the
/// order of the tree. Then come the widget's depth and the widget's number in its panel. They take 15, 1, 11, 16 and
/// 20 bits.
/// </remarks>
internal static class DrawingOrder
{
    /// <summary>Puts a panel that is fading out in front of a new panel of the same depth.</summary>
    public const long Going = 1L << 47;

    /// <summary>The lowest depth of a widget within its panel; the panel's veil (the dark cover behind it) has this depth.</summary>
    public const int LowestDepth = -32768;

    public static long OfPanel(int depth, int turn) =>
        ((long)Math.Clamp(depth + 16384, 0, 32767) << 48) | ((long)Math.Min(turn, 2047) << 36);

    public static long OfWidget(long panel, int depth, int turn) =>
        panel | ((long)Math.Clamp(depth - LowestDepth, 0, 65535) << 20) | (uint)Math.Min(turn, 0xfffff);

    public static long PanelOf(long order) => order >> 36;
}
