namespace EmberWilds;

/// <summary>The deeds that a quest of the new-year event can count.</summary>
public static class NewYearQuestKind
{
    public const int KillMonster = 1;

    /// <summary>The event has reached the day that the quest names.</summary>
    public const int NewDay = 2;

    public const int SpendCoins = 3;
    public const int SpecialQuest = 4;
    public const int GuildBossFight = 5;

    public const int BeatForestGuardian = 6;
    public const int Charge = 7;
}
