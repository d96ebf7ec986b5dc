/*
 * Opens and closes the world map and connects its buttons. Start paves the roads once and calls
 * the Wire methods of the modes. Each opening then decides which places are offered or announced,
 * shows the modes and the raft, and finally draws the roads between the places.
 */
namespace EmberWilds;

/// <summary>The world map, from which the player goes to many of the modes.</summary>
public partial class V_Gameing_UI_MAP : Component
{
    private const int LevelsOfNotice = 2,
        LastGuidedLevel = 20;

    public SceneObject mapMain;
    public SceneObject mapPanel,
        mapHome,
        mapRoads,
        mapRoadDash,
        mapCloseBtn;
    public ScrollView mapScrollView;

    /// <summary>
    /// Made anew on each read, so this class keeps no door between opening and closing.
    /// </summary>
    private WindowDoor MapDoor =>
        new(
            mapMain,
            mapCloseBtnClick,
            Door.NotRightAfterWindowChange | Door.OnlyWhenNoneIsOpen | Door.ClosesOnBackKey
        );

    /// <summary>Opens the world map, even when the head-up display refuses to move aside.</summary>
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
        // This has to follow the loop, because it reads the alert point that the archery entry was
        // given. The tries are checked again since the alert can also stand for an untaken reward
        // with 0 tries left.
        speedBattleBtnForGuide.Active =
            speedBattleBtnAlertPoint.Active
            && Registry.Account.ArcheryTriesLeft >= 1
            && Registry.Player.curLevel <= LastGuidedLevel;
        ShowSupplies();
        // Every place gets the whole list, after the modes and the raft were shown or hidden.
        MapPlace[] places = [.. mapPanel.AllBelow<MapPlace>()];
        foreach (var place in places)
            place.ShowRoad(places);
        mapScrollView.ScrollToStart();
    }

    public void mapCloseBtnClick(SceneObject? button = null)
    {
        // The display returns only if the door really closed. Without a button, as when code
        // closes the map, no click is played.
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
}
