/*
 * Keeps shared references to objects of the running scene, such as its cameras, the current map
 * and what lies over the screen, so that code elsewhere reaches them without a search. They start
 * as null, and nothing here fills or clears them. The ref properties return the fields themselves,
 * so assigning through one replaces the reference for users of both names.
 */
namespace EmberWilds;

public static partial class MyGameGolbal
{
    public static SceneObject? mainService;

    public static V_GameingMainService? vGameingMainService;

    public static ref V_GameingMainService? MainScene => ref vGameingMainService;

    public static SceneObject? playerParent;

    public static ref SceneObject? HeroParent => ref playerParent;

    public static SceneObject? ui_root;

    public static SceneObject? mobile_ten_control;

    public static ref SceneObject? StickOnScreen => ref mobile_ten_control;

    public static Camera? proCam2d;

    public static Camera? mainCamera;

    public static CameraShake? cameraShake;

    /// <summary>
    /// Typed as never null, yet it starts as null: null! only quiets the compiler, and using it
    /// before a map is assigned throws.
    /// </summary>
    public static V_MapService_Main curVMapService_Main = null!;

    public static ref V_MapService_Main CurrentMap => ref curVMapService_Main;

    public static SceneObject? dropFromTmpTarget;

    public static Image? gameStartBlack;

    public static ref Image? BlackCover => ref gameStartBlack;

    public static AttachedTween? gameStartBlackTween;

    public static ref AttachedTween? BlackCoverFade => ref gameStartBlackTween;

    /// <summary>
    /// One template, FloatingNumber; the manager is FloatingNumbers, one letter longer.
    /// </summary>
    public static SceneObject? uiTextDamage;

    public static ref SceneObject? FloatingNumber => ref uiTextDamage;

    public static UltimateTextDamageManager? ultimateTextDamageManager;

    public static ref UltimateTextDamageManager? FloatingNumbers => ref ultimateTextDamageManager;

    public static SceneObject? ultimateTextDamageManagerPb;

    /// <summary>The object at which the way arrow points now, such as the next corner.</summary>
    public static SceneObject? wayArrowTarget;

    /// <inheritdoc cref="wayArrowTarget"/>
    public static ref SceneObject? WayArrowPointsAt => ref wayArrowTarget;

    public static Action<SceneObject>? enter_function;
}
