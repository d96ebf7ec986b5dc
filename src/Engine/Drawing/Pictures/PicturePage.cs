using Microsoft.Xna.Framework.Graphics;

namespace Engine;

/// <summary>Neighbouring rows of a page.</summary>
/// <param name="Texels">The number of texels in these rows that are shown.</param>
public readonly record struct ShownRows(PicturePage Page, int First, int End, int Texels);

/// <summary>A large texture with pictures in rows.</summary>
public sealed partial class PicturePage : IDisposable
{
    /// <summary>The length of a page's side in texels, and that of an extra page's side.</summary>
    public const int Size = 4096,
        ExtraSize = 2048;

    /// <summary>The number of smaller copies: at half, quarter and eighth size.</summary>
    internal const int SmallerCopies = 3;

    /// <summary>Pictures begin at multiples of this number of texels, so that each copy halves them evenly.</summary>
    public const int GridTexels = 1 << SmallerCopies;

    /// <summary>In place of a frame's number, 0 means "never drawn".</summary>
    internal const int Emptied = 0;

    private readonly List<PictureRow> _rows = [];
    private readonly GraphicsDevice? _device;
    private readonly int _firstLine;
    private Texture2D? _texture;
    private int _top;

    /// <param name="device">The graphics card; null in tests that don't draw.</param>
    /// <param name="firstLine">The first line for pictures. The lines above it belong to glyphs.</param>
    public PicturePage(GraphicsDevice? device, int firstLine)
        : this(device, firstLine, Size, Size) { }

    private PicturePage(GraphicsDevice? device, int firstLine, int width, int height) =>
        (_device, _firstLine, _top, Width, Height) = (device, firstLine, firstLine, width, height);

    /// <summary>Makes a page that is used for a while when the others are full.</summary>
    public static PicturePage MakeExtra(GraphicsDevice device)
    {
        var page = new PicturePage(device, firstLine: 0, ExtraSize, ExtraSize) { IsExtra = true };
        _ = page.Texture;
        return page;
    }

    /// <summary>Whether the page is smaller, and only used for a while when the others are full.</summary>
    public bool IsExtra { get; private init; }

    /// <summary>Makes a page that is just large enough for one picture, and puts the picture on it.</summary>
    public static PicturePage MadeFor(Picture picture, GraphicsDevice device)
    {
        var page = new PicturePage(device, firstLine: 0, Room(picture.Width), Room(picture.Height));
        page.Place(picture, Emptied);
        return page;
    }

    public int Width { get; }
    public int Height { get; }

    public Texture2D Texture => _texture ??= Make();

    public bool IsEmpty => _rows.Count == 0;

    public IEnumerable<Picture> Pictures => _rows.SelectMany(row => row.Pictures);

    /// <summary>The number of lines for pictures.</summary>
    public int Lines => Height - _firstLine;
    public int FreeLines => Height - _top;

    public int LastDrawnFrame
    {
        get
        {
            int last = 0;
            foreach (var row in _rows)
                last = Math.Max(last, row.LastDrawnFrame);
            return last;
        }
    }

    private Texture2D Make()
    {
        var made = new Texture2D(_device, Width, Height, mipmap: true, SurfaceFormat.Color);
        _device!.Textures[0] = null; // making a texture binds it; after this the next draw call binds its own texture again
        return made;
    }

    /// <summary>Whether the page was made for a picture of about this size.</summary>
    public bool Fits(Picture picture) => IsAbout(Width, picture.Width) && IsAbout(Height, picture.Height);

    private static bool IsAbout(int length, int wanted) =>
        length >= Room(wanted) && length <= Room(wanted) * 5 / 4;

    /// <summary>Whether a page that <see cref="IsExtra"/> is large enough for the picture.</summary>
    public static bool FitsExtra(Picture picture) =>
        Room(picture.Width) <= ExtraSize && Room(picture.Height) <= ExtraSize;

    /// <summary>
    /// Finds a place for a picture, which may come from another page. False when the page is full. Rows that weren't
    /// drawn since the frame <paramref name="clearsRowsIdleSince"/> may be cleared.
    /// </summary>
    /// <param name="tallestFirst">Whether the pictures are placed from the tallest to the lowest.</param>
    public bool Place(Picture picture, int clearsRowsIdleSince, bool tallestFirst = false)
    {
        int width = Room(picture.Width),
            height = Room(picture.Height);
        if (width > Width)
            return false;
        var row = Fitting(width, height, tallestFirst ? Height : Similar(height));
        if (row == null && FillGap(picture, width, height, Similar(height), Emptied))
            return true;
        row ??= Added(height) ?? Cleared(height, Emptied) ?? Fitting(width, height, Height);
        if (row == null && FillGap(picture, width, height, Height, Emptied))
            return true;
        row ??= Cleared(height, clearsRowsIdleSince);
        if (row == null)
            return FillGap(picture, width, height, Similar(height), clearsRowsIdleSince)
                || FillGap(picture, width, height, Height, clearsRowsIdleSince);
        picture.Row?.Pictures.Remove(picture);
        picture.Put(row, row.Filled);
        row.Filled += width;
        row.Pictures.Add(picture);
        return row.HasNews = true;
    }

    /// <summary>Puts a picture between others in a row that isn't higher than <paramref name="most"/>.</summary>
    private bool FillGap(Picture picture, int width, int height, int most, int idleSince)
    {
        var gap = PictureGap.Find(_rows, width, height, most, idleSince);
        gap?.Fill(picture);
        return gap != null;
    }

    /// <summary>The room for a length, with a gap that keeps the neighbour's colours out.</summary>
    private static int Room(int length) => (length + 2 * GridTexels - 1) / GridTexels * GridTexels;

    /// <summary>The end of the picture's room, in texels from the left edge of the page.</summary>
    internal static int RightOf(Picture picture) => picture.Left + Room(picture.Width);

    /// <summary>Returns how high a row may be for pictures of this height.</summary>
    private static int Similar(int height) => height + height / 4 + GridTexels;

    private PictureRow? Fitting(int width, int height, int most)
    {
        PictureRow? best = null;
        foreach (var row in _rows)
            if (
                row.Height >= height
                && row.Height <= most
                && row.Filled + width <= Width
                && (best == null || row.Height < best.Height)
            )
                best = row;
        return best;
    }

    private PictureRow? Added(int height)
    {
        if (_top + height > Height)
            return null;
        var row = new PictureRow(this, _top, height);
        _top += height;
        _rows.Add(row);
        return row;
    }

    /// <summary>Joins neighbouring rows whose pictures weren't drawn since the given frame.</summary>
    private PictureRow? Cleared(int height, int idleSince)
    {
        int first = -1,
            end = 0,
            rested = idleSince;
        for (int i = 0; i < _rows.Count; i++)
        {
            int lastDrawn = int.MinValue;
            for (int j = i; j < _rows.Count; j++)
            {
                lastDrawn = Math.Max(lastDrawn, _rows[j].LastDrawnFrame);
                if (lastDrawn >= rested)
                    break;
                if (_rows[j].Top + _rows[j].Height - _rows[i].Top < height)
                    continue;
                (first, end, rested) = (i, j + 1, lastDrawn);
                break;
            }
        }
        return first < 0 ? null : Join(first, end, height);
    }

    /// <summary>
    /// Finds the neighbouring rows that are together as high as a picture and have the fewest texels that were drawn
    /// since the given frame. Null when all rows together are too low.
    /// </summary>
    public ShownRows? LeastShown(Picture picture, int since)
    {
        ShownRows? best = null;
        int height = Room(picture.Height);
        for (int first = 0; first < _rows.Count && Room(picture.Width) <= Width; first++)
        {
            int texels = 0;
            for (int last = first; last < _rows.Count; last++)
            {
                texels += _rows[last].TexelsDrawnSince(since);
                if (texels >= best?.Texels)
                    break;
                if (_rows[last].Top + _rows[last].Height - _rows[first].Top < height)
                    continue;
                best = new(this, first, last + 1, texels);
                break;
            }
        }
        return best;
    }

    /// <summary>Makes an empty row from these rows, just as high as the picture needs.</summary>
    public void Clear(ShownRows rows, Picture picture) => Join(rows.First, rows.End, Room(picture.Height));

    private PictureRow Join(int first, int end, int height)
    {
        int top = _rows[first].Top,
            rest = _rows[end - 1].Top + _rows[end - 1].Height - top - height;
        for (int i = first; i < end; i++)
            _rows[i].Clear();
        _rows.RemoveRange(first, end - first);
        if (rest > 0)
            _rows.Insert(first, new PictureRow(this, top + height, rest) { LastDrawnFrame = Emptied - 1 });
        var row = new PictureRow(this, top, height);
        _rows.Insert(first, row);
        return row;
    }

    /// <summary>Forgets all pictures of the page.</summary>
    public void Clear()
    {
        foreach (var row in _rows)
            row.Clear();
        _rows.Clear();
        _top = _firstLine;
    }

    public void Dispose()
    {
        Clear();
        _texture?.Dispose();
    }
}
