/*
 * Opens, fills and closes the dispatch board. openSurviorQuest asks the server for the time, and
 * its reply renews the offers if due, opens the window and settles the missions that are over.
 * refreshSurviorQuestListView deals the missions out to the rows and chooses the first, whose
 * details then fill the card.
 */
namespace EmberWilds;

// The window of the dispatch board, from which survivors are sent on missions
public partial class V_Gameing_UI_Root_2
{
    public SceneObject surviorQuestMain;

    /// <summary>
    /// Another name for the same field, so setting either sets both.
    /// </summary>
    public ref SceneObject MissionWindow => ref surviorQuestMain;

    public SceneObject uiSurviorQuestGrid,
        surviorQuestItemPb,
        survior_quest_close_btn,
        survior_quest_help_btn,
        survior_quest_null_txt;
    public ScrollView surviorQuestScrollView;
    public Grid surviorQuestGrid;
    public Label surviorQuestPeopleCountLbl;

    public List<UI_SurviorQuestItem> uiSurviorQuestItemList = [];

    private WindowDoor DispatchDoor =>
        new(MissionWindow, SurviorQuestCloseBtnClick, Door.OpensWhileNoneIsOpen, Sound: "ui_open_achieve");

    private RowList<UI_SurviorQuestItem> MissionRows =>
        field ??= new(surviorQuestItemPb, surviorQuestGrid, uiSurviorQuestItemList)
        {
            Empty = survior_quest_null_txt,
        };

    public void initSurviorQuest()
    {
        survior_quest_close_btn.OnClick(SurviorQuestCloseBtnClick);
        survior_quest_help_btn.OnClick(survior_quest_help_btnClick);
        survior_quest_info_get_reward_btn.OnClick(getSurviorQuestRewardBtnClick);
    }

    /// <summary>Opens the survivors' missions when the server has told the time.</summary>
    public void openSurviorQuest()
    {
        Registry.Hud.showUiLoadingAnim();
        MyHttpUtil.getServerTime(
            OnSameMap.Call<GetTimeResultData>(openSurviorQuestSucc),
            _ => ErrorLine.NoConnection()
        );
    }

    public void openSurviorQuestSucc(GetTimeResultData reply)
    {
        // The order matters. Renewing first lets the list open with the new offers, and the check
        // for finished missions comes last because it settles them only while the window is
        // active.
        RefreshWhenDue(reply);
        openSurviorQuestView();
        checkSurviorQuestOverTime(reply);
    }

    public void openSurviorQuestView()
    {
        if (!DispatchDoor.Open())
            return;
        updateSurviorFreePeople();
        refreshSurviorQuestListView();
        Announce.To(() => Registry.Hud.SupplyPackWindow.ShowKeysToIt(V_Pack_Sell_UI.SurvivorPacks));
    }

    public void updateSurviorFreePeople()
    {
        if (MissionWindow.Active)
            surviorQuestPeopleCountLbl.Text =
                $"{LangUtil.getStr("可派遣人数:")} {Registry.Account.FreeSurvivors}";
    }

    public void refreshSurviorQuestListView()
    {
        var missions = Registry.Player.SurvivorMissions;
        missions.updateShowSurviorQuestList();
        // Must come before Fill, where init links each mission to its new row; done afterwards, it
        // would wipe those links.
        PartMissionsFromRows();
        // Rewards to claim come first, then running missions, offers and the missions in
        // overQuestList. The first row is also the one chosen below.
        MissionRows.Fill(
            [
                .. missions.rewardQuestList,
                .. missions.progressQuestList,
                .. missions.Offered,
                .. missions.overQuestList,
            ],
            (row, mission) => row.init(mission)
        );
        // An empty board has nothing to choose, so the card is hidden along with it.
        survior_quest_info.Active = MissionRows.First != null;
        if (MissionRows.First is { } first)
            ChooseMission(first);
    }

    public void ChooseMission(UI_SurviorQuestItem row)
    {
        // Registry holds the chosen row, and startQuestNow and the claim button read it from
        // there.
        RowList.Choose(ref Registry.ChosenMissionRow, row);
        showSurviorQuestInfo(row);
    }

    public void survior_quest_help_btnClick(SceneObject? btn) => ShowHelp(HelpTopic.Dispatch);

    public void SurviorQuestCloseBtnClick(SceneObject? btn)
    {
        // When the door does not close, the rows, the choice and the claimed missions all stay.
        if (!DispatchDoor.Close(btn))
            return;
        RowList.ChooseNone(ref Registry.ChosenMissionRow);
        // Claimed missions stay on the board until it closes, so the player still sees them marked
        // as taken.
        Registry.Player.SurvivorMissions.ForgetClaimed();
        PartMissionsFromRows();
        MissionRows.Clear();
    }

    /// <summary>Separates the missions from their rows, since the rows are used again for other missions.</summary>
    private static void PartMissionsFromRows()
    {
        foreach (var mission in Registry.Player.SurvivorMissions.Missions)
            mission.ui_SurviorQuestItem = null;
    }
}
