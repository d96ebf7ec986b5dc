namespace EmberWilds;

// A follower's sheet: his gear and values, and the keys to his break and his rest
public partial class V_Gameing_UI_Root_3
{
    private const float FollowerLeavesSeconds = 3;

    public SceneObject follower_info_main,
        follower_break_btn,
        follower_break_btn_alert_point;
    public Button follower_info_close_btn,
        follower_sleep_btn,
        follower_info_btn;
    public Puppet follower_info_body;
    public Label follower_info_name,
        follower_info_power_txt,
        follower_break_info_txt,
        follower_break_refusal;

    [Count(8)]
    public Label[] follower_info_p_arr;
    public WornSlot follower_info_weapon;

    [Count(5)]
    public WornSlot[] follower_info_equip_arr;
    public bool is_view_follower_info;

    /// <summary>The follower whose sheet is open, or was last.</summary>
    public string curFollowerId = FollowerPosts.First;

    private static string BreakOpens => $"{Consts.FollowerBreaksOpenAt}级开启";

    private bool IsSecondInView => ShownFollower == FollowerPosts.Second;

    /// <inheritdoc cref="Wearer.LastViewedFollower"/>
    private static FollowerFightObj FollowerInView => Wearer.LastViewedFollower!;

    private WindowDoor FollowerDoor =>
        new(
            follower_info_main,
            followerInfoCloseClick,
            Door.HidesHud | Door.ClosesOnBackKey | Door.ClosesPreview
        );

    /// <summary>Opens the sheet of the first follower; one who is down is asked to come back.</summary>
    public void openFollowerInfoClick(SceneObject? btn = null) =>
        OpenFollower(FollowerPosts.First, Registry.Follower, FirstFollowerFace, SaveUtil.LoadFollowerKey());

    /// <summary>Opens the sheet of the second follower; one who is down is asked to come back.</summary>
    public void openFollowerInfoClick2(SceneObject? btn = null) =>
        OpenFollower(
            FollowerPosts.Second,
            Registry.SecondFollower,
            SecondFollowerFace,
            SaveUtil.LoadSecondFollowerKey()
        );

    /// <summary>Closes the sheet of a follower, and all that was opened from it.</summary>
    public void followerInfoCloseClick(SceneObject? btn = null)
    {
        if (!FollowerDoor.IsOpen)
            return;
        Registry.Hud.FollowerBreakWindow.f_fight_close_btn_click();
        Registry.Hud.equipListCloseClick();
        // His record can't follow a weapon that is rebuilt after he has gone
        Registry.Hud.GearUpgradeWindows.eq_make_close_btn_click();
        // Left open, his card and details would act on the player
        Registry.Hud.closeItemInfo();
        Registry.Hud.closePlayerInfoClick();
        followerTalentInfoCloseBtnClick();
        FollowerDoor.Close(btn);
        IsFollowerSheetOpen = false;
    }

    /// <summary>He is out: there is nobody to dress or to teach any more.</summary>
    public void CloseSheetOf(FollowerFightObj follower)
    {
        if (Wearer.Follower == follower)
            followerInfoCloseClick();
    }

    /// <summary>Fills the open sheet of a follower anew.</summary>
    public void updateFollowerInfo()
    {
        if (!FollowerDoor.IsOpen || Wearer.LastViewedFollower is not { } follower)
            return;
        int step = FollowerBreak.Of(IsSecondInView).curLevel;
        Doll.ShowFollower(follower_info_body, follower);
        follower_info_power_txt.Text = $"[i]战力: {follower.basePower}[/i]";
        follower_info_name.Text =
            "追随者 " + LangUtil.getFollowerFightName(follower.Who) + (step < 1 ? "" : $"+{step}");
        follower_info_name.Tint = Util.getColorByEqBreakStep(step);
        follower_break_info_txt.Text =
            step < 1
                ? ""
                : $"主角继承该追随者{FollowerBreak.FirstTrait(step, IsSecondInView)}，{FollowerBreak.SecondTrait(step)}";
        foreach (var (label, value) in follower_info_p_arr.Zip(FollowerValues(follower)))
            label.Text = LangUtil.getStr(value.Name) + value.Amount;
        ShowWorn(follower_info_weapon, follower.InHand?.Item);
        foreach (var (slot, worn) in follower_info_equip_arr.Zip(follower.Gear.Slots))
            ShowWorn(slot, worn?.Item);

        static void ShowWorn(WornSlot slot, CollectObj? item)
        {
            if (item == null)
                slot.Empty();
            else
                slot.Show(item);
        }
    }

    public void followerInfoEqClick(int slot)
    {
        if (FollowerInView.Gear.Slots[slot] is { } worn)
            Registry.Hud.showItemInfo(worn.Item);
        else
            Registry.Hud.openEquipListClick();
    }

    public void followerInfoWpClick(SceneObject? btn)
    {
        if (FollowerInView.InHand?.Item is { } weapon)
            Registry.Hud.showItemInfo(weapon);
    }

    public void follower_info_btn_click(SceneObject? btn) => Registry.Hud.openPlayerInfoClick(btn);

    public void follower_break_btn_click(SceneObject? btn)
    {
        if (Registry.Player.curLevel < Consts.FollowerBreaksOpenAt)
        {
            Announce.Toast(BreakOpens);
            return;
        }
        Registry.Hud.FollowerBreakWindow.openBreakMain(IsSecondInView);
        follower_break_btn_alert_point.Active = false;
    }

    public void follower_sleep_btn_click(SceneObject? btn)
    {
        if (Registry.Hud.playerInfoMain.Active)
            return;
        bool isAnyEnemyLeft = !Util.IsAreaCleared();
        if (isAnyEnemyLeft)
        {
            Announce.Toast("需要先消灭掉周围的敌人", seconds: 3);
            return;
        }
        Registry.IsFollowerGoingToRest = true; // until he has arrived, nobody else can be looked at
        var (follower, actor) = (
            FollowerInView,
            IsSecondInView ? Registry.SecondFollowerActor : Registry.FollowerActor
        );
        followerInfoCloseClick();
        follower.curHp = 0;
        SaveUtil.saveCurFollowerFightInfo(slot: IsSecondInView ? 2 : 1);
        (IsSecondInView ? SecondFollowerFace : FirstFollowerFace).ShowHealth(follower, gain: 0);
        actor?.sleepNow();
        actor?.fadeOut();
        After(FollowerLeavesSeconds, ArriveAtCamp);
        Announce.Toast("追随者已返回营地休息", seconds: 3);

        static void ArriveAtCamp()
        {
            Registry.IsFollowerGoingToRest = false;
            FollowerPosts.RefreshCamp();
        }
    }

    /// <summary>One who is out is asked to come back.</summary>
    private void OpenFollower(string post, FollowerFightObj? follower, FollowerFace face, string followerKey)
    {
        if (Registry.IsFollowerGoingToRest)
            Announce.Toast("追随者正在备战中，请稍候");
        else if (follower is not { curHp: > 0 })
            FollowerPosts.AskBack(post, followerKey);
        else if (FollowerDoor.Open())
        {
            (ShownFollower, IsFollowerSheetOpen, face.newMark.Active) = (post, true, false);
            updateFollowerInfo();
            updateFollowerTalentInfo();
            follower_break_btn.Active =
                Registry.Player.curLevel >= Consts.FollowerBreaksOpenAt - FollowerBreak.ShownEarly;
            follower_break_btn.Get<Button>().Refuses = KeyRefusals.Tell(
                Registry.Player.curLevel < Consts.FollowerBreaksOpenAt ? BreakOpens : null,
                follower_break_refusal
            );
            follower_break_btn_alert_point.Active = FollowerBreak.IsWorthADot(
                FollowerBreak.Of(IsSecondInView)
            );
        }
    }

    private static (string Name, string Amount)[] FollowerValues(FollowerFightObj follower) =>
        [
            ("等级:", $"{Registry.Player.curLevel}"),
            ("防御:", $"{follower.curDef}"),
            ("闪避:", ClacUtil.PercentOf(follower.DodgeRate)),
            ("命中:", "+" + ClacUtil.PercentOf(follower.HitRate)),
            ("攻击:", $"{follower.curAtk}"),
            ("生命:", $"{follower.maxHp}"),
            ("暴击:", ClacUtil.PercentOf(follower.curCrticalRate)),
            ("暴击伤害:", ClacUtil.PercentOf(follower.curCrticalDamageRate)),
        ];

    private void WireFollower()
    {
        FirstFollowerFace.Object.OnClick(openFollowerInfoClick);
        SecondFollowerFace.Object.OnClick(openFollowerInfoClick2);
        follower_info_close_btn.OnClick(followerInfoCloseClick);
        follower_info_weapon.Object.OnClick(followerInfoWpClick);
        foreach (var (idx, slot) in follower_info_equip_arr.Index())
            slot.Object.OnClick(_ => followerInfoEqClick(idx));
        follower_sleep_btn.OnClick(follower_sleep_btn_click);
        follower_sleep_btn.RefusesByCaption(
            () => Util.IsAreaCleared() ? null : "敌人还在附近",
            caption: "回营地休息"
        );
        follower_break_btn.OnClick(follower_break_btn_click);
        follower_info_btn.OnClick(follower_info_btn_click);
        followerTalentInfoCloseBtn.OnClick(followerTalentInfoCloseBtnClick);
        followerTalentInfoUseBtn.OnClick(followerTalentInfoUseBtnClick);
    }
}
