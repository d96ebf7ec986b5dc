namespace EmberWilds;

// Quests: daily, gold, activity and survivors' missions. Entries go by position, in the order of the list.
public static partial class SaveUtil
{
    public static void saveQuestAbout() => NotBuilt.Yet();

    /// <summary>Activity quests left of each of the two kinds.</summary>
    public static string loadActiveQuestAbout() => Load("Player_Active_Quest_Has_Get");
    public static void saveActiveQuestAbout() => Save("Player_Active_Quest_Has_Get", Row(Account.activeQuestCountArr));
}
