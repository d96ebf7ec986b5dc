namespace EmberWilds;

/// <summary>What has hurt a fighter of the player's side. Types without a name here deal the damage that they bring.</summary>
public static class HurtType
{
    public const int Monster = 1;
    public const int Want = 5;

    // What lies or passes on the floor of the maps. Those without a name lie on none yet

    /// <summary>Also the blasts of bombs and slag.</summary>
    public const int Cog = 6;
    public const int Gust = 10;

    /// <summary>By a car, a cart or a tram.</summary>
    public const int RunOver = 12;
    public const int Laser = 14;
    public const int PoisonFloor = 13;
    public const int FreezingFloor = 15;
    public const int IceBullet = 16;
    public const int Crush = 17;
    public const int FireBullet = 18;
    public const int Blast = 19;
    public const int PoisonFog = 22;

    // What bosses throw and lay
    public const int Spit = 101;
    public const int BlackPool = 102;
    public const int PoisonBall = 103;
    public const int Bite = 109;
    public const int FireBall = 110;
    public const int SlowingWell = 116;
    public const int IceBall = 117;
    public const int BurningFloor = 118;
    public const int Web = 120;
    public const int StunningBall = 123;
    public const int Curse = 126;
    public const int RescueTrap = 127;
    public const int AnySkill = 1002;
    public const int LightningBall = 1005;
    public const int Lightning = 1007;

    public const int PoisonTick = 10001;
    public const int BurnTick = 10002;
    public const int BleedingTick = 10003;
    public const int TimeIsUp = 99999;

    /// <summary>What enemies do, and not a place with its traps, hunger or the clock.</summary>
    public static bool IsOfEnemies(int type) =>
        type is Monster or PoisonFloor or IceBullet or FireBullet or Blast or (> 100 and not (RescueTrap or TimeIsUp));

    /// <summary>The floor, the fog and the clock: no shield, charge or invincibility stops them.</summary>
    public static bool PassesProtection(int type) =>
        type is (>= Cog and <= FreezingFloor) or 20 or PoisonFog or TimeIsUp;
}
