namespace EmberWilds;

/// <summary>The world map, from which the player goes to every mode.</summary>
public partial class V_Gameing_UI_MAP : Component
{
    private const int LevelsOfNotice = 2,
        LastGuidedLevel = 20;

    /// <summary>The window of the world map.</summary>
    public SceneObject mapMain;
    public SceneObject mapPanel,
        mapHome,
        mapRoads,
        mapRoadDash,
        mapCloseBtn;
    public ScrollView mapScrollView;

    /// <summary>The place of the world boss: its key, the red dot on it, and the bubble over it.</summary>
    public SceneObject mapWorldBossBtn,
        mapWorldBossBtnAlertPoint,
        mapWorldBossBtnTalk;

    /// <summary>The place of the mutants, who have cores; "Ready" stands there until they come.</summary>
    public SceneObject mapCoreBattleBtn,
        mapCoreBattleBtnReadyBtn,
        mapCoreBattleBtnAlertPoint,
        mapCoreBattleTalk;

    /// <summary>The place of the mech's battles; "Ready" stands there until they come.</summary>
    public SceneObject mapJiJiaBattleBtn,
        mapJiJiaBattleReadyBtn,
        mapJiJiaBattleBtnAlertPoint,
        mapJiJiaBattleBtnTalk;

    /// <summary>The place of the rescue; "Ready" stands there until it comes.</summary>
    public SceneObject mapYingJiuBtn,
        mapYingJiuReadyBtn,
        mapYingJiuBtnAlertPoint,
        mapYingJiuBtnTalk;

    /// <summary>The place of the lumber camp: its key, the red dot on it, and the bubble over it.</summary>
    public SceneObject mapFaMuChangBtn,
        mapFaMuChangBtnAlertPoint,
        mapFaMuChangBtnTalk;

    /// <summary>The place of the mine: its key, the red dot on it, and the bubble over it.</summary>
    public SceneObject mapKuangDongBtn,
        mapKuangDongBtnAlertPoint,
        mapKuangDongBtnTalk;

    /// <summary>The place of the graveyard: its key, the red dot on it, and the bubble over it.</summary>
    public SceneObject mapMuDiBtn,
        mapMuDiBtnAlertPoint,
        mapMuDiBtnTalk;

    /// <summary>The place of the archery challenge, at which a newcomer is pointed.</summary>
    public SceneObject speedBattleBtn,
        speedBattleBtnAlertPoint,
        speedBattleBtnTalk,
        speedBattleBtnForGuide;

    /// <summary>The place of the arcade, where the small games stand.</summary>
    public SceneObject mapGameRoomBtn,
        mapGameRoomBtnAlertPoint,
        gameRoomTalk;
    public Label mapWorldBossBtnOpenTip,
        mapCoreBattleOpenTip,
        mapJiJiaBattleBtnOpenTip,
        mapYingJiuOpenTip;

    /// <summary>The level from which the lumber camp is open; empty once it is.</summary>
    public Label mapFaMuChangBtnOpenTip;
    public Label mapKuangDongBtnOpenTip,
        mapMuDiOpenTip,
        speedBattleBtnOpenTip,
        GameRoomPrompt;

    private WindowDoor MapDoor =>
        new(
            mapMain,
            mapCloseBtnClick,
            Door.NotRightAfterWindowChange | Door.OnlyWhenNoneIsOpen | Door.ClosesOnBackKey
        );

    private static bool HasArcheryTry =>
        Registry.Account.ArcheryTriesLeft >= 1
        || (Registry.Account.IsArcheryRewardEarned && !Registry.Account.IsArcheryRewardTaken);

    private static bool HasGameLeft =>
        (
            Registry.IsMechUpdateOut
            && Registry.Player.curLevel >= Consts.JewelGameOpensAt
            && Registry.Account.JewelGame.WaitsForPlayer
        )
        || (
            Registry.IsCoreUpdateOut
            && Registry.Player.curLevel >= Consts.NumberGameOpensAt
            && Registry.Account.NumberGame.GamesLeft > 0
        );

    private MapMode[] Modes =>
        [
            new(
                mapWorldBossBtn,
                mapWorldBossBtnAlertPoint,
                mapWorldBossBtnTalk,
                mapWorldBossBtnOpenTip,
                Consts.WorldBossOpensAt,
                Registry.Account.WorldBossFightsLeft > 0
            ),
            new(
                mapCoreBattleBtn,
                mapCoreBattleBtnAlertPoint,
                mapCoreBattleTalk,
                mapCoreBattleOpenTip,
                Consts.CoresOpenAt,
                Registry.Account.CoreBattlesLeft > 0
            ),
            new(
                mapJiJiaBattleBtn,
                mapJiJiaBattleBtnAlertPoint,
                mapJiJiaBattleBtnTalk,
                mapJiJiaBattleBtnOpenTip,
                Consts.MechOpensAt,
                Registry.Account.MechBattlesLeft > 0
            ),
            new(
                mapYingJiuBtn,
                mapYingJiuBtnAlertPoint,
                mapYingJiuBtnTalk,
                mapYingJiuOpenTip,
                Consts.RescueOpensAt,
                Registry.Account.RescueTriesLeft > 0
            ),
            new(
                mapFaMuChangBtn,
                mapFaMuChangBtnAlertPoint,
                mapFaMuChangBtnTalk,
                mapFaMuChangBtnOpenTip,
                Consts.LumberCampOpensAt,
                // the dot only reminds of the day's first fight
                Registry.Account.ForestFightsLeft == DailyTries.Forest
            ),
            new(
                mapKuangDongBtn,
                mapKuangDongBtnAlertPoint,
                mapKuangDongBtnTalk,
                mapKuangDongBtnOpenTip,
                Consts.MineOpensAt,
                Registry.Account.MineSweepsLeft > 0
            ),
            new(
                mapMuDiBtn,
                mapMuDiBtnAlertPoint,
                mapMuDiBtnTalk,
                mapMuDiOpenTip,
                Consts.GraveyardOpensAt,
                Registry.Account.IsGraveyardEnabled && Registry.Account.GraveyardTriesLeft > 0
            ),
            new(
                speedBattleBtn,
                speedBattleBtnAlertPoint,
                speedBattleBtnTalk,
                speedBattleBtnOpenTip,
                Consts.ArcheryOpensAt,
                HasArcheryTry
            ),
            new(mapGameRoomBtn, mapGameRoomBtnAlertPoint, gameRoomTalk, GameRoomPrompt, Level: 0, HasGameLeft),
        ];

    /// <summary>It comes up even where the head-up display won't step aside: a shortcut opens it while the hero still arrives.</summary>
    public void openMapMain()
    {
        if (!MapDoor.Open())
            return;
        Registry.Hud.MoveHudAside(showsFoodAndWater: true);
        OfferOrAnnounce(
            Registry.IsCoreUpdateOut,
            mapCoreBattleBtn,
            mapCoreBattleBtnReadyBtn,
            Consts.CoresOpenAt
        );
        OfferOrAnnounce(
            Registry.IsMechUpdateOut,
            mapJiJiaBattleBtn,
            mapJiJiaBattleReadyBtn,
            Consts.MechOpensAt
        );
        OfferOrAnnounce(Registry.IsKitUpdateOut, mapYingJiuBtn, mapYingJiuReadyBtn, Consts.RescueOpensAt);
        foreach (var mode in Modes)
            mode.Show(Registry.Player.curLevel);
        speedBattleBtnForGuide.Active =
            speedBattleBtnAlertPoint.Active
            && Registry.Account.ArcheryTriesLeft >= 1
            && Registry.Player.curLevel <= LastGuidedLevel;
        ShowSupplies();
        MapPlace[] places = [.. mapPanel.AllBelow<MapPlace>()];
        foreach (var place in places)
            place.ShowRoad(places);
        mapScrollView.ScrollToStart();
    }

    public void mapCloseBtnClick(SceneObject? button = null)
    {
        if (MapDoor.Close(button))
            Registry.Hud.MoveHudBack(lowersFoodAndWaterBars: true, playsClick: button != null);
    }

    protected override void Start()
    {
        foreach (var place in mapPanel.AllBelow<MapPlace>())
            place.Pave(mapRoadDash, mapRoads, mapHome.LocalPosition);
        mapCloseBtn.OnClick(mapCloseBtnClick);
        WireModes();
        WireSupplies();
        WireMechPreview();
        WirePartners();
        WireForest();
        WireMine();
        WireGraveyard();
    }

    /// <summary>A mode that is switched off is only told of, shortly before its level.</summary>
    private static void OfferOrAnnounce(bool isOn, SceneObject key, SceneObject notice, int level)
    {
        key.Active = isOn;
        notice.Active = !isOn && Registry.Player.curLevel >= level - LevelsOfNotice;
        notice.Get<MapPlace>().Show(isOpen: false);
    }
}
