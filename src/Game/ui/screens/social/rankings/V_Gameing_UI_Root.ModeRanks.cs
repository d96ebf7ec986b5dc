using System.Text.Json;

namespace EmberWilds;

// The ranking of one mode, above that mode's window
public partial class V_Gameing_UI_Root
{
    public SceneObject uiNormalRankMain,
        closeNormalRankBtn,
        uiNormalRankTab1,
        uiNormalRankTab2,
        uiNormalRankTabChoose1,
        uiNormalRankTabChoose2,
        uiNormalRankMyBar;
    public Grid normalRankGrid;
    public ServerListNote normalRankNote;
    public Image uiNormalRankBadge;

    /// <summary>Who is met in the mode, in the order of <see cref="ModeBoard.Of"/>.</summary>
    public SceneObject[] modeScenes;

    /// <summary>What the board ranks by. It stands where a ranking with tabs has those.</summary>
    public Label uiNormalRankTab1Txt;
    public Label uiNormalRankTitle,
        uiNormalRankMyTxt,
        uiNormalRankServerTxt,
        uiNormalRankTip1Txt,
        lastNormalRankTxt,
        bossRewardRefusal,
        rescueRewardRefusal;

    /// <summary>Shows who has asked the player to fight beside him.</summary>
    public Button rankInviteListBtn;
    public Button rewardBtnForBossDamage,
        helpBtnForBossDamage,
        rewardBtnForYingJiuTimeRank;

    /// <summary>The red dot on the reward for the last ranking of the world boss.</summary>
    public SceneObject rewardBtnForBossDamageNewIcon;
    public SceneObject rewardBtnForYingJiuTimeRankNewIcon;

    /// <summary>The rows of a single mode's ranking.</summary>
    public List<UI_RankItem> uiNormalRankItemJsList = [];

    /// <summary>The mode of the last opening, as <see cref="ModeBoard.Of"/> knows it.</summary>
    public int curNormalRankType;

    /// <summary>The head-up display has stepped aside for this window, and not for one below it.</summary>
    private bool _modeRankHoldsHud;

    private WindowDoor ModeRankDoor =>
        new(
            uiNormalRankMain,
            normalRankCloseBtnClick,
            Door.NotRightAfterWindowChange | Door.ClosesOnBackKey,
            Sound: "ui_open_achieve"
        );

    private RowList<UI_RankItem> ModeRankRows =>
        field ??= new(rankItemPb, normalRankGrid, uiNormalRankItemJsList);

    private TabBar ModeRankTabs =>
        new([uiNormalRankTab1, uiNormalRankTab2], [uiNormalRankTabChoose1, uiNormalRankTabChoose2])
        {
            List = normalRankGrid,
        };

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

    /// <summary>Does nothing while it is shown, and just after another window.</summary>
    /// <param name="normalType">A number that <see cref="ModeBoard.Of"/> knows.</param>
    public void OpenRanking(int normalType) => openNormalRank(normalType);

    public void openNormalRank(int normalType)
    {
        if (ModeBoard.Of(normalType) is not { } board || !ModeRankDoor.Open())
            return;
        curNormalRankType = normalType;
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
        foreach (var (i, scene) in modeScenes.Index())
            scene.Active = i == curNormalRankType - 1;
        ModeRankTabs.Show(number: 1);
        bool hasTabs = board.Type == RankType.Chapters;
        ModeRankTabs.Offer(number: 1, hasTabs);
        ModeRankTabs.Offer(number: 2, hasTabs);
        uiNormalRankTab1Txt.Object.Active = !hasTabs;
        uiNormalRankTip1Txt.Text = board.IsDaily
            ? LangUtil.getStr("每日{0}重置", ClacUtil.getResetTimeStr())
            : "";
        if (board.HasInvitations is { } invites)
            rankInviteListBtn.Object.Active = invites;
        bool isBoss = board.Type == RankType.WorldBoss;
        rewardBtnForBossDamage.Object.Active = helpBtnForBossDamage.Object.Active = isBoss;
        rewardBtnForYingJiuTimeRank.Object.Active = board.Type == RankType.Rescue;
        ShowRankRewards();
        MarkVisitsAndInvitations();
    }

    private void AskForModeRanking(ModeBoard board)
    {
        ShownRanking = board.Type;
        uiNormalRankBadge.Art = RankBadge.Of(board.Type);
        (uiNormalRankTitle.Text, uiNormalRankTitle.Tint) = (LangUtil.getStr(board.Title), board.TitleTint);
        uiNormalRankTab1Txt.Text = LangUtil.getStr(board.Header);
        uiNormalRankMyBar.Active = false;
        ModeRankRows.Clear();
        normalRankNote.Ask(RankingRequest(board.Key, board.Places), getNormalRankSucc);
    }

    public void uiNormalRankTab1Click(SceneObject? btn)
    {
        ModeRankTabs.Show(number: 1);
        AskForModeRanking(ModeBoard.Of(curNormalRankType)!);
    }

    public void uiNormalRankTab2Click(SceneObject? btn)
    {
        ModeRankTabs.Show(number: 2);
        AskForModeRanking(ModeBoard.ChaptersOfAll);
    }

    public void getNormalRankSucc(JsonElement reply)
    {
        uiNormalRankMyBar.Active = true;
        uiNormalRankMyTxt.Text = reply.Text("myRankNo") is { } place and not Ranked.NoPlace
            ? LangUtil.getStr("我的排名:{0}", place)
            : LangUtil.getStr("我的排名: 未上榜");
        uiNormalRankServerTxt.Text =
            ShownRanking == RankType.ChaptersInAllZones ? "" : ZoneNames.Of(Registry.ZoneId);
        lastNormalRankTxt.Text = LastPlace.Read(ShownRanking, reply);
        ShowRankRewards();
        FillRanking(ModeRankRows, normalRankNote, reply);
    }

    public void normalRankCloseBtnClick(SceneObject? btn)
    {
        if (!ModeRankDoor.Close(btn))
            return;
        normalRankNote.Forget();
        ModeRankRows.Clear();
        if (_modeRankHoldsHud)
            MoveHudBack(lowersFoodAndWaterBars: true, playsClick: false);
        Registry.JewelGameWindow?.canMove = true;
        Registry.NumberGameWindow?.canMove = true;
    }

    /// <summary>No like is left today: takes the keys from a single mode's ranking.</summary>
    public void hideNormalAllLikeBtn() => uiNormalRankItemJsList.ForEach(row => row.hideLikeBtn());

    // ---- rewards of the last settlement

    /// <summary>Marks their keys while something waits there.</summary>
    public void ShowRankRewards()
    {
        var account = Registry.Account;
        rewardBtnForBossDamageNewIcon.Active =
            account.LastWorldBossRankingPlace != 0 && account.WorldBossRankingRewardTaken == 0;
        rewardBtnForYingJiuTimeRankNewIcon.Active =
            account.LastRescueRankingPlace != 0 && account.RescueRankingRewardTaken == 0;
    }

    public void rewardBtnForBossDamageClick(SceneObject? btn) =>
        OpenRankReward(Registry.Account.LastWorldBossRankingPlace, MilestoneKind.WorldBossRank);

    public void rewardBtnForYingJiuTimeRankClick(SceneObject? btn) =>
        OpenRankReward(Registry.Account.LastRescueRankingPlace, MilestoneKind.RescueRank);

    private static string? RewardRefusal(int lastPlace) => lastPlace == 0 ? "上次未进榜" : null;

    /// <param name="reward">A <see cref="MilestoneKind"/>.</param>
    private void OpenRankReward(int lastPlace, int reward)
    {
        if (lastPlace == 0)
            Announce.Toast("你上次未进入榜单，请等待明日结算");
        else
            OpenMilestones(reward);
    }

    public void helpBtnForBossDamageClick(SceneObject? btn) => RewardWindows.ShowHelp(HelpTopic.WorldBoss);

    /// <summary>The adventure's window marks its ranking while one of the first ten can still be liked.</summary>
    public void updateAdentureRankAlertPoint()
    {
        if (ShownRanking != RankType.Adventure || Registry.AdventureGameWindow is not { } adventure)
            return;
        var likes = LikeBoard.Of(RankType.Adventure)!;
        bool canLike = uiNormalRankItemJsList
            .Take(RankedRow.PlacesWithLikes)
            .Any(row => row.player_id != "" && likes.Offers(row.player_id));
        adventure.rot_rank_alert?.Active = canLike;
    }
}
