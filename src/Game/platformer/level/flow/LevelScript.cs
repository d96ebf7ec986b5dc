/*
 * Runs a scene that waits for the player and then leads into a level. Start sets players and
 * interface as toggleOnSceneStart says, and Update watches for the key or tap that advanceType
 * allows. ExitScene then works once: it calls the hook OnExitScene and starts the routine Exit,
 * which fades to white, hands over to KorruSceneManager and finally switches the interface.
 * TitleScript uses the hook to reset the saved progress.
 */
namespace EmberWilds.KorruEngine;

/// <summary>Leads through a scene that isn't played, such as a title.</summary>
public class LevelScript : Component
{
    public enum Toggle
    {
        /// <summary>
        /// Being the first value, this is the default: an ObjectToggle that nobody fills in makes
        /// both players and interface active.
        /// </summary>
        Active,
        Inactive,
        NoChange,
    }

    public enum AdvanceType
    {
        /// <summary>
        /// Update doesn't react at all here, so ExitScene has to be called from elsewhere.
        /// </summary>
        Manual,
        OnScreenClick,
        OnKeyPress,
        All,
    }

    public sealed class ObjectToggle
    {
        public Toggle player,
            ui;

        /// <summary>Whether the interface starts anew. Has no effect in <see cref="toggleOnNewSceneLoad"/>.</summary>
        public bool resetUI;
    }

    public sealed class LoadNewScene
    {
        public string sceneToLoad = "adventure_01";
        public AdvanceType advanceType;
    }

    /// <summary>
    /// How long Exit waits after the white fade has begun, and then between asking for the level
    /// and switching the interface.
    /// </summary>
    private const float WhiteSeconds = 0.5f,
        BlackSeconds = 0.25f;

    public ObjectToggle toggleOnSceneStart = new(),
        toggleOnNewSceneLoad = new();
    public LoadNewScene loadNewScene = new();
    public bool isExiting;

    protected override void Start() => ToggleActiveObjectsAtSceneStart();

    protected override void Update()
    {
        if (isExiting)
            return;
        bool takesKeys = loadNewScene.advanceType is AdvanceType.OnKeyPress or AdvanceType.All,
            takesTaps = loadNewScene.advanceType is AdvanceType.OnScreenClick or AdvanceType.All;
        // The pattern also covers a missing input, which counts as no key pressed.
        if (
            (takesKeys && GameManager.Instance.input is { isJumpButtonDownThisFrame: true })
            || (takesTaps && World.Input.Fingers.Any(static finger => finger.Began))
        )
            ExitScene();
    }

    public void ToggleActiveObjectsAtSceneStart()
    {
        SwitchPlayers(toggleOnSceneStart.player);
        SwitchUI(toggleOnSceneStart.ui);
    }

    public void ToggleActiveObjectsAtSceneEnd()
    {
        SwitchPlayers(toggleOnNewSceneLoad.player);
        SwitchUI(toggleOnNewSceneLoad.ui);
    }

    private static void SwitchPlayers(Toggle toggle)
    {
        if (toggle == Toggle.Active)
            GameManager.Instance.MakePlayersActive();
        else if (toggle == Toggle.Inactive)
            GameManager.Instance.MakePlayersInactive();
    }

    private void SwitchUI(Toggle toggle)
    {
        if (toggle == Toggle.Active)
            UIManager.Instance.MakeUIActive(toggleOnSceneStart.resetUI);
        else if (toggle == Toggle.Inactive)
            UIManager.Instance.MakeUIInactive(toggleOnSceneStart.resetUI);
    }

    public void ExitScene()
    {
        if (isExiting)
            return;
        // Set before the hook and the routine, so that a second call, even from within
        // OnExitScene, returns at once. Nothing here sets it back.
        isExiting = true;
        OnExitScene();
        World.Routines.Run(this, Exit());
    }

    /// <summary>
    /// Runs before the players are switched and before the fade begins, so what it resets is ready
    /// when the next level loads.
    /// </summary>
    public virtual void OnExitScene() { }

    private IEnumerator<float> Exit()
    {
        SwitchPlayers(toggleOnNewSceneLoad.player);
        ScreenFade.Instance.Fade(ScreenFade.FadeType.Out, ScreenFade.FadeDuration.Short, Colour.White);
        yield return WhiteSeconds;
        // Returns at once, since the manager loads in a routine of its own; the wait below runs
        // beside it.
        KorruSceneManager.Instance.LoadSceneWithFadeOut(
            loadNewScene.sceneToLoad,
            // This colour has no effect: the screen turns black
            Colour.White,
            willStartFreshFade: false,
            willNextSceneFadeIn: true,
            ScreenFade.FadeDuration.Medium
        );
        yield return BlackSeconds;
        SwitchUI(toggleOnNewSceneLoad.ui);
    }

    public static void ResetData()
    {
        DataManager.Instance.ResetData();
        ObjectDisablerManager.Instance.ResetAll();
        LivesManager.Instance.ResetLivesToStartingValue();
        LivesManager.Instance.ResetSavedValues();
    }
}

public sealed class TitleScript : LevelScript
{
    /// <summary>
    /// Does the work of the base method itself, after letting the camera follow its focus and
    /// scroll sideways.
    /// </summary>
    protected override void Start()
    {
        if (KorruCameraBase.Main is KorruCamera camera)
            camera.willTrackFocusObject = camera.scrolling.willScrollHorizontally = true;
        ToggleActiveObjectsAtSceneStart();
    }

    public override void OnExitScene() => ResetData();
}
