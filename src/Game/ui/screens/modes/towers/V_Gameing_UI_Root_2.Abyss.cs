namespace EmberWilds;

// The abyss: down alone, through floors that nobody has built
public partial class V_Gameing_UI_Root_2
{
    private const int NightmareShownFrom = 55,
        AbyssFloorsADay = M_goto_map_point.AbyssFloorsADay,
        AbyssAreas = M_goto_map_point.AbyssAreas;

    /// <summary>Mails what the gifts of the nightmare lacked before they were raised.</summary>
    private static readonly NightmareBackPay AbyssDifference = new(
        Mark: "send_deep2_reward_for_020",
        Tower: "无尽深渊"
    );

    public SceneObject uiDeepHole1000Main;
    public Button deepHole1000_close_btn,
        deepHoleHelpBtn;
    public Label deepHoleTitleTxt;

    /// <summary>The page of the abyss.</summary>
    public TowerSheet deepHoleSheet;

    private WindowDoor AbyssDoor => new(uiDeepHole1000Main, deepHole1000CloseBtnClick);

    private static bool IsNightmareAbyss => Registry.AbyssDifficulty != Difficulty.Normal;

    private static int AbyssGate => IsNightmareAbyss ? Consts.NightmareAbyssOpensAt : Consts.AbyssOpensAt;

    private static TowerTier AbyssTier =>
        IsNightmareAbyss
            ? new(
                Registry.Player.NextNightmareAbyssFloor,
                Registry.Account.NightmareAbyssSweepsLeft,
                Registry.Account.ClaimedNightmareAbyssMilestone
            )
            : new(
                Registry.Player.NextAbyssFloor,
                Registry.Account.AbyssSweepsLeft,
                Registry.Account.ClaimedAbyssMilestone
            );

    /// <summary>Closes it when it is open.</summary>
    public void openDeepHole1000()
    {
        if (AbyssDoor.IsOpen && Registry.Hud.IsPastWindowChange)
        {
            deepHole1000CloseBtnClick();
            return;
        }
        if (!AbyssDoor.Open())
            return;
        updateDeepHoleView(Difficulty.Normal);
        deepHoleSheet.tiers.Active = Registry.Player.curLevel >= NightmareShownFrom;
    }

    /// <summary>Closes the window of the abyss.</summary>
    public void deepHole1000CloseBtnClick(SceneObject? btn = null) => AbyssDoor.Close(btn);

    public void updateDeepHoleView(int difficulty)
    {
        Registry.AbyssDifficulty = difficulty;
        Audio_Util.Play("ui_open_achieve");
        deepHoleTitleTxt.Text = LangUtil.getStr(IsNightmareAbyss ? "无尽深渊-噩梦" : "无尽深渊");
        ShowAbyssMilestone();
        deepHoleSheet.ranking_dot.Active = !IsNightmareAbyss && Registry.Account.AbyssLikesLeft > 0;
        if (IsNightmareAbyss)
            AbyssDifference.Send(Registry.Account.ClaimedNightmareAbyssMilestone);
    }

    /// <summary>Also after a gift was taken, which leaves the rest of the page as it is.</summary>
    public void ShowAbyssMilestone()
    {
        var tier = AbyssTier;
        deepHoleSheet.Show(
            tier,
            IsNightmareAbyss,
            SpawnLevels.InAbyss(tier.NextFloor, IsNightmareAbyss),
            IsNightmareAbyss ? "当前噩梦第{0}层" : "当前第{0}层",
            IsNightmareAbyss ? "噩梦{0}层奖励" : "{0}层奖励"
        );
        // The estimate can be read on a day that is used up, too
        deepHoleSheet.sweep.Refuses = IsNightmareAbyss ? !tier.MaySweep : !tier.HasPassedAny;
        deepHoleSheet.sweep_text.Text = LangUtil.getStr(
            IsNightmareAbyss ? "快速探索"
            : tier is { HasPassedAny: true, SweepsLeft: < 1 } ? "查看奖励预估"
            : "快速探索\n（查看奖励预估）"
        );
        deepHoleSheet.ShowWayDown(ObstacleOnKey());
    }

    public void deepHole1000EnterBtnClick(SceneObject? btn)
    {
        Audio_Util.Play("ui_click");
        if (RefusalOfAbyss() is { } refusal)
            Announce.Toast(refusal, seconds: 3);
        else if (Stamina.HasOrLeadsToMore(Stamina.AbyssCost, deepHole1000CloseBtnClick))
            EnterAbyss();
    }

    public void deepHole1000RushBtnClick(SceneObject? btn)
    {
        Audio_Util.Play("ui_click");
        if (!AbyssTier.HasPassedAny)
            Announce.Toast(TowerTier.SweepLocked, seconds: 3);
        else if (IsNightmareAbyss)
            rushDeepHole1000Now();
        else
            openRushViewOver(SweepKind.Abyss);
    }

    /// <summary>Sweeps the passed floors of the abyss, in the tier whose tab is open.</summary>
    public void rushDeepHole1000Now()
    {
        ref int triesLeft = ref IsNightmareAbyss
            ? ref Registry.Account.NightmareAbyssSweepsLeft
            : ref Registry.Account.AbyssSweepsLeft;
        TowerSweep.Begin(SweepKind.Abyss, ref triesLeft, SaveUtil.saveDeepHoleInfo);
        ShowAbyssMilestone();
    }

    public void deepHoleRewardBtnClick(SceneObject? btn) =>
        Registry.Hud.OpenMilestones(IsNightmareAbyss ? MilestoneKind.AbyssNightmare : MilestoneKind.Abyss);

    public void deepHole1000RankBtnClick(SceneObject? btn)
    {
        deepHoleSheet.ranking_dot.Active = false;
        Registry.Hud.OpenRanking(IsNightmareAbyss ? ModeBoard.OfNightmareAbyss : ModeBoard.OfAbyss);
    }

    /// <summary>Null: he may go down.</summary>
    private static string? RefusalOfAbyss()
    {
        int floor = AbyssTier.NextFloor,
            openToday = AbyssFloorsADay * Registry.PlayerDay;
        if (Registry.Player.curLevel < AbyssGate)
            return LangUtil.getStr(
                IsNightmareAbyss ? "{0}级开启噩梦难度无尽深渊" : "{0}级开启无尽深渊",
                $"{AbyssGate}"
            );
        if (!IsNightmareAbyss && floor > openToday)
            return LangUtil.getStr(
                "今日开放至第{0}层，你已达到上限，明日将开放至{1}层",
                $"{openToday}",
                $"{openToday + AbyssFloorsADay}"
            );
        return floor >= Consts.EndOfAbyss ? LangUtil.getStr("暂未开放") : null;
    }

    /// <summary>Why he may not go down, in few words; null: he may.</summary>
    private static string? ObstacleOnKey() =>
        RefusalOfAbyss() == null ? null
        : Registry.Player.curLevel < AbyssGate ? LangUtil.getStr("{0}级开启", $"{AbyssGate}")
        : AbyssTier.IsAtBottom ? "已到底层"
        : LangUtil.getStr("明日再开放{0}层", $"{AbyssFloorsADay}");

    private void EnterAbyss()
    {
        Stamina.Spend(Stamina.AbyssCost);
        Audio_Util.stopAllMoveSound();
        var player = Registry.Player;
        // The chapters' difficulty; the abyss's own tier is Registry.AbyssDifficulty
        player.setCurDifficult(Difficulty.Normal);
        int area = !IsNightmareAbyss && AbyssTier.NextFloor == 1 ? 0 : Util.rndInt(0, AbyssAreas);
        Registry.AbyssAreasLeft = [.. Enumerable.Range(0, AbyssAreas).Except([area])];

        Registry.Account.FeatureTasks.CountUse(FeatureKind.Abyss);
        player.DailyQuests?.CountDeed(DailyQuestKind.EnterAbyss);
        player.ThemeDays.CountDeed(EventQuestKind.EnterAbyss);
        Registry.Account.SeasonQuests?.CountDeed(PassQuestKind.EnterAbyss);

        deepHole1000CloseBtnClick();
        Registry.Hud.goToMap(MapId.Abyss, (Player_in_area_id)area);
        if (!IsNightmareAbyss)
            MyHttpUtil.updateLog(LogKind.Abyss, "挑战无尽深渊");
    }

    private void WireAbyss()
    {
        deepHole1000_close_btn.OnClick(deepHole1000CloseBtnClick);
        deepHoleHelpBtn.OnClick(deepHoleHelpBtnClick);
        deepHoleSheet.Tabs.Bind(updateDeepHoleView);
        deepHoleSheet.enter.Object.OnClick(deepHole1000EnterBtnClick);
        deepHoleSheet.sweep.OnClick(deepHole1000RushBtnClick);
        deepHoleSheet.milestone.OnClick(deepHoleRewardBtnClick);
        deepHoleSheet.ranking.OnClick(deepHole1000RankBtnClick);
        deepHoleSheet.ShowFinds(
            $"{ItemKey.WhiteStoneBox}*1",
            $"{ItemKey.GreenStoneBox}*1",
            $"{ItemKey.BlueStoneBox}*1"
        );
    }
}
