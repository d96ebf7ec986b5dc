/*
 * Keeps the checkpoint, the saved scene, the deaths and the lives in one shared instance that
 * other code reads and changes directly. Awake fills in the starting values. The methods that
 * change the lives also refresh the label, so code that writes currentLives itself has to call
 * UpdateTextMesh.
 */
namespace EmberWilds.KorruEngine;

/// <summary>Remembers the last checkpoint that was reached, and counts lives where levels have them.</summary>
public sealed class LivesManager : Component
{
    public sealed class Settings
    {
        public int startingLives = 1,
            maxLives = 1;
        public bool areLivesEnabled,
            does0Count;
        public string gameOverScene = ArcadeScene, // this and the next setting have no effect
            postGameOverScene = ArcadeScene,
            defaultRespawnScene = ArcadeScene;
    }

    public const string FirstFlag = "A";
    private const string ArcadeScene = "Game_Room_Sys";

    private static LivesManager? instance;

    public Settings settings = new();
    public Label? textMesh;
    public SceneObject? icon;

    public string lastCheckpointID = FirstFlag;

    public string lastSavedScene = "adventure_01";

    public int deaths;
    public int currentLives;

    public static LivesManager Instance => Singletons.Find(instance);

    protected override void Awake()
    {
        instance = this;
        currentLives = settings.startingLives;
        ResetSavedValues(); // not in Start, since the first level asks for the checkpoint earlier
        UpdateTextMesh();
    }

    /// <summary>
    /// Leaves the lives as they are; ResetLivesToStartingValue restores those.
    /// </summary>
    public void ResetSavedValues() =>
        (deaths, lastSavedScene, lastCheckpointID) = (0, settings.defaultRespawnScene, FirstFlag);

    public void IncrementLives(int lives)
    {
        if (!settings.areLivesEnabled)
            return;
        // The maximum caps only gains; the starting value is taken over unchecked.
        currentLives = Math.Min(currentLives + lives, settings.maxLives);
        UpdateTextMesh();
    }

    /// <summary>Takes lives away. Returns true when the game is over.</summary>
    public bool DecrementLives(int lives)
    {
        // With lives switched off the game is never over, however often this is called.
        if (!settings.areLivesEnabled)
            return false;
        currentLives -= lives;
        // Decided before the clamp below, which would hide a negative count. Going from 1 life to
        // 0 ends the game, unless does0Count is set: then 0 is still a playable life and only the
        // next loss, to -1, ends it.
        bool isOver = settings.does0Count ? currentLives < 0 : currentLives <= 0;
        currentLives = Math.Max(currentLives, 0);
        UpdateTextMesh();
        return isOver;
    }

    public int GetCurrentLives() => currentLives;

    public void ResetLivesToStartingValue()
    {
        currentLives = settings.startingLives;
        UpdateTextMesh();
    }

    public void UpdateTextMesh()
    {
        if (textMesh != null)
            textMesh.Text = $"{currentLives}";
    }

    /// <summary>
    /// Only switches the label and icon on; the text is whatever UpdateTextMesh wrote last.
    /// </summary>
    public void Show()
    {
        if (!settings.areLivesEnabled)
            return;
        if (textMesh != null)
            textMesh.Object.Active = true;
        if (icon != null)
            icon.Active = true;
    }
}
