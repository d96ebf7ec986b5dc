namespace EmberWilds;

/// <summary>How tables, saves and the server's replies note that something isn't there, and how they note yes and no.</summary>
public static class Noted
{
    /// <summary>Stands for a missing key, text or reward.</summary>
    public const string None = "0";

    /// <summary>
    /// Stands for a missing key in most columns for monsters, drops and scenes, and for an empty place in a save or a profile.
    /// </summary>
    public const string Null = "null";

    /// <summary>An empty reward: no item, with a count of 0.</summary>
    public const string NoReward = "0*0";

    public const string No = "0";
    public const string Yes = "1";
}
