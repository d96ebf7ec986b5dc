namespace Engine;

/// <summary>What is shown in place of a picture that nobody has drawn.</summary>
internal static class MissingPicture
{
    private const int Size = 64,
        Square = 16;

    /// <summary>Pink and dark squares, which no drawing looks like.</summary>
    public static readonly PackedPixels Texels = new Pixels(
        Size,
        Size,
        Pivot: default,
        Enumerable
            .Range(0, Size * Size)
            .Select(i => (i / Square + i / Size / Square) % 2 == 0 ? 0xFFC34FFF : 0xFF22141A)
            .ToArray()
    ).Pack();

    public static Picture Named(string name) =>
        new(name, Size, Size, new Vector2(Size / 2f)) { IsMissing = true };
}
