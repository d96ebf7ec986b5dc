namespace EmberWilds;

// What was brought home: shown first, and paid when the player takes it
public partial class V_GUA_JI_UI
{
    private const int FlyingThings = 15,
        ExperienceParts = 10;
    private const string Source = "挂机奖励";

    /// <summary>Shows what he has brought home.</summary>
    public SceneObject gua_ji_reward_btn;
    public SceneObject gua_ji_reward_btn_alert_point;

    /// <summary>What he has brought home, until it is taken.</summary>
    public SceneObject uiRewardBgMain;

    /// <summary>Takes what he has brought home.</summary>
    public SceneObject uiRewardBgGetBtn;
    public SceneObject uiRewardBgCloseBtn,
        eq_fly_obj;
    public AttachedTween gua_ji_reward_btn_tween;
    public PatrolFigure gua_ji_homecomer;
    public Grid uiRewardBgGrid;

    [Count(FlyingThings)]
    public SceneObject[] other3_fly_arr,
        exp_fly_arr_1;

    /// <summary>What he has brought home.</summary>
    public List<CollectObj> rewardList = [];
    public List<UI_RushOverItem> uiRewardBgItemList = [];

    /// <summary>The haul on show pays for the time until then. What he earns while it lies there belongs to the next one.</summary>
    private DateTime _paidUntil;

    private WindowDoor HaulDoor =>
        new(uiRewardBgMain, uiRewardBgCloseBtnClick, Door.OpensOverAnother, Sound: "get_achieve");

    private RowList<UI_RushOverItem> IdleRewardRows =>
        field ??= new(Registry.Hud.rushOverItemPb, uiRewardBgGrid, uiRewardBgItemList);

    /// <summary>The gear in the haul, on the days that bring one. Chance chooses its set only when he takes it, so that looking again can't change it.</summary>
    private CollectObj? Piece =>
        rewardList.Find(reward => reward.Key is not (ItemKey.Coins or ItemKey.Experience));

    /// <summary>The player looks at what was brought home.</summary>
    public void gua_ji_reward_btn_click(SceneObject? btn)
    {
        if (SecondsAway >= IdlePay.PeriodSeconds)
            AskForTime(getGuaJiRewardSucc);
        else
            Announce.Toast("当前暂未获得收益，挂机超过30分钟再来尝试吧");
    }

    public void getGuaJiRewardSucc(DateTime now)
    {
        double away = (now - Registry.Account.IdleSince).TotalSeconds;
        if (!gua_ji_main.Active)
            return;
        if (away < IdlePay.PeriodSeconds)
        {
            Announce.Toast("当前暂未获得挂机收益，一会再来尝试吧");
            return;
        }
        updateGrow();
        _paidUntil = now;
        rewardList = [new(ItemKey.Coins, IdlePay.For(away, other3_grow))];
        if (!Registry.Player.IsAtTopLevel)
            rewardList.Add(new(ItemKey.Experience, IdlePay.For(away, exp_grow)));
        if (Registry.ServerNow >= Registry.Account.NextIdleGear)
            rewardList.Add(getCurEq().AsPromised());
        HaulDoor.Open();
        gua_ji_homecomer.ShowPlayer();
        IdleRewardRows.Fill(rewardList, (row, reward) => row.init(reward));
    }

    /// <summary>Nothing is taken, and the time goes on.</summary>
    public void uiRewardBgCloseBtnClick(SceneObject? btn = null)
    {
        if (HaulDoor.Close(btn))
            IdleRewardRows.Clear();
    }

    /// <summary>The player takes what was brought home.</summary>
    public void uiRewardBgGetBtnClick(SceneObject? btn = null)
    {
        if (!uiRewardBgMain.Active)
            return;
        uiRewardBgCloseBtnClick();
        getRewardAnim();
        var now = Registry.LastServerTime;
        SaveUtil.AllOrNothing(() =>
        {
            Registry.Account.IdleSince = _paidUntil;
            var piece = Piece;
            foreach (var reward in rewardList.Where(reward => reward != piece))
                Pay(reward);
            if (piece != null)
                PayPiece(piece, now);
            SaveUtil.SaveIdleRewardAndLikes();
        });
        updateGrow();
        updateTitle();
    }

    /// <summary>A great sum of experience may bring several levels, but each part only one.</summary>
    private static void Pay(CollectObj reward)
    {
        if (reward.Key != ItemKey.Experience)
            Registry.Player.Bag.Gain(reward, Source);
        else
            for (int i = 0; i < ExperienceParts; i++)
                Registry.Player.GainExp(reward.count / ExperienceParts, ExperienceFrom.IdleReward);
    }

    private void PayPiece(CollectObj promised, DateTime now)
    {
        var piece = new CollectObj(promised.Key, promised.count);
        Registry.Player.Bag.Gain(piece, Source);
        if (piece.Record.rarity >= Rarity.Red)
            MyHttpUtil.TellEveryone(piece, NoticeKind.ItemGained, whatHappened: "在挂机中获得了");
        Registry.Account.NextIdleGear = now.AddDays(IdlePay.DaysAfter(Registry.Account.IdleGearTaken));
        Registry.Account.IdleGearTaken++;
        updateEqReward();
    }

    /// <summary>Coins, experience and gear fly to the survivor.</summary>
    public void getRewardAnim()
    {
        const float Start = 0.01f,
            Pause = 0.08f,
            Flight = 0.6f;
        if (Piece != null)
            Fly(eq_fly_obj, seconds: 1);
        for (int i = 0; i < FlyingThings; i++)
        {
            var (coin, spark) = (other3_fly_arr[i], exp_fly_arr_1[i]);
            Timeline.Plan(Start + i * Pause, () => Fly(coin, Flight), ignoreTimeScale: true);
            Timeline.Plan(Start + i * Pause, () => Fly(spark, Flight), ignoreTimeScale: true);
        }
    }

    private void Fly(SceneObject thing, float seconds)
    {
        if (!thing.Exists)
            return;
        thing.LocalPosition = default;
        thing.Active = true;
        World
            .Tweens.Move(thing, gua_ji_player.Object.Position, seconds)
            .InRealTime()
            .Then(() => thing.Active = false);
    }
}
