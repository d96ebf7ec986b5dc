namespace EmberWilds;

/// <summary>Base-city monster wave.</summary>
public partial class Map_999_monster_wave : Component
{
    /// <summary>The wave is being fought.</summary>
    public bool is_battle_ing;

    /// <summary>The server has told the time, so the schedule is known.</summary>
    public bool isInitSucc;

    /// <summary>Monsters that are left of the wave, and waves whose loot waits.</summary>
    public int waveMax,
        canGetRewardCount;

    /// <summary>When the running or the next wave ends.</summary>
    public DateTime nextWaveTime;
}
