namespace EmberWilds;

/// <summary>The server's answer to the question for a newer version.</summary>
public sealed class VersionBackData
{
    /// <summary>1: there is a patch. 0: there is none.</summary>
    public int update;

    /// <summary>Where the patch can be fetched.</summary>
    public string url = "";
}
