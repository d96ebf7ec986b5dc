namespace EmberWilds;

static partial class Consts
{
    /// <summary>Limit challenge: what floors 1 to 12 add to the player's level to get the level of their monsters.</summary>
    public static readonly int[] const_JiXian_floor_level = [-10, -5, -2, 3, 6, 9, 12, 15, 18, 21, 24, 27];

    /// <summary>Limit challenge: health multiplier of ordinary monsters on floor 1 to 12.</summary>
    public static readonly float[] const_JiXian_floor_hp_rate = [1.5f, 2, 2.5f, 3, 4, 5, 6, 7, 8, 9, 10, 12];

    /// <summary>Limit challenge: health multiplier of elites on floor 1 to 12.</summary>
    public static readonly float[] const_JiXian_floor_hp_rate_for_boss = [1, 1.1f, 1.2f, 1.3f, 1.4f, 1.6f, 1.8f, 2, 2.2f, 2.4f, 2.6f, 3];

    /// <summary>In the first secret realm, the player and his followers take only this share of a hit's damage.</summary>
    public const float const_MiJing_A_damage_down_rate = 0.25f;

    /// <summary>
    /// The headquarters, the second secret realm: the player and his followers take only this share of the damage of a
    /// hit.
    /// </summary>
    public const float const_MiJing_B_damage_down_rate = 0.6f;

    public const float const_MiJing_A_monster_hp_up_rate = 1.8f;

    public const float const_MiJing_B_monster_hp_up_rate = 1.5f;
}
