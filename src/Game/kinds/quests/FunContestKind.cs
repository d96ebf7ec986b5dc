namespace EmberWilds;

/// <summary>The things that the contest of a day can count.</summary>
public static class FunContestKind
{
    public const int PickingUp = 1;
    public const int LongestCombo = 2;

    public const int Searching = 3;

    public const int Defeating = 4;
}
