using System.Globalization;

namespace EmberWilds;

public partial class QuestObj : TrackedQuest<GDEQuestRootData>
{
    public string data_key;

    /// <summary>The chapter that a quest of <see cref="DailyQuestKind.ClearGivenChapter"/> asks for, drawn once a day.</summary>
    public int paramVal;

    /// <inheritdoc cref="paramVal"/>
    public ref int AskedChapter => ref paramVal;

    /// <summary>The chapter that the quest asks for; 0 if it asks for none.</summary>
    public int Chapter => Math.Abs(AskedChapter);

    public int value1;

    public ref int Goal => ref value1;

    public QuestObj(GDEQuestRootData row, int curProgress, int rewardTaken, int askedChapter)
        : base(row.DeepClone(), curProgress, rewardTaken)
    {
        data_key = row.Key;
        Goal = new SavedRecord(data_key, row.val_str, separator: '*').Int(0);
        this.AskedChapter =
            askedChapter == 0 && row.type == DailyQuestKind.ClearGivenChapter ? DrawChapter() : askedChapter;
        Record.name = LangUtil.getStr(row.name, Goal.ToString(CultureInfo.InvariantCulture));
        EndIfDone();
    }

    /// <summary>Draws the chapter that the quest asks for.</summary>
    private static int DrawChapter()
    {
        var reached = Registry.Player.Reached;
        int last = Util.ChaptersOn(
            reached.Difficulty == Difficulty.Hard ? Difficulty.Normal : reached.Difficulty
        );
        if (reached.Difficulty == Difficulty.Normal)
            last = Math.Min(last, reached.Chapter);
        return Util.rndInt(1, last + 1);
    }

    /// <param name="chapter">The chapter that was passed; 0 for any other deed.</param>
    public bool checkHasOver(int chapter = 0)
    {
        if (chapter == 0 || Record.type != DailyQuestKind.ClearGivenChapter)
            return EndIfReached(Goal);
        if (chapter == this.AskedChapter)
            IsReached = true;
        return IsReached;
    }

    /// <inheritdoc cref="checkHasOver"/>
    public bool EndIfDone(int chapter = 0) => checkHasOver(chapter);

    /// <summary>The caller must make sure that the quest is done.</summary>
    public void getQuestReward()
    {
        if (RewardTaken == 1)
            return;
        SaveUtil.AllOrNothing(Pay);
        Registry.Player.DailyQuests.updateShowQuestList();
    }

    private void Pay()
    {
        RewardTaken = 1;
        string[] rewards = [Record.reward_1_str, Record.reward_2_str, Record.reward_3_str];
        for (int i = 0; i < rewards.Length; i++)
        {
            if (EventRewards.Read(rewards[i]) is { } item)
                EventRewards.Give(item, $"任务奖励{i + 1}");
        }
        SaveUtil.saveQuestAbout();
    }
}
