/*
 * A quest of the day's theme, which ends once its goal is reached and marks the window's button if
 * the reward is still waiting.
 */
namespace EmberWilds;

public partial class TwoDayQuestObj : ServerDayQuest
{
    public TwoDayQuestObj(GDEQuestRootData row, int curProgress, int rewardTaken)
        : base(row, curProgress, rewardTaken)
    {
        // Saved progress may already meet the goal, so the state is worked out again on loading.
        // With no progress the check is left out.
        if (curProgress > 0)
            EndIfDone();
    }

    public bool checkHasOver()
    {
        if (EndIfReached(Goal) && RewardTaken == 0)
            checkShowPoint();
        return IsReached;
    }

    public bool EndIfDone() => checkHasOver();

    public void checkShowPoint() => Registry.Hud?.ThemeDaysWindow?.MarkButton();
}
