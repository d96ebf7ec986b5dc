namespace EmberWilds;

/// <summary>A row with a quest of an event whose days are counted from the server's opening.</summary>
public abstract class ServerDayQuestRow : QuestRow
{
    public Label progress_txt;

    /// <summary>Shown while the player can work on the quest.</summary>
    public SceneObject doingTip;

    /// <summary>The pictures that show the quest's progress: the more is done, the more of them are lit.</summary>
    [Count(8)]
    public Image[] steps;

    protected abstract ServerDayQuest Quest { get; }
    protected override ClaimState State => Claim.StateOf(Quest.IsReached, isClaimed: Quest.RewardTaken == 1);
    protected override int Feature => Quest.Record.jump_type;

    private string? Wait =>
        WhyKeyRefuses
        ?? (
            State == ClaimState.Unearned && Quest.Record.type == EventQuestKind.Headquarters
                ? Headquarters.OpensAt
                : null
        );

    protected void ShowQuest()
    {
        var quest = Quest;
        ShowKey();
        doingTip.Active = State == ClaimState.Unearned && Wait == null;
        // The quest about red body tools counts no steps: it is fulfilled all at once, or not at all
        int goal = quest.Record.type == EventQuestKind.WearRedToolsWithBreaks ? 1 : quest.Goal;
        progress_txt.Text = $"{Math.Min(quest.curProgress, goal)}/{goal}  {Wait}".TrimEnd();
        Tally.ShowSteps(steps, quest.curProgress, goal);
        quest_info_txt.Text = "完成条件: " + quest.Record.desc;
    }
}
