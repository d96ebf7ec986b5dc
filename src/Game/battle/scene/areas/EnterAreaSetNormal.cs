namespace EmberWilds;

/// <summary>An area of a map. It opens when the player walks in, and again when he comes back to it after a death.</summary>
[Children("relivePoint")]
public partial class EnterAreaSetNormal : PlayerZone
{
    /// <summary>On the maps below this one an area is gone for good once the next is entered.</summary>
    private const int FirstMapWithWayBack = 300;

    public Player_in_area_id myAreaId;

    /// <summary>The <see cref="Facing"/> with which the player arrives; 0 leaves him as he is.</summary>
    public int normal_dir = Facing.DownRight;

    /// <summary>Pets and followers may come along.</summary>
    public bool isShowPet = true;

    /// <summary>He comes back at any of <see cref="relivePointArr"/>.</summary>
    public bool isRndLivePoint;

    /// <summary>The landing points, by their numbers.</summary>
    public SceneObject[] relivePointArr = [];

    /// <summary>The save points, by their numbers.</summary>
    public SceneObject[] curAreaSavePointArr = [];

    /// <summary>Carry what begins anew with the area.</summary>
    public SceneObject[] eventObjArr = [];

    /// <summary>A car or a bomber each.</summary>
    public SceneObject? specialObj1,
        specialObj2;

    /// <summary>Where it is put back to.</summary>
    public SceneObject? specialPos1,
        specialPos2;

    /// <summary>Where he arrives; the second is for the very first visit to camp or shelter, if there is one.</summary>
    public SceneObject? relivePoint,
        relivePointFirst;

    /// <summary>Its gates.</summary>
    public SceneObject? curAreaOb;

    /// <summary>Its dust and sparks.</summary>
    public SceneObject? curAreaLizi;

    /// <summary>Its fights.</summary>
    public SpawnArea[] monsterAreaArr = [];

    /// <summary>The area before this one.</summary>
    private EnterAreaSetNormal? _areaBefore;

    private int Number => NumberOf(myAreaId);

    /// <summary>He has quit and goes on; what he had won by then would shorten his time.</summary>
    private static bool HasBegunBefore =>
        Registry.ResumesWhereHeLeft && ChapterTraces.HasAnyBut(V_MapService_Main.WaitingSurvivor);

    private int PetPlacement => isShowPet ? WhoComesAlong.All : WhoComesAlong.Nobody;

    /// <summary>The number in an area's name, which isn't always its value.</summary>
    public static int NumberOf(Player_in_area_id area) => int.Parse($"{area}"["area".Length..]);

    public void enableCurArea()
    {
        Registry.IsChapterWonOrBossEntering = Registry.IsPlayerDead = false;
        Registry.Hud.hideLoadingUi();
        Registry.Hud.hideBossHpBar();
        if (Registry.Player.getCurAreaId() != myAreaId) // he comes on foot from another
            V_Collect.TakeAllDrops();
        Registry.ItemsToFetch!.Clear();
        bool comesOnFoot = _areaBefore is { Exists: true } && !Registry.ResumesWhereHeLeft;
        SaveArrival();
        LoadRecord();
        ShowScenery();
        BringCompany();
        Array.ForEach(monsterAreaArr, waves => waves.MakeReady());
        Registry.Player.setCurAreaType(Player_in_area_type.normal);
        SetMood();
        ReadyHero();
        RestoreSavePoint(comesOnFoot);
        resetCurEventArr();
        if (Registry.IsInChapter && Registry.ResumesWhereHeLeft)
            FloorLoot.LayOut(
                curAreaSavePointArr.ElementAtOrDefault(Registry.Player.getCurAreaSavePointId() - 1)
                    ?? relivePoint!
            ); // before anything new falls, which would lie there twice
        Registry.ResumesWhereHeLeft = false;
        Land();
        ShowWay();
    }

    /// <summary>All that happens by itself in the area begins anew.</summary>
    public void resetCurEventArr()
    {
        foreach (
            var scripted in eventObjArr.Where(o => o.Exists).SelectMany(o => o.Components).OfType<IAreaEvent>()
        )
            scripted.reset();
    }

    /// <summary>Puts the player at one of <see cref="relivePointArr"/>.</summary>
    public void goToSPoint(int point)
    {
        CameraRig.JumpToPlayer();
        Registry.Hero.setPlayerPos(relivePointArr[point].Position, PetPlacement);
    }

    /// <summary>Puts its cars or bombers back to where they began.</summary>
    public void resetSpecialPoint()
    {
        resetOther(specialObj1, specialPos1);
        resetOther(specialObj2, specialPos2);
    }

    public void resetOther(SceneObject? obj, SceneObject? pos)
    {
        if (pos != null && obj?.Find<playerDriveCar>() is { ReturnsToStart: true })
            obj.Position = pos.Position;
        obj?.Find<IAreaEvent>()?.reset();
    }

    protected override void Awake()
    {
        var map = Object.Parent!.Parent!;
        _areaBefore = Object.Parent.Child($"area{Number - 1}")?.Find<EnterAreaSetNormal>();
        curAreaOb = map.Child($"ob/ob_{Number}");
        curAreaLizi = map.Child($"lizi/lizi_{Number}");
        relivePoint = Object.Child("relivePoint");
        relivePointFirst = Object.Child("relivePointFirst");
        monsterAreaArr = [.. Object.Child("monster")?.AllBelow<SpawnArea>() ?? []];
        if (area_fog_idx == Rain)
            areaFog = Registry.Weather?.ElementAtOrDefault(Rain);
    }

    protected override void PlayerEnters()
    {
        if (Registry.IsPlayerDead)
            return;
        SwitchZone(isOn: false);
        enableCurArea();
    }

    /// <summary>Into an area by its number. Where no ground leads there, it is the place where he boards a train or a lift.</summary>
    private SceneObject? WayInto(int area) =>
        Object.Parent!.Child($"area{area - 1}/boards") ?? Object.Parent.Child($"area{area}/relivePoint");

    /// <summary>
    /// Who lands in a chapter doesn't know where it goes on: the arrow leads him to its second area.
    /// Nor does he know where it ends: in the last area it leads there.
    /// On the way it may lead him by a place that he must have seen.
    /// </summary>
    private void ShowWay()
    {
        if (!Registry.IsInChapter)
            return;
        if (Number > 0)
            WayAhead.StopLeadingTo(WayInto(Number));
        if (Registry.Player.getCurAreaSavePointId() != SavePoint.StartOfArea)
            return;
        if (Number != 0 && WayInto(Number + 1) != null)
            return;
        if (Object.Child($"by_{Number}") is { } sight)
            WayAhead.LeadTo(sight);
        else
            LeadOn();
    }

    /// <summary>The arrow leads into the next area, and from the last one to the boss, or to the exit if there is none.</summary>
    public void LeadOn()
    {
        if (!Registry.IsInChapter)
            return;
        var map = Object.Parent!.Parent!;
        if (WayInto(Number + 1) is { } way)
            WayAhead.LeadThrough(map, way);
        else
            WayAhead.LeadTo(map.FindBelow<Map_Area_Boss_Service>()?.Lair ?? V_Go_Next_Map.OfMap);
    }

    private void SaveArrival()
    {
        var before = Registry.Player.getCurAreaId();
        if (before != Player_in_area_id.area0 && before != myAreaId)
            SavePoint.SaySaved();
        if (BeginsTimedRun())
            Registry.TimedRunSince = Clock.Now;
        Registry.Player.setCurAreaId(myAreaId, isSaveNow: true);
        SavePoint.SaveProgress(SavePoint.StartOfArea);
    }

    private bool BeginsTimedRun()
    {
        if (!Registry.IsInChapter)
            return Registry.IsInMechBattle && Registry.MechBattleDifficulty != Difficulty.Normal;
        bool isFirstFight =
            Number == 0 || (Number == 1 && Registry.Player.getCurMapId() == MapId.FirstChapter);
        return isFirstFight
            && Registry.Player.getCurAreaSavePointId() == SavePoint.StartOfArea
            && !HasBegunBefore;
    }

    private void LoadRecord()
    {
        int map = Registry.Player.getCurMapId();
        Registry.ChapterRecord = null;
        if (map < FirstMapWithWayBack)
        {
            _areaBefore?.TearDown();
            Registry.ChapterRecord = GdeRootUtil.getRootData<GDEChapterRootData>(
                $"chapter_{Registry.Player.getCurDifficult()}_{map}"
            );
        }
        else if (map == MapId.Abyss)
        {
            After(seconds: 3, () => Registry.Hud.showMapNameTxt(V_Gameing_UI_Root.NameOfAbyssFloor));
            if (Registry.AreaEnteredLast is { Exists: true } && Registry.AreaEnteredLast != Object)
                Registry.AreaEnteredLast.Get<EnterAreaSetNormal>().TearDown();
        }
        Registry.Player.ChooseAreaRecord(KindOf(map));
        (Registry.AreaEnteredLast, Registry.lastAreaOb, Registry.lastAreaLizi) = (
            Object,
            curAreaOb,
            curAreaLizi
        );
    }

    private static int KindOf(int map) =>
        map switch
        {
            < FirstMapWithWayBack => AreaKind.Chapter,
            MapId.Abyss => AreaKind.Abyss,
            MapId.Shelter => AreaKind.Shelter,
            MapId.Camp => AreaKind.Camp,
            _ when MapId.IsSpecialQuest(map) => AreaKind.SpecialQuest,
            MapId.Rescue => AreaKind.Rescue,
            _ when Registry.IsBreakingUpMeeting => AreaKind.BrokenUpMeeting,
            _ when Registry.IsInHeadquarters => AreaKind.Headquarters,
            _ when Registry.IsInLimitChallenge || Registry.IsInArchery => AreaKind.LimitChallenge,
            _ when Registry.IsInMine => AreaKind.Mine,
            _ when Registry.IsInForest => AreaKind.Forest,
            _ when Registry.IsInGraveyard => AreaKind.Graveyard,
            _ when Registry.IsInHuntingContest => AreaKind.HuntArena + map - MapId.HuntArena,
            _ => AreaKind.Other,
        };

    private void TearDown()
    {
        if (!Exists)
            return;
        Object.Destroy();
        curAreaOb?.Destroy();
        curAreaLizi?.Destroy();
    }

    /// <param name="comesOnFoot">From the area before: the saved point was one of that area.</param>
    private void RestoreSavePoint(bool comesOnFoot)
    {
        var points = curAreaSavePointArr.Select(point => point.Get<SavePoint>()).ToList();
        // Hides the marks of having come back there; the zones stay on
        points.ForEach(point => point.closeBox());
        int saved = Registry.Player.getCurAreaSavePointId();
        if (saved > 0 && comesOnFoot)
            Registry.Player.setCurAreaSavePointId(SavePoint.StartOfArea);
        if (saved <= 0 || comesOnFoot || saved > points.Count)
            return;
        GoOnFrom(points[saved - 1]);
        SavePoint.SaveProgress(saved);
    }

    private void GoOnFrom(SavePoint restored)
    {
        CameraRig.JumpToPlayer(lagAfterwards: CameraRig.CloseLagSeconds);
        Registry.Hero.setPlayerPos(restored.Position, PetPlacement);
        restored.enabledBox();
        restored.enabledWayArrow();
        restored.SkipWonFights();
        if (restored.Object.Child("carRelivePoint") is { } parking)
            specialObj1?.Position = parking.Position;
    }

    private void Land()
    {
        int? point = Landing.PointOf(Registry.Player.getCurMapId(), Registry.NextLanding);
        if (point < relivePointArr.Length)
            goToSPoint(point.Value);
        Registry.NextLanding = Landing.None;
    }
}
