/*
 * Opens, closes and wires the sheet of one follower; both followers share the same window. A click
 * on a face leads to OpenFollower, which records whose sheet it is in curFollowerId and then fills
 * the values, the talents and the break button. The other methods learn from that field, through
 * IsSecondInView, which follower's break to use. Closing goes through followerInfoCloseClick,
 * which also shuts the windows that can be opened on top of the sheet.
 */
namespace EmberWilds;

public partial class V_Gameing_UI_Root_3
{
    public SceneObject follower_info_main,
        follower_break_btn,
        follower_break_btn_alert_point;
    public Button follower_info_close_btn,
        follower_sleep_btn,
        follower_info_btn;
    public Label follower_info_name,
        follower_info_power_txt,
        follower_break_info_txt,
        follower_break_refusal;

    /// <summary>
    /// Set by OpenFollower and cleared by followerInfoCloseClick. The sheet's own methods test
    /// FollowerDoor.IsOpen instead of this flag.
    /// </summary>
    public bool is_view_follower_info;

    public ref bool IsFollowerSheetOpen => ref is_view_follower_info;

    /// <summary>
    /// The follower whose sheet is open, or was open last: <see cref="FollowerPosts.First"/> or
    /// <see cref="FollowerPosts.Second"/>.
    /// </summary>
    public string curFollowerId = FollowerPosts.First;

    /// <inheritdoc cref="curFollowerId"/>
    public ref string ShownFollower => ref curFollowerId;

    /// <summary>
    /// Serves both as the toast and as the button's refusal, so the two wordings can't drift apart.
    /// </summary>
    private static string BreakOpens => $"{Consts.FollowerBreaksOpenAt}级开启";

    private bool IsSecondInView => ShownFollower == FollowerPosts.Second;

    /// <summary>
    /// Asserts that a follower was viewed, so use it only while the sheet is open;
    /// updateFollowerInfo does its own null check instead.
    /// </summary>
    private static FollowerFightObj FollowerInView => Wearer.LastViewedFollower!;

    private WindowDoor FollowerDoor =>
        new(
            follower_info_main,
            followerInfoCloseClick,
            Door.HidesHud | Door.ClosesOnBackKey | Door.ClosesPreview
        );

    /// <summary>Opens the first follower's sheet.</summary>
    public void openFollowerInfoClick(SceneObject? btn = null) =>
        OpenFollower(FollowerPosts.First, Registry.Follower, FirstFollowerFace, SaveUtil.LoadFollowerKey());

    public void openFollowerInfoClick2(SceneObject? btn = null) =>
        OpenFollower(
            FollowerPosts.Second,
            Registry.SecondFollower,
            SecondFollowerFace,
            SaveUtil.LoadSecondFollowerKey()
        );

    /// <summary>
    /// Closes the windows that depend on the sheet first, then the sheet, and clears the flag last.
    /// </summary>
    public void followerInfoCloseClick(SceneObject? btn = null)
    {
        // Without this guard, a call while the sheet is closed would shut the gear list, item card
        // and other windows that were opened without it.
        if (!FollowerDoor.IsOpen)
            return;
        Registry.Hud.FollowerBreakWindow.f_fight_close_btn_click();
        Registry.Hud.equipListCloseClick();
        Registry.Hud.GearUpgradeWindows.eq_make_close_btn_click();
        // If the item card and the window of values stayed open, they would act on the player instead of the follower
        Registry.Hud.closeItemInfo();
        Registry.Hud.closePlayerInfoClick();
        followerTalentInfoCloseBtnClick();
        FollowerDoor.Close(btn);
        IsFollowerSheetOpen = false;
    }

    /// <summary>
    /// Leaves the sheet alone unless Wearer.Follower is the given follower.
    /// </summary>
    public void CloseSheetOf(FollowerFightObj follower)
    {
        if (Wearer.Follower == follower)
            followerInfoCloseClick();
    }

    public void follower_info_btn_click(SceneObject? btn) => Registry.Hud.openPlayerInfoClick(btn);

    public void follower_break_btn_click(SceneObject? btn)
    {
        // The button is already visible some levels before breaks open, so the level is checked
        // again here.
        if (Registry.Player.curLevel < Consts.FollowerBreaksOpenAt)
        {
            Announce.Toast(BreakOpens);
            return;
        }
        Registry.Hud.FollowerBreakWindow.openBreakMain(IsSecondInView);
        follower_break_btn_alert_point.Active = false;
    }

    /// <summary>
    /// The tests run in order: a follower going to rest gives only a toast, and a missing one or
    /// one with no health leads to AskBack. The sheet opens only for a living follower, and nothing
    /// is filled if the door doesn't open.
    /// </summary>
    private void OpenFollower(string post, FollowerFightObj? follower, FollowerFace face, string followerKey)
    {
        if (Registry.IsFollowerGoingToRest)
            Announce.Toast("追随者正在备战中，请稍候");
        else if (follower is not { curHp: > 0 })
            FollowerPosts.AskBack(post, followerKey);
        else if (FollowerDoor.Open())
        {
            (ShownFollower, IsFollowerSheetOpen, face.newMark.Active) = (post, true, false);
            // ShownFollower must be set by now, because this call and the break button below read
            // it through IsSecondInView.
            updateFollowerInfo();
            updateFollowerTalentInfo();
            // If breaks opened at level 30 and ShownEarly were 5, the button would appear at level
            // 25 and refuse until level 30.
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

    private void WireFollower()
    {
        FirstFollowerFace.Object.OnClick(openFollowerInfoClick);
        SecondFollowerFace.Object.OnClick(openFollowerInfoClick2);
        follower_info_close_btn.OnClick(followerInfoCloseClick);
        follower_info_weapon.Object.OnClick(followerInfoWpClick);
        // Each pass has its own idx, so each handler keeps the number of its own slot.
        foreach (var (idx, slot) in follower_info_equip_arr.Index())
            slot.Object.OnClick(_ => followerInfoEqClick(idx));
        follower_sleep_btn.OnClick(follower_sleep_btn_click);
        // Passed as a function, so the area can be tested anew; null means that nothing forbids
        // the rest.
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
