namespace Engine;

/// <summary>Unpacks pieces of ground in the background, a few at a time and always into the same arrays.</summary>
public sealed class GroundAhead(PicturePage.Unpacker unpack)
{
    /// <summary>How many pieces are unpacked at once.</summary>
    private const int MostAtOnce = 4;

    private readonly List<Place> _places = [];

    /// <summary>The array for <see cref="Unpack(Picture)"/>.</summary>
    private uint[]? _atOnce;

    /// <summary>An array in which one unpacked piece waits until it is sent to the graphics card.</summary>
    public sealed class Place
    {
        public uint[] Texels { get; } = new uint[GroundPiece.SidePixels * GroundPiece.SidePixels];
        public Task Unpacking { get; set; } = Task.CompletedTask;
        public bool IsTaken { get; set; }
    }

    /// <returns>The place of the piece; null while all places are taken.</returns>
    public Place? Begin(Picture picture)
    {
        var place = _places.Find(static place => !place.IsTaken && place.Unpacking.IsCompleted);
        if (place == null)
        {
            if (_places.Count == MostAtOnce)
                return null;
            _places.Add(place = new());
        }
        place.IsTaken = true;
        place.Unpacking = Task.Run(() => Unpack(picture, place.Texels));
        return place;
    }

    /// <summary>Unpacks a picture on the calling thread. The texels stay until the next call.</summary>
    public uint[] Unpack(Picture picture) =>
        Unpack(picture, _atOnce ??= new uint[GroundPiece.SidePixels * GroundPiece.SidePixels]);

    private uint[] Unpack(Picture picture, uint[] texels)
    {
        texels.AsSpan(0, picture.Width * picture.Height).Clear(); // a damaged picture is shown empty
        unpack(picture, texels, start: 0, picture.Width);
        return texels;
    }
}
