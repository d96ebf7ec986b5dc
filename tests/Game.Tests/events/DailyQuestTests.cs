/*
 * Checks how daily quests count deeds, pay, survive a restart and begin anew on the next day.
 * Deeds enter through CountDeed with a kind, a count and sometimes a parameter such as a chapter.
 * A quest that reaches its goal moves into the list of rewards and in turn counts as a deed for
 * the quests about finishing quests. Restart shows what was saved, and NewDay what is reset.
 */
namespace EmberWilds.Tests;

public class DailyQuestTests : EventGame
{
    private const int Chapter = DailyQuestKind.ClearGivenChapter,
        Monsters = DailyQuestKind.KillMonster;

    private QuestListObj Quests => Player.DailyQuests;

    /// <summary>
    /// Find returns the first quest of the kind, so a second one of the same kind can't be reached
    /// this way. A kind that isn't on today's list gives null, and the test then fails on its first
    /// use.
    /// </summary>
    private QuestObj Quest(int type) => Quests.allQuestList.Find(q => q.Record.type == type)!;

    public DailyQuestTests() => Player.OwnsShelter = true;

    [Fact]
    public void A_daily_quest_pays_once_and_begins_anew_the_next_day()
    {
        var quest = Quest(Monsters);
        // One deed short of the goal, so that the single deed below is the one that tips it over.
        Quests.CountDeed(Monsters, quest.Goal - 1);
        Assert.False(quest.canGetReward());
        Assert.False(Registry.HasDailyQuestReward);
        Quests.CountDeed(Monsters);
        Assert.Equal([quest], Quests.rewardQuestList);
        // Finishing the quest has itself counted once for both quests about finishing quests.
        // Neither is in the list of rewards yet, so one finished quest doesn't meet their goals.
        Assert.Equal(
            (1, 1),
            (
                Quest(DailyQuestKind.FinishQuests).curProgress,
                Quest(DailyQuestKind.FinishMoreQuests).curProgress
            )
        );

        int coins = Held(ItemKey.Coins);
        // The second call must pay nothing, since the coins below are compared with a single
        // reward.
        quest.getQuestReward();
        quest.getQuestReward();
        Assert.Equal(coins + EventRewards.Read(quest.Record.reward_1_str)!.count, Held(ItemKey.Coins));
        Restart();
        Assert.Equal(1, Quest(Monsters).RewardTaken);
        NewDay();
        Assert.Equal(
            (0, 0, false),
            (Quest(Monsters).curProgress, Quest(Monsters).RewardTaken, Registry.HasDailyQuestReward)
        );
    }

    [Fact]
    public void A_rescue_counts_once()
    {
        const int rescuesSomebody = 1;
        var story = GdeRootUtil.StoryRoot.Values.First(story => story.type == rescuesSomebody);
        // The ending takes the number of the story, which is what follows "story" in the key:
        // "story12" gives 12.
        new StoryEnding(int.Parse(story.Key["story".Length..]), partner: null, isCancel: false).Play(story);
        Assert.Equal(1, Quest(DailyQuestKind.RescueSurvivor).curProgress);
    }

    [Fact]
    public void Only_the_chapter_of_the_day_counts()
    {
        // The chapter is drawn from those that the player has reached, so five must be open before
        // all five can turn up.
        while (Player.Reached.Chapter < 5)
            Player.OpenNextChapter(upTo: 5);
        var drawn = new HashSet<int>();
        // If each of the five chapters is equally likely, sixty draws miss one of them about once
        // in 130,000 runs. Far fewer days would make the test fail now and then.
        for (int day = 0; day < 60; day++)
        {
            NewDay();
            drawn.Add(Quest(Chapter).AskedChapter);
        }
        Assert.Equal([1, 2, 3, 4, 5], drawn.Order());

        var quest = Quest(Chapter);
        // A clear of the chapter after the one asked for must not count, even though it is further
        // on.
        Quests.CountDeed(Chapter, count: 1, quest.AskedChapter + 1);
        Assert.Equal((false, 0), (quest.IsReached, quest.curProgress));
        Quests.CountDeed(Chapter, count: 1, quest.AskedChapter);
        Assert.Equal((true, 1), (quest.IsReached, quest.curProgress));
        int chapter = quest.AskedChapter;
        Restart();
        Assert.Equal((true, chapter), (Quest(Chapter).IsReached, Quest(Chapter).AskedChapter));
    }

    [Fact]
    public void Of_two_daily_quests_of_one_kind_the_second_starts_after_the_first()
    {
        const int ownKind = 77;
        QuestObj Own() =>
            new(
                new GDEQuestRootData
                {
                    type = ownKind,
                    val_str = "2*0", /* goal * parameter */
                },
                curProgress: 0,
                rewardTaken: 0,
                askedChapter: 0
            );
        QuestObj[] two = [Own(), Own()];
        Quests.allQuestList.AddRange(two);
        // Quests put straight into the list are taken up by this call, so it has to come before
        // the deeds.
        Quests.updateShowQuestList();
        for (int i = 0; i < 3; i++)
            Quests.CountDeed(ownKind);
        // The first two deeds fill the first quest to its goal of 2, and the third goes to the
        // second quest. Had both counted together, they would be equal.
        Assert.Equal([2, 1], two.Select(q => q.curProgress));
    }
}
