/*
 * Reads and writes the file of short sounds. Write packs the takes and puts down a mark, the place
 * of the first take, the index and the packed takes. The constructor reads the index in exactly
 * that order, so the two must be changed together, and the mark too if the format changes. Samples
 * aren't unpacked on opening: each take gets a piece of one shared memory block and a function
 * that reads its packed bytes.
 */
using System.Buffers;
using Microsoft.Win32.SafeHandles;

namespace Engine;

/// <summary>
/// All short sounds in one file: an index, then the takes (the variants of each sound), each packed separately.
/// </summary>
public sealed class SoundPack : IDisposable
{
    /// <summary>Samples a second, of every sound and of the mix.</summary>
    public const int SampleRate = 44100;

    private const int Mark = 0x32444E53; // "SND2"

    /// <summary>
    /// Null, like _room, when the pack was made from items in memory.
    /// </summary>
    private readonly SafeFileHandle? _file;
    private readonly Room? _room;
    private readonly Dictionary<string, SoundItem> _items = [];
    private readonly Dictionary<string, string[]> _banks = [];

    public SoundPack(IEnumerable<SoundItem> items)
    {
        // Two items of one name throw.
        foreach (var item in items)
            _items.Add(item.Name, item);
    }

    public SoundPack(string path)
    {
        using var reader = new BinaryReader(File.OpenRead(path));
        if (reader.ReadInt32() != Mark)
            throw new InvalidDataException(
                $"{path} is not a sound pack of this version; build the content again"
            );
        long start = reader.ReadInt64();
        _room = new Room(reader.ReadInt32());
        // A second handle, since the reader closes its own at the end of the constructor. Reads
        // through it name their place in the file, so they don't disturb each other on several
        // threads.
        _file = File.OpenHandle(path);
        var kinds = new SoundKind[reader.ReadInt32()];
        for (int i = 0; i < kinds.Length; i++)
            kinds[i] = new SoundKind(
                Name: reader.ReadString(),
                Importance: reader.ReadInt32(),
                QuietensMusic: reader.ReadBoolean()
            );
        for (int count = reader.ReadInt32(); count > 0; count--)
        {
            // Arguments are evaluated from left to right, so their order here is the order in the
            // file.
            var item = new SoundItem(
                Name: reader.ReadString(),
                kinds[reader.ReadInt32()],
                KeepsPitch: reader.ReadBoolean(),
                Channels: reader.ReadInt32(),
                new Take[reader.ReadInt32()]
            );
            for (int take = 0; take < item.Takes.Length; take++)
            {
                var samples = _room.Take(reader.ReadInt32());
                // The function below keeps the variable and not its value. Without this copy,
                // every take would read from where start ends up after the loop.
                long place = start;
                int packed = reader.ReadInt32();
                item.Takes[take] = new Take(samples, item.Channels, () => Read(place, packed));
                // The index holds only lengths; places follow from adding them up, as the takes
                // lie in the file without gaps.
                start += packed;
            }
            _items.Add(item.Name, item);
        }
        // Members are separated by spaces, so a sound's name must not contain one if it belongs to
        // a bank.
        for (int count = reader.ReadInt32(); count > 0; count--)
            _banks.Add(reader.ReadString(), reader.ReadString().Split(' '));
    }

    public IReadOnlyCollection<SoundItem> Items => _items.Values;

    public SoundItem? Find(string name) => _items.GetValueOrDefault(name);

    public string[]? Bank(string name) => _banks.GetValueOrDefault(name);

    /// <summary>
    /// Called for takes that came from a file, so _file isn't null. Fewer bytes than asked for mean
    /// that the file ends too early.
    /// </summary>
    private byte[] Read(long place, int length)
    {
        byte[] packed = new byte[length];
        return RandomAccess.Read(_file!, packed, place) == length
            ? packed
            : throw new InvalidDataException("The sound pack is cut off; build the content again");
    }

    /// <summary>
    /// The takes' samples lie in the freed memory, so nothing may play or unpack them afterwards.
    /// Sounds waits for its reading task and closes the device first.
    /// </summary>
    public void Dispose()
    {
        _room?.Dispose();
        _file?.Dispose();
    }

    /// <summary>The new file is written beside the old file and then replaces it.</summary>
    public static void Write(
        string path,
        IReadOnlyList<SoundItem> items,
        IReadOnlyDictionary<string, string[]> banks
    )
    {
        // The index below walks through items and takes in this same order, and next counts along
        // with it.
        var takes = items.SelectMany(item => item.Takes, (item, take) => (item.Channels, Take: take)).ToList();
        // Takes are packed on several threads; AsOrdered keeps the results in the order of the
        // takes.
        byte[][] packed =
        [
            .. takes.AsParallel().AsOrdered().Select(t => SampleCoder.Pack(t.Take.All, t.Channels)),
        ];
        int next = 0;
        var index = new MemoryStream();
        var writer = new BinaryWriter(index);
        writer.Write(takes.Sum(t => t.Take.Length));
        // Kinds are records and compare by value, so equal kinds share one entry, and IndexOf
        // finds it for each item.
        var kinds = items.Select(i => i.Kind).Distinct().ToList();
        writer.Write(kinds.Count);
        foreach (var kind in kinds)
        {
            writer.Write(kind.Name);
            writer.Write(kind.Importance);
            writer.Write(kind.QuietensMusic);
        }
        writer.Write(items.Count);
        foreach (var item in items)
        {
            writer.Write(item.Name);
            writer.Write(kinds.IndexOf(item.Kind));
            writer.Write(item.KeepsPitch);
            writer.Write(item.Channels);
            writer.Write(item.Takes.Length);
            foreach (var take in item.Takes)
            {
                writer.Write(take.Length);
                writer.Write(packed[next++].Length);
            }
        }
        writer.Write(banks.Count);
        foreach (var (name, members) in banks)
        {
            writer.Write(name);
            writer.Write(string.Join(' ', members));
        }
        const int head = sizeof(int) + sizeof(long);
        long start = head + index.Length;
        // The block closes the file before the move. If writing fails, the old pack is still
        // whole.
        using (var file = new BinaryWriter(File.Create(path + ".new")))
        {
            file.Write(Mark);
            file.Write(start);
            // The buffer is usually longer than what was written to it, hence the length.
            file.Write(index.GetBuffer(), 0, (int)index.Length);
            foreach (byte[] take in packed)
                file.Write(take);
        }
        File.Move(path + ".new", path, overwrite: true);
    }

    /// <summary>Memory for all samples. It lies outside the managed memory.</summary>
    private sealed unsafe class Room(int length) : IDisposable
    {
        private readonly short* _start = (short*)
            System.Runtime.InteropServices.NativeMemory.AllocZeroed((nuint)length, sizeof(short));
        private int _taken;

        public Memory<short> Take(int samples)
        {
            // Compares with what is left instead of adding to _taken, because a huge number from a
            // damaged file could overflow the sum.
            if (samples < 0 || samples > length - _taken)
                throw new InvalidDataException("The sound pack is damaged; build the content again");
            _taken += samples;
            // _taken has already grown, so the piece begins at its old value: with 100 taken, 50
            // more give 100 to 149.
            return new Piece(_start + _taken - samples, samples).Memory;
        }

        public void Dispose() => System.Runtime.InteropServices.NativeMemory.Free(_start);
    }

    /// <summary>
    /// Lets native memory pass as Memory&lt;short&gt;. That memory doesn't move, so pinning needs
    /// no work, and Room frees it, so Dispose does nothing here.
    /// </summary>
    private sealed unsafe class Piece(short* start, int length) : MemoryManager<short>
    {
        public override Span<short> GetSpan() => new(start, length);

        public override MemoryHandle Pin(int elementIndex = 0) => new(start + elementIndex);

        public override void Unpin() { }

        protected override void Dispose(bool disposing) { }
    }
}
