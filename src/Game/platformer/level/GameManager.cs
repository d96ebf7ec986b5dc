namespace EmberWilds.KorruEngine;

/// <summary>The players of a level: when they begin, when they die, and what follows.</summary>
public sealed class GameManager : Component
{
    public sealed class Settings
    {
        public int numberOfPlayers;
        public List<SceneObject> playerTemplates = [];
        public bool willStopTimeOnDialogueShow,
            isScoreEnabled,
            showReadyMessage = true,
            stopMusicOnPlayerDeath = true;
    }

    private const int MostPlayers = 2;

    private static GameManager? instance;

    public Settings settings = new();
    public readonly List<KorruActor> players = [];

    /// <summary>The first of them, whom the camera follows.</summary>
    public KorruActor? player;

    public static GameManager Instance => Singletons.Find(instance);

    protected override void Awake()
    {
        instance = this;
        settings.numberOfPlayers = Math.Clamp(settings.numberOfPlayers, 1, MostPlayers);
    }

    public void OnPlayerDeath() => NotBuilt.Yet();

    public void OnPlayerEnteredBottomlessPit(KorruActor fallen)
    {
        if (!fallen.isDead)
            fallen.KillImmediately();
    }
}
