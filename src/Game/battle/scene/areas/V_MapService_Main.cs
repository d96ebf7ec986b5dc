namespace EmberWilds;

/// <summary>The root of a map.</summary>
[Children("normal_map/@PoolArr")]
public partial class V_MapService_Main : Component
{
    public SceneObject[] reliveArea = [];
    public ref SceneObject[] Areas => ref reliveArea;

    /// <summary>The first area of the map.</summary>
    public SceneObject StartArea => Areas[0];

    public string[] cur_map_audio_key_arr = [];

    /// <summary>Whether the map begins with a scene that holds the player until it is over.</summary>
    public bool beginsGuided;

    public PassingWords PassingWords { get; } = new();

    public FightWatch Fight { get; } = new();

    public Interruptions Interruptions => field ??= new(Object);

    public bool HasBeenWonBefore { get; private set; }

    /// <summary>The area in which a run begins.</summary>
    private static Player_in_area_id FirstArea =>
        Registry.Player.getCurMapId() == MapId.FirstChapter
            ? Player_in_area_id.area1
            : Player_in_area_id.area0;

    private static bool IsAtTheStart => Registry.Player.getCurAreaId() == FirstArea;

    public void goToPoint(int point) => StartArea.Get<EnterAreaSetNormal>().goToSPoint(point);

    /// <param name="isEntering">Whether the map is being entered.</param>
    public void initRelivePoint(bool isEntering)
    {
        if (EnterAreaSetNormal.NumberOf(Registry.Player.getCurAreaId()) >= Areas.Length)
            Registry.Player.setCurAreaId(FirstArea, isSaveNow: true);
        int first = EnterAreaSetNormal.NumberOf(Registry.Player.getCurAreaId());
        foreach (var (i, zone) in Areas.Index().Where(entry => entry.Item.Exists))
        {
            if (Registry.Player.getCurMapId() < MapId.Abyss && i < first)
            {
                zone.DestroyNow(); // no way leads back through a chapter
                continue;
            }
            var area = zone.Get<EnterAreaSetNormal>();
            area.SwitchZone(isOn: true);
            // Monsters that vanished at the player's death aren't beaten, so no wave may follow them
            Array.ForEach(area.monsterAreaArr, fight => fight.reset());
            if (area.myAreaId != Registry.Player.getCurAreaId())
                continue;
            PutPlayerInto(area);
            // Entering the area resets its events, but only a time step later. Meanwhile a boss who died after the player would
            // count as beaten
            if (!isEntering)
                area.resetCurEventArr();
        }
        Registry.Player.setCurAreaType(Player_in_area_type.normal);
        World.Input.ForgetHeldKeys(); // a player who held a key would run on here, and out of the next exit
        if (isEntering)
            Reveal();
    }

    public void BeginAtSavePoint(bool isEntering) => initRelivePoint(isEntering);

    protected override void Awake()
    {
        Registry.CurrentMap = this;
        HasBeenWonBefore =
            Registry.Player is { } player
            && MapId.IsChapter(player.getCurMapId())
            && player.Reached.HasWon(player.getCurMapId());
    }

    protected override void Start()
    {
        if (Registry.IsInChapter)
            ChooseMonsters(Registry.Player.getCurDifficult());
        Registry.MonsterTemplates = monsterPbArr;
        Registry.CalledMonsterTemplates = monsterForSpawnPbArr;
        if (Registry.Player.getCurMapId() is not (MapId.Shelter or MapId.Camp))
            WarmPools();
        Registry.IsChapterWonOrBossEntering = false;
        BeginAtSavePoint(isEntering: true);
        Array.ForEach(cur_map_audio_key_arr, EventSounds.LoadBank);
        Registry.curMapAudioKeyArr = cur_map_audio_key_arr;
    }

    protected override void Update()
    {
        Fight.GoOn(Clock.Now);
        PassingWords.GoOn(Clock.RealNow);
    }

    protected override void OnDestroy()
    {
        if (Registry.CurrentMap != this)
            return;
        Registry.CurrentMap = null!;
        Registry.MotorcycleShine = Registry.DrillShine = Registry.LumberMachineShine = null;
    }

    private static void PutPlayerInto(EnterAreaSetNormal area)
    {
        bool isFirstVisit = OpensShelter() || OpensCamp();
        var point = (isFirstVisit ? area.relivePointFirst : null) ?? area.relivePoint;
        if (area.isRndLivePoint)
            point = area.relivePointArr[Util.rndInt(0, area.relivePointArr.Length)];
        CameraRig.JumpToPlayer();
        Registry.Hero.Feet.Tag = "player_tag";
        Registry.Hero.setPlayerPos(point!.Position, WhoComesAlong.All);
        area.resetSpecialPoint();
    }
}
