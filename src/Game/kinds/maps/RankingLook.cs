namespace EmberWilds;

/// <summary>What the skins of the rankings' board do: the <c>effect_type</c> of a <see cref="SkinGroup.Ranking"/>.</summary>
public static class RankingLook
{
    /// <summary>The player can give one more like a day in the ranking of shelters, and one in the hall of champions.</summary>
    public const int MoreLikes = 1;

    /// <summary>The player can give one more like a day in the ranking of shelters and one in the hall of champions, and likes there bring more coins.</summary>
    public const int MoreLikesAndCoins = 2;

    /// <summary>The player can visit more players of the shelter ranking a day.</summary>
    public const int MoreVisits = 3;

    /// <summary>The player can visit more players a day from the ranking of shelters, and his name is red.</summary>
    public const int MoreVisitsAndRedName = 4;

    /// <summary>The player's name is red, and glows.</summary>
    public const int GlowingName = 5;
}
