namespace EmberWilds;

/// <summary>What <c>openRushResult</c> reports on.</summary>
public static class SweepKind
{
    /// <summary>The last report is told.</summary>
    public const int None = 0;

    public const int Chapter = 1,
        Abyss = 2,
        ShelterRaid = 3,
        RealmA = 4,
        RealmB = 5,
        Mine = 6,
        SpecialQuest = 7,
        Graveyard = 8;
}
