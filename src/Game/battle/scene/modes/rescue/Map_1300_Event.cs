namespace EmberWilds;

/// <summary>The rescue run, on the root of its map; its zone is the medical tent. Three survivors who are led there end the run.</summary>
public class Map_1300_Event : PlayerZone
{
    /// <summary>How many wait on the map in a run.</summary>
    public const int WaitingSurvivors = 8;

    /// <summary>Points for each survivor, and besides for whoever has rescued enough.</summary>
    public const int ThanksForOne = 25,
        ThanksForAll = 10;

    /// <summary>Seconds after which the fights of a new run can begin.</summary>
    public const float RearmSeconds = 2;
    private const int Roads = 3;

    /// <summary>He sees a survivor who is this near.</summary>
    private const float Sight = 6;

    private static readonly string[] Gifts =
    [
        BuffKey.FoundAttackUp,
        BuffKey.FoundDefenceUp,
        BuffKey.FoundHealthUp,
        BuffKey.FoundCriticalUp,
        BuffKey.FoundMoveSpeedUp,
        BuffKey.FoundHitRateUp,
        BuffKey.FoundDodgeUp,
    ];

    /// <summary>Real seconds that the player spends at the tent before it takes in the first survivor; it takes the others at once.</summary>
    public float checkTimeTip = 0.5f;
    public bool isInArea;

    /// <summary>Where a survivor may wait; each is shown while one does.</summary>
    public SceneObject[] spawnNpcPosArr = [];
    public SceneObject rewardBox;

    /// <summary>Where the survivors are taken in.</summary>
    public SceneObject door;

    /// <summary>Holds the map's fights.</summary>
    public SceneObject monsterParent;

    /// <summary>The notice for the time between two runs.</summary>
    public SceneObject? mian_alert;

    /// <summary>A notice for each road.</summary>
    public SceneObject[] alert_msg_arr = [];

    /// <summary>A block for each road.</summary>
    public SceneObject[] block_arr = [];

    /// <summary>Pick-ups, which lie there again in each run.</summary>
    public SceneObject[] map_buff_arr = [];

    /// <summary>Survivors who wait on the map.</summary>
    public List<SceneObject> npcList = [];

    /// <summary>The survivors who still wait, with their spots.</summary>
    private readonly Dictionary<V_Follower, SceneObject> _waiting = [];
    private Beat _looks = new(realSeconds: 0.5f);

    /// <summary>The spot of the survivor whom he saw last.</summary>
    private SceneObject? _seen;

    public void reset()
    {
        Array.ForEach(map_buff_arr, pickup => pickup.Active = true);
        for (int road = 0; road < alert_msg_arr.Length; road++)
            (alert_msg_arr[road].Active, block_arr[road].Active) = (false, true);
        mian_alert?.Active = true;
        Array.ForEach(spawnNpcPosArr, spot => spot.Active = false);
        npcList.ForEach(survivor => survivor.Destroy());
        npcList.Clear();
        _waiting.Clear();
        Registry.EscortedSurvivor = null; // he has just gone with the others, and must not count in the next run
        _seen = null;
        foreach (var fight in monsterParent.AllBelow<SpawnArea>())
        {
            fight.SwitchZone(isOn: true);
            After(RearmSeconds, fight.reset);
        }
    }

    /// <summary>A new run begins: one of the roads is blocked, by lot.</summary>
    public void startEvent()
    {
        V_Collect.TakeOwedLootAlong(); // the last run's box may still be shut, and goes now
        reset();
        int blocked = Util.rndInt(0, Roads);
        for (int road = 0; road < alert_msg_arr.Length; road++)
            alert_msg_arr[road].Active = block_arr[road].Active = road == blocked;
        mian_alert?.Active = false;
        monsterParent.Active = true;
        foreach (
            int spot in ClacUtil.DrawDifferent(WaitingSurvivors, least: 0, most: spawnNpcPosArr.Length - 1)
        )
            PlaceSurvivor(spawnNpcPosArr[spot]);
        rewardBox.Active = false;
        ShowWay();
    }

    public void checkHasTakeNpc()
    {
        if (Registry.EscortedSurvivor == null)
            return;
        Registry.EscortedSurvivor.Object.Destroy();
        Registry.EscortedSurvivor = null;
        Thank(ThanksForOne);
        if (++Registry.RescuedSurvivors < RescueMission.SurvivorsToRescue)
            Encourage();
        else
            Finish();
    }

    /// <summary>Between two runs nothing attacks.</summary>
    protected override void Start() => monsterParent.Active = Registry.IsInRescue;

    protected override void Update()
    {
        if (Registry.EscortedSurvivor != null && _waiting.Remove(Registry.EscortedSurvivor, out var spot))
        {
            spot.Active = false;
            ShowWay();
        }
        if (Registry.IsInRescue && isInArea && (checkTimeTip -= Clock.RealDelta) <= 0)
            checkHasTakeNpc();
        if (Registry.IsInRescue && Registry.EscortedSurvivor == null && _looks.IsDue(Clock))
            LookRound();
    }

    protected override void PlayerEnters() => isInArea = true;

    protected override void PlayerLeaves() => isInArea = false;

    [TemplateName]
    private static string SurvivorTemplate([CheckedWith("0..4")] int number) =>
        "LoadPrefab/npc/" + Consts.RescueSurvivors[number];

    private void PlaceSurvivor(SceneObject spot)
    {
        string template = SurvivorTemplate(Util.rndInt(0, Consts.RescueSurvivors.Length));
        if (World.Templates.Make(template, spot.Parent) is not { } survivor)
            return;
        npcList.Add(survivor);
        var follower = survivor.Get<V_Follower>();
        follower.Enabled = true;
        follower.disableAi();
        survivor.Position = spot.Position;
        spot.Active = true;
        _waiting[follower] = spot;
    }

    /// <summary>To the nearest survivor, and back with him: the roads begin behind the tent, out of sight.</summary>
    private void ShowWay()
    {
        if (Registry.EscortedSurvivor != null)
            WayAhead.LeadTo(door);
        else
            WayAhead.LeadToNearest(_waiting.Values);
    }

    /// <summary>One whom he meets on the way may be nearer than the one whom he set out for.</summary>
    private void LookRound()
    {
        var feet = Registry.Hero.getFootPos();
        var nearest = _waiting.Values.MinBy(spot => Vector2.DistanceSquared(spot.Position, feet));
        if (nearest == null || nearest == _seen || Vector2.Distance(nearest.Position, feet) > Sight)
            return;
        _seen = nearest;
        ShowWay();
    }

    private static void Thank(int points) =>
        Registry.Player.Bag.Gain(new(ItemKey.ThanksPoints, points), sourceInServerLog: "极限营救");

    private void Encourage()
    {
        ShowWay();
        Registry.Player.addBuff(new BuffObj(Gifts[Util.rndInt(0, Gifts.Length)], BuffObj.SecondsOfRecord));
        Audio_Util.Play("get_achieve");
        string left = $"{RescueMission.SurvivorsToRescue - Registry.RescuedSurvivors}";
        Registry.Hud.showAlertTxt(LangUtil.getStr("成功营救1位幸存者，还剩{0}位待营救", left), seconds: 3);
    }

    private void Finish()
    {
        Thank(ThanksForAll);
        Registry.IsInRescue = false;
        rewardBox.Active = true;
        rewardBox.Get<M_Ji_Xian_Reward_Box>().reset();
        monsterParent.Active = false;
        Registry.Hud.HideStatusLine();
        Registry.Hud.MapClock.Text = "";
        Registry.Hud.MapClock.Object.Active = false;
        Announce.Toast("全部幸存者营救完成！", seconds: 3);

        CountWin();
    }

    private void CountWin()
    {
        int seconds = (int)(Clock.Now - Registry.RewardWindows.LimitOrRescueSince);
        if (RunTime.IsRanked(seconds))
            Rank(seconds, Registry.Account);
        Registry.Hud.ShowResult(ResultBanner.Rescue, ClacUtil.DurationText(seconds));
        Registry.Player.GrowthQuests.CountDeed(GoldQuestKind.RescueEveryone);
    }

    private static void Rank(int seconds, SysObj account)
    {
        MyHttpUtil.updateYingJiuTimeForRank(seconds);
        if (RunTime.Beats(seconds, account.BestRescueSeconds))
            account.BestRescueSeconds = seconds;
        SaveUtil.SaveRescue();
    }
}
