namespace EmberWilds;

/// <summary>Where the player's experience comes from: the last argument of <see cref="PlayerObj.getExp"/>.</summary>
public static class ExperienceFrom
{
    /// <summary>Also combos. A buff can double it.</summary>
    public const int Kill = 0;

    /// <summary>A raid of monsters on the shelter that was swept, not fought. Counts half.</summary>
    public const int SweptRaid = 1;

    /// <summary>Also what a sweep brings home.</summary>
    public const int Reward = 2;

    /// <inheritdoc cref="MapId.CoreBattle"/>
    public const int CoreBattle = 11;
    public const int IdleReward = 12;
    public const int Test = 99;
}
