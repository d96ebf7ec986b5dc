namespace Engine;

/// <summary>Unpacks large pictures in the background when the camera comes near: each would hold up the frame that first shows it.</summary>
public sealed class PicturesAhead(PicturePage.Unpacker unpack)
{
    /// <summary>A picture with fewer texels takes a millisecond when it is needed.</summary>
    private const int LeastTexels = 1 << 15;

    /// <summary>Of all that wait, 32 MB; the largest picture has half of them.</summary>
    public const int MostTexels = 1 << 23;

    /// <summary>A picture is let go this many frames after the camera has turned away.</summary>
    public const int KeptFrames = 60;

    /// <summary>By their places in the texels.</summary>
    private readonly List<Waiting> _waiting = [];

    /// <summary>Of all that wait: a pool would keep several arrays of each size, three times as much.</summary>
    private uint[] _texels = [];

    private sealed record Waiting(Picture Picture, int Start, Task Unpacking)
    {
        public int LastNear { get; set; }
        public int End => Start + Size(Picture);
    }

    /// <summary>Some of those that wait aren't unpacked yet.</summary>
    public bool IsUnpacking => _waiting.Exists(static waiting => !waiting.Unpacking.IsCompleted);

    /// <summary>Whether it is worth unpacking ahead.</summary>
    public static bool IsLarge(Picture picture) => Size(picture) >= LeastTexels;

    /// <summary>Whether a picture can be sent without delay. If not, its unpacking begins. To be asked in every frame that has it near.</summary>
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

    /// <summary>Only where there is room between the others.</summary>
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

    /// <summary>Hands out the texels of a picture, as an <see cref="PicturePage.Unpacker"/> does; at once if it is ready. Safe from several threads.</summary>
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

    /// <summary>Lets go of what lies on a page by now, or is far away.</summary>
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
            _texels.AsSpan(start, Size(picture)).Clear(); // a damaged picture is empty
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
