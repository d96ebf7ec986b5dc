/*
 * Takes the players of a level from spawn to death, and starts the music. MakePlayersActive
 * readies the actors, and OnPlayerSpawn starts a routine that locks their controls, plays their
 * spawn animations and unlocks them. OnPlayerDeath starts another, which ends the run for all
 * players and opens the result window; the scene chosen there goes to LoadToNextScene. In these
 * routines each yielded number is the wait before the next part.
 */
namespace EmberWilds.KorruEngine;

/// <summary>The players of a level.</summary>
public sealed class GameManager : Component
{
    public sealed class Settings
    {
        public int numberOfPlayers;
        public List<SceneObject> playerTemplates = [];

        public bool willStopTimeOnDialogueShow;
        public bool isScoreEnabled, // has no effect: the score is always counted
            showReadyMessage = true,
            stopMusicOnPlayerDeath = true;
    }

    public sealed class CameraSettings
    {
        /// <summary>Null = the usual camera.</summary>
        public SceneObject? camerasObject;
        public Vector2 roomSize = new(25.8f, 14.55f); // has no effect
    }

    private const int MostPlayers = 2;
    private const float ReadySeconds = 3.5f,
        Pause = 0.2f,
        SecondsToLoad = 1,
        MusicDelay = 0.5f;

    /// <summary>
    /// The single number fills both coordinates.
    /// </summary>
    private static readonly Vector2 FarAway = new(-10000);

    private static GameManager? instance;

    public Settings settings = new();
    public List<KorruActor> players = [];

    /// <summary>The first of the players, whom the camera follows.</summary>
    public KorruActor? player;

    /// <summary>The controls that read the pause button, even while the player's own are locked.</summary>
    public KorruInput? input;
    public string audioClip = "";
    public PlayingSound audioSource;

    /// <summary>False after a replay, so that the music goes on as it was.</summary>
    public bool canPlayBgMusic = true;

    public static GameManager Instance => Singletons.Find(instance);

    protected override void Awake()
    {
        instance = this;
        settings = ProjectSettingsAsset.Instance.korruSettingsData.gameManagerSettings;
        // A setting of 0 becomes 1, and 5 becomes 2. AxisInputManager sizes its name tables by
        // this number.
        settings.numberOfPlayers = Math.Clamp(settings.numberOfPlayers, 1, MostPlayers);
    }

    // ---- music

    public void Play()
    {
        // Both conditions are tested now, not when the delay of half a second is over.
        if (!audioSource.IsPlaying && canPlayBgMusic)
            After(MusicDelay, delayPlayOntShot);
    }

    public void delayPlayOntShot()
    {
        // A level without a clip stays silent, and audioSource keeps its former value.
        if (audioClip.Length > 0)
            audioSource = World.Sounds.Play(audioClip);
    }

    public void SetPlayBgMusic(bool canPlay) => canPlayBgMusic = canPlay;

    // ---- in and out of the level

    public void MakePlayersActive()
    {
        KorruSceneManager.Instance.playerSpawnType = KorruSceneManager.PlayerSpawnType.SpawnPoint;
        foreach (var actor in players)
        {
            actor.Object.Active = true;
            // Duzu, the hero himself, begins every level on his feet
            if (actor is Booster)
                actor.Reset();
            actor.Revive();
            actor.disableControls = new();
            if (actor.slots.input is { } controls)
                controls.isEnabled = true;
            // Parks the actor far from the level, so whoever spawns it has to give it a position
            // afterwards.
            actor.SetPosition(FarAway);
        }
    }

    public void MakePlayersInactive()
    {
        foreach (var actor in players)
        {
            if (actor is Booster)
                actor.Reset();
            // These routines belong to PhysicsManager and not to this component, so they have to
            // be stopped there.
            PhysicsManager.Instance.Routines.StopAll(actor);
            if (actor.slots.input is { } controls)
                controls.isEnabled = false;
            actor.Object.Active = false;
        }
    }

    /// <summary>
    /// Returns at once; the controls come back later, when the routine reaches its end.
    /// </summary>
    public void OnPlayerSpawn() => World.Routines.Run(this, Spawn());

    private IEnumerator<float> Spawn()
    {
        float longest = 0;
        foreach (var actor in players)
        {
            // Comes before the check of the animation, so that players without one are locked as
            // well.
            SwitchInput(actor, on: false);
            // An actor is passed over if its controller or animations are missing, or if the name
            // of its spawn clip is null or empty.
            if (
                actor.slots
                is not { controller: { animations.spawnAnimation: { Length: > 0 } clip } controller } slots
            )
                continue;
            controller.PlaySingleAnimation(clip, willAllowAttacks: false);
            longest = MathF.Max(longest, slots.anim?.SecondsOf(clip) ?? 0);
        }
        if (settings.showReadyMessage)
        {
            ReadyMessage.Instance.Show();
            // The ready message sets the shortest wait: a clip of 2 seconds still waits 3.5, and
            // one of 5 waits 5. With the message switched off there is no wait, and the controls
            // return at once.
            yield return MathF.Max(longest, ReadySeconds);
        }
        players.ForEach(static actor => SwitchInput(actor, on: true));
    }

    private static void SwitchInput(KorruActor actor, bool on)
    {
        // An actor without controls is passed over.
        if (actor.slots.input is { } controls)
            controls.isEnabled = on;
    }

    // ---- the end of a run

    public void OnPlayerDeath() => World.Routines.Run(this, Death());

    private IEnumerator<float> Death()
    {
        LivesManager.Instance.deaths++;
        ObjectDisablerManager.Instance.ResetSingleLifeDisabledObjects();
        // One death ends the run for all players, not just for the one who died.
        players.ForEach(End);
        TimerManager.Instance.StopTimer();
        if (settings.stopMusicOnPlayerDeath)
            KorruSoundManager.Instance.Pause();
        // Leaves the dead on the screen for a moment before they are hidden and reset.
        yield return Pause;

        KorruSceneManager.Instance.playerSpawnType = KorruSceneManager.PlayerSpawnType.SpawnPoint;
        // Gravity is held by PhysicsManager, so a scale changed during the run would otherwise
        // outlast it.
        PhysicsManager.Instance.SetGravityScale(PhysicsManager.Upright);
        foreach (var actor in players)
        {
            // Hidden before the reset, so that the actor is not seen going back to its first
            // state.
            if (actor.slots.spriteHolder is { } holder)
                holder.Active = false;
            actor.Reset();
        }
        yield return Pause;

        // Without a result window the routine only logs the bolts taken and their total, and then
        // ends; no scene is loaded from here.
        if (Registry.AdventureGameWindow is not { Exists: true } window)
        {
            Log.Error($"收集{Registry.BoltsTaken}，一共{Registry.BoltsInLevel}");
            yield break;
        }
        // Has to be set before the window opens, so that a choice finds its handler. Loading
        // begins only when the window calls back with a scene.
        window.SetOnSelectSceneFinish(scene => World.Routines.Run(this, LoadToNextScene(scene)));
        window.onOpenResultPanel(isWon: false);
    }

    private static void End(KorruActor actor)
    {
        // An actor already dead does not go through SetToDead again, but the steps below still
        // apply to it.
        if (!actor.isDead)
            actor.slots.controller?.SetToDead();
        actor.isDead = true;
        actor.RemoveControl(KorruActor.DisableControlsType.Movement);
        // Without willFreezePhysics, or without a physics body, the method ends here and any
        // motion goes on, such as a fall.
        if (!actor.deathProperties.willFreezePhysics || actor.slots.physicsObject is not { } body)
            return;
        body.isEnabled = false;
        body.StopAllMovement();
    }

    /// <summary>
    /// Being an iterator, it does nothing when merely called; it has to be handed to
    /// World.Routines.Run. The timer is stopped a second after the load was asked for.
    /// </summary>
    public IEnumerator<float> LoadToNextScene(string sceneToLoad)
    {
        KorruSceneManager.Instance.LoadSceneWithFadeOut(
            sceneToLoad,
            fadeColor: Colour.Black,
            willStartFreshFade: false,
            willNextSceneFadeIn: true,
            ScreenFade.FadeDuration.Medium
        );
        yield return SecondsToLoad;
        TimerManager.Instance.StopTimer();
    }

    public void OnPlayerEnteredBottomlessPit(KorruActor fallen)
    {
        // An actor who is already dead is not killed a second time.
        if (!fallen.isDead)
            fallen.KillImmediately();
    }

    /// <summary>
    /// Only the first player is killed directly; when there is none, nothing happens.
    /// </summary>
    public void OnTimerExpired() => player?.KillImmediately();

    /// <summary>
    /// The two values belong together, since Checkpoint takes itself for the saved one only if both
    /// match.
    /// </summary>
    public void SetSavedScene(string lastSavedScene, string checkpointID) =>
        (LivesManager.Instance.lastSavedScene, LivesManager.Instance.lastCheckpointID) = (
            lastSavedScene,
            checkpointID
        );
}
