/*
 * Connects a level with the next one. Each loader registers with KorruSceneManager on waking, so
 * that Place can find it as an entrance. When a living player touches an exit, his offset is noted
 * and the players are made inactive; then the result window opens if there is one, and calls back
 * with a level name, or else the change starts directly. Either way ends in LoadSceneWithFadeOut,
 * which passes the load point on to the manager.
 */
using static EmberWilds.KorruEngine.TagLayerHelper;

namespace EmberWilds.KorruEngine;

/// <summary>A way out of a level or into it. A player who walks into an exit has passed the level.</summary>
public sealed class SceneLoader : Component
{
    public enum SceneLoadType
    {
        ExitAndEntrance,
        EntranceOnly,
    }

    /// <summary>
    /// The name under which Place looks for this entrance; it has to equal the loadPoint of the
    /// exit that leads here.
    /// </summary>
    public string identifier = "A";
    public string levelToLoad = "adventure_01";

    /// <summary>
    /// The identifier of an entrance in the next level, not in this one.
    /// </summary>
    public string loadPoint = "A";

    public SceneBoundary.Edge edge;
    public SceneLoadType sceneLoadType;

    /// <summary>An exit that hangs on a moving object lets nobody out.</summary>
    public bool isAttachedToSceneObject;
    public Colour fadeColor = Colour.Black;
    public ScreenFade.FadeDuration fadeDuration = ScreenFade.FadeDuration.Medium;

    /// <summary>
    /// Lets each loader start one change at most; nothing here sets it back.
    /// </summary>
    public bool hasTriggeredLoad;

    protected override void Awake()
    {
        RegisterWithKorruSceneManager();
        if (Object.Find<Collider>() is { } box)
            box.Layer =
                sceneLoadType == SceneLoadType.EntranceOnly ? Layer_name.SceneBoundary : Layer_name.Trigger;
    }

    public void RegisterWithKorruSceneManager() => KorruSceneManager.Instance.RegisterSceneLoader(this);

    protected override void OnTriggerEnter(Collider mine, Collider other)
    {
        if (
            isAttachedToSceneObject
            || sceneLoadType == SceneLoadType.EntranceOnly
            || other.Object.Tag != Tag_Name.Player
            || other.Object.Find<KorruActor>() is not { isBeingLoadedIntoNewScene: false, isDead: false } actor
        )
            return;
        bool isUpright = edge is SceneBoundary.Edge.Left or SceneBoundary.Edge.Right;
        var away = actor.Position - Position;
        // An exit on the left or right at height 1, touched by a player at height 3, gives 2.
        // PutTo uses this to place him equally high at the entrance.
        KorruSceneManager.Instance.playerOffsetFromSceneLoader = isUpright ? away.Y : away.X;
        GameManager.Instance.MakePlayersInactive();
        if (Registry.AdventureGameWindow is { Exists: true } window)
        {
            window.SetOnSelectSceneFinish(onLoadToOtherScene);
            window.onOpenResultPanel(isWon: true);
            return;
        }
        Log.Error($"收集{Registry.BoltsTaken}，一共{Registry.BoltsInLevel}");
        onLoadToOtherScene(levelToLoad);
    }

    /// <summary>
    /// An empty name keeps the level that was set for this exit; another name replaces it.
    /// </summary>
    public void onLoadToOtherScene(string newSceneName)
    {
        if (newSceneName.Length > 0)
            levelToLoad = newSceneName;
        LoadSceneWithFadeOut();
    }

    public void LoadSceneWithFadeOut()
    {
        if (hasTriggeredLoad)
            return;
        hasTriggeredLoad = true;
        var scenes = KorruSceneManager.Instance;
        (scenes.playerSpawnType, scenes.loadPoint) = (
            KorruSceneManager.PlayerSpawnType.SceneLoader,
            loadPoint
        );
        scenes.LoadSceneWithFadeOut(
            levelToLoad,
            fadeColor,
            willStartFreshFade: true,
            willNextSceneFadeIn: true,
            fadeDuration
        );
    }
}
