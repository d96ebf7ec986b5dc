using System.Globalization;

namespace EmberWilds;

// Makes the keys of mails that the game writes itself
public static partial class Util
{
    private const string MailKey = "mail_local_key_idx";
    private const int LastMailKey = -20000;

    /// <summary>
    /// A new key for a letter that the game writes itself. The server's mails have numbers above 0.
    /// The keys run from -1 to -20000 and then start at -1 again. Keys of letters that are still in the box are skipped.
    /// </summary>
    public static int genMailLocalKey()
    {
        int key = new SavedRecord("number of the last mail", SaveUtil.ReadRecord(MailKey)).Int(position: 0);
        do key = key is > 0 or <= LastMailKey ? -1 : key - 1;
        while (SaveUtil.HasMail(key));
        SaveUtil.WriteRecord(MailKey, key.ToString(CultureInfo.InvariantCulture));
        return key;
    }
}
