namespace EmberWilds.KorruEngine;

/// <summary>Changes from level to level, and puts the players in place.</summary>
public sealed partial class KorruSceneManager : Component
{
    public enum PlayerSpawnType
    {
        /// <summary>At the entrance that <see cref="loadPoint"/> names.</summary>
        SceneLoader,

        /// <summary>Where the level begins, or at the last checkpoint.</summary>
        SpawnPoint,
    }

    public const string LevelPrefix = "adventure_";
    private const float Settle = 0.1f,
        BeforeFadeIn = 0.35f;

    /// <summary>A wait in seconds that is shorter than a frame, so that a routine goes on in the next frame.</summary>
    private const float Moment = 0.01f;

    private static KorruSceneManager? instance;

    public Scene? previousLevel;
    public string levelToLoad = "",
        loadPoint = "",
        sceneToUnload = "";
    public bool willLoadSceneOnFadeoutComplete;

    public PlayerSpawnType playerSpawnType = PlayerSpawnType.SpawnPoint;

    /// <summary>True while a level is on its way, or the players don't have their places in it yet.</summary>
    public bool isLoadingNewScene;
    public bool isNewSceneLoaded = true,
        willNextSceneFadeIn = true;

    /// <summary>
    /// How far the player was from the middle of the exit: upwards for an exit on the left or right, otherwise to the
    /// right.
    /// </summary>
    public float playerOffsetFromSceneLoader;
    public Vector2 playerPositionOnSceneExit;
    public List<Vector2> playerColliderSizes = [];
    public KorruActor? player;

    public readonly List<SceneLoader> sceneLoaders = [];

    public event Action? OnPlayerPositioned;

    public static KorruSceneManager Instance => Singletons.Find(instance);

    /// <summary>
    /// The manager, or null if it has already ended. For components that are being destroyed, since
    /// <see cref="Instance"/> would make a new one.
    /// </summary>
    internal static KorruSceneManager? IfThere => instance is { Exists: true } ? instance : null;

    private static List<KorruActor> Players => GameManager.Instance.players;

    protected override void Awake() => instance = this;

    public string GetCurrentLevel() => levelToLoad.Length > 0 ? levelToLoad : CurrentLevel?.Name ?? "";

    public string GetLoadPoint() => loadPoint;

    /// <summary>The newest of the loaded levels: for a moment the old one is still there.</summary>
    private Scene? CurrentLevel =>
        World.Scenes.Loaded.LastOrDefault(static scene =>
            scene.Name.StartsWith(LevelPrefix, StringComparison.Ordinal)
        );

    public IEnumerable<T> InLevel<T>()
        where T : class => CurrentLevel?.Roots.SelectMany(static root => root.AllBelow<T>()) ?? [];

    public void RegisterSceneLoader(SceneLoader loader) => sceneLoaders.Add(loader);

    public void UnregisterSceneLoader(SceneLoader loader) => sceneLoaders.Remove(loader);

    public void PurgeSceneLoaders() => sceneLoaders.Clear();

    // ---- to another level

    /// <summary>Leads to another level. The screen turns black, whatever colour is asked for.</summary>
    public void LoadSceneWithFadeOut(
        string level,
        Colour fadeColor,
        bool willStartFreshFade,
        bool willNextSceneFadeIn,
        ScreenFade.FadeDuration duration
    )
    {
        World.Routines.StopAll(this);
        foreach (var swap in InLevel<SwapPlayer>())
            swap.GiveBack();
        Players.ForEach(static actor => actor.isBeingLoadedIntoNewScene = true);
        levelToLoad = level;
        playerPositionOnSceneExit = player?.Position ?? default;
        this.willNextSceneFadeIn = willNextSceneFadeIn;
        previousLevel = CurrentLevel;
        foreach (var boundary in InLevel<SceneBoundary>().ToArray())
            boundary.Object.Active = false;
        willLoadSceneOnFadeoutComplete = isLoadingNewScene = true;
        PurgeSceneLoaders();
        ScreenFade.Instance.Fade(ScreenFade.FadeType.Out, duration, Colour.Black, willStartFreshFade);
        World.Routines.Run(this, Load());
    }

    private IEnumerator<float> Load()
    {
        Players.ForEach(static actor => actor.StopTime());
        yield return ScreenFade.Instance.currentFadeDuration;
        if (!willLoadSceneOnFadeoutComplete)
            yield break;
        willLoadSceneOnFadeoutComplete = false;
        PhysicsManager.Instance.isSceneLoading = true;
        playerColliderSizes = Players.ConvertAll(static actor => actor.slots.collider?.Size ?? default);
        Players.ForEach(static actor => SwitchColliders(actor, on: false));
        yield return Routines.NextFrame;

        isNewSceneLoaded = false;
        DestroyScene();
        World.Scenes.BeginLoading(levelToLoad, endsOthers: false).Entered = () => isNewSceneLoaded = true;
        while (!isNewSceneLoaded)
            yield return Routines.NextFrame;
        if (Registry.Hud is { } hud)
            hud.LoadingScreen.Active = false;
        Registry.MiniGameScene = levelToLoad;
        yield return Settle;

        if (previousLevel != null)
        {
            sceneToUnload = previousLevel.Name;
            World.Scenes.Unload(previousLevel);
            previousLevel = null;
        }
        if (willNextSceneFadeIn)
            After(BeforeFadeIn, FadeIn);
        isLoadingNewScene = true; // until MovePlayerToSpawnPoint, which is called below, has placed the players
        PhysicsManager.Instance.isSceneLoading = false;
        yield return Moment;
        foreach (var boundary in InLevel<SceneBoundary>())
            boundary.Init();
        MovePlayerToSpawnPoint();
        if (KorruCameraBase.Main is { usePlayerAsTarget: true } camera)
            camera.CenterOnPlayer();
    }

    private static void FadeIn() =>
        ScreenFade.Instance.Fade(ScreenFade.FadeType.In, ScreenFade.FadeDuration.Short, color: default);

    /// <summary>Switches the old level off.</summary>
    public void DestroyScene()
    {
        foreach (var bolt in InLevel<ScorePowerup>().ToArray())
            bolt.Object.Destroy();
        foreach (var root in previousLevel?.Roots ?? [])
            root.Active = false;
    }

    private static void SwitchColliders(KorruActor actor, bool on)
    {
        if (actor.slots.collider is { } own)
            own.Enabled = on;
        if (actor.slots.controller?.Object.Find<Collider>() is { } ofController)
            ofController.Enabled = on;
    }
}
