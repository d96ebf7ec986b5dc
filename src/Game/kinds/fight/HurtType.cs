namespace EmberWilds;

/// <summary>What hurts the player's side.</summary>
public static class HurtType
{
    /// <summary>A monster's blow, or a monster's shot that has no type of its own.</summary>
    public const int Monster = 1;

    public const int HungerOrThirst = 5;

    // Dangers on the floor of the maps.

    /// <summary>A cog or a bomb, and also slag, firecrackers and things that stamp on the floor.</summary>
    public const int CogOrBomb = 6;

    /// <summary>A trap that hurts as much as a <see cref="CogOrBomb"/>, but isn't shown as a critical hit.</summary>
    public const int PlainTrap = 7;

    public const int TenthOfHealthTrap = 8;

    /// <summary>A trap that hurts as much as a <see cref="CogOrBomb"/>, and shakes the camera more.</summary>
    public const int ShakingTrap = 9;
    public const int Gust = 10;

    /// <summary>A trap that hurts a little more on each of the first four difficulties.</summary>
    public const int GrowingTrap = 11;

    public const int RunOver = 12;

    public const int PoisonFloor = 13;

    public const int Laser = 14;
    public const int FreezingFloor = 15;
    public const int IceBullet = 16;

    public const int Crush = 17;
    public const int FireBullet = 18;

    public const int DyingBurst = 19;

    /// <summary>A trap of the secret realm, which takes a share of the hero's health.</summary>
    public const int RealmTrap = 20;
    public const int PoisonFog = 22;

    /// <summary>A trap that hurts the same on every difficulty.</summary>
    public const int SteadyTrap = 23;

    // What bosses throw and lay
    private const int FirstOfBosses = 101;
    public const int Spit = FirstOfBosses;
    public const int BlackPool = 102;
    public const int PoisonBall = 103;
    public const int FirePool = 104;
    public const int Swarm = 106;
    public const int FireBreath = 107;
    public const int Claws = 108;
    public const int Bite = 109;
    public const int FireBall = 110;
    public const int SlowingWell = 116;
    public const int IceBall = 117;
    public const int BurningFloor = 118;
    public const int Web = 120;
    public const int WindBlade = 122;
    public const int StunningBall = 123;
    public const int Curse = 126;

    public const int RescuePoisonFog = 127;
    public const int LifeDrain = 201;

    /// <summary>Any skill that has no number of its own.</summary>
    public const int AnySkill = 1002;
    public const int Slam = 1004;
    public const int LightningBall = 1005;

    /// <summary>A ball of lightning that a boss's slam sets free.</summary>
    public const int ChainBall = 1006;
    public const int Lightning = 1007;

    /// <summary>A boss that has flown up comes down on the hero.</summary>
    public const int Drop = 1008;

    /// <summary>Whirls, and also rolls, bursts, thrown doors and balls of light.</summary>
    public const int Whirl = 1009;

    public const int MissileBlast = 1010;

    public const int Spare3 = 1020;

    public const int Spare1 = 1021;

    public const int Spare2 = 1022;

    public const int PoisonTick = 10001;

    public const int BurnTick = 10002;

    public const int BleedingTick = 10003;

    public const int TimeIsUp = 99999;

    public static bool IsOfEnemies(int hurtType) =>
        hurtType
            is Monster
                or PoisonFloor
                or IceBullet
                or FireBullet
                or DyingBurst
                or (>= FirstOfBosses and not (RescuePoisonFog or TimeIsUp));

    /// <summary>Whether an enemy strikes now: false for poison, fire and bleeding that an earlier strike has left.</summary>
    public static bool IsStrike(int hurtType) => IsOfEnemies(hurtType) && hurtType < PoisonTick;

    /// <summary>Whether the hurt passes shields, blocks and invincibility.</summary>
    public static bool PassesProtection(int hurtType) =>
        hurtType is (>= CogOrBomb and <= FreezingFloor) or RealmTrap or PoisonFog or TimeIsUp;
}
