namespace EmberWilds;

/// <summary>Where the player's experience comes from: the last argument of <see cref="PlayerObj.getExp"/>.</summary>
public static class ExperienceFrom
{
    /// <summary>Kills, and also combos.</summary>
    public const int Kill = 0;

    /// <summary>A raid on the shelter whose rewards the player got without a fight.</summary>
    public const int SweptRaid = 1;

    /// <summary>Rewards, and also what a sweep brings home.</summary>
    public const int Reward = 2;

    public const int CoreBattle = 11;
    public const int IdleReward = 12;
    public const int Test = 99;
}
