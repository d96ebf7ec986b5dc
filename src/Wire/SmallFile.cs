namespace EmberWilds.Wire;

/// <summary>Reads files that anybody may have put there: one without end, or a link to such a device, would fill the memory.</summary>
public static class SmallFile
{
    /// <exception cref="InvalidDataException">It is longer than <paramref name="most"/> bytes.</exception>
    public static MemoryStream Read(string path, int most)
    {
        using var file = File.OpenRead(path);
        byte[] bytes = new byte[most + 1];
        int count = file.ReadAtLeast(bytes, bytes.Length, throwOnEndOfStream: false);
        return count <= most
            ? new MemoryStream(bytes, 0, count)
            : throw new InvalidDataException($"{path} is longer than {most} bytes");
    }
}
