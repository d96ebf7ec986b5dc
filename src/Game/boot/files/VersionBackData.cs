namespace EmberWilds;

public sealed class VersionBackData
{
    /// <summary>1 when there is a patch, 0 when there is none.</summary>
    public int update;

    public string url = "";
}
