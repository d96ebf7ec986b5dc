namespace EmberWilds;

/// <summary>The server's time at its last answer.</summary>
public sealed class GetTimeResultData(DateTime time)
{
    public DateTime Time = time;
}
