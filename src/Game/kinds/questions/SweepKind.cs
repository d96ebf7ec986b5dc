namespace EmberWilds;

/// <summary>What <c>openRushResult</c> reports on.</summary>
public static class SweepKind
{
    /// <summary>No report is open.</summary>
    public const int NoneOpen = 0;

    public const int Chapter = 1,
        Abyss = 2,
        ShelterRaid = 3,
        BrokenUpMeeting = 4,
        Headquarters = 5,
        Mine = 6,
        SpecialQuest = 7,
        Graveyard = 8;
}
