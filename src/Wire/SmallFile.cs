namespace EmberWilds.Wire;

/// <summary>
/// Reads small files that may come from a stranger. An endless file would fill the memory, and a pipe might never end.
/// </summary>
public static class SmallFile
{
    public static MemoryStream Read(string path, int most)
    {
        var place = new FileInfo(path);
        if ((place.ResolveLinkTarget(returnFinalTarget: true) as FileInfo ?? place).Length == 0)
            return new MemoryStream(); // devices and pipes have a length of 0 too, and must not be read
        using var file = File.OpenRead(path);
        byte[] bytes = new byte[most + 1];
        int count = file.ReadAtLeast(bytes, bytes.Length, throwOnEndOfStream: false);
        return count <= most
            ? new MemoryStream(bytes, 0, count)
            : throw new InvalidDataException($"{path} is longer than {most} bytes");
    }
}
