namespace EmberWilds;

/// <summary>Base-city monster wave.</summary>
public partial class Map_999_monster_wave : Component
{
    /// <summary>The wave is being fought.</summary>
    public bool is_battle_ing;

    /// <summary>Waves whose loot waits.</summary>
    public int canGetRewardCount;
}
