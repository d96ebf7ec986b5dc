using System.Security.Cryptography;
using EmberWilds.Wire;

namespace EmberWilds;

/// <summary>Who plays on this machine. The server knows the account by its id and lets in nobody without its secret.</summary>
public sealed record DesktopAccount(string Id, string Secret)
{
    private const string FileName = "account.txt";

    /// <summary>Without a folder it lasts as long as the game runs.</summary>
    public static DesktopAccount Load(string? folder) => folder == null ? Make() : Load(folder, out _);

    /// <param name="isNew">The folder had none, or one that can't be read.</param>
    public static DesktopAccount Load(string folder, out bool isNew)
    {
        bool isMade = false;
        var account = PrivateFile.Load(
            Path.Combine(folder, FileName),
            () =>
            {
                isMade = true;
                return Make().Lines;
            },
            Read
        );
        isNew = isMade;
        return account;
    }

    /// <summary>As servers know him.</summary>
    public string NameOnServer => MyHttpUtil.AccountName(Id);

    private string[] Lines => [Id, Secret];

    private static DesktopAccount? Read(string[] lines) =>
        lines is [{ Length: > 0 } id, { Length: > 0 } secret, ..] ? new(id, secret) : null;

    private static DesktopAccount Make() =>
        new(RandomNumberGenerator.GetHexString(12, true), RandomNumberGenerator.GetHexString(64, true));
}
