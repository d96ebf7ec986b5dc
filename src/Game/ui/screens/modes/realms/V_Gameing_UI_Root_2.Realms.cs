namespace EmberWilds;

// The secret realms: on the left a meeting to break up, on the right the lift of the headquarters
public partial class V_Gameing_UI_Root_2
{
    /// <summary>The proficiency from which on a meeting of the monsters can be swept.</summary>
    private const int MeetingSweepOpensAt = 3;
    private const int ListedFloors = 11;

    /// <summary>The list of floors goes down in steps of so many.</summary>
    private const int FloorsBetweenListed = 3;
    private const int FloorsOfOneLift = 20,
        Lifts = 7;

    /// <summary>The window of the secret realms.</summary>
    public SceneObject mi_jing_main;
    public Button mi_jing_close_btn,
        mi_jing_rank_btn;

    public Label mi_jing_A_shu_lian_du_level_txt,
        mi_jing_A_shu_lian_du_exp_txt,
        mi_jing_A_key_count_txt,
        meetingSweepRefusal,
        meetingRefusal;
    public Bar mi_jing_A_shu_lian_du_pro;
    public Button mi_jing_A_go_right_btn,
        mi_jing_A_rush_btn,
        mi_jing_A_help_btn;
    public SceneObject mi_jing_A_go_right_btn_alert_point,
        mi_jing_A_rush_btn_alert_point;

    public SceneObject mi_jing_B_lock_bg,
        mi_jing_B_unlock_bg,
        mi_jing_B_reset_tip,
        mi_jing_B_next_go_btn_alert_point;
    public Image mi_jing_B_big_icon,
        floor_list_lift;
    public Label mi_jing_B_floor_txt,
        mi_jing_B_key_count_txt,
        mi_jing_B_next_go_btn_txt;
    public Button mi_jing_B_next_go_btn;

    /// <summary>Lists the floors of the headquarters that he can enter again.</summary>
    public Button mi_jing_B_choose_floor_btn;
    public Button mi_jing_B_help_btn;

    public SceneObject mi_jing_B_choose_floor_alert;
    public Label floor_list_maps;
    public ScrollView mi_jing_B_choose_scroll_view;
    public Grid mi_jing_B_choose_grid;
    public Button mi_jing_B_close_choose_floor_btn;

    /// <summary>The first sweeps, the others enter.</summary>
    [Count(ListedFloors + 1)]
    public Button[] mi_jing_B_go_floor_btn_arr;

    /// <summary>Which floor each key of the list leads to.</summary>
    [Count(ListedFloors + 1)]
    public Label[] mi_jing_B_go_floor_btn_txt_arr;

    private WindowDoor RealmDoor => new(mi_jing_main, miJingCloseBtnClick, Sound: "ui_open_achieve");

    private WindowDoor RealmFloorsDoor =>
        new(
            mi_jing_B_choose_floor_alert,
            mi_jing_B_close_choose_floor_btn_click,
            Door.ClosesOnBackKey,
            Sound: "ui_alert"
        );

    /// <summary>Closes it when it is open.</summary>
    public void openMiJing()
    {
        if (RealmDoor.IsOpen && Registry.Hud.IsPastWindowChange)
        {
            miJingCloseBtnClick();
            return;
        }
        if (!RealmDoor.Open())
            return;
        // No key belongs to the armour packs, so this only hides those to the others
        Registry.Hud.SupplyPackWindow.ShowKeysToIt(V_Pack_Sell_UI.ArmourPacks);
        updateMiJingView();
    }

    /// <summary>Closes the window of the secret realms.</summary>
    public void miJingCloseBtnClick(SceneObject? btn = null)
    {
        mi_jing_B_close_choose_floor_btn_click();
        RealmDoor.Close(btn);
    }

    /// <summary>Shows the tries and the level of the secret realms.</summary>
    public void updateMiJingView()
    {
        var account = Registry.Account;
        ShowProficiency(account);
        mi_jing_A_key_count_txt.Text = LangUtil.getStr("今日剩余次数: ") + account.MeetingRealmTriesLeft;
        bool isOpen = Headquarters.AreOpen,
            canSweep = account.MeetingProficiency >= MeetingSweepOpensAt;
        bool hasTries = account.MeetingRealmTriesLeft > 0;
        mi_jing_A_go_right_btn_alert_point.Active = hasTries;
        mi_jing_A_rush_btn_alert_point.Active = canSweep && hasTries;
        mi_jing_B_lock_bg.Active = !isOpen;
        mi_jing_B_unlock_bg.Active = isOpen;
        if (isOpen)
            ShowHeadquarters(account.HeadquartersFloorsPassed, account.curSeasonResetNow);
    }

    public void mi_jing_A_help_btn_click(SceneObject? btn) => ShowHelp(HelpTopic.BrokenUpMeeting);

    public void mi_jing_B_help_btn_click(SceneObject? btn) => ShowHelp(HelpTopic.Headquarters);

    public void mi_jing_rank_btn_click(SceneObject? btn)
    {
        miJingCloseBtnClick(btn);
        Registry.Hud.SeasonPassWindow.openPassMain(beginsWithRanking: true);
    }

    public void mi_jing_B_choose_floor_btn_click(SceneObject? btn)
    {
        if (!RealmFloorsDoor.Open())
            return;
        int record = Registry.Account.HeadquartersFloorsPassed;
        floor_list_lift.Art = mi_jing_B_big_icon.Art;
        floor_list_maps.Text = MapsText;
        mi_jing_B_go_floor_btn_txt_arr[0].Text = LangUtil.getStr("快速探索第{0}层", $"{record}");
        for (int i = 1; i <= ListedFloors; i++)
        {
            int floor = record - FloorsBetweenListed * (i - 1);
            mi_jing_B_go_floor_btn_txt_arr[i].Text = LangUtil.getStr("进入第{0}层", $"{floor}");
            mi_jing_B_go_floor_btn_arr[i].Object.Active = floor >= 1;
        }
        mi_jing_B_choose_grid.Reposition();
        mi_jing_B_choose_scroll_view.ScrollToStart();
    }

    /// <summary>Closes the list of the headquarters' floors.</summary>
    public void mi_jing_B_close_choose_floor_btn_click(SceneObject? btn = null) => RealmFloorsDoor.Close(btn);

    private void ShowProficiency(SysObj account)
    {
        string level = LangUtil.getStr("熟练度{0}级", $"{account.MeetingProficiency}");
        if (account.MeetingProficiency >= ModeExperience.TopLevel)
        {
            mi_jing_A_shu_lian_du_level_txt.Text = $"{level} {LangUtil.getStr("已满级")}";
            mi_jing_A_shu_lian_du_exp_txt.Text = "";
            mi_jing_A_shu_lian_du_pro.Value = 1;
            return;
        }
        mi_jing_A_shu_lian_du_level_txt.Text = level;
        if (account.MeetingRealmRecord is not { } row)
            return;
        int gained = account.MeetingProficiencyExperience - row.exp,
            needed = row.next_exp - row.exp;
        mi_jing_A_shu_lian_du_exp_txt.Text = $"{gained}/{needed}";
        mi_jing_A_shu_lian_du_pro.Value = (float)gained / needed;
    }

    private void ShowHeadquarters(int record, bool isNewSeason)
    {
        mi_jing_B_big_icon.Art = Lift(Math.Min(record / FloorsOfOneLift + 1, Lifts));
        mi_jing_B_floor_txt.Text = LangUtil.getStr("第{0}层", $"{record}");
        mi_jing_B_key_count_txt.Text = MapsText;
        bool isAtTop = record >= Consts.const_MiJing_B_max_level;
        mi_jing_B_next_go_btn_txt.Text = isAtTop
            ? LangUtil.getStr("已到顶层")
            : LangUtil.getStr("进入第{0}层", $"{record + 1}");
        mi_jing_B_next_go_btn_alert_point.Active = HeadquartersMapsOwned > 0 && !isAtTop;
        mi_jing_B_next_go_btn.Refuses = HeadquartersMapsOwned < 1 || isAtTop;
        mi_jing_B_reset_tip.Active = isNewSeason;
    }

    /// <summary>Red when there is none, which is why the keys beside it are off.</summary>
    private static string MapsText =>
        HeadquartersMapsOwned > 0 ? $"X{HeadquartersMapsOwned}" : $"{Purse.NotEnoughColour}X0[-]";

    [PictureName]
    private static string Lift([CheckedWith("1..7")] int tier) => $"Res_Texture/miJingB/{tier}";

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
        foreach (var floor in mi_jing_B_go_floor_btn_arr)
            floor.RefusesWhile(() => HeadquartersMapsOwned < 1);
        mi_jing_B_go_floor_btn_arr[0].OnClick(mi_jing_B_go_floor_btn_1_click);
        for (int i = 1; i <= ListedFloors; i++)
        {
            int row = i - 1;
            mi_jing_B_go_floor_btn_arr[i].OnClick(_ => mi_jing_B_go_floor(row));
        }
    }
}
