/*
 * Works out and shows the haul for the time away. A tap on the reward button asks for the time,
 * and getGuaJiRewardSucc receives it, builds rewardList and opens the window with a row for each
 * reward. Closing the window clears the rows.
 */
namespace EmberWilds;

public partial class V_GUA_JI_UI
{
    public SceneObject gua_ji_reward_btn;
    public SceneObject gua_ji_reward_btn_alert_point;
    public SceneObject uiRewardBgMain;
    public SceneObject uiRewardBgGetBtn;
    public SceneObject uiRewardBgCloseBtn,
        eq_fly_obj;
    public AttachedTween gua_ji_reward_btn_tween;
    public PatrolFigure gua_ji_homecomer;
    public Grid uiRewardBgGrid;

    public List<CollectObj> rewardList = [];
    public List<UI_RushOverItem> uiRewardBgItemList = [];

    /// <summary>The time up to which the shown items are paid.</summary>
    private DateTime _paidUntil;

    private WindowDoor HaulDoor =>
        new(uiRewardBgMain, uiRewardBgCloseBtnClick, Door.OpensOverAnother, Sound: "get_achieve");

    private RowList<UI_RushOverItem> IdleRewardRows =>
        field ??= new(Registry.Hud.rushOverItemPb, uiRewardBgGrid, uiRewardBgItemList);

    public void gua_ji_reward_btn_click(SceneObject? btn)
    {
        // This check spares a request that can't succeed yet; getGuaJiRewardSucc checks again with
        // the time it is given.
        if (SecondsAway >= IdlePay.PeriodSeconds)
            AskForTime(getGuaJiRewardSucc);
        else
            Announce.Toast("当前暂未获得收益，挂机超过30分钟再来尝试吧");
    }

    public void getGuaJiRewardSucc(DateTime now)
    {
        double away = (now - Registry.Account.IdleSince).TotalSeconds;
        // The player may have closed the patrol window before the answer came; then nothing is
        // opened or changed.
        if (!gua_ji_main.Active)
            return;
        if (away < IdlePay.PeriodSeconds)
        {
            Announce.Toast("当前暂未获得挂机收益，一会再来尝试吧");
            return;
        }
        // Must run before the list is built, because it sets other3_grow and exp_grow for the
        // current level and followers.
        updateGrow();
        _paidUntil = now;
        rewardList = [new(ItemKey.Coins, IdlePay.For(away, other3_grow))];
        if (!Registry.Player.IsAtTopLevel)
            rewardList.Add(new(ItemKey.Experience, IdlePay.For(away, exp_grow)));
        // Gear has a due time of its own, so a haul can come with or without it, however long the
        // player was away.
        if (Registry.ServerNow >= Registry.Account.NextIdleGear)
            rewardList.Add(getCurEq().AsPromised());
        HaulDoor.Open();
        gua_ji_homecomer.ShowPlayer();
        IdleRewardRows.Fill(rewardList, (row, reward) => row.init(reward));
    }

    public void uiRewardBgCloseBtnClick(SceneObject? btn = null)
    {
        if (HaulDoor.Close(btn))
            IdleRewardRows.Clear();
    }
}
