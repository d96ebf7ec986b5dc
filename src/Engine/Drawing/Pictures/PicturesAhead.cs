namespace Engine;

/// <summary>Unpacks large pictures in the background when the camera comes near. Each would hold up the frame that first shows it.</summary>
public sealed class PicturesAhead(PicturePage.Unpacker unpack)
{
    /// <summary>The least size of a picture that is unpacked ahead. A smaller one takes only a millisecond when it is needed.</summary>
    private const int LeastTexels = 1 << 15;

    /// <summary>The most texels of all pictures that wait, 32 MB. The largest picture has half of them.</summary>
    public const int MostTexels = 1 << 23;

    /// <summary>How many frames a picture is kept after the camera has turned away.</summary>
    public const int KeptFrames = 60;

    /// <summary>The pictures that wait, in the order of their places in the texels.</summary>
    private readonly List<Waiting> _waiting = [];

    /// <summary>The texels of all pictures that wait. A pool would keep several arrays of each size, and use three times as much memory.</summary>
    private uint[] _texels = [];

    private sealed record Waiting(Picture Picture, int Start, Task Unpacking)
    {
        public int LastNear { get; set; }
        public int End => Start + Size(Picture);
    }

    /// <summary>Whether some of the waiting pictures aren't unpacked yet.</summary>
    public bool IsUnpacking => _waiting.Exists(static waiting => !waiting.Unpacking.IsCompleted);

    /// <summary>Whether a picture is large enough to be unpacked ahead.</summary>
    public static bool IsLarge(Picture picture) => Size(picture) >= LeastTexels;

    /// <summary>Whether a picture can be sent without delay. If not, its unpacking begins. Ask in every frame in which the picture is near.</summary>
    public bool IsReady(Picture picture, int frame)
    {
        if (!IsLarge(picture))
            return true;
        if (Find(picture) is not { } waiting)
        {
            Begin(picture, frame);
            return false;
        }
        waiting.LastNear = frame;
        return waiting.Unpacking.IsCompleted;
    }

    /// <summary>Begins to unpack a picture, if there is room between the others.</summary>
    private void Begin(Picture picture, int frame)
    {
        int start = 0,
            next = 0;
        while (next < _waiting.Count && _waiting[next].Start - start < Size(picture))
            start = _waiting[next++].End;
        if (start + Size(picture) > MostTexels)
            return;
        if (_texels.Length == 0)
            _texels = GC.AllocateUninitializedArray<uint>(MostTexels);
        _waiting.Insert(next, new(picture, start, Unpack(picture, start)) { LastNear = frame });
    }

    /// <summary>
    /// Hands out the texels of a picture, as a <see cref="PicturePage.Unpacker"/> does.
    /// If the picture is ready, this takes no time. Safe from several threads.
    /// </summary>
    public void TakeTexels(Picture picture, uint[] strip, int start, int stride)
    {
        if (Find(picture) is not { } waiting)
        {
            unpack(picture, strip, start, stride);
            return;
        }
        waiting.Unpacking.Wait();
        for (int y = 0; y < picture.Height; y++)
            _texels
                .AsSpan(waiting.Start + y * picture.Width, picture.Width)
                .CopyTo(strip.AsSpan(start + y * stride));
    }

    /// <summary>Drops pictures that lie on a page by now, or are far away.</summary>
    public void ForgetUnneeded(int frame)
    {
        for (int i = _waiting.Count - 1; i >= 0; i--)
            if (
                _waiting[i].Unpacking.IsCompleted
                && (_waiting[i].Picture.IsUploaded || _waiting[i].LastNear < frame - KeptFrames)
            )
                _waiting.RemoveAt(i);
    }

    private Task Unpack(Picture picture, int start) =>
        Task.Run(() =>
        {
            _texels.AsSpan(start, Size(picture)).Clear(); // a damaged picture is shown empty
            unpack(picture, _texels, start, picture.Width);
        });

    private Waiting? Find(Picture picture)
    {
        foreach (var waiting in _waiting)
            if (waiting.Picture == picture)
                return waiting;
        return null;
    }

    private static int Size(Picture picture) => picture.Width * picture.Height;
}
