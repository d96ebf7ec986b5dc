/*
 * Counts the player's deeds towards the season quests. A deed is first passed to the holiday and
 * vending machine events, then added to the matching weekly and daily quests that are still
 * unfinished; the save is written once after the loop, if anything changed. Quests that follow a
 * current level are also checked in weeks that haven't come yet. Between seasons, only the events
 * and that level check still run.
 */
namespace EmberWilds;

public partial class PassQuestListObj
{
    private const int LastBeginnerLevel = 5;

    /// <summary>Returns the quests that count a deed.</summary>
    public List<PassQuestObj> getQuestObjListByType(int questKind, int detail, string thing)
    {
        var found = new List<PassQuestObj>();
        // Weeks count from 1, and past weeks stay active: in season week 3, the quests of weeks 1
        // to 3 are searched. The minimum keeps the lookup within the loaded weeks.
        int weeks = Math.Min(weekPassQuestDict.Count, Registry.Account.SeasonWeek);
        for (int week = 1; week <= weeks; week++)
        {
            foreach (var quest in weekPassQuestDict[week])
            {
                if (
                    quest.Record.type == questKind
                    && quest.Record.value2 == detail
                    && quest.Record.value3 == thing
                )
                    found.Add(quest);
            }
        }
        foreach (var quest in dailyQuestList)
        {
            // Daily quests match by kind alone; the detail and the thing play no part.
            if (quest.Record.type == questKind)
                found.Add(quest);
        }
        return found;
    }

    /// <param name="detail">A chapter, a rarity or a weapon's EquipType; 0 for other deeds.</param>
    public void CountDeed(int questKind, int count = 1, int detail = 0, string thing = Noted.None) =>
        check_one_quest_progress(questKind, count, detail, thing);

    public void check_one_quest_progress(
        int questKind,
        int count = 1,
        int detail = 0,
        string thing = Noted.None
    )
    {
        Registry.HolidayEvent?.check_holiday_one_quest_progress(questKind, count);
        Registry.VendingMachineEvent?.check_AutoSell_one_quest_progress(questKind, count);
        bool isSeasonOver = Registry.Account.IsBetweenSeasons;
        // In week 3 this covers week 4 onwards, and the loop below handles weeks 1 to 3 with a
        // message. A last week of 0 covers all weeks.
        if (QuestKinds.CurrentLevelFor(questKind) != null)
            TellQuietly(questKind, lastWeek: isSeasonOver ? 0 : Registry.Account.SeasonWeek);
        if (isSeasonOver)
            return;

        bool isAnyChanged = false;
        foreach (var quest in getQuestObjListByType(questKind, detail, thing))
        {
            // Skipping reached quests keeps a finished one from being announced again.
            if (quest.IsReached)
                continue;
            // For a kind that follows a level, EndIfDone replaces this sum with the level itself.
            quest.curProgress += count;
            isAnyChanged = true;
            if (quest.EndIfDone())
                ShowFinished(quest);
        }
        if (!isAnyChanged)
            return;
        SaveUtil.savePassDailyQuestAbout();
        SaveUtil.savePassWeekQuestAbout();
    }

    /// <summary>Completes, without a message, the quests of later weeks whose level the player has reached.</summary>
    private void TellQuietly(int questKind, int lastWeek)
    {
        foreach (var (week, quests) in weekPassQuestDict)
        {
            if (week > lastWeek)
                quests.FindAll(quest => quest.Record.type == questKind).ForEach(quest => quest.EndIfDone());
        }
    }

    private static void ShowFinished(PassQuestObj quest)
    {
        if (Registry.Player.curLevel > LastBeginnerLevel)
            Announce.Toast(LangUtil.getStr("完成了赛季任务:{0}", quest.name), seconds: 3);
        // Independent of the toast: a beginner still gets the mark, but an elite quest gives none
        // without the pass.
        if (quest.IsWaiting(Registry.Account.HasSeasonPass))
            Announce.To(() => Registry.Hud?.MarkPassButton());
    }
}
