namespace EmberWilds.Wire;

/// <summary>Reads files that anybody may have put there: one without end would fill the memory, and a pipe would never begin.</summary>
public static class SmallFile
{
    /// <exception cref="InvalidDataException">It is longer than <paramref name="most"/> bytes.</exception>
    public static MemoryStream Read(string path, int most)
    {
        var place = new FileInfo(path);
        if ((place.ResolveLinkTarget(returnFinalTarget: true) as FileInfo ?? place).Length == 0)
            return new MemoryStream(); // devices and pipes have no length either
        using var file = File.OpenRead(path);
        byte[] bytes = new byte[most + 1];
        int count = file.ReadAtLeast(bytes, bytes.Length, throwOnEndOfStream: false);
        return count <= most
            ? new MemoryStream(bytes, 0, count)
            : throw new InvalidDataException($"{path} is longer than {most} bytes");
    }
}
