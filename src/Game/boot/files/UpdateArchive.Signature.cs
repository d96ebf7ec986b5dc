using System.Security.Cryptography;
using EmberWilds.Wire;

namespace EmberWilds;

public static partial class UpdateArchive
{
    /// <summary>The file with the publisher's public key, beside the game's other files. A game without it takes no patches.</summary>
    public const string KeyFile = "UpdateKey.pem";

    /// <summary>Whether the publisher has signed the archive.</summary>
    public static bool IsSigned(Stream archive, byte[] signature, string? key)
    {
        try
        {
            return key != null && PatchSeal.IsSigned(archive, signature, key);
        }
        catch (Exception error) when (error is ArgumentException or CryptographicException)
        {
            Log.Error($"{KeyFile} can't be read: {error.Message}");
            return false;
        }
    }
}
