namespace EmberWilds;

/// <summary>The deeds that a daily quest can count.</summary>
public static class DailyQuestKind
{
    public const int ClearGivenChapter = 1;

    public const int BeatChapterBoss = 2;
    public const int KillLittleBoss = 3;
    public const int StartResearch = 4;

    /// <summary>A visit to the first secret realm, which counts as soon as the player sets out for it.</summary>
    public const int BreakUpMeeting = 5;
    public const int RescueSurvivor = 6;
    public const int PickUpItem = 7;
    public const int KillMonster = 8;

    public const int ReadRaidReport = 9;
    public const int MakeWeapon = 10;
    public const int MakeMedicineOrFood = 11;
    public const int EnterAbyss = 12;

    /// <summary>The player has finished other quests of the day.</summary>
    public const int FinishQuests = 13;
    public const int FinishMoreQuests = 14;

    public const int SendSurvivors = 15;
}
