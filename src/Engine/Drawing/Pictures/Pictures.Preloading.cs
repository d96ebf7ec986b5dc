namespace Engine;

/// <summary>
/// Copies pictures to a page, one of the large textures, before they are shown. Each frame copies as many as it has time
/// for.
/// </summary>
public sealed partial class Pictures
{
    /// <summary>How many texels a frame can send ahead without a stutter.</summary>
    private const int PreloadedTexelsAFrame = 1 << 16;

    /// <summary>How many lines of the page <see cref="Preload"/> leaves free for pictures that are really shown.</summary>
    private const int LinesKeptFree = 1024;

    private readonly Queue<Picture> _preloading = [],
        _near = [];

    /// <summary>
    /// Brings pictures to the page in the next frames, a few in each. No other pictures are removed for them. Pictures
    /// that still wait from an earlier call are forgotten.
    /// </summary>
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

    /// <summary>Does the same as <see cref="Preload"/> for a picture that the camera comes near to.</summary>
    internal void PreloadNear(Picture picture)
    {
        if (picture.HasPlace || _device == null || !Ahead.Prepare(picture, _frame) || picture.IsPreloading)
            return;
        picture.IsPreloading = true;
        _near.Enqueue(picture);
    }

    /// <summary>
    /// Returns whether a picture can be shown without holding up the frame. Call this in every frame until it is ready.
    /// </summary>
    internal bool Prepare(Picture picture) =>
        picture.HasPlace
        || _device == null
        || !PicturesAhead.IsLarge(picture)
        || (Ahead.Prepare(picture, _frame) && !Ahead.IsUnpacking);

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
}
