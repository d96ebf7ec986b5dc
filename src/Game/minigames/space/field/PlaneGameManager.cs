namespace EmberWilds.SpaceShooter;

/// <summary>What all who take part in a run of the space shooter share: the field, the ship, the sounds, and whether the run rests.</summary>
public partial class PlaneGameManager : Component
{
    /// <summary>As in the adventure. What is given for a frame of 35 a second follows the clock, so the run keeps its pace.</summary>
    private const int FramesASecond = 60;

    /// <summary>The one of this run; null outside the space shooter.</summary>
    public static PlaneGameManager? Instance;

    /// <summary>Steers the ship, and takes its hits.</summary>
    public MPlayer_Controller mPlayerController;

    /// <summary>Leads the run through its stages, and knows the enemies in the field.</summary>
    public Main_Controller mainController;

    /// <summary>The ship's weapons.</summary>
    public WeaponSystem weaponSystem;

    /// <summary>The right border of the field.</summary>
    public SceneObject RightCollider;

    /// <summary>The left border of the field.</summary>
    public SceneObject LeftCollider;

    public SceneObject TopBorderCollider,
        BotBorderCollider;

    /// <summary>Where the strips of the background go.</summary>
    public SceneObject LeftBorder;

    /// <summary>Where they call the next one.</summary>
    public SceneObject End;

    /// <summary>Where they begin.</summary>
    public new SceneObject Start;

    /// <summary>Ends of the line on which enemies enter.</summary>
    public SceneObject RightA,
        RightB;

    /// <summary>Carries shots and effects.</summary>
    public SceneObject Environment;

    /// <summary>Carries enemies, bosses and pickups.</summary>
    public SceneObject ParentTransform;

    /// <inheritdoc cref="ParentTransform"/>
    public ref SceneObject FoesAndPickups => ref ParentTransform;

    /// <summary>The player's ship.</summary>
    public SceneObject Player;

    /// <summary>The nose and the tail of the player's ship. Shots leave at its nose.</summary>
    public SceneObject FrontSpawner,
        BackSpawner;

    /// <summary>Nobody acts while the run rests. The clock may go on.</summary>
    public bool isPause;
    public bool isGameOver;

    public string[] audioClips;

    /// <summary>Plays a <see cref="ShooterSound"/>.</summary>
    public void PlayAudio(int sound)
    {
        if (sound >= 0 && sound < audioClips.Length)
            Audio_Util.Play(audioClips[sound]);
    }

    // Who meets whom is declared once for the whole game, in GameWorld: the layers of the field meet none of the main game's.
    /// <summary>Does nothing: the game declares once who meets whom.</summary>
    public static void InitCollider() { }

    /// <inheritdoc cref="InitCollider"/>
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
