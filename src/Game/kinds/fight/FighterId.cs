namespace EmberWilds;

/// <summary>The fighters of the player's side, who shoot, hold weapons and are hurt.</summary>
public static class FighterId
{
    public const int Player = 1;
    public const int Follower = 2;

    public const int OtherPlayer = 3;
    public const int SecondFollower = 22;

    /// <summary>The player in survival mode, as a weapon's owner.</summary>
    public const int SurvivalPlayer = 31;
}
