namespace EmberWilds;

public partial class V_GameingMainService
{
    private const float NoPauseSeconds = 2.5f,
        UnloadSeconds = 0.25f,
        LoadSeconds = 0.5f;

    /// <summary>The first of the maps that cost no stamina.</summary>
    private const int FirstFreeMap = MapId.BusStop;

    /// <summary>The number of the latest journey, the only one that still loads its map.</summary>
    private int _journey;

    /// <summary>
    /// Leads to another map. Every change of maps goes through this method. The caller has to make the new map the
    /// player's current one first.
    /// </summary>
    public void loadMainMap(int goMapId)
    {
        V_Collect.TakeOwedLootAlong();
        HoldPlayer();
        bool isCovered = Registry.Hud.LoadingScreen.Active;
        Registry.Hud.ClearForJourney();
        if (!isCovered)
            World.Interface.Motions.Appear(Registry.Hud.LoadingScreen.Get<Widget>(), fromAlpha: 0);
        Registry.Hud.HideTopKeys(); // the buttons of the next map are laid out now, and would be seen through the loading screen while it fades in
        Registry.CarsAndWrecks.Clear();
        EventSounds.unloadAllSoundControl();
        string left = Registry.MapScene;
        Timeline.Plan(UnloadSeconds, () => MapScenes.Unload(left));

        int map = goMapId == MapId.Resume ? MapToResume() : goMapId;
        Registry.MapScene = MapScenes.Of(map);
        if (!World.Scenes.Exists(Registry.MapScene))
            map = TurnBack();
        if (map is >= FirstFreeMap and <= MapId.Shelter)
            BeginAtTheGate();
        Registry.IsVisiting &= map == MapId.Shelter; // otherwise the player's way home would lead to the shelter that he has visited

        SurvivalSwitch.To(map);
        Registry.Hud.ShowHubKeys(map);
        ModeSwitch.To(Registry.Player.getCurMapId());
        if (Registry.IsInChapter && !Registry.ResumesWhereHeLeft)
        {
            ChapterTraces.Clear();
            FloorLoot.Forget();
        }
        if (map == MapId.Abyss)
            Registry.Player.ChooseAreaRecord(AreaKind.Abyss);
        else if (Registry.IsInChapter)
            Registry.Player.ChooseAreaRecord(AreaKind.Chapter);
        updateTopBtnFor999(map);
        LeaveCompanyBehind();
        Registry.Hud.ShowRank();
        Registry.Player.ComputeStats();
        Registry.TimedRunSince = RunTime.NotMeasured;
        Registry.DoubleBossDeathsLeft = 0; // otherwise a boss on the next map could count as the first of two, and the first one drops nothing
        Registry.IsTravelling = true;
        int journey = ++_journey;
        Timeline.Plan(LoadSeconds, () => Arrive(journey));
    }

    public void updateTopBtnFor999(int mapId) => Registry.Hud.ShowEventKeys(mapId);

    public void HoldPlayer()
    {
        Registry.Hero.Feet.Tag = "Untagged";
        Registry.IsMapChanging = true;
        Registry.NoPauseUntil = Clock.Now + NoPauseSeconds;
        Registry.InControl = Guide.Scene;
        Registry.RevivesUsed = 0;
    }

    /// <summary>
    /// The map on which the player goes on after a start of the game. A chapter goes on where he left it, which costs
    /// stamina once he has a shelter.
    /// </summary>
    private static int MapToResume()
    {
        Registry.ResumesWhereHeLeft = true;
        int map = Registry.Player.getCurMapId();
        if (map is >= FirstFreeMap and <= MapId.Camp)
            return map;
        if (Util.ChaptersOn(Registry.Player.getCurDifficult()) >= map && PaysStamina())
            return map;
        if (MapId.IsModeFight(map))
            Registry.Hud.TellOnArrival(LangUtil.getStr("上次是在外面离开的，那一场已经结束"));
        int home = Registry.Player.Reached.Home;
        Registry.Player.setCurMapId(home);
        return home;
    }

    private static bool PaysStamina()
    {
        if (!Registry.Player.OwnsShelter)
            return true;
        if (Registry.Stamina < Stamina.ChapterCost)
        {
            Registry.Hud.TellOnArrival(
                LangUtil.getStr("体力不足{0}点，请等待恢复或在避难所帐篷中快速恢复", $"{Stamina.ChapterCost}")
            );
            return false;
        }
        Registry.Stamina -= Stamina.ChapterCost;
        SaveUtil.SaveStamina();
        return true;
    }

    private static int TurnBack()
    {
        Registry.Hud.TellOnArrival(LangUtil.getStr("前方的路还没有打通，先回避难所吧"));
        int home = Registry.Player.Reached.Home;
        Registry.Player.setCurMapId(home);
        Registry.NextLanding = Landing.None;
        Registry.MapScene = MapScenes.Of(home);
        return home;
    }

    private static void BeginAtTheGate()
    {
        Registry.Player.setCurDifficult(Difficulty.Normal);
        Registry.Player.setCurAreaId(Player_in_area_id.area0, isSaveNow: false);
        Registry.Player.setCurAreaSavePointId(SavePoint.StartOfArea);
    }

    private static void LeaveCompanyBehind()
    {
        if (!ModeTraits.HasPartner)
        {
            Registry.OtherPlayerActor?.destroyNow();
            Registry.OtherPlayer = null;
        }
        foreach (var power in Registry.DroppedBuffs!.ToArray())
            UltimatePool.despawn(power);
        Registry.DroppedBuffs.Clear();
        Registry.EscortedSurvivor?.Object.Destroy();
        Registry.EscortedSurvivor = null;
    }

    private void Arrive(int journey)
    {
        if (journey != _journey)
            return;
        Log.Note(
            $"dif:{Consts.DifficultyNames[Registry.Player.getCurDifficult() - 1]},chapter:{Registry.MapScene}"
        );
        Registry.HeroObject!.Tag = "player_tag"; // his feet get the tag later: zones mustn't notice them before the map has placed him
        World.Scenes.Load(Registry.MapScene);
        Registry.Hero.Movement.isMoveing = false;
        Registry.IsMapChanging = false;
    }
}
