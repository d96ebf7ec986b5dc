namespace EmberWilds;

// The button on the card of a daily quest, which claims the quest's reward or leads to the place where the quest is
// done
public partial class V_Gameing_UI_Root_3
{
    public Button quest_info_get_reward_btn;

    /// <summary>
    /// Returns the feature to which the button on the card leads; 0 for none. The field is named day, but daily
    /// quests use it only for this.
    /// </summary>
    private static int FeatureOf(QuestObj quest) => quest.Record.day;

    /// <summary>
    /// Shows the button on the card, which claims the reward or leads to the place where the quest is done.
    /// </summary>
    private void ShowQuestKey(QuestObj quest)
    {
        bool leads = !quest.IsReached && FeatureOf(quest) != 0;
        string? obstacle = leads ? Util.ObstacleTo(FeatureOf(quest)) : null;
        quest_info_get_reward_btn_txt.Text = obstacle ?? LangUtil.getStr(leads ? "前往完成任务" : "领取奖励");
        new QuestKey(quest_info_get_reward_btn, quest_info_has_get).Show(
            isPressable: (leads && obstacle == null) || quest.canGetReward(),
            isPaid: quest.RewardTaken != 0
        );
    }

    /// <summary>Claims the reward of the chosen quest, or leads to the place where it is done.</summary>
    public void getQuestRewardBtnClick(SceneObject? btn = null)
    {
        if (Registry.ChosenDailyQuest is not { Exists: true } row)
            return;
        var quest = row.questObj;
        if (quest.canGetReward())
        {
            quest.getQuestReward();
            Announce.Toast("领取成功", seconds: 1);
            ShowQuestKey(quest);
            row.updateInfo();
        }
        else if (!quest.IsReached && FeatureOf(quest) != 0)
        {
            questCloseBtnClick();
            Util.GoToFeatureFor(quest.Chapter, FeatureOf(quest));
        }
    }
}
