/*
 * A routine started in OnEnable waits spawnInterval seconds, then asks SpawnEnemyIfAble for one
 * enemy, and repeats this until it is stopped. An enemy is made only while the pool has fewer than
 * maxEnemies active ones. SpawnEnemy places it at BasePoint plus a random offset and resets what
 * its last life changed, because enemies are used again.
 */
namespace EmberWilds.KorruEngine;

/// <summary>Keeps a number of enemies of a kind alive, near itself or near the player.</summary>
public sealed class EnemySpawner : Component
{
    public enum SpawnPositionType
    {
        AtSpawner,
        AtPlayerX,
        AtPlayerY,
        AtPlayerXAndY,
    }

    /// <summary>Where an enemy appears.</summary>
    public sealed class SpawnPosition
    {
        public SpawnPositionType spawnPositionType;
        public Vector2 plusMin,
            plusMax,
            minusMin,
            minusMax;
    }

    public sealed class EnemySpawnValues
    {
        public bool hasSetSpawnValues,
            usesGravity = true;
    }

    /// <summary>
    /// If it isn't set, Awake looks for one through Object.Find; without any, nothing is spawned.
    /// </summary>
    public KorruPool? korruPool;
    public int maxEnemies = 3;
    public float spawnInterval = 1.5f;
    public SpawnPosition spawnPosition = new();
    public EnemySpawnValues spawnValues = new();

    private StepRoutine? _spawning;

    protected override void Awake() => korruPool ??= Object.Find<KorruPool>();

    protected override void OnEnable() => _spawning = PhysicsManager.Instance.Routines.Run(this, Spawning());

    private IEnumerator<float> Spawning()
    {
        while (true)
        {
            yield return spawnInterval;
            SpawnEnemyIfAble();
        }
    }

    public void StopSpawning() => _spawning?.Stop();

    public void SpawnEnemyIfAble()
    {
        if (korruPool is { } pool && pool.ActiveObjects() < maxEnemies)
            SpawnEnemy(pool);
    }

    private void SpawnEnemy(KorruPool pool)
    {
        if (pool.Spawn()?.Find<Enemy>() is not { } enemy)
            return;
        // Gravity is noted from the first enemy only, before a death can have altered it:
        // DemoEnemy switches gravity on when he is beaten, and a flying enemy would otherwise keep
        // that in his next life.
        if (!spawnValues.hasSetSpawnValues)
            AssignSpawnValues(enemy);
        enemy.SetPosition(BasePoint() + GetSpawnPositionAdjustment());
        enemy.parentSpawnPool = pool;
        enemy.slots.controller?.SetToAlive();
        enemy.slots.controller?.AnimateEnable();
        enemy.Revive();
        if (enemy.slots.spriteHolder is { } picture)
            picture.LocalAngle = 0;
        SetSpawnValuesOnEnemy(enemy);
    }

    private Vector2 BasePoint()
    {
        // Without a player, each choice falls back on the spawner's own position.
        var player = GameManager.Instance.player?.Position ?? Position;
        return spawnPosition.spawnPositionType switch
        {
            SpawnPositionType.AtPlayerX => new(player.X, Position.Y),
            SpawnPositionType.AtPlayerY => new(Position.X, player.Y),
            SpawnPositionType.AtPlayerXAndY => player,
            _ => Position,
        };
    }

    public Vector2 GetSpawnPositionAdjustment()
    {
        var range = spawnPosition;
        return new(
            Draw(range.plusMin.X, range.plusMax.X, range.minusMin.X, range.minusMax.X),
            Draw(range.plusMin.Y, range.plusMax.Y, range.minusMin.Y, range.minusMax.Y)
        );

        // The minus range is used as given, so its values need their own sign: plus 2 to 4 and
        // minus -4 to -2 keep the enemy at least 2 away on that axis. If both minus bounds are 0,
        // the plus range is used alone.
        static float Draw(float plusMin, float plusMax, float minusMin, float minusMax) =>
            (minusMin != 0 || minusMax != 0) && !KorruMath.RandomBool()
                ? KorruMath.RandomFloat(minusMin, minusMax)
                : KorruMath.RandomFloat(plusMin, plusMax);
    }

    private void AssignSpawnValues(Enemy enemy)
    {
        spawnValues.hasSetSpawnValues = true;
        spawnValues.usesGravity = enemy.slots.physicsObject?.gravitySettings.usesGravity ?? true;
    }

    private void SetSpawnValuesOnEnemy(Enemy enemy)
    {
        if (enemy.slots.physicsObject is { } body)
            body.gravitySettings.usesGravity = spawnValues.usesGravity;
    }
}
