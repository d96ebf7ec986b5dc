using System.Security.Cryptography;

namespace EmberWilds;

// Who has signed a patch
public static partial class UpdateArchive
{
    /// <summary>The publisher's public key, beside the game's other files. A game without it takes no patches.</summary>
    public const string KeyFile = "UpdateKey.pem";

    /// <summary>The signature lies beside the archive, under its address with this ending.</summary>
    public const string SignatureEnding = ".sig";

    /// <summary>The ending belongs to the file's name, not to a query behind it.</summary>
    public static string SignatureAddress(string archive) =>
        archive.Insert(
            archive.IndexOfAny(['?', '#']) is >= 0 and var end ? end : archive.Length,
            SignatureEnding
        );

    /// <summary>A key that can't be read has signed nothing.</summary>
    public static bool IsSigned(Stream archive, byte[] signature, string? key)
    {
        using var publisher = ECDsa.Create();
        try
        {
            publisher.ImportFromPem(key);
        }
        catch (Exception error) when (error is ArgumentException or CryptographicException)
        {
            if (key != null)
                Log.Error($"{KeyFile} can't be read: {error.Message}");
            return false;
        }
        return publisher.VerifyData(
            archive,
            signature,
            HashAlgorithmName.SHA256,
            DSASignatureFormat.Rfc3279DerSequence
        );
    }
}
