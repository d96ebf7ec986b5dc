namespace EmberWilds;

/// <summary>Who on the player's side shoots, holds a weapon or is hurt.</summary>
public static class FighterId
{
    public const int Player = 1;
    public const int Follower = 2;

    /// <summary>The avatar of another player, who helps him.</summary>
    public const int OtherPlayer = 3;
    public const int SecondFollower = 22;

    /// <summary>The player in survival mode, as a weapon's owner.</summary>
    public const int SurvivalPlayer = 31;
}
