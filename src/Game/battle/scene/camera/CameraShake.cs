namespace EmberWilds;

public class CameraShake : Component
{
    private const int LeastCount = 2;

    public Vector2 shakeStrong;
    public float minStrong;

    /// <summary>How many jolts are left; below 0 the camera rests.</summary>
    public int shakeCount = LeastCount;

    private float _framesToNextJolt;

    /// <summary>
    /// If the shake took its random numbers from the world's chance, the course of a fight would depend on the frame
    /// rate.
    /// </summary>
    private readonly Chance _chance = new(seed: 1);

    protected override void Awake() => Registry.cameraShake = this;

    /// <param name="shakeTime">Not used: <paramref name="shakeCount"/> ends the shake.</param>
    /// <param name="shakeCount">The number of jolts, one for each thirty-fifth of a second, at least 2.</param>
    public void ShakeNow(Vector2 strong, float shakeTime, int shakeCount, float minStrong) =>
        (shakeStrong, this.minStrong, this.shakeCount, _framesToNextJolt) = (
            strong,
            minStrong,
            Math.Max(LeastCount, shakeCount),
            0
        );

    protected override void LateUpdate()
    {
        if (shakeCount < 0)
            return;
        _framesToNextJolt -= Clock.RealDelta * Clock.UsualFramesASecond;
        if (_framesToNextJolt > 0)
            return;
        _framesToNextJolt = Math.Max(0, _framesToNextJolt + 1);
        World.Camera.ShakeOffset =
            shakeCount == 0 ? default : new(Offset(shakeStrong.X), Offset(shakeStrong.Y));
        shakeCount--;
    }

    private float Offset(float most) => _chance.Range(minStrong, most) * (_chance.Range(0, 2) == 0 ? 1 : -1);
}
