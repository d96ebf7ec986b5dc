namespace EmberWilds;

/// <summary>The first minutes of a new player: he wakes up, finds a club, has to fight his colleagues, and sees the film.</summary>
public partial class GuideFirst : PlayerZone
{
    /// <summary>The values of <see cref="ClubStep"/>.</summary>
    private const int WaitsForClub = 1,
        HasClub = 2;
    private const float IntroDelaySeconds = 0.3f;

    /// <summary>The value of <see cref="startDelayTip"/> once the first scene runs.</summary>
    private const float Begun = -1;

    /// <summary>The parent of everything that is there only for the tutorial.</summary>
    public SceneObject second_guide;

    public SceneObject moveSeeCamera;

    public SceneObject move_step_1,
        move_step_2,
        move_step_3;

    /// <summary>The monsters who stand in a ring round Bob, a colleague of the player.</summary>
    public SceneObject eatPeople;

    /// <summary>Bob, who gets up again as a monster.</summary>
    public SceneObject worker;

    public SceneObject?[] firstMonsterArr = [];
    public SceneObject[] secondMonsterArr = [];
    public SceneObject camera_move_point;

    public Cinematic Cinematics;

    /// <summary>Objects that disappear when the film begins: the way arrow to the noise, and the barrier before the hall.</summary>
    public SceneObject txtArea1,
        guideOb2;

    /// <summary>The way arrow out of the hall, which appears after the film.</summary>
    public SceneObject end_open;
    public SceneObject? guideFog;

    /// <summary>Seconds since the player woke up; <see cref="Begun"/> once the first scene runs.</summary>
    public float startDelayTip;
    public int isPickUp;

    public ref int ClubStep => ref isPickUp;

    public bool isBattleOver;

    public bool isGuideStart;

    public bool isReadyOnce = true;

    private bool _mayStrike;
    private static bool IsArmed => Registry.Player.UsualWeapons.InHand != null;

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
        // This is done in every frame, since a window that closes brings all buttons back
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

    /// <summary>Shows the whole interface again if the player leaves the map during the tutorial.</summary>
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
        // These animations are loaded now, so that they are there when the player takes such a weapon
        foreach (string family in (string[])["near1", "usp1", "ak1"])
            Registry.Hero.updateHandAnimByWeapon(family, takesInHand: false);
        guideFog = Registry.Weather?.FirstOrDefault();
        guideFog?.Active = true;
        second_guide.Active = moveSeeCamera.Active = true;
    }
}
