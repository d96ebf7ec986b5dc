namespace EmberWilds;

/// <summary>The conversations that do something; all others are only talk.</summary>
public static class StoryId
{
    public const int CandleKeeper = 1,
        Dog = 2,
        Policeman = 3,
        Quests = 4,
        Dispatch = 5,
        Apprentice = 11,
        FridgeCarrier = 12,
        FirstForOwner = 13, // from here to the last one only the owner of the shelter is told, no visitor
        LastForOwner = 15,
        Escort = 17,
        Cook = 18,
        Diary = 21,
        LandMineLesson = 22,
        ShieldLesson = 23,
        PostFarmer = 27, // a follower asks for his post beside the hero
        PostCowboy = 28,
        PostHunter = 29,
        FarmerJoins = 30,
        GraveKeeperAtFirst = 36,
        GraveKeeperOnGraveyard = 37,
        Rainbow = 42,
        DamageRanking = 43,
        FirstStranded = 46,
        LastStranded = 51,
        GraveKeeperAfterGraveyard = 52,
        FirstArcheryCoach = 59,
        LastArcheryCoach = 62,
        FirstArcadeChild = 63,
        LastArcadeChild = 66,
        Recorder = 67, // hands out the milestones of the headquarters
        Forester = 68,
        Miner = 69;
}
