using System.Buffers;

namespace Engine;

/// <summary>Unpacks large pictures in the background when the camera comes near: each would hold up the frame that first shows it.</summary>
public sealed class PicturesAhead(PicturePage.Unpacker unpack)
{
    /// <summary>A picture with fewer texels takes a millisecond when it is needed.</summary>
    private const int LeastTexels = 1 << 16;

    /// <summary>Of all that wait, 32 MB; the largest picture has half of them.</summary>
    private const int MostTexels = 1 << 23;

    /// <summary>So many frames after the camera has turned away a picture is let go.</summary>
    private const int KeptFrames = 60;

    private readonly List<Waiting> _waiting = [];
    private int _texels;

    private sealed record Waiting(Picture Picture, Task<uint[]> Texels)
    {
        public int LastNear { get; set; }
    }

    /// <summary>Whether a picture can be sent without delay. If not, its unpacking begins. To be asked in every frame that has it near.</summary>
    public bool IsReady(Picture picture, int frame)
    {
        if (Size(picture) < LeastTexels)
            return true;
        if (Find(picture) is not { } waiting)
        {
            if (_texels + Size(picture) <= MostTexels)
                Begin(picture, frame);
            return false;
        }
        waiting.LastNear = frame;
        return waiting.Texels.IsCompleted;
    }

    private void Begin(Picture picture, int frame)
    {
        _texels += Size(picture);
        _waiting.Add(new(picture, Task.Run(() => Unpack(picture))) { LastNear = frame });
    }

    /// <summary>Hands out the texels of a picture, as an <see cref="PicturePage.Unpacker"/> does; at once if it is ready. Safe from several threads.</summary>
    public void Take(Picture picture, uint[] strip, int start, int stride)
    {
        if (Find(picture) is not { } waiting)
        {
            unpack(picture, strip, start, stride);
            return;
        }
        var texels = waiting.Texels.Result.AsSpan();
        for (int y = 0; y < picture.Height; y++)
            texels.Slice(y * picture.Width, picture.Width).CopyTo(strip.AsSpan(start + y * stride));
    }

    /// <summary>Lets go of what lies on a page by now, or is far away.</summary>
    public void Sweep(int frame)
    {
        for (int i = _waiting.Count - 1; i >= 0; i--)
        {
            var (picture, texels) = _waiting[i];
            if (!texels.IsCompleted || !picture.IsSent && _waiting[i].LastNear >= frame - KeptFrames)
                continue;
            _waiting.RemoveAt(i);
            _texels -= Size(picture);
            if (texels.IsCompletedSuccessfully)
                ArrayPool<uint>.Shared.Return(texels.Result);
        }
    }

    private uint[] Unpack(Picture picture)
    {
        uint[] texels = ArrayPool<uint>.Shared.Rent(Size(picture));
        texels.AsSpan(0, Size(picture)).Clear(); // a damaged picture is empty
        unpack(picture, texels, 0, picture.Width);
        return texels;
    }

    private Waiting? Find(Picture picture)
    {
        foreach (var waiting in _waiting)
            if (waiting.Picture == picture)
                return waiting;
        return null;
    }

    private static int Size(Picture picture) => picture.Width * picture.Height;
}
