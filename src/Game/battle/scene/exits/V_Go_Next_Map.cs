namespace EmberWilds;

/// <summary>The way out of a map. It asks whether the way is clear, settles what the mode counts, and leads on.</summary>
public partial class V_Go_Next_Map : WayOn
{
    /// <summary>Home; leaving by it wins no chapter, which a boss's death has done where there is one. No map has this code.</summary>
    private const int JustHome = 9999;

    /// <summary>The question for the next mine floor: no map has this code either.</summary>
    private const int NextMineFloor = 1703;

    /// <summary>The exit of the air-raid shelter, towards chapter 9. It leads nowhere by itself: the collapse beside it (<see cref="Map_5_area1_hill_event"/>) wins the chapter and takes him home.</summary>
    private const int ByScriptOnly = 9;

    /// <summary>While this many monsters live the player may not leave.</summary>
    public const int TooManyMonsters = 5;

    /// <summary>Who has won a chapter here sees it before he travels on.</summary>
    private const float WonSeconds = 2,
        CloseHalfHeight = 1.75f,
        LookBackSeconds = 0.6f;
    private const float MostSecondsOfTalk = 18;

    /// <summary>A map, one of the codes above, or <see cref="Landing.ShelterGate"/>, <see cref="Landing.AtSecretRealm"/> or <see cref="Landing.AtLimitChallenge"/>. Other landings would be taken for maps: their numbers overlap.</summary>
    public int go_map_id = MapId.FirstChapter;

    /// <summary>Have to be opened first: the box of a secret realm, and that of the forest, the rainbow and the fight with the mutant.</summary>
    public M_Mi_Jing_Reward_Box? mi_Jing_Reward_Box;
    public M_Ji_Xian_Reward_Box? ji_Xian_Reward_Box;

    /// <summary>Leaves with him, once he has won the chapter.</summary>
    public LiftOff? liftOff;

    private float? _hearsUntil;

    /// <summary>He was on his way out when somebody spoke, and goes on after that.</summary>
    private bool _isWaiting;

    /// <summary>He was on his way out when somebody had to be heard, maybe at the other end of the map. No remark that he makes there keeps him.</summary>
    private bool _hasHeardOut;

    /// <summary>Where he stood, seen from here, when he was told to hear somebody out.</summary>
    private Vector2 _cameFrom;

    /// <summary>The quests of the map have been paid.</summary>
    public bool isOpenMapQuestReward;

    /// <summary>Null while the map has none that is open to him.</summary>
    public static SceneObject? OfMap =>
        Registry
            .CurrentMap?.Object.AllBelow<V_Go_Next_Map>()
            .FirstOrDefault(exit => exit.Object.Active)
            ?.Object;

    /// <summary>He wants to leave: he does, unless something holds him.</summary>
    public void go_next_map()
    {
        if (Registry.IsInSecondMaze)
            LeaveMaze();
        else if (Registry.IsInLimitChallenge)
            LeaveStreet();
        else if (Registry.IsInArchery)
            LeaveArcheryFloor();
        else if (!MayLeave())
            return;
        else if (Registry.Player.OwnsShelter || !IsOnTheRoad)
            GoHome();
        else
            GoOn();
    }

    /// <summary>The chapter that is won by leaving it; null where a boss has died for it.</summary>
    private static int? WonHere =>
        !Registry.IsChapterWonOrBossEntering && MapId.IsChapter(Registry.Player.getCurMapId())
            ? Registry.Player.getCurMapId()
            : null;

    /// <summary>Some modes open in the camp, before he has a shelter. Their exits only lead home.</summary>
    private static bool IsOnTheRoad =>
        MapId.IsChapter(Registry.Player.getCurMapId())
        || Registry.Player.getCurMapId() is MapId.BusStop or MapId.DispatchRoom or MapId.Camp or MapId.Shelter;

    public void goMapNow() => Leave(celebrate: null);

    private void Leave(int? won) => Leave(won is { } chapter ? () => ChapterWin.Celebrate(chapter) : null);

    private void Leave(Action? celebrate)
    {
        V_Collect.TakeAllDrops(leavesMap: true);
        Registry.Hero.Movement.playIdleAnim(fromAnyPose: false);
        Registry.Player.setCurMapId(go_map_id);
        Registry.Player.setCurAreaId(Player_in_area_id.area0, isSaveNow: false);
        Registry.Player.setCurAreaSavePointId(SavePoint.StartOfArea);
        if (celebrate == null)
        {
            Travel();
            return;
        }
        Registry.MainScene!.HoldPlayer();
        Registry.Hud.RefreshControls();
        Registry.Hud.HideTopKeys();
        Registry.IsTravelling = true;
        if (liftOff != null)
            liftOff.Play(then: () => GoAfter(celebrate));
        else
        {
            if (!Registry.IsDriving)
                CameraRig.Zoom(CloseHalfHeight, WonSeconds);
            GoAfter(celebrate);
        }
    }

    private void GoAfter(Action celebrate)
    {
        celebrate();
        After(
            WonSeconds,
            () =>
            {
                Travel();
                if (liftOff == null)
                    CameraRig.EndCloseLook(LookBackSeconds);
            }
        );
    }

    private void Travel()
    {
        Registry.Hero.ResetForNextMap();
        Registry.MainScene!.loadMainMap(go_map_id);
    }

    /// <summary>Where a run has no box, its fights lie on the way to the exit.</summary>
    protected override void Start()
    {
        if (SurvivalSwitch.IsOnIsland || Registry.IsInGuildChapter)
            WayAhead.LeadTo(Object);
    }

    protected override void TryToPass()
    {
        if (Registry.IsPlayerDead || Registry.IsMapChanging || Registry.Hud.isPlayingStory)
            return;
        if (Registry.IsInChapter && IsWayClear && HearsOut())
            return;
        // Where a boss has died, his death has paid them
        bool paysQuests = WonHere != null;
        if (paysQuests && !isOpenMapQuestReward && IsWayClear) // else he would stay, quit, and be paid again
        {
            isOpenMapQuestReward = true;
            Registry.Player.MapQuest.overQuest(beatBoss: false);
        }
        if (go_map_id != ByScriptOnly)
            go_next_map();
    }

    /// <summary>Nobody leaves in the middle of a sentence, nor past somebody who matters.</summary>
    private bool HearsOut()
    {
        if (UnmissableTalk.HoldsBack(then: TryToPass, leavesMap: true))
        {
            Util.IsAreaCleared(removesLastMonsters: true, tooManyMonsters: TooManyMonsters); // the last few would stand round them
            return _hasHeardOut = true;
        }
        if (_hasHeardOut || Registry.CurrentMap is not { } map || !map.PassingWords.MustFinishFirst())
            return _isWaiting = false;
        if (_hearsUntil == null)
        {
            Util.IsAreaCleared(removesLastMonsters: true, tooManyMonsters: TooManyMonsters);
            _cameFrom = Registry.Hero.getFootPos() - Position;
            Announce.Toast("听完再走"); // or the way would seem to be shut
        }
        _hearsUntil ??= Clock.RealNow + MostSecondsOfTalk;
        return _isWaiting = Clock.RealNow < _hearsUntil;
    }

    /// <summary>He has walked on while he listened, and needn't turn back to leave.</summary>
    private bool HasWalkedPast()
    {
        const float Furthest = 5;
        var place = Registry.Hero.getFootPos() - Position;
        return place.Length() < Furthest && Vector2.Dot(place, _cameFrom) < 0;
    }

    private static bool IsWayClear => Util.IsAreaCleared(tooManyMonsters: TooManyMonsters);

    private bool MayLeave()
    {
        if (Registry.IsInSecretRealm)
            return MayLeaveRealm();
        if (Registry.IsInForest || Registry.IsInRainbow || Registry.IsInMutantFight)
            return IsOpened(ji_Xian_Reward_Box?.isOpen);
        return Util.IsAreaCleared(
            saysWhyNot: true,
            removesLastMonsters: true,
            tooManyMonsters: TooManyMonsters
        );
    }

    /// <summary>The chapter that the player has earned by this exit: camp and shelter lie before the third and the fourth.</summary>
    private int NextChapter =>
        go_map_id switch
        {
            MapId.DispatchRoom => MapId.BrokenBridge,
            MapId.Camp => MapId.MinePit,
            MapId.Shelter => MapId.MillTown,
            _ => go_map_id,
        };

    /// <summary>Until he has a shelter, the road leads from one map into the next.</summary>
    private void GoOn()
    {
        if (go_map_id == MapId.Shelter)
            Registry.Player.OpenShelter();
        int? won = WonHere;
        EndChapter(won: NextChapter - 1);
        Registry.Player.OpenNextChapter(upTo: NextChapter);
        Leave(won);
    }

    private void GoHome()
    {
        switch (go_map_id)
        {
            case MapId.LumberCamp or MapId.SurvivalBase:
                Registry.Hud.goToMap(go_map_id, Player_in_area_id.area0);
                break;
            case NextMineFloor:
                Registry.Hud.openChoose(ChooseKind.MineExit);
                break;
            case JustHome when Registry.IsInGuildChapter:
                go_map_id = Registry.Player.Reached.MapOrHome(MapId.Shelter);
                Leave(celebrate: () => ChapterWin.Celebrate(hud => hud.ShowGuildChapterWon()));
                break;
            case JustHome:
                GoTo(MapId.Shelter);
                break;
            case Landing.ShelterGate:
                GoTo(MapId.Shelter, landing: go_map_id);
                break;
            case Landing.AtSecretRealm or Landing.AtLimitChallenge:
                GoTo(MapId.Camp, landing: go_map_id);
                break;
            default:
                int? won = WonHere;
                CountChapter(won: NextChapter - 1);
                go_map_id = MapId.Shelter;
                Leave(won);
                break;
        }
    }

    private void GoTo(int map, int landing = Landing.None)
    {
        if (landing != Landing.None)
            Registry.NextLanding = landing;
        go_map_id = Registry.Player.Reached.MapOrHome(map);
        goMapNow();
    }

    /// <summary>Every other chapter has no boss who would do it.</summary>
    private static void EndChapter(int won)
    {
        SaveUtil.clearLastChapterProgress();
        Registry.Player.Achievements.check_Achieve_player_chapter_clear(
            won,
            Registry.Player.getCurDifficult()
        );
    }

    /// <summary>A chapter without a boss is won by leaving it. Where he has died, his death has counted it.</summary>
    public static void CountChapter(int won)
    {
        MyHttpUtil.ReportStep(
            $"map#chapter_out#{Registry.Player.getCurDifficult()}_{Registry.Player.getCurMapId()}"
        );
        if (WonHere == null)
            return;
        EndChapter(won);
        Registry.Player.OpenNextChapter(upTo: won + 1);
        // Here the chapter itself is the count: the best result holds
        Registry.Player.NewServerEvent.NoteBest(EventQuestKind.ClearGivenChapter, won);
        Registry.Account.SeasonQuests?.CountDeed(PassQuestKind.ClearChapter, count: 1, detail: won);
        Registry.Player.DailyQuests.CountDeed(DailyQuestKind.ClearGivenChapter, count: 1, chapter: won);
        Registry.Player.GrowthQuests.CountDeed(GoldQuestKind.ClearChapter, chapterPriceOrDay: won);
    }
}
