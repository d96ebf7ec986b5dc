using System.Security.Cryptography;

namespace EmberWilds.Wire;

/// <summary>Makes and checks the publisher's signature of a patch.</summary>
public static class PatchSeal
{
    /// <summary>The signature lies beside the archive, under the archive's address with this ending.</summary>
    public const string Ending = ".sig";

    /// <summary>In bytes.</summary>
    public const long LargestArchive = 1L << 28;
    public const int LongestSignature = 1024;

    /// <summary>
    /// Returns the address of an archive's signature. The ending is added after the file's name, but before the query
    /// of an address that has one.
    /// </summary>
    public static string AddressOf(string archive) =>
        archive.Insert(archive.IndexOfAny(['?', '#']) is >= 0 and var end ? end : archive.Length, Ending);

    /// <param name="secret">The publisher's private key, as a PEM text.</param>
    public static byte[] Sign(byte[] archive, string secret)
    {
        using var publisher = ECDsa.Create();
        publisher.ImportFromPem(secret);
        return publisher.SignData(archive, HashAlgorithmName.SHA256, DSASignatureFormat.Rfc3279DerSequence);
    }

    /// <param name="key">The publisher's public key, as a PEM text.</param>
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
