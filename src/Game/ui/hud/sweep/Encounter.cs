namespace EmberWilds;

/// <summary>
/// What the hero would meet on a run through a chapter or another place. A sweep brings the rewards of such a run
/// without a fight, and its report has a line for each encounter.
/// </summary>
public static class Encounter
{
    public const int Crate = 1,
        Car = 2,
        SalvagePile = 3;

    /// <summary>A jar or a cardboard box.</summary>
    public const int Jar = 4;

    public const int Monster = 5,
        Elite = 6,
        SearchSpot = 7,
        Boss = 8;

    /// <summary>The supply box of the first secret realm, in which the hero breaks up a meeting.</summary>
    public const int MeetingBox = 9;

    /// <summary>The supply box of the headquarters, the second secret realm.</summary>
    public const int HeadquartersBox = 10;

    /// <summary>A monster of a special quest, or of the graveyard.</summary>
    public const int QuestMonster = 11;

    /// <summary>The loot of a special quest.</summary>
    public const int QuestHaul = 12;

    /// <summary>The loot of the graveyard.</summary>
    public const int GraveyardHaul = 13;
}
