using System.Security.Cryptography;

namespace EmberWilds;

/// <summary>Computes hashes of files and bytes as lower-case hex digits. They find damage, but they don't prove who has made a file.</summary>
public static class Md5
{
    private static readonly HashAlgorithm _md5 = MD5.Create(),
        _sha1 = SHA1.Create();

    public static string GetMd5(string path) => Hash(_md5, path);

    public static string GetMd5(byte[] bytes) => Hash(_md5, bytes);

    public static string GetSha1(string path) => Hash(_sha1, path);

    public static string GetSha1(byte[] bytes) => Hash(_sha1, bytes);

    public static string Hash(HashAlgorithm hasher, string path)
    {
        using var file = File.OpenRead(path);
        return Format(hasher.ComputeHash(file));
    }

    public static string Hash(HashAlgorithm hasher, byte[] bytes) => Format(hasher.ComputeHash(bytes));

    public static string Format(byte[] hash) => Convert.ToHexStringLower(hash);
}
