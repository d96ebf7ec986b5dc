namespace EmberWilds;

// The main scene's roots and cameras
public static partial class MyGameGolbal
{
    /// <summary>The battle scene root's object.</summary>
    public static SceneObject? mainService;

    /// <summary>The battle scene root.</summary>
    public static V_GameingMainService? vGameingMainService;

    /// <summary>Parent of the player's view.</summary>
    public static SceneObject? playerParent;

    /// <summary>All windows hang below it.</summary>
    public static SceneObject? ui_root;

    /// <summary>The stick on the screen.</summary>
    public static SceneObject? mobile_ten_control;

    /// <summary>The game has one camera, which goes by both names.</summary>
    public static Camera? proCam2d;

    /// <summary>The same one.</summary>
    public static Camera? mainCamera;

    /// <summary>The camera shaker.</summary>
    public static CameraShake? cameraShake;

    /// <summary>The current map's service.</summary>
    public static V_MapService_Main? curVMapService_Main;

    /// <summary>For scripts; the game itself has no use for it.</summary>
    public static SceneObject? dropFromTmpTarget;

    /// <summary>Black cover of the screen while a map begins.</summary>
    public static Image? gameStartBlack;

    /// <summary>How that cover fades.</summary>
    public static AttachedTween? gameStartBlackTween;

    /// <summary>Template of one floating number.</summary>
    public static SceneObject? uiTextDamage;

    /// <summary>Parent and spawner of floating numbers.</summary>
    public static UltimateTextDamageManager? ultimateTextDamageManager;

    /// <summary>Its template.</summary>
    public static SceneObject? ultimateTextDamageManagerPb;

    /// <summary>What the way arrow points at.</summary>
    public static SceneObject? wayArrowTarget;

    /// <summary>For scripts; the game itself has no use for it.</summary>
    public static Action<SceneObject>? enter_function;
}
