using System.Buffers;
using System.Collections.Concurrent;
using Microsoft.Xna.Framework.Graphics;

namespace Engine;

/// <summary>All baked drawings by name, and the one page of the screen on which the used ones lie.</summary>
/// <remarks>
/// A picture is read when it is first drawn. Nearly everything on the screen comes from one texture, so that it is drawn in one call;
/// when that is full, further pages help out until what is shown has been gathered on it again.
/// </remarks>
public sealed class Pictures(ContentFiles content) : IDisposable
{
    /// <summary>Texels at the top of the first page that belong to glyphs.</summary>
    public const int GlyphStripHeight = 1024;

    /// <summary>A further page goes when so many frames did without it: a window may be opened again at once. Another scene waits only for <see cref="RecentFrames"/>.</summary>
    private const int IdleFrames = 300;

    /// <summary>A frame can send this many texels of expected pictures without a stutter.</summary>
    private const int PreloadedTexelsAFrame = 1 << 16;

    /// <summary>Expected pictures leave so many lines of the page to what is really shown.</summary>
    private const int LinesKeptFree = 1024;

    /// <summary>A picture with more texels covers the screen, and would push all else off the page: it gets one of its own.</summary>
    private const int LargestShared = 1 << 21;

    /// <summary>The first one, and one for what finds no place there: a new texture would hold up the fight.</summary>
    private const int PagesKept = 2;

    /// <summary>Loading pictures and the views behind windows have one size: they take turns on this one, and the last one is there at once.</summary>
    private const int BackdropsKept = 1;

    /// <summary>Each turn to a further page and back costs two draw calls. In play they are felt less than a gathering, which takes two frames' time.</summary>
    private const int MostTurnsAtRest = 2,
        MostTurnsInPlay = 32;

    /// <summary>Stands between the names of pictures that lie over each other.</summary>
    private const string Above = " + ";

    private const int RecentFrames = 10,
        FramesBetweenGatherings = 60;
    private const float FullestShare = 0.7f;

    private PicturePack[]? _packs;
    private PicturePack? _patch;
    private readonly Dictionary<string, Picture> _missing = [];
    private readonly ConcurrentDictionary<string, Picture> _layered = [];
    private readonly Misses _misses = new();
    private readonly List<PicturePage> _pages = [],
        _backdrops = [];
    private readonly Queue<Picture> _preloading = [],
        _near = [];

    /// <summary>What other threads failed to read, until the next frame tells it.</summary>
    private readonly ConcurrentQueue<Exception> _unreadable = [];
    private PicturesAhead? _ahead;
    private GroundAhead? _groundAhead;
    private GraphicsDevice? _device;

    /// <summary>The lowest picture that the last frame has drawn from a further page: it finds a place on the first one soonest.</summary>
    private Picture? _strayed;
    private int _frame,
        _turns,
        _groundSent,
        _lastInPlay,
        _nextGathering;
    private bool _news,
        _isStale;

    /// <summary>Opened when somebody asks for the first picture. Never changed but replaced: other threads read from it.</summary>
    private PicturePack[] Packs => _packs ??= PicturePack.OpenInstalled(content) is { } pack ? [pack] : [];

    private PicturesAhead Ahead => _ahead ??= new(Unpack);

    internal GroundAhead GroundAhead => _groundAhead ??= new(Unpack);

    internal SpareTextures SpareGroundTextures { get; } = new(GroundPiece.SidePixels);

    /// <summary>The page of what was used last, a picture or the glyphs; null without a window.</summary>
    public Texture2D? Page { get; private set; }

    /// <summary>A picture by its name; a missing one is a visible placeholder and one error in the log.</summary>
    public Picture this[[PictureName] string name] => Find(name) ?? Missing(name);

    /// <summary>A picture by its name, or null.</summary>
    public Picture? Find(string name)
    {
        foreach (var pack in Packs)
            if (pack.Find(name) is { } found)
                return found;
        return name.Contains(Above) ? FindLayers(name) : null;
    }

    /// <summary>The name of a picture that shows one over the other. Both have the same size.</summary>
    public static string Layered(string below, string above) => string.Concat(below, Above, above);

    private Picture? FindLayers(string name)
    {
        if (_layered.TryGetValue(name, out var known))
            return known;
        Picture[] layers = [.. name.Split(Above).Select(Find).OfType<Picture>()];
        if (
            layers.Length < 2
            || layers.Any(layer => (layer.Width, layer.Height) != (layers[0].Width, layers[0].Height))
        )
            return null;
        return _layered.GetOrAdd(
            name,
            new Picture(name, layers[0].Width, layers[0].Height, layers[0].Pivot) { Layers = layers }
        );
    }

    /// <summary>All pictures of one drawing: the one that is named like it, and its parts.</summary>
    public IEnumerable<Picture> Of(string drawing) =>
        Packs
            .SelectMany(pack => pack.Names, (pack, name) => (pack, name))
            .Where(p =>
                p.name.StartsWith(drawing) && (p.name.Length == drawing.Length || p.name[drawing.Length] == '#')
            )
            .Select(p => p.pack.Find(p.name)!);

    /// <summary>Adds the pictures that belong to one scene, for as long as it is loaded.</summary>
    internal void Open(PicturePack pack) => _packs = [.. Packs, pack];

    /// <summary>Takes in pictures for good, in front of those with the same names.</summary>
    public IEnumerable<Picture> Add(PicturePack pack)
    {
        _packs = [pack, .. Packs];
        _layered.Clear();
        return pack.Names.Select(name => pack.Find(name)!);
    }

    /// <summary>The pack of a patch needs to hold only what is new or changed; null = there is none.</summary>
    internal void UsePatch(string? file)
    {
        if (_patch != null)
            Close(_patch);
        _patch = null;
        if (file != null)
            Add(_patch = PicturePack.Open(file));
    }

    internal void Close(PicturePack pack)
    {
        _packs = [.. Packs.Where(p => p != pack)];
        _layered.Clear();
        pack.Dispose();
    }

    /// <summary>The page that everything begins with. The graphics card needs a while for it, so a window has it made before the world is there.</summary>
    public static PicturePage FirstPage(GraphicsDevice device)
    {
        var page = new PicturePage(device, GlyphStripHeight);
        _ = page.Texture;
        return page;
    }

    public void Attach(GraphicsDevice device, PicturePage? page = null)
    {
        _device = device;
        _pages.Add(page ?? FirstPage(device));
        UseGlyphs();
    }

    /// <summary>Turns to the page whose first rows hold the glyphs; false without a window.</summary>
    public bool UseGlyphs()
    {
        if (_pages.Count == 0)
            return false;
        Page = _pages[0].Texture;
        return true;
    }

    /// <summary>Gives a picture its place on a page and turns to that page. Its texels arrive with <see cref="Upload"/>, before the batch is drawn.</summary>
    public void Use(Picture picture)
    {
        if ((picture.Row ?? Place(picture)) is not { } row)
            return;
        row.LastDrawnFrame = picture.LastDrawnFrame = _frame;
        var texture = row.Page.Texture;
        if (row.Page.IsExtra)
        {
            if (Page != texture)
                _turns++;
            if (_strayed == null || _strayed.Height > picture.Height)
                _strayed = picture;
        }
        Page = texture;
    }

    /// <summary>Brings pictures to the page in the next frames, a few in each, so that what the player may open soon is there at once. Nothing makes room for them, and who was expected before no longer is.</summary>
    internal void Preload(IEnumerable<string> names)
    {
        _preloading.Clear();
        foreach (
            var picture in names
                .Distinct()
                .Select(Find)
                .OfType<Picture>()
                .Where(p => !p.HasPlace)
                .OrderByDescending(p => p.Height)
        )
            _preloading.Enqueue(picture);
    }

    /// <summary>Draws what waits to be drawn, while its pictures still lie where they did.</summary>
    internal Action? BeforeMoving { get; set; }

    /// <summary>True for the first who asks in a frame: pieces of ground that nobody sees yet are sent one by one.</summary>
    internal bool TakeGroundUploadTurn()
    {
        bool isFirst = _groundSent != _frame;
        _groundSent = _frame;
        return isFirst;
    }

    /// <summary>No window is open that the player reads, so he would feel a long frame: what costs one may wait.</summary>
    internal void DelayLongWork() => _lastInPlay = _frame;

    /// <summary>A gathering waits for a window that has been open for a second, but not while a third page takes memory.</summary>
    private bool MayDelayLongWork =>
        _frame <= _lastInPlay + FramesBetweenGatherings && _pages.Count <= PagesKept;

    /// <summary>Another scene begins, of which hardly anything has been shown before.</summary>
    internal void MakeRoom() => _isStale = true;

    /// <summary>How often a new scene has emptied the page, and expected pictures with it.</summary>
    internal int TimesEmptied { get; private set; }

    /// <summary>As <see cref="Preload"/>, for a picture that the camera comes near to.</summary>
    internal void PreloadNear(Picture picture)
    {
        if (picture.HasPlace || _device == null || !Ahead.IsReady(picture, _frame) || picture.IsPreloading)
            return;
        picture.IsPreloading = true;
        _near.Enqueue(picture);
    }

    /// <summary>Whether a picture can be shown without holding up the frame. If not, it is unpacked in the background. To be asked in every frame until it is.</summary>
    internal bool IsReady(Picture picture)
    {
        const int PartsOfFigures = 1 << 18; // texels: held back, they would appear one after the other
        return picture.Width * picture.Height <= PartsOfFigures
            || picture.HasPlace
            || _device == null
            || Ahead.IsReady(picture, _frame);
    }

    private void PlacePreloaded()
    {
        int texels = 0;
        while (texels < PreloadedTexelsAFrame && _near.TryDequeue(out var picture))
        {
            picture.IsPreloading = false;
            PlacePreloaded(picture);
        }
        while (texels < PreloadedTexelsAFrame && _preloading.TryDequeue(out var picture))
            if (_pages[0].FreeLines >= LinesKeptFree + picture.Height)
                PlacePreloaded(picture);

        void PlacePreloaded(Picture picture)
        {
            const int Never = 0;
            if (
                picture.HasPlace
                || IsBackdrop(picture)
                || !_pages[0].Place(picture, clearsRowsIdleSince: Never)
            )
                return;
            picture.Row!.LastDrawnFrame = picture.LastDrawnFrame = _frame;
            texels += picture.Width * picture.Height;
            _news = true;
        }
    }

    /// <summary>Gives a picture a place on the first page, where none of the others has to go for it.</summary>
    private void Reserve(Picture picture)
    {
        const int Never = 0;
        if (_pages[0].Place(picture, clearsRowsIdleSince: Never, tallestFirst: true))
            picture.Row!.LastDrawnFrame = _frame;
    }

    private PictureRow? Place(Picture picture)
    {
        if (_device == null)
            return null;
        _news = true;
        if (IsBackdrop(picture))
        {
            // They all have one size, and a driver that makes and frees textures keeps ever more memory
            if (
                !_backdrops.Exists(page =>
                    page.Fits(picture) && page.Place(picture, clearsRowsIdleSince: _frame - 1)
                )
            )
                _backdrops.Add(PicturePage.MadeFor(picture, _device));
            return picture.Row;
        }
        for (int i = 0; ; i++)
        {
            if (i == _pages.Count && i >= PagesKept && _frame >= _nextGathering && Gather())
                i = 0;
            if (i == _pages.Count)
                _pages.Add(PicturePage.MakeExtra(_device));
            if (_pages[i].Place(picture, clearsRowsIdleSince: _frame - 1))
                break;
            if (i > 0 && _pages[i].IsEmpty)
                throw new InvalidOperationException(
                    $"picture {picture.Name} is larger than a page: {picture.Width} x {picture.Height}"
                );
        }
        return picture.Row;
    }

    private static bool IsBackdrop(Picture picture) =>
        picture.Width * picture.Height > LargestShared || !PicturePage.FitsExtra(picture);

    /// <summary>Sends the texels of pictures that are new since the last call.</summary>
    internal void Upload()
    {
        if (!_news)
            return;
        foreach (var page in _pages)
            page.Upload(Ahead.TakeTexels);
        foreach (var page in _backdrops)
            page.Upload(Ahead.TakeTexels);
        _news = false;
    }

    internal void BeginFrame()
    {
        _frame++;
        while (_unreadable.TryDequeue(out var error))
            Log.Error(nameof(Pictures), error);
        if (_isStale && _pages[0].FreeLines < _pages[0].Lines / 2)
        {
            _pages.ForEach(page => page.Clear());
            TimesEmptied++;
        }
        else if (_turns > (MayDelayLongWork ? MostTurnsInPlay : MostTurnsAtRest) && _frame >= _nextGathering)
            Gather();
        else if (_strayed is { Row.Page.IsExtra: true })
            _news |= _pages[0].Place(_strayed, clearsRowsIdleSince: _frame - RecentFrames);
        _strayed = null;
        if (_isStale && _pages.Count == 1)
            _pages.Add(PicturePage.MakeExtra(_device!));
        if (_isStale)
            SweepLastScene();
        int lastUse = _frame - (_isStale ? RecentFrames : IdleFrames);
        (_isStale, _turns) = (false, 0);
        while (_pages.Count > PagesKept && _pages[^1].LastDrawnFrame < lastUse)
        {
            _pages[^1].Dispose();
            _pages.RemoveAt(_pages.Count - 1);
            UseGlyphs();
        }
        for (int i = _backdrops.Count - 1; i >= BackdropsKept; i--)
            if (_backdrops[i].LastDrawnFrame < lastUse)
            {
                _backdrops[i].Dispose();
                _backdrops.RemoveAt(i);
            }
        Ahead.ForgetUnneeded(_frame);
        PlacePreloaded();
    }

    /// <summary>
    /// The objects of the last scene are old garbage, which would lie there for the next twenty maps. This runs beside the game,
    /// and only where one is drawn: tests leave their worlds sooner.
    /// </summary>
    private static void SweepLastScene() =>
        GC.Collect(GC.MaxGeneration, GCCollectionMode.Forced, blocking: false);

    /// <summary>
    /// A screen that is spread over pages costs a call for each change between them, and a further page much memory.
    /// When what is shown would fit on one, all else goes, and the first page is filled anew.
    /// </summary>
    /// <returns>False when it wouldn't.</returns>
    private bool Gather()
    {
        _nextGathering = _frame + FramesBetweenGatherings;
        var shown = _pages
            .SelectMany(page => page.Pictures)
            .Where(picture => picture.LastDrawnFrame >= _frame - RecentFrames)
            .ToList();
        if (
            shown.Sum(picture => (long)picture.Width * picture.Height)
            > FullestShare * PicturePage.Size * _pages[0].Lines
        )
            return false;
        BeforeMoving?.Invoke();
        _pages.ForEach(page => page.Clear());
        foreach (var picture in shown.OrderByDescending(picture => picture.Height))
            Reserve(picture);
        return _news = true;
    }

    /// <summary>The texels of a picture. Safe from several threads. One that can't be read stays empty, and the game goes on; so does one whose scene has ended since.</summary>
    public void Unpack(Picture picture, uint[] strip, int start, int stride)
    {
        try
        {
            if (picture.IsMissing)
                Placeholder.Unpack(strip, start, stride);
            else if (picture.Layers != null)
                UnpackLayers(picture, strip, start, stride);
            else
                PackOf(picture)?.Unpack(picture.Name, strip, start, stride);
        }
        catch (ObjectDisposedException)
        {
            // The scene has ended just now
        }
        catch (Exception error) when (error is IOException or InvalidDataException)
        {
            _unreadable.Enqueue(error);
        }
    }

    private void UnpackLayers(Picture picture, uint[] strip, int start, int stride)
    {
        int size = picture.Width * picture.Height;
        uint[] above = ArrayPool<uint>.Shared.Rent(size);
        Unpack(picture.Layers![0], strip, start, stride);
        foreach (var layer in picture.Layers.Skip(1))
        {
            above.AsSpan(0, size).Clear();
            Unpack(layer, above, start: 0, picture.Width);
            for (int y = 0; y < picture.Height; y++)
                Pixels.Cover(
                    strip.AsSpan(start + y * stride, picture.Width),
                    above.AsSpan(y * picture.Width, picture.Width)
                );
        }
        ArrayPool<uint>.Shared.Return(above);
    }

    private PicturePack? PackOf(Picture picture) =>
        Array.Find(Packs, pack => pack.Find(picture.Name) == picture);

    private Picture Missing(string name)
    {
        if (_missing.TryGetValue(name, out var known))
            return known;
        if (Packs.Length > 0)
            _misses.Report("picture", name);
        else if (_missing.Count == 0)
            Log.Warn($"no {PicturePack.FileName}: every picture shows as missing");
        return _missing[name] = new Picture(
            name,
            PlaceholderSize,
            PlaceholderSize,
            new Vector2(PlaceholderSize / 2f)
        )
        {
            IsMissing = true,
        };
    }

    private const int PlaceholderSize = 64,
        Square = 16;

    /// <summary>Pink and dark squares, which no drawing looks like.</summary>
    private static readonly PackedPixels Placeholder = new Pixels(
        PlaceholderSize,
        PlaceholderSize,
        Pivot: default,
        Enumerable
            .Range(0, PlaceholderSize * PlaceholderSize)
            .Select(i => (i / Square + i / PlaceholderSize / Square) % 2 == 0 ? 0xFFC34FFF : 0xFF22141A)
            .ToArray()
    ).Pack();

    public void Dispose()
    {
        foreach (var page in _pages.Concat(_backdrops))
            page.Dispose();
        _pages.Clear();
        _backdrops.Clear();
        SpareGroundTextures.Dispose();
        foreach (var pack in _packs ?? [])
            pack.Dispose();
    }
}
