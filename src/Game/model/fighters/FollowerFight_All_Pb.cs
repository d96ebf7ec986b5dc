namespace EmberWilds;

/// <summary>The followers who can fight. The save uses these names.</summary>
public enum FollowerFight_All_Pb
{
    Farmer,
    Girl_Hunter,
    Cowboy,
}
