/*
 * Turns picture names into Picture objects and packed texels, and writes the pack that both come
 * from. Opening a pack reads its head and index into a dictionary, through one reader delegate
 * that serves a file on disk and a byte array alike. Finding a picture needs only that dictionary,
 * while reading or unpacking one fetches its byte range through the same delegate. Writing lays
 * out head, index and texels in the order that reading the index relies on, so the two must change
 * together.
 */
using System.Buffers;
using System.Collections.Concurrent;
using System.Text;

namespace Engine;

/// <summary>The file with all pictures: an index that is read at once, and texels that are read when a picture is first drawn.</summary>
public sealed class PicturePack : IDisposable
{
    public const string FileName = "pictures.pack";

    private const int Magic = 0x31434950; // "PIC1"

    /// <summary>
    /// Null for a pack made from a byte array, which has no handle to close.
    /// </summary>
    private readonly IDisposable? _file;
    private readonly Reader _read;
    private readonly Dictionary<string, Entry> _entries;

    /// <summary>The pictures that were asked for.</summary>
    private readonly ConcurrentDictionary<string, Picture> _pictures = [];

    /// <summary>
    /// Start counts from the beginning of the pack, not from the end of the index as in the stored
    /// form. Length is the number of packed bytes.
    /// </summary>
    private readonly record struct Entry(
        int Width,
        int Height,
        Vector2 Pivot,
        Vector2 Border,
        Vector2 Foot,
        long Start,
        int Length
    )
    {
        /// <summary>
        /// Threads that ask at once may each make a picture, but GetOrAdd keeps one and hands it to
        /// all, so they share its place on a page.
        /// </summary>
        public Picture Make(string name) =>
            new(name, Width, Height, Pivot) { Border = Border, FootSize = Foot };
    }

    /// <summary>Fills a buffer with the pack's bytes from <paramref name="start"/> on, and returns how many bytes there were.</summary>
    private delegate int Reader(Span<byte> bytes, long start);

    private PicturePack(Reader read, IDisposable? file, Dictionary<string, Entry> entries) =>
        (_read, _file, _entries) = (read, file, entries);

    public IReadOnlyCollection<string> Names => _entries.Keys;

    /// <summary>Finds a picture by its name. Safe from several threads.</summary>
    public Picture? Find(string name) =>
        _pictures.TryGetValue(name, out var known) ? known
        : _entries.TryGetValue(name, out var entry) ? _pictures.GetOrAdd(name, entry.Make)
        : null;

    /// <summary>The texels of a picture. Safe from several threads.</summary>
    public Pixels Read(string name) => ReadPacked(name).Unpack();

    /// <summary>
    /// The array is new and is not pooled, so the result may outlive this call. An unknown name
    /// throws here, whereas Find returns null.
    /// </summary>
    public PackedPixels ReadPacked(string name) => ReadPacked(name, new byte[_entries[name].Length]);

    /// <summary>Unpacks a picture straight into a larger one, without allocating memory for its texels.</summary>
    internal void Unpack(string name, uint[] to, int start, int stride)
    {
        // The rented array may be longer than asked for, and hold old bytes after the picture's
        // own.
        byte[] packed = ArrayPool<byte>.Shared.Rent(_entries[name].Length);
        try
        {
            // Unpacking must end before the buffer goes back to the pool, where another thread may
            // take it. A cut-off picture throws EndOfStreamException, which the catch below lets
            // through.
            ReadPacked(name, packed).Unpack(to, start, stride);
        }
        catch (InvalidDataException error)
        {
            string begin = Convert.ToHexString(packed, 0, Math.Min(packed.Length, 16));
            throw new InvalidDataException($"picture {name} is damaged, and begins with {begin}", error);
        }
        finally
        {
            ArrayPool<byte>.Shared.Return(packed);
        }
    }

    private PackedPixels ReadPacked(string name, byte[] packed)
    {
        var entry = _entries[name];
        // The slice keeps a longer rented buffer from drawing in bytes of the next picture.
        if (_read(packed.AsSpan(0, entry.Length), entry.Start) != entry.Length)
            throw new EndOfStreamException($"picture {name} is cut off");
        return new PackedPixels(entry.Width, entry.Height, entry.Pivot, packed);
    }

    public static PicturePack Open(string path) => Open(path, ReadIndex);

    /// <summary>Opens the pictures that came with the game; null when there are none.</summary>
    internal static PicturePack? OpenInstalled(ContentFiles content) =>
        content.PathOfInstalled(FileName) is var path && File.Exists(path)
            ? Open(path, _ => content.ReadInstalled(FileName, ReadIndex))
            : null;

    private static PicturePack Open(string path, Func<string, Dictionary<string, Entry>> index)
    {
        // The index comes first, so that a damaged one throws before the lasting handle is opened.
        var entries = index(path);
        var file = File.OpenHandle(path);
        // Each read names its own offset, so threads can share the handle without moving a common
        // position.
        return new((bytes, start) => RandomAccess.Read(file, bytes, start), file, entries);
    }

    private static Dictionary<string, Entry> ReadIndex(string path)
    {
        using var file = File.OpenHandle(path);
        return ReadIndex(path, (bytes, start) => RandomAccess.Read(file, bytes, start));
    }

    /// <summary>Opens a pack that came in a bundle.</summary>
    public static PicturePack From(byte[] pack)
    {
        // A new stream for each call gives each thread its own position.
        int Read(Span<byte> bytes, long start) => new MemoryStream(pack) { Position = start }.Read(bytes);
        return new(Read, file: null, ReadIndex("the bundle's picture", Read));
    }

    /// <param name="source">The place of the pack, for error messages.</param>
    private static Dictionary<string, Entry> ReadIndex(string source, Reader read)
    {
        var head = new byte[3 * sizeof(int)];
        // A file shorter than the 12 bytes of the head is refused here too.
        if (read(head, start: 0) != head.Length || BitConverter.ToInt32(head) != Magic)
            throw new InvalidDataException($"{source} is no picture pack");
        var index = new byte[BitConverter.ToInt32(head, 8)];
        read(index, head.Length);
        using var from = new BinaryReader(new MemoryStream(index), Encoding.UTF8);
        int count = BitConverter.ToInt32(head, 4);
        // Stored starts count from the first texel byte: with an index of 500 bytes, a stored 100
        // becomes 12 + 500 + 100 = 612. A name that occurs twice makes Add throw.
        var entries = new Dictionary<string, Entry>(count);
        for (int i = 0; i < count; i++)
            entries.Add(
                from.ReadString(),
                new Entry(
                    Width: from.ReadInt32(),
                    Height: from.ReadInt32(),
                    Pivot: from.ReadVector(),
                    Border: from.ReadVector(),
                    Foot: from.ReadVector(),
                    Start: head.Length + index.Length + from.ReadInt64(),
                    Length: from.ReadInt32()
                )
            );
        return entries;
    }

    /// <summary>Writes a pack. Equal texels are stored once.</summary>
    public static void Write(string path, IReadOnlyCollection<(Picture Picture, byte[] Bytes)> pictures)
    {
        using var index = new MemoryStream();
        using var to = new BinaryWriter(index, Encoding.UTF8);
        var starts = new Dictionary<string, long>();
        var texels = new List<byte[]>();
        long end = 0;
        foreach (var (picture, packed) in pictures)
        {
            string hash = Convert.ToHexString(System.Security.Cryptography.SHA1.HashData(packed));
            // The start is noted only for new bytes. Packed lengths 100, 100 (equal bytes) and 50
            // get the starts 0, 0 and 100.
            if (starts.TryAdd(hash, end))
            {
                texels.Add(packed);
                end += packed.Length;
            }
            // ReadIndex takes the fields in just this order.
            to.Write(picture.Name);
            to.Write(picture.Width);
            to.Write(picture.Height);
            to.WriteVector(picture.Pivot);
            to.WriteVector(picture.Border);
            to.WriteVector(picture.FootSize);
            to.Write(starts[hash]);
            to.Write(packed.Length);
        }
        using var file = File.Create(path);
        file.Write(BitConverter.GetBytes(Magic));
        file.Write(BitConverter.GetBytes(pictures.Count));
        file.Write(BitConverter.GetBytes((int)index.Length));
        index.WriteTo(file);
        // The order in which they were added is what makes the noted starts true.
        foreach (byte[] packed in texels)
            file.Write(packed);
    }

    /// <summary>
    /// Find still works afterwards, as it needs only the index, but reading texels from a closed
    /// file throws.
    /// </summary>
    public void Dispose() => _file?.Dispose();
}
