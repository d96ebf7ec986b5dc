namespace EmberWilds;

/// <summary>The first minutes of a new player: he wakes, finds a club, has to fight his mates, and sees the film.</summary>
/// <remarks>It runs only in the first area of the first map, which the save leaves when that fight is won.</remarks>
public partial class GuideFirst : PlayerZone
{
    /// <summary>How far he is with the club that he finds: the values of <see cref="ClubStep"/>.</summary>
    private const int WaitsForClub = 1,
        HasClub = 2;
    private const float IntroDelaySeconds = 0.3f;

    /// <summary>Stands in <see cref="startDelayTip"/> once the first scene runs.</summary>
    private const float Begun = -1;

    /// <summary>All that is there only for the tutorial.</summary>
    public SceneObject second_guide;

    /// <summary>What is to be seen where the view pans.</summary>
    public SceneObject moveSeeCamera;

    /// <summary>The ends of his three walks.</summary>
    public SceneObject move_step_1,
        move_step_2,
        move_step_3;

    /// <summary>The ring of backs round Bob.</summary>
    public SceneObject eatPeople;

    /// <summary>Bob when he gets up again.</summary>
    public SceneObject worker;

    /// <summary>Whom he fights.</summary>
    public SceneObject?[] firstMonsterArr = [];

    /// <summary>Who waits in the yard.</summary>
    public SceneObject[] secondMonsterArr = [];

    /// <summary>Where the clearing in the darkness goes in the yard; the camera goes by <see cref="Cinematics"/>.</summary>
    public SceneObject camera_move_point;

    /// <summary>The camera's way through the yard.</summary>
    public Cinematic Cinematics;

    /// <summary>Gone when the film begins: the way arrow to the noise, and the barrier before the hall.</summary>
    public SceneObject txtArea1,
        guideOb2;

    /// <summary>The way arrow out of the hall, there after the film.</summary>
    public SceneObject end_open;

    /// <summary>The fog that lies there until the film.</summary>
    public SceneObject? guideFog;

    /// <summary>Seconds since he woke up, until the first scene has <see cref="Begun"/>.</summary>
    public float startDelayTip;
    public int isPickUp;

    /// <summary>How far he is with the club that he finds.</summary>
    public ref int ClubStep => ref isPickUp;

    /// <summary>The first fight is won.</summary>
    public bool isBattleOver;

    /// <summary>The tutorial runs.</summary>
    public bool isGuideStart;

    /// <summary>He is still to wake up.</summary>
    public bool isReadyOnce = true;

    /// <summary>He has been told how to strike, and can.</summary>
    private bool _mayStrike;
    private static bool IsArmed => Registry.Player.UsualWeapons.InHand != null;

    /// <summary>His mates, whom he has to fight.</summary>
    private IEnumerable<V_Monster> FirstMonsters =>
        firstMonsterArr.OfType<SceneObject>().Select(monster => monster.Get<V_Monster>());

    public bool checkMonsterAllDead()
    {
        for (int i = 0; i < firstMonsterArr.Length; i++)
            if (firstMonsterArr[i]?.Get<V_Monster>() is { isDead: true })
                firstMonsterArr[i] = null;
        return Array.TrueForAll(firstMonsterArr, static monster => monster == null);
    }

    protected override void Awake()
    {
        isGuideStart =
            Registry.InControl == Guide.Scene
            && Registry.Player.getCurMapId() == MapId.FirstChapter
            && Registry.Player.getCurAreaId() == Player_in_area_id.area0;
        SwitchZone(isOn: isGuideStart);
        if (isGuideStart)
            SetUp();
    }

    protected override void Update()
    {
        if (!isGuideStart)
            return;
        if (isReadyOnce)
            WakeUp();
        if (startDelayTip != Begun && (startDelayTip += Clock.RealDelta) >= IntroDelaySeconds)
            step1();
        if (ClubStep == WaitsForClub && IsArmed)
            HandOverControls();
        if (Registry.InControl == Guide.Practice && !isBattleOver && checkMonsterAllDead())
            Mourn();
        // In every frame, since a window that closes brings all keys back
        if (Guide.Leads(Registry.InControl) && !_isOver && !Registry.Hud.IsAsideForWindow)
            Registry.Hud.ShowFirstControls(
                mayWalk: Registry.InControl == Guide.Practice,
                mayStrike: Registry.InControl == Guide.Practice && _mayStrike
            );
    }

    protected override void PlayerEnters()
    {
        if (IsArmed)
            Ambush();
        else
            Announce.Toast("请先拾取物品", seconds: 4);
    }

    /// <summary>A journey in its middle must not leave the interface half hidden.</summary>
    protected override void OnDestroy()
    {
        if (isGuideStart && !_isOver && Registry.Hud is { Exists: true } hud)
            hud.EndFirstControls();
    }

    private void SetUp()
    {
        MyHttpUtil.ReportStep(TutorialStep.Wakes);
        EventSounds.LoadBank("map_guide_first");
        EventSounds.LoadBank("guide_about");
        Audio_Util.PlayMusic("guide_bg");
        SetUpFilm();
        Registry.Player.UsualWeapons.Slots[EquipType.Melee] = Registry.Player.UsualWeapons.InHand = null;
        // Made ahead, so that they are there when he takes such a weapon
        foreach (string family in (string[])["near1", "usp1", "ak1"])
            Registry.Hero.updateHandAnimByWeapon(family, takesInHand: false);
        guideFog = Registry.Weather?.FirstOrDefault();
        guideFog?.Active = true;
        second_guide.Active = moveSeeCamera.Active = true;
    }
}
