using System.Security.Cryptography;
using EmberWilds.Wire;

namespace EmberWilds;

/// <summary>Who plays on this machine. The server knows the account by its id and lets in nobody without its secret.</summary>
public sealed record DesktopAccount(string Id, string Secret)
{
    private const string FileName = "account.txt";

    /// <summary>Without a folder it lasts as long as the game runs.</summary>
    public static DesktopAccount Load(string? folder) =>
        folder == null ? Make() : PrivateFile.Load(Path.Combine(folder, FileName), () => Make().Lines, Read);

    private string[] Lines => [Id, Secret];

    private static DesktopAccount? Read(string[] lines) =>
        lines is [{ Length: > 0 } id, { Length: > 0 } secret, ..] ? new(id, secret) : null;

    private static DesktopAccount Make() =>
        new(RandomNumberGenerator.GetHexString(12, true), RandomNumberGenerator.GetHexString(64, true));
}
