namespace EmberWilds;

/// <summary>The skills of bosses: 4 is "skill4" in the attack order of a boss's record.</summary>
public static class MonsterSkill
{
    // Skills with which the boss throws itself at the player
    public const int Charge = 2;
    public const int Slam = 4;
    public const int Drop = 8;
    public const int RollingRun = 15;
    public const int Whirlwind = 16;

    // Skills that throw balls to all sides or at the player
    /// <summary>Balls of lightning to all sides.</summary>
    public const int BallRing = 5;
    public const int ThrownDoors = 17;
    public const int TriangleBalls = 24;

    /// <summary>Red bolts to all sides.</summary>
    public const int LightBolts = 25;
    public const int Spit = 101;
    public const int PoisonBalls = 103;
    public const int FireBalls = 110;
    public const int LightningBalls = 111;
    public const int IceBalls = 117;
    public const int StunningBalls = 123;

    // What the boss lays around itself
    public const int LightningChain = 11;
    public const int BlackPools = 102;
    public const int FirePools = 104;
    public const int Swarms = 106;
    public const int SlowingWells = 116;
    public const int MissileStrikes = 118;
    public const int PoisonDrops = 119;
    public const int Webs = 120;
    public const int LittleLightningChain = 121;
    public const int WindBlades = 122;
    public const int StunningPools = 124;
    public const int Curses = 125;

    // Rows towards the player
    public const int Claws = 108;
    public const int Bites = 109;
    public const int LightningRows = 112;

    // Missiles and volleys
    public const int MissileSalvo = 10;
    public const int MissileRain = 12;
    public const int MissileBarrage = 21;
    public const int Volley = 115;

    // What reaches out from where the boss stands
    public const int LightLine = 19;
    public const int ThreeLightLines = 20;
    public const int FiveLightLines = 22;
    public const int NearBursts = 23;
    public const int FarBursts = 26;
    public const int FireBreath = 107;

    public const int Pull = 126;
    public const int LifeDrain = 201;

    // Skills that bring helpers
    /// <summary>Beetles come down on threads.</summary>
    public const int BeetleDrop = 9;

    /// <summary>Throws a monster of the area.</summary>
    public const int ThrownMonster = 13;
    public const int GuardAndSummon = 14;
    public const int SummonOne = 18;
    public const int Summon = 113;

    // Health and guard
    public const int HealWhole = 105;
    public const int Guard = 128;

    /// <summary>Starts the skill that the boss's record names, once the boss is badly wounded.</summary>
    public const int WhenWounded = 129;
    public const int Heal = 130;

    /// <summary>The other attack of a monster that has two, with an animation of its own.</summary>
    public const int SecondAttack = 127;

    public const int SecondAttackWithVolley = 1271;

    /// <summary>The skill that an entry of an attack order names; 0 when it names none.</summary>
    public static int Of(string entry)
    {
        const string prefix = "skill";
        bool isSkill = entry.StartsWith(prefix, StringComparison.Ordinal);
        return isSkill && int.TryParse(entry.AsSpan(prefix.Length), out int number) ? number : 0;
    }
}
