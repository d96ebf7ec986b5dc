/*
 * Gives the base class what is particular to the vending machine: its names and mail texts, its
 * saved id and score, its server requests and its window. The members only pass calls on and hold
 * no state besides Names.
 */
namespace EmberWilds;

public partial class AutoSellActivityObj
{
    protected override ServerEventNames Names { get; } =
        new(
            Name: "贩卖机",
            IdWhenMissing: "",
            KeyOfRestoredId: "download_succ_autosell",
            EntryOfRestoredId: "autosellId",
            LeastRestoredScore: 1,
            RewardList: "rank",
            Ranking: "lottery_rank_",
            MailTitle: "[72EEFF]贩卖机排名结算！[-]",
            NameInLetter: "上期贩卖机活动",
            MailKind: EventRankType.VendingMachine,
            Toast: "贩卖机排名奖励已发送至邮箱"
        );

    protected override string SavedId
    {
        get => SaveUtil.loadAutoSellIdInfo();
        set => SaveUtil.saveAutoSellIdInfo(value);
    }
    /// <summary>
    /// The whole text is the score, with no fields to split off; BuildLists reads the same text.
    /// </summary>
    protected override string SavedScore => SaveUtil.loadAutoSellScore();

    protected override void ForgetSave() => SaveUtil.clearAutoSellActivityData();

    protected override void UploadScore(int score) =>
        MyHttpUtil.updateAutoSellScoreForRank(score, resultCallback: null);

    protected override void AskForRewards(string id, string nextEventJson) =>
        MyHttpUtil.getAutoSellRankReward(id, nextEventJson);

    /// <summary>
    /// Does nothing while there is no window.
    /// </summary>
    protected override void ShowButton() => Registry.VendingMachineWindow?.openEnterBtn();

    protected override void UpdatePanel(int page) => Registry.VendingMachineWindow?.updatePanel(page);
}
