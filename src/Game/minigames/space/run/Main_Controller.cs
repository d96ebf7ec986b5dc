/*
 * Holds the state of a run: the stage index, the enemies and bosses in play, and whether the run
 * is over. AddEnemy and AddBoss fill the lists. OnBossDead takes the boss off its list, raises the
 * index and then either reports the win or opens the next stage with a pickup. GameOver pauses the
 * field and marks the end.
 */
namespace EmberWilds.SpaceShooter;

/// <summary>Leads a run through its five stages.</summary>
public sealed partial class Main_Controller : Component
{
    private const int LastMap = 4;

    public SceneObject? player;

    /// <summary>Whether the run is over, lost or won.</summary>
    public bool end;
    public List<SceneObject> enemys = [],
        bosses = [];

    /// <summary>Counted from 0; 5 after the last boss.</summary>
    public int curMapIndex;

    /// <summary>What <see cref="GetEnemyCount"/> returned last.</summary>
    public int enemyCount;

    private static PlaneGameManager Field => PlaneGameManager.Instance!;

    protected override void Start()
    {
        player = Field.Player;
        enemys.Clear();
    }

    public void GameStart()
    {
        curMapIndex = 0;
        enemys.Clear();
        bosses.Clear();
        Field.isPause = false;
    }

    public void GameTest() => curMapIndex = LastMap;

    public void GoToNextMap() => curMapIndex++;

    public int GetMapIndex() => curMapIndex;

    public int GetStageIndex() => GetMapIndex();

    /// <summary>A boss that is still exploding counts, even if the player loses or leaves meanwhile.</summary>
    public int BeatenBosses =>
        curMapIndex + bosses.Count(static boss => boss.Find<AttackBoss>() is { life: <= 0 });

    /// <summary>
    /// Destroyed enemies may still be in the list, so the count tests Exists instead of taking the
    /// list's length.
    /// </summary>
    public int GetEnemyCount() => enemyCount = enemys.Count(static enemy => enemy.Exists);

    public void AddEnemy(SceneObject go) => AddOnce(enemys, go);

    public void AddBoss(SceneObject go) => AddOnce(bosses, go);

    public void RemoveEnemy(SceneObject go) => enemys.Remove(go);

    public void RemoveBoss(SceneObject go) => bosses.Remove(go);

    public void OnBossDead(SceneObject go)
    {
        // The boss must leave the list before the index rises: BeatenBosses adds both, and would
        // count this boss twice.
        RemoveBoss(go);
        int beaten = curMapIndex;
        GoToNextMap();
        // beaten is the index before the step: at 4 the run is won with curMapIndex at 5, at 3 the
        // last stage begins.
        if (beaten >= LastMap)
        {
            Registry.SpaceGameWindow?.GamePass();
            return;
        }
        Registry.SpaceGameWindow?.GoToNextMap();
        CreateBuff(PickupKind.Any);
    }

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
