/*
 * Returns a damaged copy of a file's bytes and describes the damage in words. One of four kinds is
 * drawn: cut short, zeros up to the end, overwritten sectors, or flipped bits. All chance comes
 * from the given Random, so the same seed and bytes give the same damage.
 */
namespace EmberWilds.Rehearsal;

/// <summary>Damages files as disks, cables and power cuts do.</summary>
public static class FileDamage
{
    private const int Sector = 512,
        MostSectors = 4,
        MostBits = 20;

    private const byte Erased = 0xFF;

    public static byte[] Random(byte[] whole, Random random, out string what)
    {
        // Works on a copy, so the caller can damage the same whole file again.
        byte[] file = [.. whole];
        switch (random.Next(4))
        {
            case 0:
                // The length is below that of the file, so at least one byte is lost, and 0 leaves
                // an empty file.
                int length = random.Next(file.Length);
                what = $"cut to {length} of {file.Length} bytes";
                return file[..length];
            case 1:
                int end = random.Next(file.Length);
                what = $"zeros from {end} of {file.Length} bytes";
                file.AsSpan(end).Clear();
                return file;
            case 2:
                // Needs a file of at least one whole sector. With 1300 bytes the draw is between
                // sectors 0 and 1, and the last 276 bytes stay untouched. A sector may be drawn
                // twice.
                int[] sectors =
                [
                    .. Enumerable
                        .Range(0, random.Next(1, MostSectors + 1))
                        .Select(_ => random.Next(file.Length / Sector)),
                ];
                byte filler = random.Next(2) == 0 ? (byte)0 : Erased;
                what = $"{filler} in sectors {string.Join(", ", sectors)} of {file.Length / Sector}";
                foreach (int sector in sectors)
                    file.AsSpan(sector * Sector, Sector).Fill(filler);
                return file;
            default:
                int[] bits =
                [
                    .. Enumerable
                        .Range(0, random.Next(1, MostBits + 1))
                        .Select(_ => random.Next(file.Length * 8)),
                ];
                what = $"flipped bits {string.Join(", ", bits)}";
                foreach (int bit in bits)
                    file[bit / 8] ^= (byte)(1 << bit % 8);
                // Bit 19 is bit 3 of byte 2, so that byte is XORed with 8. A bit drawn twice is
                // flipped back.
                return file;
        }
    }
}
