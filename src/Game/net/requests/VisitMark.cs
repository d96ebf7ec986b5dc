namespace EmberWilds;

/// <summary>What a visit adds to another player's list of visitors.</summary>
public static class VisitMark
{
    public const int Visit = 1;
    public const int Like = 2;
    public const int LikeInRanking = 3;
}
