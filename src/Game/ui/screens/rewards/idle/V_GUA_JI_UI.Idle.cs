namespace EmberWilds;

// How long the survivor has been out, what he earns, and the piece of gear that he will find next
public partial class V_GUA_JI_UI
{
    private const int FollowerKinds = 3,
        Sacks = 6;
    private static readonly Colour Joined = new(251 / 255f, 1, 0),
        NotJoined = new(0.5f, 0.5f, 0.5f);

    /// <summary>The server's clock is awaited, so a second tap asks for nothing.</summary>
    private bool _awaitsTime;

    /// <summary>The window that shows the survivor on patrol.</summary>
    public SceneObject gua_ji_main;
    public SceneObject gua_ji_close_btn;
    public Label gua_ji_title_txt,
        gua_ji_grow_txt_1,
        gua_ji_grow_txt_2,
        // Shows his level, as gua_ji_f_power_arr does those of the followers
        gua_ji_player_power_1;

    [Count(FollowerKinds)]
    public SceneObject[] gua_ji_f_arr;

    /// <summary>The followers on patrol; shadows of those who haven't joined.</summary>
    [Count(FollowerKinds)]
    public Puppet[] gua_ji_f_figure_arr;

    [Count(FollowerKinds)]
    public Label[] gua_ji_f_power_arr;

    /// <summary>The one who comes with the season's points.</summary>
    public SceneObject gua_ji_f_girl;

    /// <summary>One more lies there every four hours.</summary>
    [Count(Sacks)]
    public SceneObject[] gua_ji_sack_arr;

    /// <summary>The piece of gear that he will find next.</summary>
    public Image gua_ji_eq_icon;
    public Image gua_ji_eq_fly_icon,
        gua_ji_eq_rarity;
    public Label gua_ji_eq_title_txt,
        gua_ji_eq_time_txt;

    /// <summary>Coins earned in each <see cref="IdlePay.PeriodMinutes"/>.</summary>
    public int other3_grow;

    /// <summary>Experience earned in each <see cref="IdlePay.PeriodMinutes"/>.</summary>
    public int exp_grow;

    /// <summary>Seconds until the window's clocks move on.</summary>
    public float checkBattleShowTip;

    private WindowDoor IdleDoor =>
        new(
            gua_ji_main,
            guaJiCloseBtnClick,
            Door.OnlyWhenNoneIsOpen | Door.HidesHud | Door.ClosesOnBackKey | Door.ClosesPreview,
            Sound: "ui_open_achieve"
        );

    /// <summary>Since he last brought something home.</summary>
    private static double SecondsAway => (Registry.ServerNow - Registry.Account.IdleSince).TotalSeconds;

    /// <summary>Opens the idle reward, once the server has told the time.</summary>
    public void OpenIdleReward() => readyOpenGuaJi();

    public void readyOpenGuaJi() => AskForTime(OnSameMap.Call<DateTime>(_ => openGuaJiReadySucc()));

    /// <summary>Asks the server for its time, unless that is under way.</summary>
    private void AskForTime(Action<DateTime> heard)
    {
        if (_awaitsTime)
            return;
        _awaitsTime = true;
        Registry.Hud.showUiLoadingAnim();
        MyHttpUtil.getServerTime(
            reply =>
            {
                _awaitsTime = false;
                heard(reply.Time);
            },
            _ =>
            {
                _awaitsTime = false;
                ErrorLine.NoConnection();
            }
        );
    }

    /// <summary>For scripts: opens the window, or closes it.</summary>
    public void openGuaJi()
    {
        if (!Registry.Hud.IsPastWindowChange)
            return;
        if (gua_ji_main.Active)
            guaJiCloseBtnClick();
        else if (!Registry.Hud.IsAsideForWindow)
            OpenIdleReward();
    }

    public void openGuaJiReadySucc()
    {
        if (!IdleDoor.Open())
            return;
        // the hits of the player and of his follower on the infected before them
        (checkBattleShowTip, pAtkMonsterCount, fAtkMonsterCount) = (0, 0, 0);
        ErrorLine.Clear();
        Registry.Hud.btnGuaJiAlertPoint.Active = false;
        updateGrow();
        updateEqReward();
        TellOfAbsence();
    }

    public void guaJiCloseBtnClick(SceneObject? btn = null)
    {
        if (IdleDoor.Close(btn))
            uiRewardBgCloseBtnClick();
    }

    /// <summary>Moves the clocks of the patrol on, and goes on with its log.</summary>
    private void TickIdle()
    {
        if (!gua_ji_main.Active || (checkBattleShowTip -= Clock.RealDelta) > 0)
            return;
        checkBattleShowTip = 1;
        updateTitle();
        updateBattle();
    }

    /// <summary>Shows how long he has been out, and whether he has brought something.</summary>
    public void updateTitle()
    {
        double away = SecondsAway;
        gua_ji_title_txt.Text = "挂机时间: " + ClacUtil.DurationText(away);
        bool isReady = away >= IdlePay.PeriodSeconds;
        gua_ji_reward_btn_alert_point.Active = isReady;
        gua_ji_reward_btn.Get<Button>().Refuses = !isReady;
        if (!isReady)
            gua_ji_reward_btn_tween.Rewind();
        else if (gua_ji_reward_btn_tween.Progress == 0)
            gua_ji_reward_btn_tween.PlayForward();
        for (int i = 0; i < Sacks; i++)
            gua_ji_sack_arr[i].Active = IdlePay.Fullness(away) * Sacks > i && isReady;
        double overdue = (Registry.ServerNow - Registry.Account.NextIdleGear).TotalSeconds;
        gua_ji_eq_time_txt.Text = overdue >= 0 ? "当前可领取" : ClacUtil.DurationText(overdue) + "后可领";
    }

    /// <summary>Shows who is out there, and what they earn together.</summary>
    public void updateGrow()
    {
        string level = LangUtil.getStr("等级: ") + Registry.Player.curLevel;
        gua_ji_player_power_1.Text = level;
        gua_ji_player.ShowPlayer();
        int followers = 0;
        foreach (var kind in Enum.GetValues<FollowerFight_All_Pb>().Take(FollowerKinds))
        {
            int slot = (int)kind;
            bool isThere = SaveUtil.HasUnlockedFollower($"{kind}");
            followers += isThere ? 1 : 0;
            gua_ji_f_arr[slot].Active = isThere || slot < FollowerKinds - 1;
            gua_ji_f_figure_arr[slot].Tint = isThere ? Colour.White : SilhouetteTint;
            gua_ji_f_power_arr[slot].Text = isThere ? level : "尚未获得";
            gua_ji_f_power_arr[slot].Tint = isThere ? Joined : NotJoined;
        }
        (other3_grow, exp_grow) = IdlePay.Rates(Registry.Player.curLevel, followers);
        gua_ji_grow_txt_1.Text = $"+{other3_grow}/{IdlePay.PeriodMinutes}分钟";
        gua_ji_grow_txt_2.Text = Registry.Player.IsAtTopLevel
            ? "已满级"
            : $"+{exp_grow}/{IdlePay.PeriodMinutes}分钟";
    }

    /// <summary>The piece of gear that he will find next.</summary>
    public CollectObj getCurEq() => new(IdlePay.Piece(Registry.Account.IdleGearTaken), count: 1);

    /// <summary>Shows the piece of gear that he will find next.</summary>
    public void updateEqReward()
    {
        var piece = getCurEq().AsPromised();
        gua_ji_eq_icon.Art = gua_ji_eq_fly_icon.Art = ItemPictures.Icon(piece);
        gua_ji_eq_rarity.Art = ItemPictures.BagFrame(piece.Record.rarity);
        ItemSlot.Write(gua_ji_eq_title_txt, "完美" + piece.ShownName, piece.Record.rarity);
    }

    public void gua_ji_eq_click(SceneObject? btn) => ItemSlot.Preview(getCurEq().AsPromised());

    public void f_girl_click(SceneObject? btn) =>
        Announce.Toast("可在[赛季兑换]中使用赛季点数兑换获得", seconds: 3);

    private void WireIdle()
    {
        gua_ji_close_btn.OnClick(guaJiCloseBtnClick);
        gua_ji_reward_btn.OnClick(gua_ji_reward_btn_click);
        uiRewardBgGetBtn.OnClick(uiRewardBgGetBtnClick);
        uiRewardBgCloseBtn.OnClick(uiRewardBgCloseBtnClick);
        gua_ji_eq_rarity.OnClick(gua_ji_eq_click);
        gua_ji_f_girl.OnClick(f_girl_click);
    }
}
