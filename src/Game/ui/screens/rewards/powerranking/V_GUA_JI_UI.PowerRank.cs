/*
 * Opens and closes the window of the power rankings and leads each of its five tabs to its
 * content. openPowerRank fills the parts that don't depend on a tab and starts on tab 1;
 * OpenPowerTab shows the page and then starts a request for a ranking or opens a quest board.
 * WirePowerRank connects the buttons and tabs to these methods.
 */
namespace EmberWilds;

public partial class V_GUA_JI_UI
{
    /// <summary>
    /// ShownPlaces is both the number of places asked for and the upper limit when scrolling to the
    /// player's row, so the two stay in step.
    /// </summary>
    private const int Tabs = 5,
        ShownPlaces = 100;

    public SceneObject powerRankMain,
        powerRankCloseBtn,
        powerRankItemPb,
        powerRankRewardItemPb,
        allRankItemPb,
        tab_1_my_posion_btn,
        tab_2_my_posion_btn;

    [Count(Tabs)]
    public SceneObject[] uiRankTab_Arr,
        uiRankTabChoose_Arr;
    public SceneObject tab_1_bg,
        tab_2_bg,
        tab_3_bg;

    /// <summary>The page with the quests for the ranking of the player's own zone.</summary>
    public PowerQuestPage tab_4_bg;

    /// <summary>The page with the quests for the ranking of all zones.</summary>
    public PowerQuestPage tab_5_bg;

    public Label tab_1_title_txt;
    public Label tab_1_dip_txt,
        tab_1_power_txt,
        tab_1_rank_txt,
        tab_1_end_txt,
        tab_2_rank_txt;
    public Grid powerRankGrid,
        powerRankRewardGrid,
        allRankGrid;
    public ServerListNote powerRankNote,
        allRankNote;

    private WindowDoor PowerDoor =>
        new(
            powerRankMain,
            closeRankMain,
            Door.NotRightAfterWindowChange
                | Door.OnlyWhenNoneIsOpen
                | Door.HidesHud
                | Door.ClosesOnBackKey
                | Door.ClosesPreview,
            NewsDot: Registry.Hud.btnPowerRankAlertPoint
        );

    /// <summary>
    /// The pages stand in the order of the tab numbers, which count from 1 in OpenPowerTab; a new
    /// tab needs an entry here, a case there and a higher Tabs.
    /// </summary>
    private TabBar PowerTabs =>
        new(uiRankTab_Arr, uiRankTabChoose_Arr)
        {
            Pages = [tab_1_bg, tab_2_bg, tab_3_bg, tab_4_bg.Object, tab_5_bg.Object],
        };

    public void openPowerRank(SceneObject? btn = null)
    {
        // When the door refuses, nothing is filled and no request goes out.
        if (!PowerDoor.Open())
            return;
        tab_1_power_txt.Text = "我的战力: " + Util.powerToStr(Registry.Player.AnnouncedPower);
        ShowPowerBands();
        OpenPowerTab(tab: 1);
    }

    public void closeRankMain(SceneObject? btn)
    {
        if (!PowerDoor.Close(btn))
            return;
        powerRankNote.Forget();
        allRankNote.Forget();
        // Likes or rewards may have been used up while the window was open, so the dots are worked
        // out again from the remembered places.
        ShowPowerDots();
    }

    /// <param name="tab">From 1.</param>
    public void OpenPowerTab(int tab)
    {
        Audio_Util.Play("ui_open_achieve");
        PowerTabs.Show(tab);
        // Only the reply for tab 1 writes the countdown again, so it doesn't linger when another
        // tab is chosen.
        tab_1_dip_txt.Text = "";
        switch (tab)
        {
            case 1:
                AskForOwnZone();
                break;
            case 2:
                AskForAllZones();
                break;
            case 3:
                AskForChampions();
                break;
            case 4:
                OpenQuests(tab_4_bg, PowerQuestBoard.OfOwnZone);
                break;
            case 5:
                OpenQuests(tab_5_bg, PowerQuestBoard.OfAllZones);
                break;
        }
    }

    /// <summary>
    /// Sets the title here because the label belongs to the window and is shared by the tabs, while
    /// the page fills only its own labels.
    /// </summary>
    private void OpenQuests(PowerQuestPage page, PowerQuestBoard board)
    {
        tab_1_title_txt.Text = board.Title;
        page.Open(board);
    }

    private void WirePowerRank()
    {
        powerRankCloseBtn.OnClick(closeRankMain);
        PowerTabs.Bind(OpenPowerTab);
        tab_1_my_posion_btn.OnClick(tab_1_my_posion_btn_click);
        tab_2_my_posion_btn.OnClick(tab_2_my_posion_btn_click);
        WireChampions();
    }
}
