namespace EmberWilds;

// The main objects of the scene: its root, its camera, its map
public static partial class MyGameGolbal
{
    /// <summary>The root of the main scene, in which the game is played. For scripts; the game itself has no use for it.</summary>
    public static SceneObject? mainService;

    /// <summary>The root of the scene in which the game is played. It enters the saved map, and draws things in the order of their feet.</summary>
    public static V_GameingMainService? vGameingMainService;

    /// <inheritdoc cref="vGameingMainService"/>
    public static ref V_GameingMainService? MainScene => ref vGameingMainService;

    /// <summary>The object below which <see cref="HeroObject"/> stands, unless something carries the hero.</summary>
    public static SceneObject? playerParent;

    /// <inheritdoc cref="playerParent"/>
    public static ref SceneObject? HeroParent => ref playerParent;

    /// <summary>The object below which all windows hang. For scripts; the game itself has no use for it.</summary>
    public static SceneObject? ui_root;

    /// <summary>The stick on the screen, with which a thumb steers.</summary>
    public static SceneObject? mobile_ten_control;

    /// <inheritdoc cref="mobile_ten_control"/>
    public static ref SceneObject? StickOnScreen => ref mobile_ten_control;

    /// <summary>The game's one camera, as <see cref="mainCamera"/>. For scripts; the game itself has no use for it.</summary>
    public static Camera? proCam2d;

    /// <summary>The game's one camera, the same as <see cref="proCam2d"/>.</summary>
    public static Camera? mainCamera;

    /// <summary>The camera shaker.</summary>
    public static CameraShake? cameraShake;

    /// <summary>The root of the current map: it knows which monsters live there.</summary>
    public static V_MapService_Main curVMapService_Main = null!;

    /// <inheritdoc cref="curVMapService_Main"/>
    public static ref V_MapService_Main CurrentMap => ref curVMapService_Main;

    /// <summary>For scripts; the game itself has no use for it.</summary>
    public static SceneObject? dropFromTmpTarget;

    /// <summary>Black cover of the screen while a map begins.</summary>
    public static Image? gameStartBlack;

    /// <inheritdoc cref="gameStartBlack"/>
    public static ref Image? BlackCover => ref gameStartBlack;

    /// <summary>The fade of <see cref="BlackCover"/>.</summary>
    public static AttachedTween? gameStartBlackTween;

    /// <inheritdoc cref="gameStartBlackTween"/>
    public static ref AttachedTween? BlackCoverFade => ref gameStartBlackTween;

    /// <summary>Template of one floating number.</summary>
    public static SceneObject? uiTextDamage;

    /// <inheritdoc cref="uiTextDamage"/>
    public static ref SceneObject? FloatingNumber => ref uiTextDamage;

    /// <summary>Parent and spawner of floating numbers.</summary>
    public static UltimateTextDamageManager? ultimateTextDamageManager;

    /// <inheritdoc cref="ultimateTextDamageManager"/>
    public static ref UltimateTextDamageManager? FloatingNumbers => ref ultimateTextDamageManager;

    /// <summary>Template of <see cref="FloatingNumbers"/>. For scripts; the game itself has no use for it.</summary>
    public static SceneObject? ultimateTextDamageManagerPb;

    /// <summary>
    /// The object at which the way arrow points now, such as the next corner. <see cref="WayAhead.LeadsTo"/>
    /// is the place to which the arrow leads in the end.
    /// </summary>
    public static SceneObject? wayArrowTarget;

    /// <inheritdoc cref="wayArrowTarget"/>
    public static ref SceneObject? WayArrowPointsAt => ref wayArrowTarget;

    /// <summary>For scripts; the game itself has no use for it.</summary>
    public static Action<SceneObject>? enter_function;
}
