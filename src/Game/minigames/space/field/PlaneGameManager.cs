namespace EmberWilds.SpaceShooter;

/// <summary>What everything in a run of the space shooter shares.</summary>
public partial class PlaneGameManager : Component
{
    /// <summary>The most frames in a second.</summary>
    private const int FramesASecond = 60;

    /// <summary>Null outside the space shooter.</summary>
    public static PlaneGameManager? Instance;

    public MPlayer_Controller mPlayerController;

    public Main_Controller mainController;

    public WeaponSystem weaponSystem;

    public SceneObject RightCollider;

    public SceneObject LeftCollider;

    public SceneObject TopBorderCollider,
        BotBorderCollider;

    /// <summary>The place to which the strips of the background drift.</summary>
    public SceneObject LeftBorder;

    /// <summary>The place at which a strip of the background creates the next one.</summary>
    public SceneObject End;

    /// <summary>The place at which the strips of the background begin.</summary>
    public new SceneObject Start;
    public SceneObject RightA,
        RightB;
    public SceneObject Environment;

    /// <summary>The parent of enemies, bosses and pickups.</summary>
    public SceneObject ParentTransform;

    /// <inheritdoc cref="ParentTransform"/>
    public ref SceneObject FoesAndPickups => ref ParentTransform;

    public SceneObject Player;

    /// <summary>The ship's nose, where shots leave, and its back.</summary>
    public SceneObject FrontSpawner,
        BackSpawner;

    /// <summary>Whether the run is paused.</summary>
    public bool isPause;
    public bool isGameOver;

    public string[] audioClips;

    public void PlayAudio(int sound)
    {
        if (sound >= 0 && sound < audioClips.Length)
            Audio_Util.Play(audioClips[sound]);
    }

    /// <summary>Does nothing: <see cref="GameWorld" /> declares for the whole game which layers touch.</summary>
    public static void InitCollider() { }

    public static void ClearCollider() { }

    protected override void Awake()
    {
        Instance = this;
        World.FrameCap = FramesASecond;
        if (Registry.Hud != null)
            ShowHud();
        else if (GdeRootUtil.ItemRoot.Count == 0)
            GdeRootUtil.init();
    }

    protected override void OnDestroy()
    {
        if (Instance == this)
            Instance = null;
    }

    private static void ShowHud()
    {
        var hud = UILoadRoot.Instance!.LoadUIView<V_Game_Space_UI>("UI/UI_GameSpaceFight");
        GameLoadScene.Instance!.AddUIGameObject(hud.Object);
        hud.Init();
    }
}
