/*
 * Opens and closes the window for the rankings of the game modes. openNormalRank finds the board
 * for a number, opens the door, sets up the controls that fit the mode and asks for the rows.
 * Closing undoes this: it drops the request, clears the rows and brings the head-up display back
 * if this window had moved it. WireNormalRank binds the buttons.
 */
namespace EmberWilds;

public partial class V_Gameing_UI_Root
{
    public SceneObject uiNormalRankMain,
        closeNormalRankBtn,
        uiNormalRankTab1,
        uiNormalRankTab2,
        uiNormalRankTabChoose1,
        uiNormalRankTabChoose2,
        uiNormalRankMyBar;
    public Image uiNormalRankBadge;

    /// <summary>One picture for each mode, in the order of <see cref="ModeBoard.Of"/>.</summary>
    public SceneObject[] modeScenes;

    /// <summary>The words for the value by which the ranking sorts.</summary>
    public Label uiNormalRankTab1Txt;
    public Label uiNormalRankTitle,
        uiNormalRankMyTxt,
        uiNormalRankServerTxt,
        uiNormalRankTip1Txt,
        lastNormalRankTxt,
        bossRewardRefusal,
        rescueRewardRefusal;

    public Button rankInviteListBtn;

    /// <summary>The number of the ranking that was opened last: see <see cref="ModeBoard.Of"/>.</summary>
    public int curNormalRankType;

    /// <summary>True when the head-up display has moved aside for this window, and not for one below it.</summary>
    private bool _modeRankHoldsHud;

    private WindowDoor ModeRankDoor =>
        new(
            uiNormalRankMain,
            normalRankCloseBtnClick,
            Door.NotRightAfterWindowChange | Door.ClosesOnBackKey,
            Sound: "ui_open_achieve"
        );

    /// <summary>
    /// A reward button also gets a refusal with its own label, worked out from the place in the
    /// last ranking.
    /// </summary>
    private void WireNormalRank()
    {
        closeNormalRankBtn.OnClick(normalRankCloseBtnClick);
        ModeRankTabs.Bind(uiNormalRankTab1Click, uiNormalRankTab2Click);
        rewardBtnForBossDamage.OnClick(rewardBtnForBossDamageClick);
        rewardBtnForBossDamage.RefusesFor(
            () => RewardRefusal(Registry.Account.LastWorldBossRankingPlace),
            bossRewardRefusal
        );
        rewardBtnForYingJiuTimeRank.RefusesFor(
            () => RewardRefusal(Registry.Account.LastRescueRankingPlace),
            rescueRewardRefusal
        );
        rewardBtnForYingJiuTimeRank.OnClick(rewardBtnForYingJiuTimeRankClick);
        helpBtnForBossDamage.OnClick(helpBtnForBossDamageClick);
    }

    /// <summary>Does nothing while a ranking is shown, and right after another window has opened or closed.</summary>
    /// <param name="normalType">A number that <see cref="ModeBoard.Of"/> knows.</param>
    public void OpenRanking(int normalType) => openNormalRank(normalType);

    public void openNormalRank(int normalType)
    {
        // The board is looked up first, so an unknown number returns before the door opens.
        if (ModeBoard.Of(normalType) is not { } board || !ModeRankDoor.Open())
            return;
        // ShowModeKeys and the first tab's click both read this number, so it has to be stored
        // before they run.
        curNormalRankType = normalType;
        // The boss ranking always moves the display. The chapter time ranking does so only when
        // the chapter list isn't open below it; if it is, the flag stays false and closing leaves
        // the display alone.
        _modeRankHoldsHud =
            normalType == ModeBoard.OfWorldBoss
            || (normalType == ModeBoard.OfChapterTime && !ShelterWindows.ChapterListWindow.Active);
        if (_modeRankHoldsHud)
            MoveHudAside(showsFoodAndWater: true);
        if (normalType == ModeBoard.OfChapterTime)
            Announce.To(() => GrowthQuestsWindow.ShowKeysToIt());
        ShowModeKeys(board);
        AskForModeRanking(board);
    }

    private void ShowModeKeys(ModeBoard board)
    {
        // Mode numbers start at 1 and the pictures at 0, so mode 3 shows modeScenes[2].
        foreach (var (i, scene) in modeScenes.Index())
            scene.Active = i == curNormalRankType - 1;
        ModeRankTabs.Show(number: 1);
        // Only the chapters ranking has a second list to switch to. The others hide both tabs and
        // show the header text in their place.
        bool hasTabs = board.Type == RankType.Chapters;
        ModeRankTabs.Offer(number: 1, hasTabs);
        ModeRankTabs.Offer(number: 2, hasTabs);
        uiNormalRankTab1Txt.Object.Active = !hasTabs;
        uiNormalRankTip1Txt.Text = board.IsDaily
            ? LangUtil.getStr("每日{0}重置", ClacUtil.getResetTimeStr())
            : "";
        // Null leaves the invitation button as it is; only true or false changes it.
        if (board.HasInvitations is { } invites)
            rankInviteListBtn.Object.Active = invites;
        bool isBoss = board.Type == RankType.WorldBoss;
        rewardBtnForBossDamage.Object.Active = helpBtnForBossDamage.Object.Active = isBoss;
        rewardBtnForYingJiuTimeRank.Object.Active = board.Type == RankType.Rescue;
        ShowRankRewards();
        MarkVisitsAndInvitations();
    }

    public void normalRankCloseBtnClick(SceneObject? btn)
    {
        // When the door refuses to close, nothing below may run, or the open window would lose its
        // rows.
        if (!ModeRankDoor.Close(btn))
            return;
        // Drops the pending request before the rows are cleared, so that a late reply doesn't fill
        // a closed window.
        normalRankNote.Forget();
        ModeRankRows.Clear();
        if (_modeRankHoldsHud)
            MoveHudBack(lowersFoodAndWaterBars: true, playsClick: false);
        // Lets the pieces of either mini-game move again, if its window exists.
        Registry.JewelGameWindow?.canMove = true;
        Registry.NumberGameWindow?.canMove = true;
    }
}
