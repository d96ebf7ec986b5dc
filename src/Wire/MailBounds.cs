namespace EmberWilds.Wire;

/// <summary>The letters and rewards of a mail. The game leaves out one that has more.</summary>
public static class MailBounds
{
    public const int LongestTitle = 80,
        LongestText = 6000,
        MostRewards = 30;
}
