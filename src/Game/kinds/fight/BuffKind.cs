namespace EmberWilds;

/// <summary>What a buff does: the <c>sub_type</c> of its record. A fighter holds at most one buff of a kind.</summary>
public static class BuffKind
{
    // Harmful buffs
    public const int Poison = 9101;
    public const int Burn = 9102;
    public const int Slow = 9103;
    public const int Freeze = 9104;
    public const int Stun = 9105;

    /// <summary>Holds the bearer's arms: he can walk, but not attack.</summary>
    public const int Web = 9106;

    /// <summary>Only for monsters: it does nothing on the player's side.</summary>
    public const int AttackDown = 9107;

    /// <summary>Only for monsters; the player's side has <see cref="Bleeding"/>.</summary>
    public const int MonsterBleeding = 9108;

    /// <summary>Only for the player's side; monsters have <see cref="MonsterBleeding"/>.</summary>
    public const int Bleeding = 9113;

    /// <summary>Only for the player: he walks in the direction opposite to the stick.</summary>
    public const int Curse = 9119;

    /// <summary>Resisted like <see cref="Freeze"/>.</summary>
    public const int ShortFreeze = 91042;

    // Helpful buffs
    public const int AttackSpeedUp = 9109;
    public const int AttackUp = 9110;
    public const int DefenceUp = 9111;
    public const int HitRateUp = 9112;
    public const int MoveSpeedUp = 9114;
    public const int Invincible = 9115;
    public const int DodgeUp = 9116;

    /// <summary>A fighter can have this together with <see cref="AttackUp"/>.</summary>
    public const int TalentAttackUp = 9117;
    public const int Regeneration = 9118;
    public const int CriticalUp = 9120;
    public const int DoubleExperience = 9127;
    public const int BlockUp = 9128;
    public const int HealthUp = 9129;

    // Buffs that followers give themselves
    public const int Taunt = 9121;

    /// <summary>Only for followers: each hit of the bearer stuns.</summary>
    public const int SureStun = 9122;

    public const int SureFreeze = 9123;
    public const int HalfDamageTaken = 9124;

    public const int SureCritical = 9125;

    public const int SureDodge = 9126;

    // Buffs of kits
    public const int Giant = 9130;
    public const int GiantAttackUp = 9131;
    public const int GiantCriticalUp = 9132;

    public const int KitDefence = 9133;

    /// <summary>Strikes nearby monsters again and again.</summary>
    public const int KitLightning = 9134;
    public const int PoisonAndBurnProof = 9135;
    public const int SlowAndWebProof = 9136;

    // Buffs of gear sets

    public const int LightField = 9137;
    public const int CriticalDamageUp = 9138;

    /// <summary>A fighter can have this together with <see cref="HealthUp"/>.</summary>
    public const int GearSetHealthUp = 9139;
}
