/*
 * Shows one day of the current week card and lets the player claim its two rewards. init binds the
 * day's record and must run before the rest; updateInfo then redraws the marks from the account.
 * Both taps lead to clickReward, which either explains why there is nothing to claim or grants the
 * item and saves. After a claim it tells the week card window, which checks the group.
 */
namespace EmberWilds;

/// <summary>
/// A day of a week card, with one reward for the ordinary card and one for the advanced card.
/// </summary>
public sealed class UI_WeekBonusReward : Component
{
    public WeekBonusRewardObj weekBonusRewardObj = null!;
    public Label title_day,
        reward_count_1,
        reward_count_2;
    public Image reward_rarity_1,
        reward_icon_1,
        reward_rarity_2,
        reward_icon_2;
    public SceneObject title_light;

    /// <summary>The marks on the rewards: 1 belongs to the ordinary card, 2 to the advanced one.</summary>
    public SceneObject has_get_1,
        has_get_2,
        alert_point_1,
        alert_point_2,
        reward_light_1,
        reward_light_2;

    /// <summary>
    /// Looked up at each use, so it follows the current week; there must be one whenever a day is
    /// drawn or tapped.
    /// </summary>
    private static OneWeekBonus Week => Registry.Account.WeekCards.curOneWeekBonus!;
    /// <summary>
    /// With curDay 3, days 1 to 3 are reached, and missed days can still be claimed.
    /// </summary>
    private bool IsReached => Week.curDay >= weekBonusRewardObj.Record.day;

    public void init(WeekBonusRewardObj weekBonusRewardObj)
    {
        this.weekBonusRewardObj = weekBonusRewardObj;
        reward_icon_1.OnClick(reward_1_click);
        reward_icon_2.OnClick(reward_2_click);
        ItemSlot.Show(reward_rarity_1, reward_icon_1, reward_count_1, weekBonusRewardObj.item1!);
        ItemSlot.Show(reward_rarity_2, reward_icon_2, reward_count_2, weekBonusRewardObj.item2!);
        title_day.Text = LangUtil.getStr("第{0}天", $"{weekBonusRewardObj.Record.day}");
        // Comes last, since it reads the record and the state of the cards to set marks on the
        // rewards just drawn.
        updateInfo();
    }

    public void updateInfo()
    {
        title_light.Active = IsReached;
        // The two rewards are independent: each has its own taken mark and depends on its own
        // card.
        Show(weekBonusRewardObj.OrdinaryTaken, Week.OrdinaryCard, has_get_1, reward_light_1, alert_point_1);
        Show(weekBonusRewardObj.AdvancedTaken, Week.AdvancedCard, has_get_2, reward_light_2, alert_point_2);
    }

    public void reward_1_click(SceneObject? btn = null) =>
        clickReward(card: 0, weekBonusRewardObj.item1!, weekBonusRewardObj.OrdinaryTaken);

    public void reward_2_click(SceneObject? btn) =>
        clickReward(card: 1, weekBonusRewardObj.item2!, weekBonusRewardObj.AdvancedTaken);

    /// <param name="card">0 for the ordinary card, 1 for the advanced one.</param>
    public void clickReward(int card, CollectObj item, int claimed)
    {
        bool isAdvanced = card == 1;
        // The order of the checks picks the answer: a taken reward says so, a future day gives a
        // preview even without the card, and only a day already reached asks the player to buy the
        // card.
        if (claimed == 1)
            Announce.Toast("该奖励已领取", seconds: 1);
        else if (!IsReached)
            ItemSlot.Preview(item);
        else if ((isAdvanced ? Week.AdvancedCard : Week.OrdinaryCard) != Noted.Yes)
            Announce.Toast(isAdvanced ? "购买高级周卡后可领取" : "购买普通周卡后可领取");
        else
        {
            // Ready can be passed outright, because the branches above have ruled out taken
            // rewards, future days and missing cards.
            Claim.MarkAndGrant(
                stateNow: ClaimState.Ready,
                () => Mark(isAdvanced),
                [item],
                sourceInServerLog: "周卡奖励领取"
            );
            weekBonusRewardObj.refreshItem(); // a new item, since the taken one is in the player's bag now
            updateInfo();
            Cheer.Flash(isAdvanced ? reward_icon_2 : reward_icon_1);
            // Comes after the mark is saved, so that the check can count this reward as taken.
            Registry.Hud.WeekCardWindow.checkOver(weekBonusRewardObj.Record.group);
        }
    }

    /// <summary>
    /// Runs inside MarkAndGrant. It sets the mark of one card only, then saves, so the stored state
    /// includes the new mark.
    /// </summary>
    private void Mark(bool isAdvanced)
    {
        if (isAdvanced)
            weekBonusRewardObj.AdvancedTaken = 1;
        else
            weekBonusRewardObj.OrdinaryTaken = 1;
        Registry.Account.WeekCards.saveWeekBonusAbout();
    }

    private void Show(int claimed, string cardBought, SceneObject taken, SceneObject light, SceneObject dot)
    {
        taken.Active = claimed == 1;
        // A reward is due once its day is reached and it is untaken, with or without the card.
        // Whether the card is bought is passed separately, so the glow can tell the two cases
        // apart.
        RewardGlow.Show(light, dot, isDue: claimed == 0 && IsReached, isBought: cardBought == Noted.Yes);
    }
}
