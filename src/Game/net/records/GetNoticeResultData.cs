using System.Globalization;

namespace EmberWilds;

/// <summary>The server's time and the number of waiting mails.</summary>
public sealed class GetNoticeResultData(DateTime time, string mail)
{
    public DateTime time = time;

    public int mail = int.Parse(mail, CultureInfo.InvariantCulture);
}
