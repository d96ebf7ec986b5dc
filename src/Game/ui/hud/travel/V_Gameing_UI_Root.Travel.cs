namespace EmberWilds;

public partial class V_Gameing_UI_Root
{
    /// <summary>A journey to a map above this number, such as an arena, keeps the difficulty.</summary>
    private const int LastMapOfModes = 4000;
    private const float PauseWaitsSeconds = 3;

    public const int Adventure = 1,
        SpaceShooter = 2;

    public void goToMap(int goMapId, Player_in_area_id areaId)
    {
        if (goMapId == MapId.MineFloor)
            BeginMineFloor();
        if (Landing.OnReturn(Registry.Player.getCurMapId(), goMapId) is not Landing.None and var landing)
            Registry.NextLanding = landing;
        Registry.Hero.Movement.stopMove();
        if (goMapId is >= MapId.FirstSecretRealm and <= LastMapOfModes)
            Registry.Player.setCurDifficult(Difficulty.Normal);
        // A mode that has just opened is first shown to the player in the camp
        SetOut(NewModeNotice.Divert(PlaceFor(goMapId), realmSeconds: 2), areaId);
    }

    /// <param name="homeKind">A <see cref="HomeKind"/>.</param>
    /// <param name="entersAnew">Whether the player enters the camp or the shelter anew even if he is there already.</param>
    public void GoHome(int homeKind, bool entersAnew = false) => goToBaseCity(homeKind, entersAnew);

    public void goToBaseCity(int homeKind, bool entersAnew = false)
    {
        int hub = PlaceFor(homeKind == HomeKind.Camp ? MapId.Camp : MapId.Shelter);
        if (MapScenes.IsOn(hub) && !entersAnew)
        {
            Audio_Util.Play("ui_click");
            showAlertTxt(LangUtil.getStr("当前已抵达"), seconds: 1);
            return;
        }
        closePauseBtnClick();
        Audio_Util.stopAllMoveSound();
        Registry.IsMapChanging = true;
        SetOut(NewModeNotice.Divert(hub), Player_in_area_id.area0);
    }

    /// <summary>Returns the map to which the player may go.</summary>
    private static int PlaceFor(int map) => Registry.IsVisiting ? map : Registry.Player.Reached.MapOrHome(map);

    public void goToGameMap(string mapName, int gameType)
    {
        Registry.MiniGameScene = mapName;
        Registry.Hero.ResetForNextMap();
        // so that no zone of the old map notices the player any more
        Registry.Hero.Feet.Tag = "Untagged";
        Registry.IsMapChanging = true;
        Registry.NoPauseUntil = Clock.Now + PauseWaitsSeconds;
        Registry.InControl = Guide.Scene;
        Registry.RevivesUsed = 0;
        RefreshControls();
        ClearForJourney(gameType == Adventure ? MiniGamePicture : AnyPicture);
        Registry.CarsAndWrecks.Clear();
        EventSounds.unloadAllSoundControl();
        Audio_Util.stopAllMoveSound();
        HideStamina();
        hideBtnCharge();
        WindowKeys.Active = PauseKey.Active = StickHolder.Active = FireKey.Active = false;
        closeBtnBarClick();
        UnloadSoon(Registry.MapScene);
        Registry.MapScene = MapScenes.None;
        GameLoadScene.Instance!.OnEnterGameScene();
        Registry.Player.NewServerEvent.CountDeed(EventQuestKind.PlayAdventureOrSpace);
        Registry.Hero.Movement.stopMove();
        World.Scenes.Load(mapName);
    }

    /// <param name="landing">Where the player appears: the landing code of the machine in the game room.</param>
    public void exitToGameMap(int landing)
    {
        ApplyFrameRate();
        UnloadSoon(Registry.MiniGameScene);
        Registry.NextLanding = landing;
        GameLoadScene.Instance!.OnExitGameScene();
        // ParentHelper must forget the objects that are unloaded with the adventure
        Announce.To(KorruEngine.ParentHelper.Clear);
        MoveHudBack(lowersFoodAndWaterBars: true, playsClick: false);
        goToMap(MapId.GameRoom, Player_in_area_id.area0);
    }

    public void ClearForJourney(int loadingPicture = AnyPicture)
    {
        Registry.CurrentMap?.PassingWords.Forget(); // somebody who is interrupted would say the same again on the next map
        FoldButtonBar();
        showAlertTxt("", seconds: 1);
        ShowSpeech("", seconds: 1);
        showErrTxt("", seconds: 1);
        Array.ForEach(PickUpBanners, line => line.GoOnceSeenFor(seconds: 0));
        _pickUpsToTell.Clear();
        ChapterWonBanner.GoOnceSeenFor(seconds: 0);
        largeBanners.Forget(ChapterWonBanner);
        M_Way_Arrow_Point.Clear();
        mapNameBg.Object.Active = false;
        buff_list_show_btn.Active = buff_list_show_txt.Active = false;
        stopAttackOp();
        showLoadingUi(loadingPicture);
    }

    /// <summary>Writes a line about what makes the fight harder, with the rate in per cent.</summary>
    private void ShowMapEvent(int line, string text, float rate)
    {
        HandicapLines[line].Object.Active = true;
        HandicapLines[line].Text = $"[FF5B2B]{LangUtil.getStr(text, $"{rate * 100:0}")}[-]";
    }

    private void SetOut(int map, Player_in_area_id area)
    {
        // A dead player may be looking at the question whether to revive. It stops the clock, and the loading screen would
        // cover it for good
        if (Registry.OpenChoice == ChooseKind.Revive)
        {
            closeChoose();
            Registry.Hero.WakeUpElsewhere();
        }
        // A timed run may end while somebody is speaking. The story is broken off, or he would go on speaking at home
        if (isPlayingStory)
            BreakOffStory();
        CloseStandstill();
        // Nobody travels to the area where the player first woke up: it takes his weapons and teaches him to walk
        if (map == MapId.FirstChapter && area == Player_in_area_id.area0)
            area = ChapterStart.FirstArea(map);
        Registry.Player.setCurMapId(map);
        Registry.Player.setCurAreaId(area, isSaveNow: false);
        Registry.Player.setCurAreaSavePointId(SavePoint.StartOfArea);
        Registry.Hero.ResetForNextMap();
        Registry.MainScene!.loadMainMap(map);
    }

    /// <summary>
    /// Closes all windows if one of them has stopped the clock. Otherwise the journey would never arrive.
    /// </summary>
    private void CloseStandstill()
    {
        bool isPausing = PauseWindow.Active; // the pause menu stops the clock only a moment after it has opened
        if (Clock.Scale == 0 || isPausing)
            OpenWindows.CloseAllWindows();
        Clock.Scale = 1;
    }

    /// <summary>Switches a scene off at once, so that it is neither seen nor heard, and unloads it a moment later.</summary>
    private static void UnloadSoon(string scene)
    {
        MapScenes.SwitchOff(scene);
        Timeline.Plan(seconds: 0.5f, () => MapScenes.Unload(scene));
    }
}
