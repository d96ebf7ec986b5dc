namespace EmberWilds;

/// <summary>The server's time, as it has just told it.</summary>
public sealed class GetTimeResultData(DateTime time)
{
    public DateTime Time = time;
}
