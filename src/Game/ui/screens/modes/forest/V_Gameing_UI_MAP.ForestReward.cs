/*
 * Shows and hands out the reward for clearing the whole forest. ShowForestReward derives the
 * texts, the button and the tips from two facts: whether the reward is taken and whether all
 * guardians are down. A click checks both again before TakeForestReward grants the gear and
 * redraws.
 */
namespace EmberWilds;

public partial class V_Gameing_UI_MAP
{
    public SceneObject forstPrize,
        forstLastRewardBtnTip;

    public Button forstLastRewardBtn;
    public Label forstTitleTipLabel,
        forstLastRewardBtnTxt;

    private void ShowForestReward()
    {
        bool isTaken = Registry.Account.IsForestRewardTaken;
        forstTitleTipLabel.Text = LangUtil.getStr(
            isTaken
                ? "[A3FFFF]伐木场明日重置[-]"
                : "[A3FFFF]每日开启一关，全部通关完成领取[-][FF3333]红色品质装备[-][A3FFFF]并重置[-]"
        );
        forstLastRewardBtnTxt.Text = LangUtil.getStr(isTaken ? "已领取" : "红色装备x1");
        forstLastRewardBtn.Refuses = isTaken || !checkForstHasOver();
        forstLastRewardBtnTip.Active = forstPrize.Active = !isTaken && checkForstHasOver();
    }

    /// <summary>
    /// Health is a share, so 0 or less means beaten; one guardian at 0.01 is enough to hold the
    /// reward back.
    /// </summary>
    public bool checkForstHasOver() =>
        Array.TrueForAll(Registry.Account.ForestBossHealth, health => health <= 0);

    public void forstLastRewardBtnClick(SceneObject? button)
    {
        if (!checkForstHasOver())
            Announce.Toast("全部通关后可领取");
        else if (Registry.Account.IsForestRewardTaken)
            Announce.Toast("已领取");
        else
            TakeForestReward();
    }

    private void TakeForestReward()
    {
        // A gear key already noted in the account takes precedence; a red piece is rolled when
        // none is noted.
        string key =
            Registry.Account.ForestRewardGear == Noted.None
                ? DropUtil.dropOneEquip(Rarity.Red)
                : Registry.Account.ForestRewardGear;
        var reward = new CollectObj(key, count: 1).RenewedIfOutgrown();
        Claim.MarkAndGrant(
            stateNow: ClaimState.Ready,
            () =>
            {
                // Set before SaveForest, so that the saved state already says taken.
                Registry.Account.IsForestRewardTaken = true;
                SaveUtil.SaveForest();
            },
            [reward],
            sourceInServerLog: "伐木场奖励"
        );
        // Checks the rarity of the reward itself, because a key noted in the account isn't known
        // here to be red.
        if (reward.Record.rarity >= Rarity.Red)
            MyHttpUtil.TellEveryone(reward, NoticeKind.ItemGained, whatHappened: "伐木场中领取第7日奖励");
        ShowForestReward();
    }
}
