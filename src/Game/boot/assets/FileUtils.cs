using System.Text;

namespace EmberWilds;

/// <summary>Reads files by their relative path: the downloaded copy if there is one, otherwise the copy that came with the game.</summary>
[NoScripts]
public static class FileUtils
{
    public static byte[]? RawReadFileBytes(string fullPath) =>
        File.Exists(fullPath) ? File.ReadAllBytes(fullPath) : null;

    /// <summary>Returns the bytes as text, without the byte-order mark that some editors add.</summary>
    public static string? GetAllText(byte[]? bytes, Encoding? encoding = null) =>
        bytes == null ? null : (encoding ?? Encoding.UTF8).GetString(bytes).TrimStart('\uFEFF');

    public static byte[]? ReadAllBytesFromPersistentDataPath(string path) =>
        SignedPatches.AreVerified ? RawReadFileBytes(PathUtils.GetRawPersistentDataPath(path)) : null;

    public static byte[]? ReadAllBytesFromStreamingPath(string path) =>
        RawReadFileBytes(PathUtils.GetWWWStreamingPath(path));

    public static byte[]? ReadAllBytes(string path) =>
        ReadAllBytesFromPersistentDataPath(path) ?? ReadAllBytesFromStreamingPath(path);

    public static string? ReadAllTextFromPersistentDataPath(string path, Encoding? encoding = null) =>
        GetAllText(ReadAllBytesFromPersistentDataPath(path), encoding);

    public static string? ReadAllTextFromStreamingPath(string path, Encoding? encoding = null) =>
        GetAllText(ReadAllBytesFromStreamingPath(path), encoding);

    public static string? ReadAllText(string path, Encoding? encoding = null) =>
        GetAllText(ReadAllBytes(path), encoding);
}
