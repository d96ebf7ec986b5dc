/*
 * Builds the ways to the daily quests, the missions of the survivors, the diary and the jukebox.
 * Some states are made in the preparation, such as diaries and records, others by calls among the
 * steps, such as finished quests and missions sent out. Those calls stand before the step that
 * opens the window, and the waiting time stands between the sending and the opening.
 */
namespace EmberWilds.Rehearsal;

public static partial class Ways
{
    private static Way[] Quests =>
        [
            InShelter("daily_quests", "fresh", Step.Talk(System_Name_All.quest)),
            InShelter("daily_quests", "ready", Step.Call(FinishSomeQuests), Step.Talk(System_Name_All.quest)),
            InShelter("dispatch", "offer", Step.Call(GatherPeople), Missions),
            InShelter("dispatch", "running", Step.Call(SendSomebody), Missions),
            InShelter("dispatch", "back", Step.Call(SendSomebody), HoursLater, Missions),
            new("diary", "btnBarOpen", "btnDiary")
            {
                Account = Account.Mid,
                Needs = Having(_ => FindDiaries()),
            },
            new(
                "diary",
                "btnBarOpen",
                "btnDiary",
                "UI_DiaryItem[3]",
                "diaryNextBtn",
                "diaryNextBtn",
                "diaryNextBtn"
            )
            {
                Page = "last_page",
                Account = Account.Mid,
                Needs = Having(_ => FindDiaries()),
            },
            InShelter("music", "empty", Jukebox) with
            {
                Needs = Having(player => player.Bag.Items.RemoveAll(IsRecord)),
            },
            InShelter("music", "playing", Jukebox, PlaySecondRecord) with
            {
                Needs = Having(PutRecordsIn),
            },
        ];

    private static Step Jukebox => Step.Talk(System_Name_All.mp3_player);

    /// <summary>
    /// Goes by the type in the item's Record and not by its key, so records other than the four
    /// added below are found, too.
    /// </summary>
    private static bool IsRecord(CollectObj item) => item.Record.type == ItemKind.MusicRecord;

    /// <summary>
    /// Index 1 needs at least two entries in the list. PutRecordsIn provides four, and Jukebox has
    /// to come first in the route.
    /// </summary>
    private static Step PlaySecondRecord =>
        Step.Call(() => Registry.RewardWindows.uiMp3ItemList[1].clickOkBtn());

    private static void PutRecordsIn(PlayerObj player)
    {
        // Clears the records the account came with, so that the second place in the list doesn't
        // depend on them.
        player.Bag.Items.RemoveAll(IsRecord);
        foreach (string record in (string[])["mp3_1", "mp3_3", "mp3_4", "mp3_6"])
            SaveUtil.addMp3Info(record);
    }

    private static void FindDiaries()
    {
        foreach (string diary in (string[])["101", "109", "104", "201", "207", "213"])
            SaveUtil.saveNewDiary(diary, isNoNews: true);
    }

    private static Step Missions => Step.Talk(System_Name_All.survior_quest);

    private static void FinishSomeQuests()
    {
        var quests = Registry.Player.DailyQuests;
        // Counts a whole goal at once, so that the quest of each kind is met in one call. A kind
        // that has no quest today gives null and counts 0.
        foreach (
            int kind in (int[])
                [DailyQuestKind.KillLittleBoss, DailyQuestKind.PickUpItem, DailyQuestKind.KillMonster]
        )
            quests.CountDeed(kind, quests.getQuestObjByType(kind)?.Goal ?? 0);
        // Collects one reward at most, and none if a quest is already over. The page can thus show
        // a collected quest beside others that are still ready.
        if (quests.overQuestList.Count == 0 && quests.rewardQuestList is [var first, ..])
            first.getQuestReward();
    }

    private static Step HoursLater => new(session => session.Skip(TimeSpan.FromHours(5)));

    public const int PeopleGathered = 14;

    public static void GatherPeople()
    {
        // The total has to be set before the free survivors are counted, because the count starts
        // from it.
        Registry.Account.Survivors = PeopleGathered;
        SaveUtil.SaveShelterLevelAndSurvivors();
        Registry.Account.CountFreeSurvivors();
    }

    private static void SendSomebody()
    {
        GatherPeople();
        var missions = Registry.Player.SurvivorMissions;
        // A mission that has left the offered state is enough for the pages, so a second call
        // sends nobody else.
        if (missions.Missions.Exists(mission => mission.State != SurviorQuestObj.Offered))
            return;
        // Fills the offers first, because the next line takes the offer at index 0 and would fail
        // on an empty list.
        Registry.RewardWindows.refreshSurviorQuestNow(Registry.LastServerTime, isFirstEver: true);
        missions.Offered[0].startNow(Registry.LastServerTime);
        // The survivors were counted before the mission began, so the free ones are counted again
        // now that some are away.
        Registry.Account.CountFreeSurvivors();
    }
}
