using System.Text;
using Microsoft.Win32.SafeHandles;

namespace Engine.Drawing;

/// <summary>What is known of a picture without its texels.</summary>
/// <param name="Pivot">The point that is put to the place where the picture is drawn, in texels from the upper left.</param>
/// <param name="Border">Texels at the left and right (X) and at the top and bottom (Y) that keep their size when it is stretched; 0 0: no such piece.</param>
/// <param name="Foot">Width and depth of the ground that it covers, in texels; 0 0: none.</param>
public sealed record PictureInfo(string Name, int Width, int Height, Vector2 Pivot, Vector2 Border, Vector2 Foot);

/// <summary>The file with all pictures: an index that is read at once, and texels that are read when one is first drawn.</summary>
public sealed class PicturePack : IDisposable
{
    private const int Magic = 0x31434950;   // "PIC1"

    private readonly SafeFileHandle _file;
    private readonly Dictionary<string, Entry> _entries;

    private readonly record struct Entry(PictureInfo Info, long Start, int Length);

    private PicturePack(SafeFileHandle file, Dictionary<string, Entry> entries) => (_file, _entries) = (file, entries);

    public int Count => _entries.Count;

    public IEnumerable<string> Names => _entries.Keys;

    public PictureInfo? Find(string name) => _entries.TryGetValue(name, out var entry) ? entry.Info : null;

    /// <summary>The texels of a picture. Safe from several threads.</summary>
    public Pixels Read(string name)
    {
        var (info, start, length) = _entries[name];
        var packed = new byte[length];
        if (RandomAccess.Read(_file, packed, start) != length) throw new EndOfStreamException($"picture {name} is cut off");
        return new PackedPixels(info.Width, info.Height, info.Pivot.X, info.Pivot.Y, packed).Unpack();
    }

    public static PicturePack Open(string path)
    {
        var file = File.OpenHandle(path);
        var head = new byte[12];
        if (RandomAccess.Read(file, head, 0) != head.Length || BitConverter.ToInt32(head) != Magic)
            throw new InvalidDataException($"{path} is no picture pack");
        var index = new byte[BitConverter.ToInt32(head, 8)];
        RandomAccess.Read(file, index, head.Length);
        using var reader = new BinaryReader(new MemoryStream(index), Encoding.UTF8);
        int count = BitConverter.ToInt32(head, 4);
        var entries = new Dictionary<string, Entry>(count);
        for (int i = 0; i < count; i++)
        {
            var info = new PictureInfo(reader.ReadString(), reader.ReadInt32(), reader.ReadInt32(), ReadPair(reader), ReadPair(reader), ReadPair(reader));
            entries.Add(info.Name, new Entry(info, head.Length + index.Length + reader.ReadInt64(), reader.ReadInt32()));
        }
        return new PicturePack(file, entries);
    }

    /// <summary>Writes a pack. Pictures that share the same array of texels are stored once.</summary>
    public static void Write(string path, IReadOnlyCollection<(PictureInfo Info, byte[] Zlib)> pictures)
    {
        using var index = new MemoryStream();
        using var writer = new BinaryWriter(index, Encoding.UTF8);
        var starts = new Dictionary<byte[], long>(ReferenceEqualityComparer.Instance);
        long end = 0;
        foreach (var (info, zlib) in pictures)
        {
            if (starts.TryAdd(zlib, end)) end += zlib.Length;
            writer.Write(info.Name);
            writer.Write(info.Width);
            writer.Write(info.Height);
            foreach (var pair in (ReadOnlySpan<Vector2>)[info.Pivot, info.Border, info.Foot])
            {
                writer.Write(pair.X);
                writer.Write(pair.Y);
            }
            writer.Write(starts[zlib]);
            writer.Write(zlib.Length);
        }
        using var file = File.Create(path);
        file.Write(BitConverter.GetBytes(Magic));
        file.Write(BitConverter.GetBytes(pictures.Count));
        file.Write(BitConverter.GetBytes((int)index.Length));
        index.WriteTo(file);
        foreach (byte[] zlib in starts.OrderBy(s => s.Value).Select(s => s.Key)) file.Write(zlib);
    }

    public void Dispose() => _file.Dispose();

    private static Vector2 ReadPair(BinaryReader reader) => new(reader.ReadSingle(), reader.ReadSingle());
}
