using Microsoft.Xna.Framework.Graphics;
using Rectangle = Microsoft.Xna.Framework.Rectangle;

namespace Engine;

/// <summary>A row of pictures on a page.</summary>
public sealed class PictureRow(PicturePage page, int top, int height)
{
    public PicturePage Page { get; } = page;
    public int Top { get; } = top;
    public int Height { get; } = height;
    public List<Picture> Pictures { get; } = [];

    /// <summary>Texels that are taken, from the left.</summary>
    public int Filled { get; set; }

    /// <summary>Texels that have been sent to the graphics card, from the left.</summary>
    public int Sent { get; set; }

    /// <summary>The last frame that drew one of the pictures.</summary>
    public int LastDrawn { get; set; }

    public void Clear()
    {
        foreach (var picture in Pictures)
            picture.Put(null);
        Pictures.Clear();
        Filled = Sent = 0;
    }
}

/// <summary>A large texture with pictures in rows, and the smaller copies of itself that the sampler asks for.</summary>
public sealed class PicturePage : IDisposable
{
    public const int Size = 4096;

    /// <summary>Copies at half, quarter and eighth size.</summary>
    private const int Copies = 3;

    /// <summary>Pictures begin at multiples of this, so that each copy halves them evenly.</summary>
    private const int Grid = 1 << Copies;

    private static uint[] _strip = [],
        _half = [];

    private readonly List<PictureRow> _rows = [];
    private readonly GraphicsDevice? _device;
    private readonly int _firstRow;
    private Texture2D? _texture;
    private int _top;

    /// <param name="device">Null where only places are wanted.</param>
    public PicturePage(GraphicsDevice? device, int firstRow) =>
        (_device, _firstRow, _top) = (device, firstRow, firstRow);

    public Texture2D Texture => _texture ??= Make();

    public bool IsEmpty => _rows.Count == 0;

    public IEnumerable<Picture> Pictures => _rows.SelectMany(row => row.Pictures);

    /// <summary>Lines of texels that pictures can have, and those that no row has taken yet.</summary>
    public int Lines => Size - _firstRow;
    public int FreeLines => Size - _top;

    /// <summary>The last frame that drew one of the page's pictures.</summary>
    public int LastDrawn
    {
        get
        {
            int last = 0;
            foreach (var row in _rows)
                last = Math.Max(last, row.LastDrawn);
            return last;
        }
    }

    private Texture2D Make()
    {
        var made = new Texture2D(_device, Size, Size, mipmap: true, SurfaceFormat.Color);
        _device!.Textures[0] = null; // a new texture stays bound in place of the one that is drawn with
        return made;
    }

    /// <summary>Finds a place for a picture; false when the page is full. Rows that no frame since <paramref name="idleSince"/> drew from may be cleared.</summary>
    /// <param name="inOrder">The pictures come by falling height, so each row is filled up before the next begins.</param>
    public bool Place(Picture picture, int idleSince, bool inOrder = false)
    {
        int width = Room(picture.Width),
            height = Room(picture.Height);
        if (width > Size)
            return false;
        var row =
            Fitting(width, height, inOrder ? Size : height + height / 4 + Grid)
            ?? Added(height)
            ?? Fitting(width, height, Size)
            ?? Cleared(height, idleSince);
        if (row == null)
            return false;
        picture.Put(row, row.Filled);
        row.Filled += width;
        row.Pictures.Add(picture);
        return true;
    }

    /// <summary>A length with the gap that keeps the neighbour's colours out.</summary>
    private static int Room(int length) => (length + 2 * Grid - 1) / Grid * Grid;

    private PictureRow? Fitting(int width, int height, int most)
    {
        PictureRow? best = null;
        foreach (var row in _rows)
            if (
                row.Height >= height
                && row.Height <= most
                && row.Filled + width <= Size
                && (best == null || row.Height < best.Height)
            )
                best = row;
        return best;
    }

    private PictureRow? Added(int height)
    {
        if (_top + height > Size)
            return null;
        var row = new PictureRow(this, _top, height);
        _top += height;
        _rows.Add(row);
        return row;
    }

    private PictureRow? Cleared(int height, int idleSince)
    {
        PictureRow? idle = null;
        foreach (var row in _rows)
            if (row.Height >= height && row.LastDrawn < idleSince && (idle == null || row.LastDrawn < idle.LastDrawn))
                idle = row;
        idle?.Clear();
        return idle;
    }

    /// <summary>Forgets all pictures of the page.</summary>
    public void Clear()
    {
        foreach (var row in _rows)
            row.Clear();
        _rows.Clear();
        _top = _firstRow;
    }

    /// <summary>Writes the texels of a picture into a strip whose rows are <paramref name="stride"/> texels long.</summary>
    public delegate void Unpacker(Picture picture, uint[] strip, int start, int stride);

    /// <summary>
    /// Sends the new pictures of each row in one piece, for which they are unpacked on all cores.
    /// A row's first piece covers all of it, and with it what lay there before.
    /// </summary>
    public void Send(Unpacker unpack)
    {
        foreach (var row in _rows)
            if (row.Sent != row.Filled)
                Send(row, unpack);
    }

    private void Send(PictureRow row, Unpacker unpack)
    {
        int left = row.Sent,
            width = (left == 0 ? Size : row.Filled) - left;
        Grow(ref _strip, width * row.Height).Clear();
        Parallel.ForEach(
            row.Pictures.Where(p => p.Left >= left),
            picture => unpack(picture, _strip, picture.Left - left, width)
        );
        Send(new Rectangle(left, row.Top, width, row.Height));
        row.Sent = row.Filled;
    }

    private void Send(Rectangle place)
    {
        for (int level = 0; ; level++)
        {
            int count = place.Width * place.Height;
            Texture.SetData(level, place, _strip, 0, count);
            if (level == Copies)
                return;
            Mips.Half(_strip.AsSpan(0, count), place.Width, Grow(ref _half, count / 4));
            (_strip, _half) = (_half, _strip);
            place = new Rectangle(place.X / 2, place.Y / 2, place.Width / 2, place.Height / 2);
        }
    }

    private static Span<uint> Grow(ref uint[] buffer, int length)
    {
        if (buffer.Length < length)
            buffer = new uint[Math.Max(length, buffer.Length * 2)];
        return buffer.AsSpan(0, length);
    }

    public void Dispose()
    {
        Clear();
        _texture?.Dispose();
    }
}
