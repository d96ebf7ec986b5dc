using System.Security.Cryptography;
using System.Text;
using EmberWilds.Wire;

namespace EmberWilds;

/// <summary>The account of the player on this machine. The server knows it by its id, and lets nobody in without its secret.</summary>
public sealed record DesktopAccount(string Id, string Secret)
{
    private const string FileName = "account.txt",
        SavedKey = "desktop_account";
    private const int IdLength = 12,
        SecretLength = 64,
        CheckLength = 8;

    /// <summary>
    /// Loads the account, which is written both to a file and into the save, so that losing one of them does no harm.
    /// When the two differ, somebody has copied the file or the save from elsewhere: then the save's account counts if
    /// its player has come far, otherwise the account of the file.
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

    /// <summary>
    /// Loads the account from its file. A file that is missing or damaged is written anew with the save's account, or with a new one if the save has none. Null
    /// when the file can't be read or written.
    /// </summary>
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

    public string NameOnServer => MyHttpUtil.AccountName(Id);

    private string Check =>
        Convert.ToHexStringLower(SHA256.HashData(Encoding.UTF8.GetBytes(Id + Secret)))[..CheckLength];

    private string[] Lines => [Id, Secret, Check];

    /// <summary>
    /// Reads an account; null when it is damaged. Older files have no checksum. The id becomes part of a file's name,
    /// so it must consist of hexadecimal digits.
    /// </summary>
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
