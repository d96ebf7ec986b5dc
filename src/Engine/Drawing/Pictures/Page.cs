using System.Runtime.InteropServices;
using Microsoft.Xna.Framework.Graphics;
using Rectangle = Microsoft.Xna.Framework.Rectangle;

namespace Engine;

/// <summary>A row of pictures on a page.</summary>
internal sealed class Shelf(Page page, int top, int height)
{
    public Page Page { get; } = page;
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
        foreach (var picture in Pictures) picture.Put(null);
        Pictures.Clear();
        Filled = Sent = 0;
    }
}

/// <summary>A large texture with pictures in rows, and the smaller copies of itself that the sampler asks for.</summary>
internal sealed class Page : IDisposable
{
    public const int Size = 4096;

    /// <summary>Copies at half, quarter and eighth size.</summary>
    private const int Copies = 3;

    /// <summary>Pictures begin at multiples of this, so that each copy halves them evenly.</summary>
    private const int Grid = 1 << Copies;

    private static uint[] _strip = [], _half = [];

    private readonly List<Shelf> _shelves = [];
    private readonly int _firstRow;
    private int _top;

    public Page(GraphicsDevice device, int firstRow)
    {
        Texture = new Texture2D(device, Size, Size, mipmap: true, SurfaceFormat.Color);
        _firstRow = _top = firstRow;
    }

    public Texture2D Texture { get; }

    public bool IsEmpty => _shelves.Count == 0;

    /// <summary>Finds a place for a picture; false when the page is full. Rows that no frame since <paramref name="idleSince"/> drew from may be cleared.</summary>
    public bool Place(Picture picture, int idleSince)
    {
        int width = Room(picture.Width), height = Room(picture.Height);
        if (width > Size) return false;
        var shelf = Fitting(width, height, height + height / 4 + Grid) ?? Added(height) ?? Fitting(width, height, Size) ?? Cleared(height, idleSince);
        if (shelf == null) return false;
        picture.Put(shelf, shelf.Filled);
        shelf.Filled += width;
        shelf.Pictures.Add(picture);
        return true;
    }

    /// <summary>A length with the gap that keeps the neighbour's colours out.</summary>
    private static int Room(int length) => (length + 2 * Grid - 1) / Grid * Grid;

    private Shelf? Fitting(int width, int height, int most)
    {
        Shelf? best = null;
        foreach (var shelf in _shelves)
            if (shelf.Height >= height && shelf.Height <= most && shelf.Filled + width <= Size && (best == null || shelf.Height < best.Height)) best = shelf;
        return best;
    }

    private Shelf? Added(int height)
    {
        if (_top + height > Size) return null;
        var shelf = new Shelf(this, _top, height);
        _top += height;
        _shelves.Add(shelf);
        return shelf;
    }

    private Shelf? Cleared(int height, int idleSince)
    {
        Shelf? idle = null;
        foreach (var shelf in _shelves)
            if (shelf.Height >= height && shelf.LastDrawn < idleSince && (idle == null || shelf.LastDrawn < idle.LastDrawn)) idle = shelf;
        idle?.Clear();
        return idle;
    }

    /// <summary>Forgets all pictures of the page.</summary>
    public void Clear()
    {
        foreach (var shelf in _shelves) shelf.Clear();
        _shelves.Clear();
        _top = _firstRow;
    }

    /// <summary>Sends the new pictures of each row in one piece. A row's first piece covers all of it, and with it what lay there before.</summary>
    public void Send(Func<Picture, Pixels> read)
    {
        foreach (var shelf in _shelves)
        {
            if (shelf.Sent == shelf.Filled) continue;
            int left = shelf.Sent, width = (left == 0 ? Size : shelf.Filled) - left;
            Grow(ref _strip, width * shelf.Height).Clear();
            foreach (var picture in CollectionsMarshal.AsSpan(shelf.Pictures))
                if (picture.Left >= left) Copy(read(picture), _strip, width, picture.Left - left);
            Send(new Rectangle(left, shelf.Top, width, shelf.Height));
            shelf.Sent = shelf.Filled;
        }
    }

    private static void Copy(Pixels picture, uint[] strip, int width, int left)
    {
        for (int y = 0; y < picture.Height; y++)
            picture.Texels.AsSpan(y * picture.Width, picture.Width).CopyTo(strip.AsSpan(y * width + left));
    }

    private void Send(Rectangle place)
    {
        for (int level = 0; ; level++)
        {
            int count = place.Width * place.Height;
            Texture.SetData(level, place, _strip, 0, count);
            if (level == Copies) return;
            Mips.Half(_strip.AsSpan(0, count), place.Width, Grow(ref _half, count / 4));
            (_strip, _half) = (_half, _strip);
            place = new Rectangle(place.X / 2, place.Y / 2, place.Width / 2, place.Height / 2);
        }
    }

    private static Span<uint> Grow(ref uint[] buffer, int length)
    {
        if (buffer.Length < length) buffer = new uint[Math.Max(length, buffer.Length * 2)];
        return buffer.AsSpan(0, length);
    }

    public void Dispose()
    {
        Clear();
        Texture.Dispose();
    }
}
