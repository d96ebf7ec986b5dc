using System.Globalization;

namespace EmberWilds;

public static partial class Util
{
    private const string MailKey = "mail_local_key_idx";
    private const int LastMailKey = -20000;

    /// <summary>
    /// Makes a key for a mail that the game itself writes. It is below 0, since the server's mails have numbers above
    /// 0.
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
