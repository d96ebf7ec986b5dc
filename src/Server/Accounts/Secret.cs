using System.Security.Cryptography;
using System.Text;

namespace EmberWilds.Server.Accounts;

/// <summary>Tokens of logins. The database holds their hashes, so whoever reads it can't log in with them.</summary>
internal static class Secret
{
    public static string Make() => Convert.ToHexStringLower(RandomNumberGenerator.GetBytes(32));

    public static string Hash(string secret) =>
        Convert.ToHexStringLower(SHA256.HashData(Encoding.UTF8.GetBytes(secret)));
}
