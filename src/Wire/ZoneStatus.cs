namespace EmberWilds.Wire;

/// <summary>How full a zone is, as the list of servers shows it.</summary>
public static class ZoneStatus
{
    public const string Free = "1",
        Busy = "2",
        Full = "3";

    public static bool IsOpen(string status) => status is Free or Busy;
}
