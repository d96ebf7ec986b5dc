namespace EmberWilds;

// What the map has planned for the fight
public partial class SpawnArea
{
    /// <summary>What <see cref="over_msg"/> says until somebody has written one.</summary>
    private const string Unset = "input";

    /// <summary>Seconds between two monsters; 0 = all at once.</summary>
    public float delayTime = 1;

    /// <summary>The monsters of an area with one wave.</summary>
    public int firstWaveMax = 1;

    /// <inheritdoc cref="firstWaveMax"/>
    public ref int PlannedMonsters => ref firstWaveMax;

    /// <summary>The monsters of each wave, when there are several. Below 0 stand elites, in the modes that <see cref="SpawnBatch"/> lists; some set their number themselves.</summary>
    public int[] waveMaxArr = [];

    /// <summary>The points are used in their order, not by chance.</summary>
    public bool isSequence = true;

    /// <summary>The next wave comes when the last is dead; else the fight ends there.</summary>
    public bool isWaitDead = true;

    /// <summary>A room, to which the monsters belong. They come at once.</summary>
    public SceneObject? spawnParent;

    /// <summary>Its monsters count as made by others: their kills give nothing.</summary>
    public bool isSpawnMonster;

    /// <summary>Its monsters come unseen, on another layer.</summary>
    public bool isInitHide;

    /// <summary>Each wave is announced by its number.</summary>
    public bool isShowWaveTxt;

    /// <summary>Shown while the fight lasts.</summary>
    public SceneObject? over_close;

    /// <summary>Shown after it.</summary>
    public SceneObject? over_open;

    /// <summary>Won when this fight is over.</summary>
    public GuardedBox? guards;

    /// <summary>Said at the end.</summary>
    public string over_msg = "";
}
