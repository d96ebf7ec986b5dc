namespace EmberWilds.Wire;

/// <summary>How full a zone is, as the list of servers says it.</summary>
public static class ZoneStatus
{
    public const string Free = "1",
        Busy = "2",
        Full = "3";

    /// <summary>It takes newcomers.</summary>
    public static bool IsOpen(string status) => status is Free or Busy;
}
