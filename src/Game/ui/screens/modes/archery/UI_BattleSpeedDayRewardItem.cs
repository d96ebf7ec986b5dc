/*
 * Draws one day's gift and lets the player claim it. The init method stores the gift and the day,
 * fills in the texts and pictures, and leaves the button and the marks to Show. A click asks
 * ArcheryWeek for the state again and redraws the row only if Claim.MarkAndGrant succeeds. Since
 * rewardItem starts as null, init must run before a click.
 */
namespace EmberWilds;

/// <summary>The row of a day in the archery challenge's strip of gifts.</summary>
public sealed class UI_BattleSpeedDayRewardItem : Component
{
    public CollectObj rewardItem = null!;
    public Label itemNameTxt,
        roleTxt,
        countLbl,
        day_txt;
    public SceneObject hasGetTxt,
        waiting_card,
        alertPoint;
    public Button claimBtn;
    public Image itemIconSp,
        itemRaritySp;

    private int _day;

    public void init(CollectObj rewardItem, int day, int curDay, ClaimState state)
    {
        this.rewardItem = rewardItem;
        _day = day;
        // With curDay 3, only day 4 gets the text about tomorrow; the other rows are blanked, as a
        // row may be filled again.
        day_txt.Text = day == curDay + 1 ? LangUtil.getStr("明日可领取") : "";
        roleTxt.Text = LangUtil.getStr("第{0}日达到15层可领取", $"{day}");
        ItemSlot.Show(itemRaritySp, itemIconSp, countLbl, this.rewardItem);
        ItemSlot.Write(
            itemNameTxt,
            $"{this.rewardItem.ShownName} x{this.rewardItem.count}",
            this.rewardItem.Record.rarity
        );
        Show(state);
    }

    /// <summary>
    /// Claims the gift of a day. Midnight may have passed since the list was opened, so the state is read anew.
    /// </summary>
    public void rewardClaimBtnClick(SceneObject? btn)
    {
        var state = ArcheryWeek.StateOf(_day);
        if (state == ClaimState.Unearned)
            Announce.Toast("今日弓箭挑战未达到15层，无法领取");
        if (
            !Claim.MarkAndGrant(
                state,
                ArcheryWeek.MarkToday,
                [rewardItem],
                sourceInServerLog: "弓箭挑战每日奖励"
            )
        )
            return;
        Show(ClaimState.Claimed);
        Registry.RewardWindows.update_speed_battle_reward_alert_point();
    }

    protected override void Awake() => claimBtn.OnClick(rewardClaimBtnClick);

    private void Show(ClaimState state)
    {
        // An unearned gift keeps its button usable but refusing, so that a click can still explain
        // what is missing. A locked one can't be used.
        claimBtn.Object.Active = state != ClaimState.Claimed;
        claimBtn.Usable = state != ClaimState.Locked;
        claimBtn.Refuses = state == ClaimState.Unearned;
        hasGetTxt.Active = state == ClaimState.Claimed;
        waiting_card.Active = alertPoint.Active = state == ClaimState.Ready;
    }
}
