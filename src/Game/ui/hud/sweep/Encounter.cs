namespace EmberWilds;

/// <summary>What a swept run has met; each is one line of its report.</summary>
public static class Encounter
{
    public const int Crate = 1,
        Car = 2,
        SalvagePile = 3,
        Jar = 4, // or a cardboard box
        Monster = 5,
        Elite = 6,
        SearchSpot = 7,
        Boss = 8,
        MeetingBox = 9, // the supplies of a secret realm: of the broken-up meeting,
        HeadquartersBox = 10, // or of the headquarters
        QuestMonster = 11, // of a special quest, or of the graveyard
        QuestHaul = 12, // what a special quest yields
        GraveyardHaul = 13;
}
