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

    /// <summary>Some of the pictures haven't been sent to the graphics card.</summary>
    public bool HasNews { get; set; }

    /// <summary>The last frame that drew one of the pictures.</summary>
    public int LastDrawnFrame { get; set; }

    public void Clear()
    {
        foreach (var picture in Pictures)
            picture.Put(row: null);
        Pictures.Clear();
        Filled = 0;
    }
}

/// <summary>Neighbours in a row, from one picture up to another, whose place can be taken.</summary>
/// <param name="LastDrawn">The last frame that drew one of them.</param>
internal readonly record struct PictureGap(PictureRow Row, int Left, int First, int End, int LastDrawn);

/// <summary>A large texture with pictures in rows, and the smaller copies of itself that the sampler asks for.</summary>
public sealed class PicturePage : IDisposable
{
    public const int Size = 4096,
        ExtraSize = 2048;

    /// <summary>Copies at half, quarter and eighth size.</summary>
    internal const int SmallerCopies = 3;

    /// <summary>Pictures begin at multiples of this, so that each copy halves them evenly.</summary>
    public const int GridTexels = 1 << SmallerCopies;

    /// <summary>Rows that were last drawn before this frame hold nothing.</summary>
    private const int Emptied = 0;

    /// <summary>Texels that are sent together, unless a single picture has more: the buffer for them stays.</summary>
    private const int MostAtOnce = 1 << 20;

    private static uint[] _strip = [],
        _half = [];

    private readonly List<PictureRow> _rows = [];
    private readonly GraphicsDevice? _device;
    private readonly int _firstLine;
    private Texture2D? _texture;
    private int _top;

    /// <param name="device">Null where only places are wanted.</param>
    /// <param name="firstLine">Where the pictures begin: the lines above it belong to glyphs.</param>
    public PicturePage(GraphicsDevice? device, int firstLine)
        : this(device, firstLine, Size, Size) { }

    private PicturePage(GraphicsDevice? device, int firstLine, int width, int height) =>
        (_device, _firstLine, _top, Width, Height) = (device, firstLine, firstLine, width, height);

    /// <summary>A page that helps out for a while, and takes a quarter of the memory.</summary>
    public static PicturePage MakeExtra(GraphicsDevice device)
    {
        var page = new PicturePage(device, firstLine: 0, ExtraSize, ExtraSize) { IsExtra = true };
        _ = page.Texture;
        return page;
    }

    public bool IsExtra { get; private init; }

    /// <summary>A page just large enough for one picture, which lies on it.</summary>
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

    /// <summary>Lines of texels that pictures can have, and those that no row has taken yet.</summary>
    public int Lines => Height - _firstLine;
    public int FreeLines => Height - _top;

    /// <summary>The last frame that drew one of the page's pictures.</summary>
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
        _device!.Textures[0] = null; // a new texture stays bound in place of the one that is drawn with
        return made;
    }

    /// <summary>The page was made for a picture of about this size.</summary>
    public bool Fits(Picture picture) => IsAbout(Width, picture.Width) && IsAbout(Height, picture.Height);

    private static bool IsAbout(int length, int wanted) =>
        length >= Room(wanted) && length <= Room(wanted) * 5 / 4;

    public static bool FitsExtra(Picture picture) =>
        Room(picture.Width) <= ExtraSize && Room(picture.Height) <= ExtraSize;

    /// <summary>Finds a place for a picture, which may come from another page; false when the page is full. Rows that no frame since <paramref name="clearsRowsIdleSince"/> drew from may be cleared.</summary>
    /// <param name="tallestFirst">The pictures come by falling height, so each row is filled up before the next begins.</param>
    public bool Place(Picture picture, int clearsRowsIdleSince, bool tallestFirst = false)
    {
        int width = Room(picture.Width),
            height = Room(picture.Height);
        if (width > Width)
            return false;
        var row =
            Fitting(width, height, tallestFirst ? Height : Similar(height))
            ?? Added(height)
            ?? Cleared(height, Emptied)
            ?? Fitting(width, height, Height)
            ?? Cleared(height, clearsRowsIdleSince);
        if (row == null)
            return Replace(
                picture,
                Gap(width, height, Similar(height), clearsRowsIdleSince)
                    ?? Gap(width, height, Height, clearsRowsIdleSince)
            );
        picture.Row?.Pictures.Remove(picture);
        picture.Put(row, row.Filled);
        row.Filled += width;
        row.Pictures.Add(picture);
        return row.HasNews = true;
    }

    private static bool Replace(Picture picture, PictureGap? gap)
    {
        if (gap is not { } found)
            return false;
        var row = found.Row;
        for (int i = found.First; i < found.End; i++)
            row.Pictures[i].Put(row: null);
        row.Pictures.RemoveRange(found.First, found.End - found.First);
        picture.Row?.Pictures.Remove(picture);
        row.Pictures.Insert(found.First, picture);
        picture.Put(row, found.Left);
        return row.HasNews = true;
    }

    /// <summary>A length with the gap that keeps the neighbour's colours out.</summary>
    private static int Room(int length) => (length + 2 * GridTexels - 1) / GridTexels * GridTexels;

    /// <summary>The tallest row that isn't wasted on pictures of this height.</summary>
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

    /// <summary>
    /// Makes a row of neighbouring ones that have rested since then, longest first. What is left over stays a row of its own:
    /// a tall picture that has gone makes room for many low ones.
    /// </summary>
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

    /// <summary>
    /// The neighbours in one row that have rested longest and leave enough room. Where much is shown hardly any row rests as a
    /// whole, though most of the page does.
    /// </summary>
    private PictureGap? Gap(int width, int height, int most, int idleSince)
    {
        PictureGap? best = null;
        if (idleSince == Emptied)
            return best;
        foreach (var row in _rows)
            if (row.Height >= height && row.Height <= most)
                for (int first = 0; first < row.Pictures.Count; first++)
                    if (GapFrom(row, first, width, best?.LastDrawn ?? idleSince) is { } gap)
                        best = gap;
        return best;
    }

    private static PictureGap? GapFrom(PictureRow row, int first, int width, int idleSince)
    {
        int left = first == 0 ? 0 : RightOf(row.Pictures[first - 1]),
            lastDrawn = Emptied;
        for (int end = first; end < row.Pictures.Count; end++)
        {
            lastDrawn = Math.Max(lastDrawn, row.Pictures[end].LastDrawnFrame);
            if (lastDrawn >= idleSince)
                return null;
            if ((end + 1 < row.Pictures.Count ? row.Pictures[end + 1].Left : row.Filled) - left >= width)
                return new(row, left, first, end + 1, lastDrawn);
        }
        return null;
    }

    /// <summary>Forgets all pictures of the page.</summary>
    public void Clear()
    {
        foreach (var row in _rows)
            row.Clear();
        _rows.Clear();
        _top = _firstLine;
    }

    /// <summary>Writes the texels of a picture into a strip whose rows are <paramref name="stride"/> texels long.</summary>
    public delegate void Unpacker(Picture picture, uint[] strip, int start, int stride);

    /// <summary>Sends the new pictures of each row, several at once, for which they are unpacked on all cores.</summary>
    public void Upload(Unpacker unpack)
    {
        foreach (var row in _rows)
        {
            for (int first = 0; row.HasNews && first < row.Pictures.Count; )
                first = row.Pictures[first].IsUploaded ? first + 1 : SendFrom(first, row, unpack);
            row.HasNews = false;
        }
    }

    /// <returns>The place of the next picture in the row that wasn't sent along.</returns>
    private int SendFrom(int first, PictureRow row, Unpacker unpack)
    {
        var pictures = row.Pictures;
        int left = pictures[first].Left,
            end = first + 1;
        while (
            end < pictures.Count
            && !pictures[end].IsUploaded
            && (RightOf(pictures[end]) - left) * row.Height <= MostAtOnce
        )
            end++;
        int width = RightOf(pictures[end - 1]) - left;
        Grow(ref _strip, width * row.Height).Clear();
        if (end == first + 1)
            unpack(pictures[first], _strip, start: 0, width);
        else
            Parallel.For(first, end, i => unpack(pictures[i], _strip, pictures[i].Left - left, width));
        Upload(new Rectangle(left, row.Top, width, row.Height));
        if (left == 0)
            EmptyEdge(row);
        for (int i = first; i < end; i++)
            pictures[i].IsUploaded = true;
        return end;
    }

    private static int RightOf(Picture picture) => picture.Left + Room(picture.Width);

    /// <summary>What lay beside a row's first pictures before would show at the upper edge of those below.</summary>
    private void EmptyEdge(PictureRow row)
    {
        int width = Width - row.Filled;
        if (width == 0)
            return;
        Grow(ref _strip, width * GridTexels).Clear();
        Upload(new Rectangle(row.Filled, row.Top + row.Height - GridTexels, width, GridTexels));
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
            Grow(ref _half, count / 4); // at most once: each further copy is smaller than the one before
            uint[] smaller = texels == _strip ? _half : _strip;
            Mips.Half(texels.AsSpan(0, count), place.Width, smaller.AsSpan(0, count / 4));
            texels = smaller;
            place = new Rectangle(place.X / 2, place.Y / 2, place.Width / 2, place.Height / 2);
        }
    }

    /// <summary>By whole megabytes: these buffers stay.</summary>
    private static Span<uint> Grow(ref uint[] buffer, int length)
    {
        const int Step = 1 << 18;
        if (buffer.Length < length)
            buffer = new uint[(length + Step - 1) / Step * Step];
        return buffer.AsSpan(0, length);
    }

    public void Dispose()
    {
        Clear();
        _texture?.Dispose();
    }
}
