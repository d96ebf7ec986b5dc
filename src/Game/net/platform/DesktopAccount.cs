using System.Security.Cryptography;
using System.Text;
using EmberWilds.Wire;

namespace EmberWilds;

/// <summary>Who plays on this machine. The server knows the account by its id and lets in nobody without its secret.</summary>
public sealed record DesktopAccount(string Id, string Secret)
{
    private const string FileName = "account.txt",
        SavedKey = "desktop_account";
    private const int IdLength = 12,
        SecretLength = 64,
        CheckLength = 8;

    /// <summary>
    /// The file says it, and the save knows it too: whoever loses one of them is still the same. When they differ, somebody
    /// has copied one of them here, and a save in which he has come far brings its own account along.
    /// Without a folder the account lasts as long as the game runs.
    /// </summary>
    public static DesktopAccount Load(string? folder, Preferences save)
    {
        var saved = Read(save.Get(SavedKey).Split('|'));
        bool isSaveRight = saved != null && SaveSlots.HoldsGrownPlayer(save);
        var account =
            (folder == null ? null : FromFile(Path.Combine(folder, FileName), saved, isSaveRight))
            ?? saved
            ?? Make();
        save.Set(SavedKey, string.Join('|', account.Lines));
        return account;
    }

    /// <summary>A file that is missing or damaged gets the account that the save knows. Null: it can't be read, or there is no room for it.</summary>
    private static DesktopAccount? FromFile(string file, DesktopAccount? saved, bool isSaveRight)
    {
        try
        {
            var account = LoadFile();
            if (!isSaveRight || account == saved)
                return account;
            File.Move(file, $"{file}.{account.Id}", overwrite: true);
            return LoadFile();
        }
        catch (Exception error) when (error is IOException or UnauthorizedAccessException)
        {
            Log.Warn($"{file} can't be used, so the save says who plays: {error.Message}");
            return null;
        }

        DesktopAccount LoadFile() => PrivateFile.Load(file, () => (saved ?? Make()).Lines, Read);
    }

    /// <summary>As servers know him.</summary>
    public string NameOnServer => MyHttpUtil.AccountName(Id);

    private string Check =>
        Convert.ToHexStringLower(SHA256.HashData(Encoding.UTF8.GetBytes(Id + Secret)))[..CheckLength];

    private string[] Lines => [Id, Secret, Check];

    /// <summary>Older files have no check. The id names a file and an account, so a stranger's may hold nothing but what the game makes.</summary>
    private static DesktopAccount? Read(string[] lines)
    {
        if (
            lines is not [{ Length: IdLength } id, { Length: SecretLength } secret, ..]
            || !id.All(char.IsAsciiHexDigitLower)
        )
            return null;
        var account = new DesktopAccount(id, secret);
        return lines.Length == 2 || lines[2] == account.Check ? account : null;
    }

    private static DesktopAccount Make() =>
        new(
            RandomNumberGenerator.GetHexString(IdLength, lowercase: true),
            RandomNumberGenerator.GetHexString(SecretLength, lowercase: true)
        );
}
