namespace EmberWilds;

/// <summary>Runs the rescue mode. The run ends when the player has led three survivors to the tent.</summary>
public partial class Map_1300_Event : PlayerZone
{
    public const int WaitingSurvivors = 8;

    /// <summary>Seconds after which the fights of a new run can begin.</summary>
    public const float RearmSeconds = 2;
    private const int Roads = 3;

    /// <summary>Real seconds that the player has to stand at the tent before it takes in the first survivor.</summary>
    public float checkTimeTip = 0.5f;
    public bool isInArea;

    public SceneObject rewardBox;
    public SceneObject door;
    public SceneObject monsterParent;

    /// <summary>The notice that is shown between two runs.</summary>
    public SceneObject? mian_alert;
    public SceneObject[] alert_msg_arr = [];
    public SceneObject[] block_arr = [];

    /// <summary>The pick-ups, which lie on the map again in each run.</summary>
    public SceneObject[] map_buff_arr = [];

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
        Registry.EscortedSurvivor = null; // this survivor was just destroyed with the others, and must not count in the next run
        _seen = null;
        foreach (var fight in monsterParent.AllBelow<SpawnArea>())
        {
            fight.SwitchZone(isOn: true);
            After(RearmSeconds, fight.reset);
        }
    }

    /// <summary>Begins a run.</summary>
    public void startEvent()
    {
        V_Collect.TakeOwedLootAlong(); // the last run's box may still be shut, and vanishes now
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

    /// <summary>Hides the monsters until a run begins.</summary>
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
        if (Registry.IsInRescue && Registry.EscortedSurvivor == null && _looks.Tick(Clock))
            LookRound();
    }

    protected override void PlayerEnters() => isInArea = true;

    protected override void PlayerLeaves() => isInArea = false;
}
