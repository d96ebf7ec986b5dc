namespace EmberWilds;

/// <summary>The root of a map: says which monsters live there, puts the player down and lifts the black cover.</summary>
[Children("normal_map/@PoolArr")]
public class V_MapService_Main : Component
{
    private const int WarmCopies = 5;
    private const float ArrivalSeconds = 1,
        CoverSeconds = 2;

    /// <summary>The mark in the save that he has been to the shelter.</summary>
    public const string ShelterSeen = "is_view_baseCity";

    /// <summary>Among the <see cref="ChapterTraces"/>: his number, from 1.</summary>
    public const string WaitingSurvivor = "survivor";
    private static readonly Vector2 Parking = new(-20000);

    /// <summary>The map's ordinary monsters.</summary>
    public SceneObject[] monsterPbArr = [];

    /// <summary>The map's monsters that only others call.</summary>
    public SceneObject[] monsterForSpawnPbArr = [];

    /// <summary>The map's elites.</summary>
    public SceneObject[] monsterLittleBossPbArr = [];

    /// <summary>The areas, in their order.</summary>
    public SceneObject[] reliveArea = [];

    /// <inheritdoc cref="reliveArea"/>
    public ref SceneObject[] Areas => ref reliveArea;

    /// <summary>The first area. A hub has no other.</summary>
    public SceneObject StartArea => Areas[0];

    /// <summary>Sounds that are loaded ahead.</summary>
    public string[] cur_map_audio_key_arr = [];

    /// <summary>Now and then one of them waits to be rescued.</summary>
    public SceneObject[] survivor_arr = [];

    /// <summary>A scene plays in its first area, and lets the player go when it is over.</summary>
    public bool beginsGuided;

    /// <summary>What those whom he passes say.</summary>
    public PassingWords PassingWords { get; } = new();

    /// <summary>Which fights go on here, and whether somebody may talk now.</summary>
    public FightWatch Fight { get; } = new();

    /// <summary>Who would be cut short by what lies before the hero.</summary>
    public Interruptions Interruptions => field ??= new(Object);

    /// <summary>He has won this chapter before he came.</summary>
    public bool HasBeenWonBefore { get; private set; }

    /// <summary>The first area in which the player fights: on the first map he only wakes in the one before.</summary>
    private static Player_in_area_id FirstArea =>
        Registry.Player.getCurMapId() == MapId.FirstChapter
            ? Player_in_area_id.area1
            : Player_in_area_id.area0;

    private static bool IsAtTheStart => Registry.Player.getCurAreaId() == FirstArea;

    /// <summary>Moves the player to a landing point of a hub, by its number.</summary>
    public void goToPoint(int point) => StartArea.Get<EnterAreaSetNormal>().goToSPoint(point);

    /// <param name="isEntering">The map is being entered; else the player comes back after a death.</param>
    public void initRelivePoint(bool isEntering)
    {
        if (EnterAreaSetNormal.NumberOf(Registry.Player.getCurAreaId()) >= Areas.Length)
            Registry.Player.setCurAreaId(FirstArea, isSaveNow: true);
        int first = EnterAreaSetNormal.NumberOf(Registry.Player.getCurAreaId());
        foreach (var (i, zone) in Areas.Index().Where(entry => entry.Item.Exists))
        {
            // Below the abyss are the chapters, and also the secret realms, special quests, limit challenges and archery
            if (Registry.Player.getCurMapId() < MapId.Abyss && i < first)
            {
                zone.DestroyNow(); // the way through a chapter never leads back
                continue;
            }
            var area = zone.Get<EnterAreaSetNormal>();
            area.SwitchZone(isOn: true);
            // Monsters that went with his death aren't beaten, so no wave may follow them
            Array.ForEach(area.monsterAreaArr, fight => fight.reset());
            if (area.myAreaId != Registry.Player.getCurAreaId())
                continue;
            PutPlayerInto(area);
            // He enters it only with the next step. Until then a boss who has died after him would count as beaten
            if (!isEntering)
                area.resetCurEventArr();
        }
        Registry.Player.setCurAreaType(Player_in_area_type.normal);
        World.Input.ForgetHeldKeys(); // who ran or fell in flight would run on here, and out of the next exit
        if (isEntering)
            Reveal();
    }

    /// <summary>Puts the player at his save point, and sets back the fights from there on.</summary>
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
        Registry.MonsterTemplates = monsterPbArr;
        Registry.CalledMonsterTemplates = monsterForSpawnPbArr;
        if (Registry.Player.getCurMapId() is not (MapId.Shelter or MapId.Camp))
            WarmPools();
        Registry.IsChapterWonOrBossEntering = false; // the last chapter's win, after which nothing is noted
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

    /// <summary>Makes the monsters ahead, so that no wave has to do it in mid-fight. Each goes back to its pool as soon as it starts.</summary>
    private void WarmPools()
    {
        // Flowers have no pool: each is made when its bud opens
        foreach (var template in monsterPbArr.Where(template => template.Name != "flower"))
            for (int i = 0; i < WarmCopies; i++)
            {
                var copy = UltimatePool.spawn(template, isNewCopy: true)!;
                copy.Get<V_Monster>().isUseLoad = true;
                copy.Position = Parking;
            }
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
        // its cars go back to their places, and its set pieces begin anew
        area.resetSpecialPoint();
    }

    /// <summary>Whoever stands in it has a shelter, whatever his save has lost. A guest stands in somebody else's.</summary>
    private static bool OpensShelter()
    {
        if (Registry.Player.getCurMapId() != MapId.Shelter || Registry.IsVisiting)
            return false;
        bool isFirstVisit = Util.MarkFirstTime(ShelterSeen);
        if (!isFirstVisit)
            OpenCamp(); // the way here has led through it
        if (Registry.Player.OwnsShelter && !isFirstVisit)
            return false;
        Registry.Player.OpenShelter();
        Registry.Hud.openBaseCityAbout();
        ShowKeysOfHub();
        return true;
    }

    private static bool OpensCamp() => Registry.Player.getCurMapId() == MapId.Camp && OpenCamp();

    private static bool OpenCamp()
    {
        if (Registry.Player.KnowsCamp)
            return false;
        SaveUtil.OpenFacility(System_Name_All.camp);
        Registry.Player.KnowsCamp = true;
        Registry.Player.OwnRank.CheckForPromotion();
        BringDiary();
        Registry.Hud.initCampAbout();
        ShowKeysOfHub();
        return true;
    }

    /// <summary>It lies in the dispatch room. Who quits between the first boss's death and the exit begins behind that room.</summary>
    private static void BringDiary()
    {
        if (SaveUtil.IsFacilityOpen(System_Name_All.diary))
            return;
        StoryCues.SaveWhatItOpens(StoryId.Diary);
        Announce.To(() => Registry.RewardWindows?.ShowDiaryKey());
    }

    /// <summary>The journey has laid them out for somebody who hadn't come so far yet.</summary>
    private static void ShowKeysOfHub()
    {
        int map = Registry.Player.getCurMapId();
        Registry.Hud.ShowHubKeys(map);
        Registry.Hud.ShowEventKeys(map);
        Registry.Hud.LayOutKeys();
    }

    private void Reveal()
    {
        if (!beginsGuided || Registry.Player.getCurAreaId() != Player_in_area_id.area0)
            Registry.InControl = Guide.Player;
        Registry.Hud.RefreshControls();
        Registry.BlackCover!.Object.Active = true;
        Registry.BlackCoverFade!.Rewind();
        Registry.BlackCoverFade.PlayForward();
        Registry.Hero.SeeAfter(ArrivalSeconds);
        After(ArrivalSeconds, Arrive);
        After(CoverSeconds, () => Registry.BlackCover.Object.Active = false);
        if (Registry.Player.getCurMapId() <= MapId.Shelter && IsAtTheStart)
            After(CoverSeconds, () => Registry.Hud.showMapNameTxt(V_Gameing_UI_Root.NameOfPlace));
        After(CoverSeconds, Registry.Hud.TellNewsOfJourney);
        PlaceSurvivor();
    }

    private static void Arrive()
    {
        if (Registry.IsMapChanging)
            return;
        Registry.Hud.ShowStick();
        Registry.IsTravelling = false;
    }

    /// <summary>Who has quit and goes on finds the one who waited there, unless he has come along.</summary>
    private void PlaceSurvivor()
    {
        Array.ForEach(survivor_arr, survivor => survivor.Active = false);
        int waits = Registry.ResumesWhereHeLeft ? ChapterTraces.CountOf(WaitingSurvivor) : 0;
        if (waits > 0)
        {
            if (survivor_arr.ElementAtOrDefault(waits - 1) is { } survivor)
                survivor.Active = !ChapterTraces.Has(survivor);
            return;
        }
        bool isEarly = IsAtTheStart || Registry.Player.getCurAreaId() == Player_in_area_id.area0;
        if (
            survivor_arr.Length > 0
            && Registry.Player.OwnsShelter
            && isEarly
            && Registry.Account.DoesSurvivorTurnUp(SurvivorFrom.Chapter)
        )
        {
            int place = Util.rndInt(0, survivor_arr.Length);
            survivor_arr[place].Active = true;
            ChapterTraces.NoteCount(WaitingSurvivor, place + 1);
        }
    }
}
