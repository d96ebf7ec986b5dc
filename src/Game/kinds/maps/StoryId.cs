namespace EmberWilds;

/// <summary>The conversations that do something; all others are only talk.</summary>
public static class StoryId
{
    public const int CandleKeeper = 1;
    public const int Dog = 2;
    public const int Policeman = 3;

    /// <summary>The conversation with the person who runs the quests of the shelter.</summary>
    public const int Quests = 4;

    /// <summary>The conversation with the person who sends the shelter's survivors on missions.</summary>
    public const int Dispatch = 5;
    public const int Apprentice = 11;
    public const int FridgeCarrier = 12;

    /// <summary>The first conversation that only the owner of the shelter gets, and no visitor.</summary>
    public const int FirstForOwner = 13;

    /// <summary>The last conversation that only the owner of the shelter gets, and no visitor.</summary>
    public const int LastForOwner = 15;
    public const int Escort = 17;
    public const int Cook = 18;

    /// <summary>The hero finds his first diary.</summary>
    public const int Diary = 21;
    public const int LandMineLesson = 22;
    public const int ShieldLesson = 23;

    /// <summary>A follower asks for one of the two places beside the hero: see <see cref="FollowerPosts"/>.</summary>
    public const int PostFarmer = 27;

    /// <inheritdoc cref="PostFarmer"/>
    public const int PostCowboy = 28;

    /// <inheritdoc cref="PostFarmer"/>
    public const int PostHunter = 29;
    public const int FarmerJoins = 30;

    /// <summary>The grave keeper's talk until the graveyard is open to the hero.</summary>
    public const int GraveKeeperAtFirst = 36;
    public const int GraveKeeperOnGraveyard = 37;

    /// <summary>The conversation with the person who leads the hero to <see cref="MapId.Rainbow"/>.</summary>
    public const int Rainbow = 42;

    /// <summary>The conversation with the person who shows the ranking of world boss damage.</summary>
    public const int DamageRanking = 43;

    /// <summary>The first of the survivors who wait in the rescue.</summary>
    public const int FirstStranded = 46;

    /// <summary>The last of the survivors who wait in the rescue.</summary>
    public const int LastStranded = 51;
    public const int GraveKeeperAfterGraveyard = 52;
    public const int FirstArcheryCoach = 59;
    public const int LastArcheryCoach = 62;
    public const int FirstArcadeChild = 63;
    public const int LastArcadeChild = 66;

    /// <summary>The conversation with the person who hands out the headquarters' milestones.</summary>
    public const int Recorder = 67;

    /// <summary>The conversation with the person who hands out the milestones of the forest.</summary>
    public const int Forester = 68;

    /// <summary>The conversation with the person who hands out the milestones of the mine.</summary>
    public const int Miner = 69;
}
