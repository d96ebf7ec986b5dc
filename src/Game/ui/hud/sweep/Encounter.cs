namespace EmberWilds;

/// <summary>What the hero would meet on a run through a place.</summary>
public static class Encounter
{
    public const int Crate = 1,
        Car = 2,
        SalvagePile = 3;

    public const int Jar = 4;

    public const int Monster = 5,
        Elite = 6,
        SearchSpot = 7,
        Boss = 8;

    /// <summary>The supply box of the first secret realm.</summary>
    public const int MeetingBox = 9;

    /// <summary>The supply box of the headquarters, the second secret realm.</summary>
    public const int HeadquartersBox = 10;

    public const int QuestMonster = 11;

    public const int QuestHaul = 12;

    public const int GraveyardHaul = 13;
}
