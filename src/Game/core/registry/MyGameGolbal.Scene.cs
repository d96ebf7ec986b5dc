namespace EmberWilds;

// The main objects of the scene: its root, its camera, its map
public static partial class MyGameGolbal
{
    /// <summary>The root of the main scene, in which the game is played. For scripts; the game itself has no use for it.</summary>
    public static SceneObject? mainService;

    public static V_GameingMainService? vGameingMainService;

    public static ref V_GameingMainService? MainScene => ref vGameingMainService;

    /// <summary>The object below which <see cref="HeroObject"/> stands, unless something carries the hero.</summary>
    public static SceneObject? playerParent;

    /// <inheritdoc cref="playerParent"/>
    public static ref SceneObject? HeroParent => ref playerParent;

    /// <summary>The object below which all windows hang. For scripts; the game itself has no use for it.</summary>
    public static SceneObject? ui_root;

    public static SceneObject? mobile_ten_control;

    public static ref SceneObject? StickOnScreen => ref mobile_ten_control;

    /// <summary>The game's one camera, as <see cref="mainCamera"/>. For scripts; the game itself has no use for it.</summary>
    public static Camera? proCam2d;

    public static Camera? mainCamera;

    public static CameraShake? cameraShake;

    public static V_MapService_Main curVMapService_Main = null!;

    public static ref V_MapService_Main CurrentMap => ref curVMapService_Main;

    /// <summary>For scripts; the game itself has no use for it.</summary>
    public static SceneObject? dropFromTmpTarget;

    public static Image? gameStartBlack;

    public static ref Image? BlackCover => ref gameStartBlack;

    public static AttachedTween? gameStartBlackTween;

    public static ref AttachedTween? BlackCoverFade => ref gameStartBlackTween;

    public static SceneObject? uiTextDamage;

    public static ref SceneObject? FloatingNumber => ref uiTextDamage;

    public static UltimateTextDamageManager? ultimateTextDamageManager;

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
