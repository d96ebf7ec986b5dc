namespace EmberWilds;

public partial class SpawnArea
{
    /// <summary>"input" in <see cref="over_msg"/> means the same as "": no text.</summary>
    private const string Unset = "input";

    /// <summary>Seconds between two monsters; 0 = all come at once.</summary>
    public float delayTime = 1;
    public int firstWaveMax = 1;
    public ref int PlannedMonsters => ref firstWaveMax;

    /// <summary>
    /// How many monsters each wave has, if there are several waves. A number below 0 stands for elites, but only in the
    /// modes for which <see cref="ModeTraits.WaveSize"/> gives a number.
    /// </summary>
    public int[] waveMaxArr = [];

    /// <summary>Whether the monsters appear at the points in their order, not by chance.</summary>
    public bool isSequence = true;

    /// <summary>Whether the next wave comes when the last monster is dead.</summary>
    public bool isWaitDead = true;

    /// <summary>The room to which the monsters belong; null outside.</summary>
    public SceneObject? spawnParent;

    /// <summary>Whether the player gets no experience for killing these monsters.</summary>
    public bool isSpawnMonster;

    /// <summary>Whether the monsters come unseen, on a layer that isn't drawn.</summary>
    public bool isInitHide;
    public bool isShowWaveTxt;

    /// <summary>The gate and other things that are shown while the fight lasts.</summary>
    public SceneObject? over_close;
    public SceneObject? over_open;
    public GuardedBox? guards;
    public string over_msg = "";
}
