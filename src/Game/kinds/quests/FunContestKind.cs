namespace EmberWilds;

/// <summary>The things that the contest of a day can count.</summary>
public static class FunContestKind
{
    /// <summary>Things that the player has picked up.</summary>
    public const int PickingUp = 1;
    public const int LongestCombo = 2;

    /// <summary>Hiding places that the player has searched.</summary>
    public const int Searching = 3;

    /// <summary>Monsters that the player has beaten.</summary>
    public const int Defeating = 4;
}
