namespace EmberWilds;

/// <summary>The server's time, as it has just told it.</summary>
public partial class GetTimeResultData
{
    public DateTime Time { get; set; }
}
