namespace Engine;

/// <summary>The picture that is shown in place of one that doesn't exist.</summary>
internal static class MissingPicture
{
    private const int Size = 64,
        Square = 16;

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
