/*
 * Shows one quest of the theme and gives its rewards, on top of the shared quest row. init stores
 * the quest and its two reward strings, and updateInfo draws them; the base class reaches the same
 * quest through Quest. TakeReward claims through MarkAndGrant and then redraws the row and the red
 * dots, while GoThere leaves for the feature that the quest names.
 */
namespace EmberWilds;

/// <summary>A quest of the day's theme, with up to two rewards.</summary>
public sealed class UI_Two_Day_Quest_Item : ServerDayQuestRow
{
    private const int Rewards = 2;

    private static readonly Colour Easy = Colour.Parse("9AFFFF"),
        Middling = Colour.Parse("B6FF9A"),
        Hard = Colour.Parse("B29AFF");

    public TwoDayQuestObj twoDayQuestObj = null!;

    [Count(Rewards)]
    public Image[] reward_rarity_arr,
        reward_icon_arr;

    [Count(Rewards)]
    public Label[] reward_count_arr;
    public string item_1 = "",
        item_2 = "";

    protected override ServerDayQuest Quest => twoDayQuestObj;

    public void init(TwoDayQuestObj quest)
    {
        twoDayQuestObj = quest;
        (item_1, item_2) = (quest.Record.reward_1_str, quest.Record.reward_2_str);
        updateInfo();
    }

    public void updateInfo()
    {
        Registry.Hud.ThemeDaysWindow.DrawStepsInTheme(steps);
        ShowQuest();
        quest_name_txt.Text = twoDayQuestObj.Record.name;
        // Only 1 and 2 have colours of their own. Any other value, 0 included, gets the colour for
        // hard quests.
        quest_name_txt.Tint = twoDayQuestObj.Record.rariry switch
        {
            1 => Easy,
            2 => Middling,
            _ => Hard,
        };
        new RewardSlots(reward_rarity_arr, reward_icon_arr, reward_count_arr).Show(item_1, item_2);
    }

    protected override void TakeReward()
    {
        if (
            !Claim.MarkAndGrant(
                State,
                MarkClaimed,
                RewardSlots.Read(item_1, item_2),
                sourceInServerLog: "主题活动任务"
            )
        )
            return;
        updateInfo();
        Announce.Toast("领取成功", seconds: 3);
        Registry.Player.ThemeDays.RefreshMarks();
    }

    protected override void GoThere()
    {
        // The theme window is closed before the jump, so that it does not stay open over the
        // feature.
        Registry.Hud.ThemeDaysWindow.twoDayMainCloseBtnClick();
        Util.GoToFeature(twoDayQuestObj.Record.jump_type);
    }

    private void MarkClaimed()
    {
        // The mark is set before both saves run, so neither of them starts with the quest still
        // unclaimed.
        twoDayQuestObj.RewardTaken = 1;
        SaveUtil.saveTwoDayQuestAbout();
        SaveUtil.SaveLaterThemeQuests();
    }
}
