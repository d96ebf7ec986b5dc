using System.Security.Cryptography;
using System.Text;

namespace EmberWilds.Server.Accounts;

/// <summary>Makes the tokens of logins. The database holds only their hashes, so nobody who reads it can log in with them.</summary>
internal static class Secret
{
    public static string Make() => Convert.ToHexStringLower(RandomNumberGenerator.GetBytes(32));

    public static string Hash(string secret) =>
        Convert.ToHexStringLower(SHA256.HashData(Encoding.UTF8.GetBytes(secret)));
}
