namespace EmberWilds;

/// <summary>What the skins of the rankings' board do: the <c>effect_type</c> of their records.</summary>
public static class RankingLook
{
    /// <summary>Each day the player can give one more "like" in the ranking of shelters, and one more in the hall of champions.</summary>
    public const int MoreLikes = 1;

    /// <summary>Does the same as <see cref="MoreLikes"/>, and these likes bring more coins.</summary>
    public const int MoreLikesAndCoins = 2;

    public const int MoreVisits = 3;

    public const int MoreVisitsAndRedName = 4;

    public const int GlowingName = 5;
}
