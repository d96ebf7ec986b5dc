using System.Security.Cryptography;
using System.Text;

namespace EmberWilds.Server.Accounts;

/// <summary>Makes the tokens of logins. The database holds only their hashes, so nobody who reads it can log in with them.</summary>
internal static class Secret
{
    private const int Bytes = 32;

    /// <summary>The length of a secret that this class has made.</summary>
    public const int Length = 2 * Bytes;

    public static string Make() => Convert.ToHexStringLower(RandomNumberGenerator.GetBytes(Bytes));

    public static string Hash(string secret) =>
        Convert.ToHexStringLower(SHA256.HashData(Encoding.UTF8.GetBytes(secret)));
}
