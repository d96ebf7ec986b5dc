namespace EmberWilds;

/// <summary>The server's answer to the question for a newer version.</summary>
public sealed class VersionBackData
{
    /// <summary>1 when there is a patch, 0 when there is none.</summary>
    public int update;

    public string url = "";
}
