namespace Engine;

/// <summary>Unpacks large pictures in the background when the camera comes near.</summary>
public sealed class PicturesAhead(PicturePage.Unpacker unpack)
{
    /// <summary>The least size of a picture that is unpacked ahead.</summary>
    private const int LeastTexels = 1 << 15;

    /// <summary>How many texels all unpacked pictures may have together: 32 MB.</summary>
    public const int MostTexels = 1 << 23;

    /// <summary>The largest picture whose texels are kept if it wasn't unpacked ahead.</summary>
    private const int LargestKept = 1 << 21;

    /// <summary>A picture that isn't shown keeps its texels for at least this many frames.</summary>
    public const int KeptFrames = 60;

    /// <summary>The unpacked pictures, in the order in which they lie in <see cref="_texels"/>.</summary>
    private readonly List<Unpacked> _unpacked = [];
    private readonly Lock _lock = new();

    /// <summary>The texels of all unpacked pictures.</summary>
    private uint[] _texels = [];
    private int _frame;

    /// <summary>A picture whose texels are here, or will be when <see cref="Unpacking"/> has ended.</summary>
    private sealed class Unpacked(Picture picture, int start)
    {
        public Picture Picture { get; } = picture;
        public int Start { get; } = start;
        public int End => Start + Size(Picture);
        public Task Unpacking { get; set; } = Task.CompletedTask;
        public int LastNear { get; set; }

        /// <summary>The last frame that needed the texels; <see cref="int.MaxValue"/> while they must stay.</summary>
        public int LastNeeded(int frame)
        {
            bool isOnItsWay = Picture.HasPlace ? !Picture.IsUploaded : LastNear >= frame - KeptFrames;
            return isOnItsWay || !Unpacking.IsCompleted
                ? int.MaxValue
                : Math.Max(LastNear, Picture.LastDrawnFrame);
        }
    }

    /// <summary>Whether some of the pictures aren't unpacked yet.</summary>
    public bool IsUnpacking => _unpacked.Exists(static one => !one.Unpacking.IsCompleted);

    /// <summary>Whether a picture is large enough to be unpacked ahead.</summary>
    public static bool IsLarge(Picture picture) => Size(picture) >= LeastTexels;

    /// <summary>Returns whether a picture can be sent without delay. If not, its unpacking begins. Call this in every frame in which the picture is near.</summary>
    public bool Prepare(Picture picture, int frame)
    {
        _frame = frame;
        if (!IsLarge(picture))
            return true;
        if (Find(picture) is not { } found)
        {
            if (MakeRoom(picture) is { } room)
                Begin(room);
            return false;
        }
        found.LastNear = frame;
        return found.Unpacking.IsCompleted;
    }

    /// <summary>
    /// Hands out the texels of a picture, as a <see cref="PicturePage.Unpacker"/> does. Safe from several threads.
    /// </summary>
    public void TakeTexels(Picture picture, uint[] strip, int start, int stride)
    {
        if (FindOrUnpack(picture) is not { } found)
        {
            unpack(picture, strip, start, stride);
            return;
        }
        found.Unpacking.Wait();
        for (int y = 0; y < picture.Height; y++)
            _texels
                .AsSpan(found.Start + y * picture.Width, picture.Width)
                .CopyTo(strip.AsSpan(start + y * stride));
    }

    /// <returns>The unpacked picture; null when its texels aren't kept.</returns>
    private Unpacked? FindOrUnpack(Picture picture)
    {
        if (!IsLarge(picture))
            return null;
        Unpacked? room;
        lock (_lock)
        {
            if (Find(picture) is { } found)
                return found;
            room = Size(picture) <= LargestKept ? MakeRoom(picture) : null;
        }
        if (room != null)
            Unpack(room);
        return room;
    }

    /// <summary>Finds a place for a picture's texels.</summary>
    /// <remarks>
    /// The texels of all pictures lie one after another. The new picture can begin where another one ends, and takes the
    /// place of those that lie there. It takes the place whose pictures haven't been needed for the longest time.
    /// </remarks>
    /// <returns>The place; null when too many pictures are still needed.</returns>
    private Unpacked? MakeRoom(Picture picture)
    {
        int first = -1,
            end = 0,
            rested = int.MaxValue;
        for (int i = 0; i <= _unpacked.Count && StartAt(i) + Size(picture) <= MostTexels; i++)
        {
            int next = i,
                lastNeeded = PicturePage.Emptied;
            for (; next < _unpacked.Count && _unpacked[next].Start < StartAt(i) + Size(picture); next++)
                lastNeeded = Math.Max(lastNeeded, _unpacked[next].LastNeeded(_frame));
            if (lastNeeded < rested)
                (first, end, rested) = (i, next, lastNeeded);
        }
        if (first < 0)
            return null;
        if (_texels.Length == 0)
            _texels = GC.AllocateUninitializedArray<uint>(MostTexels);
        var room = new Unpacked(picture, StartAt(first)) { LastNear = _frame };
        _unpacked.RemoveRange(first, end - first);
        _unpacked.Insert(first, room);
        return room;

        int StartAt(int i) => i == 0 ? 0 : _unpacked[i - 1].End;
    }

    /// <summary>A method of its own, so that the lambda's closure is made only when an unpacking begins.</summary>
    private void Begin(Unpacked room) => room.Unpacking = Task.Run(() => Unpack(room));

    private void Unpack(Unpacked room)
    {
        _texels.AsSpan(room.Start, Size(room.Picture)).Clear(); // a damaged picture is shown empty
        unpack(room.Picture, _texels, room.Start, room.Picture.Width);
    }

    private Unpacked? Find(Picture picture)
    {
        foreach (var one in _unpacked)
            if (one.Picture == picture)
                return one;
        return null;
    }

    private static int Size(Picture picture) => picture.Width * picture.Height;
}
