namespace EmberWilds;

/// <summary>What a kind of monster does beyond striking: the <c>attack_sp</c> of its profile.</summary>
public static class MonsterSpecial
{
    public const string TwoBlows = "atk_2";
    public const string ThreeBlows = "atk_3";
    public const string ThreeShots = "atk_3b";
    public const string Summons = "spawn_monster";
    public const string SummonsTwo = "spawn_monster_2";
    public const string SplitsOnce = "fen_lie_normal";
    public const string SplitsInSteps = "fen_lie_boss";

    // What the monster's hits do besides damage
    public const string DrainsHealth = "suck_blood";
    public const string DrainsRage = "down_power";

    // What happens when the monster dies
    public const string LeavesPoison = "dead_posion_blood";
    public const string Explodes = "dead_boom";
    public const string BurstsIntoIce = "dead_boom_ice";
    public const string BurstsIntoPoison = "dead_boom_posion";
}
