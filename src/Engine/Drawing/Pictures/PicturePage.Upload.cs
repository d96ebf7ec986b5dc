using Rectangle = Microsoft.Xna.Framework.Rectangle;

namespace Engine;

/// <summary>Sends the texels of new pictures to the graphics card.</summary>
public sealed partial class PicturePage
{
    /// <summary>The most texels that are sent together, unless a single picture has more.</summary>
    private const int MostAtOnce = 1 << 20;

    private static uint[] _strip = [],
        _half = [];

    /// <summary>Writes the texels of a picture into a strip whose rows are <paramref name="stride"/> texels long.</summary>
    public delegate void Unpacker(Picture picture, uint[] strip, int start, int stride);

    /// <summary>Sends the new pictures of each row to the graphics card.</summary>
    public void Upload(Unpacker unpack)
    {
        foreach (var row in _rows)
        {
            for (int first = 0; row.HasNews && first < row.Pictures.Count; )
                first = row.Pictures[first].IsUploaded ? first + 1 : SendFrom(first, row, unpack);
            row.HasNews = false;
        }
    }

    /// <returns>The index of the next picture in the row that wasn't sent along.</returns>
    private int SendFrom(int first, PictureRow row, Unpacker unpack)
    {
        var pictures = row.Pictures;
        int left = Math.Max(0, pictures[first].Left - GridTexels), // old texels beside the first picture would show at its edge
            end = first + 1;
        while (
            end < pictures.Count
            && !pictures[end].IsUploaded
            && (RightOf(pictures[end]) - left) * row.Height <= MostAtOnce
        )
            end++;
        int width = RightOf(pictures[end - 1]) - left,
            height = HeightToSend(row, first, end, width);
        Grow(ref _strip, width * height).Clear();
        if (end == first + 1)
            unpack(pictures[first], _strip, pictures[first].Left - left, width);
        else
            Parallel.For(first, end, i => unpack(pictures[i], _strip, pictures[i].Left - left, width));
        Upload(new Rectangle(left, row.Top, width, height));
        if (height < row.Height)
            Empty(new Rectangle(left, row.Top + row.Height - GridTexels, width, GridTexels));
        if (left == 0 && row.Filled < Width)
            Empty(
                new Rectangle(row.Filled, row.Top + row.Height - GridTexels, Width - row.Filled, GridTexels)
            );
        for (int i = first; i < end; i++)
            pictures[i].IsUploaded = true;
        return end;
    }

    /// <summary>Returns how many lines to send.</summary>
    private static int HeightToSend(PictureRow row, int first, int end, int width)
    {
        const int LeastSaved = 1 << 16;
        int height = 0;
        for (int i = first; i < end; i++)
            height = Math.Max(height, Room(row.Pictures[i].Height));
        return (row.Height - height) * width < LeastSaved ? row.Height : height;
    }

    /// <summary>Clears old texels that would show at the edges of neighbouring pictures.</summary>
    private void Empty(Rectangle edge)
    {
        Grow(ref _strip, edge.Width * edge.Height).Clear();
        Upload(edge);
    }

    private void Upload(Rectangle place)
    {
        uint[] texels = _strip;
        for (int level = 0; ; level++)
        {
            int count = place.Width * place.Height;
            Texture.SetData(level, place, texels, 0, count);
            if (level == SmallerCopies)
                return;
            Grow(ref _half, count / 4);
            uint[] smaller = texels == _strip ? _half : _strip;
            Mips.Half(texels.AsSpan(0, count), place.Width, smaller.AsSpan(0, count / 4));
            texels = smaller;
            place = new Rectangle(place.X / 2, place.Y / 2, place.Width / 2, place.Height / 2);
        }
    }

    private static Span<uint> Grow(ref uint[] buffer, int length)
    {
        const int Step = 1 << 18;
        if (buffer.Length < length)
            buffer = new uint[(length + Step - 1) / Step * Step];
        return buffer.AsSpan(0, length);
    }
}
