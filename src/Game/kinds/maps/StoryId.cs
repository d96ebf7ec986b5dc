namespace EmberWilds;

/// <summary>The conversations that do something; all others are only talk.</summary>
public static class StoryId
{
    public const int CandleKeeper = 1;
    public const int Dog = 2;
    public const int Policeman = 3;

    public const int Quests = 4;

    public const int Dispatch = 5;
    public const int Apprentice = 11;
    public const int FridgeCarrier = 12;

    /// <summary>The first conversation that only the owner of the shelter gets, and no visitor.</summary>
    public const int FirstForOwner = 13;

    public const int LastForOwner = 15;
    public const int Escort = 17;
    public const int Cook = 18;

    public const int Diary = 21;
    public const int LandMineLesson = 22;
    public const int ShieldLesson = 23;

    /// <summary>A follower asks for one of the two places beside the hero: see <see cref="FollowerPosts"/>.</summary>
    public const int PostFarmer = 27;

    public const int PostCowboy = 28;

    public const int PostHunter = 29;
    public const int FarmerJoins = 30;

    public const int GraveKeeperAtFirst = 36;
    public const int GraveKeeperOnGraveyard = 37;

    public const int Rainbow = 42;

    public const int DamageRanking = 43;

    public const int FirstStranded = 46;

    public const int LastStranded = 51;
    public const int GraveKeeperAfterGraveyard = 52;
    public const int FirstArcheryCoach = 59;
    public const int LastArcheryCoach = 62;
    public const int FirstArcadeChild = 63;
    public const int LastArcadeChild = 66;

    /// <summary>The conversation with the person who hands out the headquarters' milestones.</summary>
    public const int Recorder = 67;

    public const int Forester = 68;

    public const int Miner = 69;
}
