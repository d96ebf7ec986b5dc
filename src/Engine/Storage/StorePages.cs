using System.Buffers.Binary;

namespace Engine;

/// <summary>
/// The pages of a damaged SQLite file, with the changes that stand only in the log beside it. Parts that the disk can't
/// read are zeros.
/// </summary>
internal sealed class StorePages
{
    /// <summary>The size of a page in bytes, the same in all stores.</summary>
    public const int Size = 4096;
    private const int Sector = 512;

    private readonly Dictionary<uint, ReadOnlyMemory<byte>> _pages = [];

    public StorePages(string path)
    {
        byte[] file = ReadAll(path);
        for (int at = 0; at < file.Length; at += Size)
            _pages[(uint)(at / Size + 1)] = file.AsMemory(at, Size);
        if (File.Exists(path + "-wal"))
            TakeChanges(ReadAll(path + "-wal"));
    }

    public IEnumerable<uint> Numbers => _pages.Keys.Order();

    public ReadOnlySpan<byte> this[uint number] => _pages.GetValueOrDefault(number).Span;

    private static byte[] ReadAll(string path)
    {
        using var file = File.OpenHandle(path);
        long length = RandomAccess.GetLength(file);
        byte[] content = new byte[(length + Size - 1) / Size * Size];
        for (int at = 0; at < length; at += Sector)
        {
            try
            {
                RandomAccess.Read(file, content.AsSpan(at, Sector), at);
            }
            catch (IOException error)
            {
                Log.Warn($"{path}, from {at}: {error.Message}");
            }
        }
        return content;
    }

    /// <summary>
    /// Takes the changes from the log, which has one frame for each changed page. The frames of a commit count only
    /// when all of them are there.
    /// </summary>
    private void TakeChanges(byte[] log)
    {
        const int Header = 32,
            FrameHeader = 24,
            Summed = 8;
        if (log.Length < Header)
            return; // a power cut may leave the log empty
        var salt = log.AsSpan(16, 8);
        var sum = LogSum(sum: default, log.AsSpan(0, 24));
        var commit = new Dictionary<uint, ReadOnlyMemory<byte>>();
        for (int at = Header; at + FrameHeader + Size <= log.Length; at += FrameHeader + Size)
        {
            var frame = log.AsSpan(at, FrameHeader);
            var page = log.AsMemory(at + FrameHeader, Size);
            sum = LogSum(LogSum(sum, frame[..Summed]), page.Span);
            if (!frame[8..16].SequenceEqual(salt) || sum != (ReadNumber(frame[16..]), ReadNumber(frame[20..])))
                return;
            commit[ReadNumber(frame)] = page;
            if (ReadNumber(frame[4..]) == 0)
                continue;
            foreach (var (number, changed) in commit)
                _pages[number] = changed;
            commit.Clear();
        }
    }

    private static (uint, uint) LogSum((uint First, uint Second) sum, ReadOnlySpan<byte> bytes)
    {
        for (; bytes.Length > 0; bytes = bytes[8..])
        {
            sum.First += BinaryPrimitives.ReadUInt32LittleEndian(bytes) + sum.Second;
            sum.Second += BinaryPrimitives.ReadUInt32LittleEndian(bytes[4..]) + sum.First;
        }
        return sum;
    }

    public static uint ReadNumber(ReadOnlySpan<byte> at) => BinaryPrimitives.ReadUInt32BigEndian(at);
}
