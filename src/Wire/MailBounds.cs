namespace EmberWilds.Wire;

/// <summary>
/// How long the texts of a mail may be, and how many rewards it may have. The game ignores a mail that exceeds one of
/// these bounds.
/// </summary>
public static class MailBounds
{
    public const int LongestTitle = 80,
        LongestText = 6000,
        MostRewards = 30;
}
