/*
 * Counts currentTime down while the timer is enabled and not paused, shows it in a label, and
 * tells GameManager when it runs out. The settings come from the project's asset in Awake, before
 * Start uses them to begin the count or hide the label.
 */
namespace EmberWilds.KorruEngine;

/// <summary>Counts a level's time down.</summary>
public sealed class TimerManager : Component
{
    public sealed class Settings
    {
        public bool isEnabled;
        public float startingTime = 300;
    }

    private static TimerManager? instance;

    public Settings settings = new();
    public Label? textMesh;
    public float currentTime;
    public bool isPaused = true;

    public static TimerManager Instance => Singletons.Find(instance);

    protected override void Awake()
    {
        instance = this;
        // Replaces the object created with the field, so values set on that one are lost.
        settings = ProjectSettingsAsset.Instance.korruSettingsData.timerManagerSettings;
    }

    protected override void Start()
    {
        if (settings.isEnabled)
            (isPaused, currentTime) = (false, settings.startingTime);
        else
            Hide();
    }

    protected override void Update()
    {
        if (!settings.isEnabled || isPaused)
            return;
        currentTime -= Clock.Delta;
        if (currentTime < 0)
        {
            // Set back to zero before the call and the label, so neither sees a negative time.
            currentTime = 0;
            GameManager.Instance.OnTimerExpired();
        }
        UpdateText();
    }

    public void UpdateText()
    {
        // The cast cuts the fraction off: 59.9 shows as 59.
        if (textMesh != null)
            textMesh.Text = $"Time: {(int)currentTime}";
    }

    public void StartTimer() => isPaused = false;

    public void StopTimer() => isPaused = true;

    public void ResetTimer() => currentTime = settings.startingTime;

    public void Show() => Switch(on: true);

    public void Hide() => Switch(on: false);

    private void Switch(bool on)
    {
        if (textMesh != null)
            textMesh.Object.Active = on;
    }
}
