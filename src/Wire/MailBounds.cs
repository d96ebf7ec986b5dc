namespace EmberWilds.Wire;

/// <summary>The game leaves out a mail of its server that is longer.</summary>
public static class MailBounds
{
    public const int LongestTitle = 80,
        LongestText = 6000,
        MostRewards = 30;
}
