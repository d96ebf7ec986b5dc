using System.Security.Cryptography;
using EmberWilds.Wire;

namespace EmberWilds;

/// <summary>Who plays on this machine. The server knows the account by its id and lets in nobody without its secret.</summary>
public sealed record DesktopAccount(string Id, string Secret)
{
    private const string FileName = "account.txt";

    /// <summary>Without a folder it lasts as long as the game runs.</summary>
    public static DesktopAccount Load(string? folder)
    {
        if (folder == null) return Make();
        string path = Path.Combine(folder, FileName);
        PrivateFile.MakeOnce(path, () => Make() is var (id, secret) ? [id, secret] : []);
        return File.ReadAllLines(path) is [{ Length: > 0 } id, { Length: > 0 } secret, ..] ? new(id, secret)
            : throw new InvalidDataException($"{path} names no account");
    }

    private static DesktopAccount Make() => new(RandomNumberGenerator.GetHexString(12, true), RandomNumberGenerator.GetHexString(64, true));
}
