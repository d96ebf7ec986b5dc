namespace EmberWilds.KorruEngine;

/// <summary>Opens the adventure's pause panel.</summary>
public sealed class PauseManager : Component
{
    private static PauseManager? instance;

    /// <summary><see cref="isPaused"/> is never true, so it doesn't tell whether the game is paused.</summary>
    public bool isPauseEnabled = true,
        isPaused;

    public static PauseManager Instance => Singletons.Find(instance);

    protected override void Awake() => instance = this;

    protected override void Update()
    {
        if (GameManager.Instance.input is not { isPauseButtonDown: true } input || IsGamePaused())
            return;
        input.isPauseButtonDown = false; // otherwise the value would still be true after the pause, and the game would pause again
        TogglePause();
    }

    public static bool IsGamePaused() =>
        Registry.AdventureGameWindow is { Exists: true, pause_main.Active: true };

    public void TogglePause()
    {
        if (isPaused)
            UnPause();
        else
            Pause();
    }

    /// <summary>Opens the pause menu, unless duzu is dead or the screen is still covered between two levels.</summary>
    public void Pause()
    {
        if (
            Registry.AdventureGameWindow is { Exists: true, result_main.Active: false } window
            && GameManager.Instance.player is not { isDead: true }
            && ScreenFade.Instance.fadeType == ScreenFade.FadeType.None
        )
            window.onOpenPausePanel();
    }

    public void UnPause() => isPaused = false;
}
