namespace EmberWilds;

// Effects by name, and the shakes of the screen
public static partial class Util
{
    public static SceneObject? fastPlayEffectPb(string name, SceneObject? target, Vector2 scale) => NotBuilt.Yet<SceneObject>();
    public static void shakeCamera(int type, string objName, int count) => NotBuilt.Yet();

    /// <summary>Near enough to the player to be felt.</summary>
    public static bool isShakeScreen(Vector2 pos) => NotBuilt.Yet<bool>();
}
