using System.Security.Cryptography;

namespace EmberWilds.Wire;

/// <summary>The publisher's signature of a patch: whoever makes one, offers it or takes it goes by the same rule.</summary>
public static class PatchSeal
{
    /// <summary>The signature lies beside the archive, under its address with this ending.</summary>
    public const string Ending = ".sig";

    /// <summary>Neither a game nor a server reads more bytes of either.</summary>
    public const long LargestArchive = 1L << 28;
    public const int LongestSignature = 1024;

    /// <summary>The ending belongs to the file's name, not to a query behind it.</summary>
    public static string AddressOf(string archive) =>
        archive.Insert(archive.IndexOfAny(['?', '#']) is >= 0 and var end ? end : archive.Length, Ending);

    /// <param name="secret">The publisher's private key, as a PEM text.</param>
    /// <exception cref="ArgumentException">It is no key.</exception>
    public static byte[] Sign(byte[] archive, string secret)
    {
        using var publisher = ECDsa.Create();
        publisher.ImportFromPem(secret);
        return publisher.SignData(archive, HashAlgorithmName.SHA256, DSASignatureFormat.Rfc3279DerSequence);
    }

    /// <param name="key">The publisher's public key, as a PEM text.</param>
    /// <exception cref="ArgumentException">It is no key.</exception>
    public static bool IsSigned(Stream archive, byte[] signature, string key)
    {
        using var publisher = ECDsa.Create();
        publisher.ImportFromPem(key);
        return publisher.VerifyData(
            archive,
            signature,
            HashAlgorithmName.SHA256,
            DSASignatureFormat.Rfc3279DerSequence
        );
    }
}
