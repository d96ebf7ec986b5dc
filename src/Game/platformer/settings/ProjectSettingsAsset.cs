namespace EmberWilds.KorruEngine;

public sealed class KorruSettingsData
{
    public GameManager.Settings gameManagerSettings = new();

    /// <summary>Has no effect: <see cref="LivesManager"/> has settings of its own.</summary>
    public LivesManager.Settings livesManagerSettings = new();
    public TimerManager.Settings timerManagerSettings = new();
    public GameManager.CameraSettings cameraSettings = new();
    public KorruTouchInput.TouchControls touchControlSettings = new();
}

/// <summary>Holds the settings of the levels; a level that runs without them has the usual ones.</summary>
public sealed class ProjectSettingsAsset : Component
{
    private static ProjectSettingsAsset? instance;

    public KorruSettingsData korruSettingsData = new();

    public static ProjectSettingsAsset Instance => Singletons.Find(instance);

    protected override void Awake() => instance = this;
}
