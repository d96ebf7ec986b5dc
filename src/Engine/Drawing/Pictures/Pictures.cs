using Microsoft.Xna.Framework.Graphics;

namespace Engine;

/// <summary>All baked drawings by name, and the pages: large textures that hold the drawings in use.</summary>
/// <remarks>A picture is read when it is first drawn.</remarks>
public sealed partial class Pictures(ContentFiles content) : IDisposable
{
    /// <summary>How many lines at the top of the first page are kept for glyphs.</summary>
    public const int GlyphStripHeight = 1024;

    /// <summary>The most texels of a picture that shares a page.</summary>
    private const int LargestShared = 1 << 21;

    /// <summary>How many pages are always kept.</summary>
    private const int PagesKept = 2;

    /// <summary>Pictures that were drawn within this many frames count as in use.</summary>
    private const int RecentFrames = 10;

    private readonly List<PicturePage> _pages = [];

    /// <summary>The pages that hold a single picture.</summary>
    private readonly List<PicturePage> _backdrops = [];

    private PicturesAhead? _ahead;
    private GroundAhead? _groundAhead;
    private GraphicsDevice? _device;

    /// <summary>
    /// The smallest picture (by height) that the last frame has drawn from an extra page.
    /// </summary>
    private Picture? _strayed;
    private int _frame;

    /// <summary>How often this frame has changed to a further page.</summary>
    private int _turns;

    /// <summary>The last frame that has sent a piece of ground.</summary>
    private int _groundSent;

    /// <summary>Whether some texels haven't been sent to the graphics card yet.</summary>
    private bool _news;

    /// <summary>Whether another scene has begun.</summary>
    private bool _isStale;

    private PicturesAhead Ahead => _ahead ??= new(Unpack);

    internal GroundAhead GroundAhead => _groundAhead ??= new(Unpack);

    internal SpareTextures SpareGroundTextures { get; } = new(GroundPiece.SidePixels);

    /// <summary>The page of the picture or the glyphs that were used last; null without a window.</summary>
    public Texture2D? Page { get; private set; }

    /// <summary>Makes the first page.</summary>
    public static PicturePage FirstPage(GraphicsDevice device)
    {
        var page = new PicturePage(device, GlyphStripHeight);
        _ = page.Texture;
        return page;
    }

    /// <summary>Sets the graphics card.</summary>
    public void Attach(GraphicsDevice device, PicturePage? page = null)
    {
        _device = device;
        _pages.Add(page ?? FirstPage(device));
        UseGlyphs();
    }

    /// <summary>Changes to the page whose first rows hold the glyphs. False without a window.</summary>
    public bool UseGlyphs()
    {
        if (_pages.Count == 0)
            return false;
        Page = _pages[0].Texture;
        return true;
    }

    /// <summary>
    /// Gives a picture its place on a page and changes to that page.
    /// Its texels arrive with <see cref="Upload"/>, before the batch is drawn.
    /// </summary>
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

    /// <summary>
    /// Whether a piece of ground that isn't visible yet may be sent to the graphics card now. True only for the first
    /// call in a frame.
    /// </summary>
    internal bool TakeGroundUploadTurn()
    {
        bool isFirst = _groundSent != _frame;
        _groundSent = _frame;
        return isFirst;
    }

    /// <summary>Notes that another scene begins.</summary>
    internal void MakeRoom() => _isStale = true;

    /// <summary>How often a new scene has emptied the page.</summary>
    internal int TimesEmptied { get; private set; }

    private PictureRow? Place(Picture picture)
    {
        if (_device == null || LeavesOut(picture))
            return null;
        if (IsBackdrop(picture))
            PlaceAlone(picture, _device);
        else
            PlaceAmongOthers(picture, _device);
        _news = true; // set only now, since making room may have uploaded the earlier pictures and set it to false
        return picture.Row;
    }

    /// <summary>Puts a backdrop on a page of its own.</summary>
    private void PlaceAlone(Picture picture, GraphicsDevice device)
    {
        if (
            !_backdrops.Exists(page =>
                page.Fits(picture) && page.Place(picture, clearsRowsIdleSince: _frame - 1)
            )
        )
            _backdrops.Add(PicturePage.MadeFor(picture, device));
    }

    private void PlaceAmongOthers(Picture picture, GraphicsDevice device)
    {
        for (int i = 0; ; i++)
        {
            if (
                i == _pages.Count
                && i >= PagesKept
                && (MakeRoomFor(picture) || (_frame >= _nextGathering && Gather()))
            )
                i = 0;
            if (i == _pages.Count)
                _pages.Add(PicturePage.MakeExtra(device));
            if (_pages[i].Place(picture, clearsRowsIdleSince: _frame - 1))
                return;
            if (i > 0 && _pages[i].IsEmpty)
                throw new InvalidOperationException(
                    $"picture {picture.Name} is larger than a page: {picture.Width} x {picture.Height}"
                );
        }
    }

    /// <summary>Whether a picture is too large to lie among others.</summary>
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
        TidyFirstPage();
        if (_isStale && _pages.Count == 1)
            _pages.Add(PicturePage.MakeExtra(_device!));
        if (_isStale)
            SweepLastScene();
        int lastUse = _frame - (_isStale ? RecentFrames : IdleFrames);
        (_isStale, _turns) = (false, 0);
        DropPagesIdleSince(lastUse);
        PlacePreloaded();
    }

    /// <summary>Makes room on the first page for a new scene, or brings back a picture that was drawn from a further page.</summary>
    private void TidyFirstPage()
    {
        if (_isStale && _pages[0].FreeLines < _pages[0].Lines / 2)
        {
            _pages.ForEach(page => page.Clear());
            TimesEmptied++;
        }
        else if (_strayed is { Row.Page.IsExtra: true })
            BringBack(_strayed);
        _strayed = null;
    }

    /// <summary>Removes the objects of the last scene from memory.</summary>
    private static void SweepLastScene()
    {
        // Objects that were just made and stay, such as all windows, have to outlive two collections before they no
        // longer count as young
        GC.Collect(generation: 1, GCCollectionMode.Forced, blocking: true);
        GC.Collect(generation: 1, GCCollectionMode.Forced, blocking: true);
        GC.Collect(GC.MaxGeneration, GCCollectionMode.Forced, blocking: false);
    }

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
