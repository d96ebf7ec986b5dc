using System.Globalization;

namespace EmberWilds;

public static partial class Util
{
    private const string MailKey = "mail_local_key_idx";
    private const int LastMailKey = -20000;

    /// <summary>Keys run from -1 to -20000 and then start anew; the server's mails have numbers above 0.</summary>
    public static int genMailLocalKey()
    {
        int key = new SavedRecord("number of the last mail", SaveUtil.ReadRecord(MailKey)).Int(position: 0);
        do key = key is > 0 or <= LastMailKey ? -1 : key - 1;
        while (SaveUtil.HasMail(key));
        SaveUtil.WriteRecord(MailKey, key.ToString(CultureInfo.InvariantCulture));
        return key;
    }
}
