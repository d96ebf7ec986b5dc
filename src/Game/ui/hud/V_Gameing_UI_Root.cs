namespace EmberWilds;

/// <summary>HUD root and its wiring.</summary>
public partial class V_Gameing_UI_Root : Component
{
    /// <summary>Seconds until the public profile and the whole save go up to the server.</summary>
    public float reportInfoDelayTimeTip,
        reportAllInfoDelayTimeTip;

    /// <summary>The skill keys and quick keys, the pause key, the fire key and the parent of the stick.</summary>
    public SceneObject UI_BTN_GROUP,
        btnPause,
        UI_FIRE,
        mobileControlObj;

    /// <summary>Covers the screen while a map begins.</summary>
    public Image gameStartBlack;

    /// <summary>Registers last of all: the scene's root waits for that before it enters the first map.</summary>
    protected override void Start()
    {
        initPause();
        WireQuestions();
        MyGameGolbal.vGameingUIRoot = this;
    }

    protected override void Update() => TickToasts();
}
