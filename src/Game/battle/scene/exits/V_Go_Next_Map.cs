namespace EmberWilds;

/// <summary>The way out of a map.</summary>
public partial class V_Go_Next_Map : WayOn
{
    /// <summary>
    /// The code for the exit of the air-raid shelter, from which <see cref="Map_5_area1_hill_event"/> leads the
    /// player on.
    /// </summary>
    private const int ByScriptOnly = 9;

    /// <summary>The player may not leave while at least this many monsters live.</summary>
    public const int TooManyMonsters = 5;

    /// <summary>
    /// Where the exit leads: a map, a code of this class, or a <see cref="Landing"/> that <see cref="GoHome"/> knows.
    /// Other landings would be taken for maps, since their numbers overlap.
    /// </summary>
    public int go_map_id = MapId.FirstChapter;

    /// <summary>
    /// The boxes that have to be opened first.
    /// The first field is for a secret realm, the second for the forest, the rainbow and the fight with the mutant.
    /// </summary>
    public M_Mi_Jing_Reward_Box? mi_Jing_Reward_Box;
    public M_Ji_Xian_Reward_Box? ji_Xian_Reward_Box;

    public bool IsBoxShut =>
        Registry.IsInSecretRealm
            ? mi_Jing_Reward_Box is { isOpen: false }
            : ModeTraits.EndsAtPrizeBox && ji_Xian_Reward_Box is { isOpen: false };

    public bool isOpenMapQuestReward;

    /// <summary>The map's open exit; null while there is none.</summary>
    public static SceneObject? OfMap =>
        Registry
            .CurrentMap?.Object.AllBelow<V_Go_Next_Map>()
            .FirstOrDefault(exit => exit.Object.Active)
            ?.Object;

    public void go_next_map()
    {
        if (Registry.IsInSecondMaze)
            LeaveMaze();
        else if (Registry.IsInLimitChallenge)
            LeaveStreet();
        else if (Registry.IsInArchery)
            LeaveArcheryFloor();
        else if (!ClearExit())
            return;
        else if (Registry.Player.OwnsShelter || !IsOnTheRoad)
            GoHome();
        else
            GoOn();
    }

    private static bool IsOnTheRoad =>
        MapId.IsChapter(Registry.Player.getCurMapId())
        || Registry.Player.getCurMapId() is MapId.BusStop or MapId.DispatchRoom or MapId.Camp or MapId.Shelter;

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
        // WonHere is null where the death of a boss wins the chapter: that death has already paid the quests
        bool paysQuests = WonHere != null;
        // Paid only when the player can really leave. Otherwise he could take the rewards, quit, come back and take them again
        if (paysQuests && !isOpenMapQuestReward && IsWayClear)
        {
            isOpenMapQuestReward = true;
            Registry.Player.MapQuest.overQuest(beatBoss: false);
        }
        if (go_map_id != ByScriptOnly)
            go_next_map();
    }

    private static bool IsWayClear => Util.IsAreaCleared(tooManyMonsters: TooManyMonsters);

    /// <summary>Lets the player leave if he has won enough here. If not, tells him what is left to do.</summary>
    private bool ClearExit()
    {
        if (Registry.IsInSecretRealm)
            return ClearExitOfRealm();
        if (Registry.IsInForest || Registry.IsInRainbow || Registry.IsInMutantFight)
            return DemandOpenBox();
        return Util.ClearArea(TooManyMonsters);
    }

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
