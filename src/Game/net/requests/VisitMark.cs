namespace EmberWilds;

/// <summary>What a visit leaves behind in another player's list.</summary>
public static class VisitMark
{
    public const int Visit = 1;
    public const int Like = 2;
    public const int LikeInRanking = 3;
}
