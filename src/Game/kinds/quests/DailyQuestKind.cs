namespace EmberWilds;

/// <summary>What a daily quest counts; reported to <see cref="QuestListObj"/>.</summary>
public static class DailyQuestKind
{
    /// <summary>The one that the quest names.</summary>
    public const int ClearGivenChapter = 1;

    /// <summary>Of any chapter.</summary>
    public const int BeatChapterBoss = 2;
    public const int KillLittleBoss = 3;
    public const int StartResearch = 4;

    /// <summary>The first secret realm; it counts as he sets out for it.</summary>
    public const int BreakUpMeeting = 5;
    public const int RescueSurvivor = 6;
    public const int PickUpItem = 7;
    public const int KillMonster = 8;

    /// <summary>How a raid of monsters on the shelter has ended.</summary>
    public const int ReadRaidReport = 9;
    public const int MakeWeapon = 10;
    public const int MakeMedicineOrFood = 11;
    public const int EnterAbyss = 12;

    /// <summary>Other quests of the day. This one doesn't count for <see cref="FinishMoreQuests"/>.</summary>
    public const int FinishQuests = 13;
    public const int FinishMoreQuests = 14;

    /// <summary>On a mission.</summary>
    public const int SendSurvivors = 15;
}
