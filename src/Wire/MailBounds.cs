namespace EmberWilds.Wire;

/// <summary>The game ignores a mail that exceeds one of these bounds.</summary>
public static class MailBounds
{
    public const int LongestTitle = 80,
        LongestText = 6000,
        MostRewards = 30;
}
