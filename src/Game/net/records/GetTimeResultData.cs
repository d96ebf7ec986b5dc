/*
 * Hands the server's time to the callback of a time request.
 */
namespace EmberWilds;

public sealed class GetTimeResultData(DateTime time)
{
    public DateTime Time = time;
}
