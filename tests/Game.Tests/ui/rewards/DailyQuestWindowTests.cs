/*
 * Checks the window of daily quests, where one key pays a finished quest and leads to the place of
 * an unfinished one. Each test prepares the quests through Registry.Player.DailyQuests before it
 * talks to open the window, since the order of the rows depends on them. It then acts by taps or
 * by Enter and reads coins, rows and open windows.
 */
using EmberWilds.Rehearsal;

namespace EmberWilds.Tests;

public sealed class DailyQuestWindowTests
{
    private const string Key = "quest_info_get_reward_btn";

    /// <summary>
    /// The list is read again at each use, because its order may change when a quest is finished or
    /// paid.
    /// </summary>
    private static List<UI_QuestItem> Rows => Registry.ShelterWindows.uiQuestItemList;

    [Fact]
    public void A_finished_quest_stands_first_and_is_paid_once()
    {
        using var session = new Session(new SessionSetup { Account = Account.Mid });
        var quests = Registry.Player.DailyQuests;
        var done = quests.getQuestObjByType(DailyQuestKind.KillMonster)!;
        // Counting the whole goal at once finishes the quest, which must then move to the first
        // row.
        quests.CountDeed(DailyQuestKind.KillMonster, done.Goal);
        session.Talk(System_Name_All.quest);
        session.Run(0.5f);
        Assert.Same(done, Rows[0].questObj);

        const int reward = 800;
        int coins = Purse.Held(Currency.Coins);
        session.Tap(Key);
        Assert.Equal(reward, Purse.Held(Currency.Coins) - coins);
        Registry.ShelterWindows.getQuestRewardBtnClick(); // a second tap in the same moment
        Assert.Equal(
            (reward, 1, false),
            (Purse.Held(Currency.Coins) - coins, done.RewardTaken, Registry.HasDailyQuestReward)
        );
        // The paid quest keeps its place for now, so the list doesn't jump under the player's
        // finger.
        Assert.Same(done, Rows[0].questObj);

        // The second row holds an unfinished quest. For it the same key closes this window and
        // opens the list of chapters.
        session.Tap($"UI_QuestItem[1]");
        session.Tap(Key);
        session.RunUntil(() => Registry.ShelterWindows.ChapterListWindow.Active);
        Assert.False(Registry.ShelterWindows.questMain.Active);
    }

    [Fact]
    public void Enter_takes_the_rewards_of_all_finished_quests()
    {
        using var session = new Session(new SessionSetup { Account = Account.Mid });
        var quests = Registry.Player.DailyQuests;
        quests.CountDeed(DailyQuestKind.KillMonster, count: 1000);
        quests.CountDeed(DailyQuestKind.PickUpItem, count: 1000);
        quests.CountDeed(DailyQuestKind.RescueSurvivor, count: 1000);
        // The number is kept beforehand because the list shrinks with each reward. One Enter is
        // pressed for each, with a second between them for the window to settle.
        int waiting = quests.rewardQuestList.Count;
        session.Talk(System_Name_All.quest);
        for (int i = 0; i < waiting; i++)
        {
            session.Run(1);
            session.Press(Engine.Key.Enter);
        }
        Assert.Empty(quests.rewardQuestList);
    }

    [Theory]
    [InlineData("jump_btn")]
    [InlineData(Key)]
    public void A_quest_for_a_certain_chapter_leads_to_that_chapter(string key)
    {
        using var session = new Session(new SessionSetup { Account = Account.Mid });
        var quest = Registry.Player.DailyQuests.getQuestObjByType(DailyQuestKind.ClearGivenChapter)!;
        // The chapter is fixed before the window opens, so that the test knows where both keys
        // must lead.
        quest.AskedChapter = 6;
        session.Talk(System_Name_All.quest);
        session.Run(0.5f);
        // The place of the row isn't known in advance, so it is looked up by its quest and
        // scrolled into view before the tap.
        string row = $"UI_QuestItem[{Rows.FindIndex(row => row.questObj == quest)}]";
        session.ScrollTo(row);
        session.Tap(row);
        // The jump button lies inside the row and needs its path, while the other key belongs to
        // the window and is found by its name alone.
        session.Tap(key == Key ? Key : $"{row}/{key}");
        session.RunUntil(() => Registry.ShelterWindows.ChapterListWindow.Active);
        session.Run(1);
        Assert.Equal(6, Registry.ChosenChapter!.Chapter.chapter_id);
        // It isn't enough that chapter 6 is chosen: the list must also have scrolled to it.
        Assert.False(Reach.IsScrolledAway(Registry.ChosenChapter.Object));
        session.Press(Engine.Key.Enter);
        session.Run(1);
        Assert.True(Registry.ShelterWindows.ChapterListWindow.Active, "one Enter too many costs no stamina");
    }
}
