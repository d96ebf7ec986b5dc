/*
 * Opens, redraws and closes the secret realm window and binds its buttons. openMiJing works as a
 * toggle and ends in updateMiJingView, which draws both halves from the account without opening
 * anything, so it can be called again whenever the tries or the proficiency change. WireRealms
 * connects the clicks and the conditions under which buttons refuse.
 */
namespace EmberWilds;

// The window of the secret realms: on the left the meeting that the player breaks up, on the right the headquarters
public partial class V_Gameing_UI_Root_2
{
    public SceneObject mi_jing_main;
    public Button mi_jing_close_btn,
        mi_jing_rank_btn;

    private WindowDoor RealmDoor => new(mi_jing_main, miJingCloseBtnClick, Sound: "ui_open_achieve");

    public void openMiJing()
    {
        if (RealmDoor.IsOpen && Registry.Hud.IsPastWindowChange)
        {
            miJingCloseBtnClick();
            return;
        }
        // When the door doesn't open, nothing below may run, since it would draw into a closed
        // window.
        if (!RealmDoor.Open())
            return;
        // No button has the type ArmourPacks, so this hides the buttons of all packs
        Registry.Hud.SupplyPackWindow.ShowKeysToIt(V_Pack_Sell_UI.ArmourPacks);
        updateMiJingView();
    }

    public void miJingCloseBtnClick(SceneObject? btn = null)
    {
        // The floor list is closed first, so that it isn't left open behind the closed window.
        mi_jing_B_close_choose_floor_btn_click();
        RealmDoor.Close(btn);
    }

    public void updateMiJingView()
    {
        var account = Registry.Account;
        ShowProficiency(account);
        mi_jing_A_key_count_txt.Text = LangUtil.getStr("今日剩余次数: ") + account.MeetingRealmTriesLeft;
        // The limit itself counts: a proficiency equal to MeetingSweepOpensAt already allows the
        // sweep.
        bool isOpen = Headquarters.AreOpen,
            canSweep = account.MeetingProficiency >= MeetingSweepOpensAt;
        bool hasTries = account.MeetingRealmTriesLeft > 0;
        mi_jing_A_go_right_btn_alert_point.Active = hasTries;
        // Needs both conditions, so with 0 tries neither button shows its alert point, however
        // high the proficiency.
        mi_jing_A_rush_btn_alert_point.Active = canSweep && hasTries;
        mi_jing_B_lock_bg.Active = !isOpen;
        mi_jing_B_unlock_bg.Active = isOpen;
        if (isOpen)
            ShowHeadquarters(account.HeadquartersFloorsPassed, account.curSeasonResetNow);
    }

    public void mi_jing_rank_btn_click(SceneObject? btn)
    {
        miJingCloseBtnClick(btn);
        Registry.Hud.SeasonPassWindow.openPassMain(beginsWithRanking: true);
    }

    /// <summary>
    /// Two maps give "X2"; none gives "X0" between the warning colour tag and its end tag.
    /// </summary>
    private static string MapsText =>
        HeadquartersMapsOwned > 0 ? $"X{HeadquartersMapsOwned}" : $"{Purse.NotEnoughColour}X0[-]";

    private void WireRealms()
    {
        mi_jing_close_btn.OnClick(miJingCloseBtnClick);
        mi_jing_rank_btn.OnClick(mi_jing_rank_btn_click);
        mi_jing_A_go_right_btn.OnClick(mi_jing_A_go_btn_click);
        mi_jing_A_rush_btn.OnClick(mi_jing_A_rush_btn_click);
        mi_jing_A_go_right_btn.RefusesFor(MeetingRefusal, meetingRefusal);
        mi_jing_A_rush_btn.RefusesFor(MeetingSweepRefusal, meetingSweepRefusal);
        mi_jing_A_help_btn.OnClick(mi_jing_A_help_btn_click);
        mi_jing_B_next_go_btn.OnClick(mi_jing_B_next_go_btn_click);
        mi_jing_B_help_btn.OnClick(mi_jing_B_help_btn_click);
        mi_jing_B_choose_floor_btn.OnClick(mi_jing_B_choose_floor_btn_click);
        mi_jing_B_close_choose_floor_btn.OnClick(mi_jing_B_close_choose_floor_btn_click);
        // The count is read inside the lambda, so each check sees the maps owned at that moment.
        foreach (var floor in mi_jing_B_go_floor_btn_arr)
            floor.RefusesWhile(() => HeadquartersMapsOwned < 1);
        mi_jing_B_go_floor_btn_arr[0].OnClick(mi_jing_B_go_floor_btn_1_click);
        // Button 0 has its own handler, so the listed rows start at button 1: button 3 opens row
        // 2. The array needs at least ListedFloors + 1 buttons.
        for (int i = 1; i <= ListedFloors; i++)
        {
            // Declared inside the loop so that each lambda keeps its own row; capturing i would
            // give them all its final value.
            int row = i - 1;
            mi_jing_B_go_floor_btn_arr[i].OnClick(_ => mi_jing_B_go_floor(row));
        }
    }
}
