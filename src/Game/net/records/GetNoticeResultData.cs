/*
 * Holds a time and a mail number; construction throws if the number's text is no integer.
 */
using System.Globalization;

namespace EmberWilds;

public sealed class GetNoticeResultData(DateTime time, string mail)
{
    public DateTime time = time;

    public int mail = int.Parse(mail, CultureInfo.InvariantCulture);
}
