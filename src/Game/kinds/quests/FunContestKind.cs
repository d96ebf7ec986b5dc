namespace EmberWilds;

/// <summary>What the contest of a day counts.</summary>
public static class FunContestKind
{
    public const int PickingUp = 1;
    public const int LongestCombo = 2;
    public const int Searching = 3;
    public const int Defeating = 4;
}
