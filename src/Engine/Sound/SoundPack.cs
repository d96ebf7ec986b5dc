using System.Buffers;
using System.IO.MemoryMappedFiles;

namespace Engine;

/// <summary>All short sounds in one file: an index, then plain 16-bit samples. The file is mapped into memory and
/// mixed from there, so that opening it costs nothing and only what sounds is ever read.</summary>
public sealed class SoundPack : IDisposable
{
    /// <summary>Samples a second, of every sound and of the mix.</summary>
    public const int Rate = 44100;

    private const int Mark = 0x31444E53; // "SND1"

    private readonly MappedSamples? _samples;
    private readonly Dictionary<string, SoundItem> _items = [];
    private readonly Dictionary<string, string[]> _banks = [];

    public SoundPack(IEnumerable<SoundItem> items)
    {
        foreach (var item in items)
            _items.Add(item.Name, item);
    }

    public SoundPack(string path)
    {
        using var reader = new BinaryReader(File.OpenRead(path));
        if (reader.ReadInt32() != Mark)
            throw new InvalidDataException($"{path} is not a sound pack of this version; build the content again");
        long start = reader.ReadInt64();
        _samples = new MappedSamples(path);
        var kinds = new SoundKind[reader.ReadInt32()];
        for (int i = 0; i < kinds.Length; i++)
            kinds[i] = new SoundKind(reader.ReadString(), reader.ReadInt32(), reader.ReadBoolean());
        for (int count = reader.ReadInt32(); count > 0; count--)
        {
            var item = new SoundItem(
                reader.ReadString(),
                kinds[reader.ReadInt32()],
                reader.ReadBoolean(),
                reader.ReadInt32(),
                new Memory<short>[reader.ReadInt32()]
            );
            for (int take = 0; take < item.Takes.Length; take++)
            {
                int length = reader.ReadInt32();
                item.Takes[take] = _samples.Slice(start, length);
                start += length * sizeof(short);
            }
            _items.Add(item.Name, item);
        }
        for (int count = reader.ReadInt32(); count > 0; count--)
            _banks.Add(reader.ReadString(), reader.ReadString().Split(' '));
    }

    public IReadOnlyCollection<SoundItem> Items => _items.Values;

    public SoundItem? Find(string name) => _items.GetValueOrDefault(name);

    /// <summary>The names that belong to a bank, or null when there is no such bank.</summary>
    public string[]? Bank(string name) => _banks.GetValueOrDefault(name);

    public void Dispose() => (_samples as IDisposable)?.Dispose();

    /// <summary>Writes a pack beside the old one and then takes its place: a running game keeps what it has mapped.</summary>
    public static void Write(string path, IReadOnlyList<SoundItem> items, IReadOnlyDictionary<string, string[]> banks)
    {
        var index = new MemoryStream();
        var writer = new BinaryWriter(index);
        var kinds = items.Select(i => i.Kind).Distinct().ToList();
        writer.Write(kinds.Count);
        foreach (var kind in kinds)
        {
            writer.Write(kind.Name);
            writer.Write(kind.Rank);
            writer.Write(kind.Ducks);
        }
        writer.Write(items.Count);
        foreach (var item in items)
        {
            writer.Write(item.Name);
            writer.Write(kinds.IndexOf(item.Kind));
            writer.Write(item.InTune);
            writer.Write(item.Channels);
            writer.Write(item.Takes.Length);
            foreach (var take in item.Takes)
                writer.Write(take.Length);
        }
        writer.Write(banks.Count);
        foreach (var (name, members) in banks)
        {
            writer.Write(name);
            writer.Write(string.Join(' ', members));
        }
        const int head = sizeof(int) + sizeof(long);
        long start = (head + index.Length + 15) / 16 * 16;
        using (var file = new BinaryWriter(File.Create(path + ".new")))
        {
            file.Write(Mark);
            file.Write(start);
            file.Write(index.GetBuffer(), 0, (int)index.Length);
            file.Write(new byte[start - head - index.Length]);
            foreach (var take in items.SelectMany(i => i.Takes))
                file.Write(System.Runtime.InteropServices.MemoryMarshal.AsBytes(take.Span));
        }
        File.Move(path + ".new", path, overwrite: true);
    }

    /// <summary>The mapped file as memory that can be cut into takes.</summary>
    private sealed unsafe class MappedSamples : IDisposable
    {
        private readonly MemoryMappedFile _file;
        private readonly MemoryMappedViewAccessor _view;
        private readonly byte* _start;

        public MappedSamples(string path)
        {
            _file = MemoryMappedFile.CreateFromFile(path, FileMode.Open, null, 0, MemoryMappedFileAccess.Read);
            _view = _file.CreateViewAccessor(0, 0, MemoryMappedFileAccess.Read);
            _view.SafeMemoryMappedViewHandle.AcquirePointer(ref _start);
        }

        public Memory<short> Slice(long start, int length)
        {
            if (start + (long)length * sizeof(short) > _view.Capacity)
                throw new InvalidDataException("The sound pack is cut off; build the content again");
            return new Piece((short*)(_start + start), length).Memory;
        }

        public void Dispose()
        {
            _view.SafeMemoryMappedViewHandle.ReleasePointer();
            _view.Dispose();
            _file.Dispose();
        }
    }

    private sealed unsafe class Piece(short* start, int length) : MemoryManager<short>
    {
        public override Span<short> GetSpan() => new(start, length);

        public override MemoryHandle Pin(int elementIndex = 0) => new(start + elementIndex);

        public override void Unpin() { }

        protected override void Dispose(bool disposing) { }
    }
}
