namespace EmberWilds;

/// <summary>Shakes the camera.</summary>
public partial class CameraShake : Component
{
    /// <param name="shakeTime">Whoever calls times what follows with it.</param>
    /// <param name="shakeCount">Frames of shaking, 2 at least.</param>
    public void ShakeNow(Vector2 strong, float shakeTime, int shakeCount, float minStrong) => NotBuilt.Yet();
}
