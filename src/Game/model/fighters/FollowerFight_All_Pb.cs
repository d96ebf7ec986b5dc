namespace EmberWilds;

/// <summary>The followers who can fight; saved by name.</summary>
public enum FollowerFight_All_Pb
{
    Farmer,
    Girl_Hunter,
    Cowboy,
}
