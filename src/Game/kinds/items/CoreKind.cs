namespace EmberWilds;

/// <summary>What a core improves: the <c>type</c> of its record and the <c>subType</c> of its item.</summary>
public static class CoreKind
{
    public const int First = Attack;

    // Cores that raise the bearer's own values
    public const int Attack = 7001;
    public const int Defence = 7002;
    public const int Health = 7003;
    public const int CriticalDamage = 7004;

    public const int Hit = 7005;
    public const int Dodge = 7006;

    // Cores that improve the four skills
    public const int RageDamage = 7007;
    public const int MineDamage = 7008;
    public const int SprintTime = 7009;
    public const int ShieldStrength = 7010;

    // Cores that improve effects which go off by themselves
    public const int BoneBreakerDamage = 7011;
    public const int LightningBallDamage = 7012;
    public const int IceBallDamage = 7013;
    public const int FireBallDamage = 7014;

    public const int InstantSearchChance = 7015;

    public const int SawChance = 7016;

    public const int TrapChance = 7017;

    public const int FireChance = 7018;

    public const int IceChance = 7019;

    public const int LightningChance = 7020;

    public const int CriticalChanceOfCoreSets = 70041;
}
