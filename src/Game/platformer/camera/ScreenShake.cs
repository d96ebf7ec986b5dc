namespace EmberWilds.KorruEngine;

/// <summary>Swings the camera to and fro, less each time. Nothing in the game uses it.</summary>
public sealed class ScreenShake : Component
{
    public enum Magnitude
    {
        Small = 5,
        Medium = 10,
        Fierce = 15,
    }

    /// <summary>
    /// Each of these values leaves about half of the strength at the end, whatever its name says: see
    /// <see cref="ScheduleShake"/>.
    /// </summary>
    public enum EndingMagnitude
    {
        None = 0,
        Fourth = 2,
        Half = 5,
        Full = 10,
        OneAndAHalf = 15,
        Double = 20,
    }

    private const float Unit = 0.005f,
        Stride = 0.02f,
        BetweenStrides = 0.01f;

    private static ScreenShake? instance;

    public bool isShakeForever;
    public float magnitude,
        degradationPerShake,
        durationPerShake = 0.2f;
    public int remainingShakes;

    private StepRoutine? _shaking;

    public static ScreenShake Instance => Singletons.Find(instance);

    protected override void Awake() => instance = this;

    public void ShakeForDuration(Magnitude magnitude, float duration, EndingMagnitude ending)
    {
        isShakeForever = false;
        ScheduleShake(magnitude, ending, (int)(duration / durationPerShake));
    }

    /// <summary>Only the first swing is strong enough to be seen, although the shake never ends.</summary>
    public void ShakeForever(Magnitude magnitude)
    {
        isShakeForever = true;
        ScheduleShake(magnitude, EndingMagnitude.Full, shakes: 1);
    }

    public void ScheduleShake(Magnitude magnitude, EndingMagnitude ending, int shakes)
    {
        this.magnitude = (int)magnitude * Unit;
        remainingShakes = shakes;
        // DegradeShake takes this away after each swing but the last, so about half of the strength is left
        degradationPerShake = this.magnitude * (1 - (int)ending * Unit) / (2 * shakes - 1);
        PerformSingleShake();
    }

    private void PerformSingleShake()
    {
        _shaking?.Stop();
        if (KorruCameraBase.Main is { } camera)
            _shaking = PhysicsManager.Instance.Routines.Run(this, Shake(camera));
    }

    private IEnumerator<float> Shake(KorruCameraBase camera)
    {
        camera.NotifyOfShake();
        foreach (var way in (Vector2[])[Vector2.UnitY, Vector2.UnitX])
        {
            float at = 0;
            for (; at <= magnitude; at += Stride)
                yield return Swing(at);
            for (; at >= -magnitude; at -= Stride)
                yield return Swing(at);
            for (; at <= 0; at += Stride)
                yield return Swing(at);

            float Swing(float to)
            {
                camera.shakeOffset = way * to;
                return BetweenStrides;
            }
        }
        camera.shakeOffset = default;
        OnShakeComplete();
    }

    private void OnShakeComplete()
    {
        if (!isShakeForever)
            remainingShakes--;
        if (remainingShakes <= 0)
            return;
        DegradeShake();
        PerformSingleShake();
    }

    public void DegradeShake() => magnitude -= degradationPerShake;

    public void Stop()
    {
        _shaking?.Stop();
        remainingShakes = 0;
        if (KorruCameraBase.Main is { } camera)
            camera.shakeOffset = default;
    }
}
