using System.Security.Cryptography;
using System.Text;

namespace EmberWilds.Wire;

/// <summary>The secrets that the game and its server share to understand each other.</summary>
/// <remarks>They are made at random at the first start, in a file that only its user may read.</remarks>
public sealed class WireKeys
{
    public const int Count = 10;
    public const string FileName = "server-keys.txt";
    private const string Signs = "0123456789ABCDEFGHIJKLMNOPQRSTUVWXYZabcdefghijklmnopqrstuvwxyz";
    private const int KeyLength = 32,
        VectorLength = 16,
        SaltLength = 8,
        MarkLength = 16;

    public string[] Keys { get; }
    public string Vector { get; }
    public string Salt { get; }

    public WireKeys(string[] keys, string vector, string salt)
    {
        if (
            keys.Length != Count
            || keys.Any(k => !IsText(k, KeyLength))
            || !IsText(vector, VectorLength)
            || !IsText(salt, SaltLength)
        )
            throw new FormatException(
                $"keys have {Count} lines of {KeyLength} letters or digits, one of {VectorLength} and one of {SaltLength}"
            );
        (Keys, Vector, Salt) = (keys, vector, salt);
    }

    private IEnumerable<string> Lines => [.. Keys, Vector, Salt];

    /// <summary>Tells whether two machines have the same keys, without giving them away.</summary>
    public string Mark =>
        Convert.ToHexStringLower(SHA256.HashData(Encoding.ASCII.GetBytes(string.Concat(Lines))))[..MarkLength];

    public static WireKeys Make() =>
        new(
            [.. Enumerable.Range(0, Count).Select(_ => Random(KeyLength))],
            Random(VectorLength),
            Random(SaltLength)
        );

    /// <summary>A missing file is made with the keys <paramref name="first"/>, or with new keys if that is null.</summary>
    public static WireKeys Load(string path, WireKeys? first = null) =>
        PrivateFile.Load(path, () => (first ?? Make()).Lines, Read);

    /// <summary>Players have copies of this server's file, so a damaged one is never replaced.</summary>
    public static WireKeys LoadShared(string path) =>
        PrivateFile.Load(path, () => Make().Lines, Read, isShared: true);

    private static WireKeys? Read(string[] lines)
    {
        try
        {
            return lines.Length < Count + 2
                ? null
                : new WireKeys(lines[..Count], lines[Count], lines[Count + 1]);
        }
        catch (FormatException)
        {
            return null;
        }
    }

    private static string Random(int length) => RandomNumberGenerator.GetString(Signs, length);

    private static bool IsText(string text, int length) =>
        text.Length == length && text.All(char.IsAsciiLetterOrDigit);
}
