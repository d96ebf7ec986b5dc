namespace EmberWilds;

// The main scene's roots and cameras
public static partial class MyGameGolbal
{
    /// <summary>The root of the main scene, in which the game is played. For scripts; the game itself has no use for it.</summary>
    public static SceneObject? mainService;

    /// <summary>The component of <see cref="mainService"/>: it enters the saved map, and draws things in the order of their feet.</summary>
    public static V_GameingMainService? vGameingMainService;

    /// <summary>The object below which the player's hero stands in the scene.</summary>
    public static SceneObject? playerParent;

    /// <summary>The object below which all windows hang. For scripts; the game itself has no use for it.</summary>
    public static SceneObject? ui_root;

    /// <summary>The stick on the screen, with which a thumb steers.</summary>
    public static SceneObject? mobile_ten_control;

    /// <summary>The game's one camera, as <see cref="mainCamera"/>. For scripts; the game itself has no use for it.</summary>
    public static Camera? proCam2d;

    /// <summary>The game's one camera, as <see cref="proCam2d"/>.</summary>
    public static Camera? mainCamera;

    /// <summary>The camera shaker.</summary>
    public static CameraShake? cameraShake;

    /// <summary>The root of the current map: it knows which monsters live there.</summary>
    public static V_MapService_Main curVMapService_Main = null!;

    /// <summary>For scripts; the game itself has no use for it.</summary>
    public static SceneObject? dropFromTmpTarget;

    /// <summary>Black cover of the screen while a map begins.</summary>
    public static Image? gameStartBlack;

    /// <summary>The fade of <see cref="BlackCover"/>.</summary>
    public static AttachedTween? gameStartBlackTween;

    /// <summary>Template of one floating number.</summary>
    public static SceneObject? uiTextDamage;

    /// <summary>Parent and spawner of floating numbers.</summary>
    public static UltimateTextDamageManager? ultimateTextDamageManager;

    /// <summary>Template of <see cref="FloatingNumbers"/>. For scripts; the game itself has no use for it.</summary>
    public static SceneObject? ultimateTextDamageManagerPb;

    /// <summary>What the arrow that shows the way points at. It hangs on the place to which it leads: see <see cref="WayAhead.LeadsTo"/>.</summary>
    public static SceneObject? wayArrowTarget;

    /// <summary>For scripts; the game itself has no use for it.</summary>
    public static Action<SceneObject>? enter_function;
}
