namespace Engine;

/// <summary>Some rows of a picture. Each row begins <paramref name="stride"/> texels after the one before it.</summary>
internal readonly ref struct TexelRows(Span<uint> texels, int stride, int width, int height)
{
    private readonly Span<uint> _texels = texels;

    public int Height => height;
    public Span<uint> this[int row] => _texels.Slice(row * stride, width);
}
