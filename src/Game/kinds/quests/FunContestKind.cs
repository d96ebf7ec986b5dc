namespace EmberWilds;

/// <summary>What the contest of a day counts.</summary>
public static class FunContestKind
{
    /// <summary>Things that he has picked up.</summary>
    public const int PickingUp = 1;
    public const int LongestCombo = 2;

    /// <summary>Hiding places that he has searched.</summary>
    public const int Searching = 3;

    /// <summary>Monsters that he has beaten.</summary>
    public const int Defeating = 4;
}
