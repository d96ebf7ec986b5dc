namespace EmberWilds;

// The main scene's roots and cameras
public static partial class MyGameGolbal
{
    /// <summary>The root of the main scene, in which the game is played. For scripts; the game itself has no use for it.</summary>
    public static SceneObject? mainService;

    /// <summary>The component of <see cref="mainService"/>: it enters the saved map, and draws things in the order of their feet.</summary>
    public static V_GameingMainService? vGameingMainService;

    /// <summary>The scene in which the game is played: enters maps, and draws things in the order of their feet.</summary>
    public static ref V_GameingMainService? MainScene => ref vGameingMainService;

    /// <summary>The object below which the player's hero stands in the scene.</summary>
    public static SceneObject? playerParent;

    /// <summary>Below it <see cref="HeroObject"/> stands, unless something carries him.</summary>
    public static ref SceneObject? HeroParent => ref playerParent;

    /// <summary>The object below which all windows hang. For scripts; the game itself has no use for it.</summary>
    public static SceneObject? ui_root;

    /// <summary>The stick on the screen, with which a thumb steers.</summary>
    public static SceneObject? mobile_ten_control;

    /// <summary>The stick on the screen, with which a thumb steers.</summary>
    public static ref SceneObject? StickOnScreen => ref mobile_ten_control;

    /// <summary>The game's one camera, as <see cref="mainCamera"/>. For scripts; the game itself has no use for it.</summary>
    public static Camera? proCam2d;

    /// <summary>The game's one camera, as <see cref="proCam2d"/>.</summary>
    public static Camera? mainCamera;

    /// <summary>The camera shaker.</summary>
    public static CameraShake? cameraShake;

    /// <summary>The root of the current map: it knows which monsters live there.</summary>
    public static V_MapService_Main curVMapService_Main = null!;

    /// <summary>The root of the map that is loaded: it knows which monsters live there.</summary>
    public static ref V_MapService_Main CurrentMap => ref curVMapService_Main;

    /// <summary>For scripts; the game itself has no use for it.</summary>
    public static SceneObject? dropFromTmpTarget;

    /// <summary>Black cover of the screen while a map begins.</summary>
    public static Image? gameStartBlack;

    /// <summary>Hides the screen while a map begins.</summary>
    public static ref Image? BlackCover => ref gameStartBlack;

    /// <summary>The fade of <see cref="BlackCover"/>.</summary>
    public static AttachedTween? gameStartBlackTween;

    /// <inheritdoc cref="gameStartBlackTween"/>
    public static ref AttachedTween? BlackCoverFade => ref gameStartBlackTween;

    /// <summary>Template of one floating number.</summary>
    public static SceneObject? uiTextDamage;

    /// <summary>Of the numbers over whoever is hit.</summary>
    public static ref SceneObject? FloatingNumber => ref uiTextDamage;

    /// <summary>Parent and spawner of floating numbers.</summary>
    public static UltimateTextDamageManager? ultimateTextDamageManager;

    /// <summary>The numbers over whoever is hit.</summary>
    public static ref UltimateTextDamageManager? FloatingNumbers => ref ultimateTextDamageManager;

    /// <summary>Template of <see cref="FloatingNumbers"/>. For scripts; the game itself has no use for it.</summary>
    public static SceneObject? ultimateTextDamageManagerPb;

    /// <summary>What the arrow that shows the way points at. It hangs on the place to which it leads: see <see cref="WayAhead.LeadsTo"/>.</summary>
    public static SceneObject? wayArrowTarget;

    /// <summary>What the arrow points at now, such as the next corner. <see cref="WayAhead.LeadsTo"/> is the place that it leads to.</summary>
    public static ref SceneObject? WayArrowPointsAt => ref wayArrowTarget;

    /// <summary>For scripts; the game itself has no use for it.</summary>
    public static Action<SceneObject>? enter_function;
}
