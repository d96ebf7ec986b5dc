namespace EmberWilds;

/// <summary>The way out of a map. It asks whether the way is clear, settles what the mode counts, and leads on.</summary>
public partial class V_Go_Next_Map : WayOn
{
    /// <summary>The exit of the air-raid shelter, towards chapter 9. It leads nowhere by itself: the collapse beside it (<see cref="Map_5_area1_hill_event"/>) wins the chapter and takes him home.</summary>
    private const int ByScriptOnly = 9;

    /// <summary>While this many monsters live the player may not leave.</summary>
    public const int TooManyMonsters = 5;

    /// <summary>A map, one of the codes above, or <see cref="Landing.ShelterGate"/>, <see cref="Landing.AtSecretRealm"/> or <see cref="Landing.AtLimitChallenge"/>. Other landings would be taken for maps: their numbers overlap.</summary>
    public int go_map_id = MapId.FirstChapter;

    /// <summary>Have to be opened first: the box of a secret realm, and that of the forest, the rainbow and the fight with the mutant.</summary>
    public M_Mi_Jing_Reward_Box? mi_Jing_Reward_Box;
    public M_Ji_Xian_Reward_Box? ji_Xian_Reward_Box;

    /// <summary>Whether the player has to open a box before he may leave.</summary>
    public bool IsBoxShut =>
        Registry.IsInSecretRealm
            ? mi_Jing_Reward_Box is { isOpen: false }
            : ModeTraits.EndsAtPrizeBox && ji_Xian_Reward_Box is { isOpen: false };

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

    /// <summary>Some modes open in the camp, before he has a shelter. Their exits only lead home.</summary>
    private static bool IsOnTheRoad =>
        MapId.IsChapter(Registry.Player.getCurMapId())
        || Registry.Player.getCurMapId() is MapId.BusStop or MapId.DispatchRoom or MapId.Camp or MapId.Shelter;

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

    private static bool IsWayClear => Util.IsAreaCleared(tooManyMonsters: TooManyMonsters);

    private bool MayLeave()
    {
        if (Registry.IsInSecretRealm)
            return MayLeaveRealm();
        if (Registry.IsInForest || Registry.IsInRainbow || Registry.IsInMutantFight)
            return IsBoxOpen();
        return Util.IsAreaCleared(
            saysWhyNot: true,
            removesLastMonsters: true,
            tooManyMonsters: TooManyMonsters
        );
    }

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
}
