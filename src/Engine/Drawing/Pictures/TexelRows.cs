namespace Engine;

/// <summary>Some rows of a picture, which may lie in a larger one.</summary>
internal readonly ref struct TexelRows(Span<uint> texels, int stride, int width, int height)
{
    private readonly Span<uint> _texels = texels;

    public int Height => height;
    public Span<uint> this[int row] => _texels.Slice(row * stride, width);
}
