namespace EmberWilds.KorruEngine;

/// <summary>Shows or hides everything that is drawn over a level, such as health and buttons.</summary>
public sealed class UIManager : Component
{
    public enum DisplayMode
    {
        Displayed,
        Hidden,
    }

    private static UIManager? instance;

    public event Action? OnUIHidden,
        OnUIDisplayed;

    public DisplayMode currentDisplayMode { get; private set; }

    public BossBar? bossBar;

    public static UIManager Instance => Singletons.Find(instance);

    /// <summary>
    /// The manager, or null if it has already ended. For components that are being destroyed, since
    /// <see cref="Instance"/> would make a new one.
    /// </summary>
    internal static UIManager? IfThere => instance is { Exists: true } ? instance : null;

    protected override void Awake() => instance = this;

    /// <summary>
    /// Shows the display over the level. If the level begins anew, the player also gets his full health.
    /// </summary>
    public void MakeUIActive(bool beginsAnew)
    {
        currentDisplayMode = DisplayMode.Displayed;
        OnUIDisplayed?.Invoke();
        SwitchTouchKeys(on: true);
        ScoreManager.Instance.ForgetBolts();
        if (TimerManager.Instance is { settings.isEnabled: true } timer)
        {
            timer.Show();
            if (beginsAnew)
                timer.StartTimer();
        }
        foreach (var player in GameManager.Instance.players)
        {
            player.ShowEnergyBars();
            if (beginsAnew && player.hp is { } health)
                player.RestoreHP(health.max);
            player.CancelActivePowerups();
        }
        LivesManager.Instance.Show();
    }

    public void MakeUIInactive(bool stopsTimer)
    {
        currentDisplayMode = DisplayMode.Hidden;
        OnUIHidden?.Invoke();
        SwitchTouchKeys(on: false);
        if (ScoreManager.Instance.text is { } display)
            display.Object.Active = false;
        GameManager.Instance.players.ForEach(static player => player.HideEnergyBars());
        PauseManager.Instance.isPauseEnabled = false;
        if (TimerManager.Instance is not { settings.isEnabled: true } timer)
            return;
        timer.Hide();
        if (stopsTimer)
            timer.StopTimer();
    }

    /// <summary>Shows or hides the buttons on the screen. Only a player who plays by touch has any.</summary>
    public static void SwitchTouchKeys(bool on)
    {
        if (GameManager.Instance.player?.slots.input is KorruTouchInput)
            KorruTouchInput.ToggleTouchInterface(on);
    }
}
