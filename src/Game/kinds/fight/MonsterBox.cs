namespace EmberWilds;

/// <summary>What a hit box of a monster, a trap or a vehicle does to the player's side: the <c>bs_skill_id</c> of its template.</summary>
public static class MonsterBox
{
    public const int Crush = 10214;

    // Bosses' skills
    public const int Slam = 40002;

    public const int Drop = 40003;

    public const int Whirl = 40004;
    public const int LightningBall = 40005;

    public const int ChainBall = 40006;
    public const int Lightning = 40007;
    public const int Spit = 40008;
    public const int BlackPool = 40009;
    public const int SlowingWell = 40010;
    public const int PoisonBall = 40011;

    /// <summary>Hurts as <see cref="PoisonBall"/> does.</summary>
    public const int PoisonBall2 = 40012;

    public const int PoisonBall3 = 40013;
    public const int Swarm = 40014;
    public const int FireBreath = 40015;
    public const int Claws = 40016;
    public const int Bite = 40017;
    public const int FireBall = 40018;
    public const int Curse = 40019;
    public const int IceBall = 40020;

    public const int IceBall2 = 40021;

    public const int IceBall3 = 40022;
    public const int Web = 40023;
    public const int LifeDrain = 40024;
    public const int StunningBall = 40025;
    public const int StunningPool = 40026;

    // Fogs of the rescue mode
    public const int RescuePoisonFog = 40027;

    public const int RescueColdFog = 40028;

    public const int RescueSandFog = 40029;

    // Blasts. Nothing uses the spare ones
    public const int MissileBlast = 40030;

    public const int Spare1 = 40031;

    public const int Spare2 = 40032;

    public const int Spare3 = 40033;

    /// <summary>
    /// A box that takes a share of the player's full health: its
    /// <see cref="boss_skill_one_ball.ShareOfPlayersHealth"/>.
    /// </summary>
    public const int ShareOfHealth = 40034;

    public const int BlastForPlayerOnly = 40035;

    // Hazards of the maps.
    public const int Vehicle = 40051;
    public const int GrowingTrap = 40052;
    public const int FreezingFloor = 40053;
    public const int SteadyTrap = 40055;
    public const int Gust = 40056;
    public const int RealmTrap = 40057;
    public const int Laser = 40058;
    public const int CogOrBomb = 40059;
    public const int ShakingTrap = 40060;
    public const int PlainTrap = 40061;
    public const int WindBlade = 40062;
    public const int FirePool = 40063;
    public const int BurningFloor = 40065;
    public const int PoisonFloor = 40066;

    // Fields of gear sets, which help the player's side
    /// <summary>More attack and defence for the hero or follower who touches the field.</summary>
    public const int LightField = 40067;

    public const int GreatLightField = 40068;
}
