namespace EmberWilds.SpaceShooter;

/// <summary>
/// Leads a run through its five stages: which enemies are in the playing field, what pickups come, and what follows
/// when a ship is lost or a boss is beaten.
/// </summary>
public sealed partial class Main_Controller : Component
{
    private const int LastMap = 4;

    /// <summary>The player's ship.</summary>
    public SceneObject? player;

    /// <summary>Whether the run is over, lost or won. Scripts use it; the game itself doesn't.</summary>
    public bool end;
    public List<SceneObject> enemys = [],
        bosses = [];

    /// <summary>The present stage, counted from 0; 5 after the last boss.</summary>
    public int curMapIndex;

    /// <summary>What <see cref="GetEnemyCount"/> returned last. Scripts use it; the game itself doesn't.</summary>
    public int enemyCount;

    private static PlaneGameManager Field => PlaneGameManager.Instance!;

    protected override void Start()
    {
        player = Field.Player;
        enemys.Clear();
    }

    /// <summary>Begins a run, with the first stage.</summary>
    public void GameStart()
    {
        curMapIndex = 0;
        enemys.Clear();
        bosses.Clear();
        Field.isPause = false;
    }

    /// <summary>Lets the run begin with the last stage, for testers.</summary>
    public void GameTest() => curMapIndex = LastMap;

    public void GoToNextMap() => curMapIndex++;

    /// <inheritdoc cref="curMapIndex"/>
    public int GetMapIndex() => curMapIndex;

    /// <summary>The present stage, counted from 0.</summary>
    public int GetStageIndex() => GetMapIndex();

    /// <summary>
    /// How many bosses the player has beaten. A boss that is still exploding counts, even if the player loses or leaves
    /// meanwhile.
    /// </summary>
    public int BeatenBosses =>
        curMapIndex + bosses.Count(static boss => boss.Find<AttackBoss>() is { life: <= 0 });

    /// <summary>How many enemies are in the playing field, without bosses.</summary>
    public int GetEnemyCount() => enemyCount = enemys.Count(static enemy => enemy.Exists);

    public void AddEnemy(SceneObject go) => AddOnce(enemys, go);

    public void AddBoss(SceneObject go) => AddOnce(bosses, go);

    public void RemoveEnemy(SceneObject go) => enemys.Remove(go);

    public void RemoveBoss(SceneObject go) => bosses.Remove(go);

    /// <summary>Begins the next stage after a boss's death, or ends the run as won.</summary>
    public void OnBossDead(SceneObject go)
    {
        RemoveBoss(go);
        int beaten = curMapIndex;
        GoToNextMap();
        if (beaten >= LastMap)
        {
            Registry.SpaceGameWindow?.GamePass();
            return;
        }
        Registry.SpaceGameWindow?.GoToNextMap();
        CreateBuff(PickupKind.Any);
    }

    /// <summary>Stops the playing field at the end of a run, lost or won.</summary>
    public void GameOver()
    {
        Field.isPause = true;
        setEnd();
    }

    public void setEnd() => end = true;

    private static void AddOnce(List<SceneObject> list, SceneObject go)
    {
        if (!list.Contains(go))
            list.Add(go);
    }
}
