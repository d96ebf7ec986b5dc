namespace EmberWilds;

/// <summary>What an ordinary affix of gear raises: the <c>type</c> of its record.</summary>
public static class AffixKind
{
    public const int MoveSpeed = 13;

    public const int Healing = 14;
    public const int DamageToShields = 15;

    public const int LessRangedDamage = 16;

    public const int LessSkillDamage = 17;
    public const int Experience = 18;

    public const int LessBossMeleeDamage = 19;

    public const int Critical = 21;

    public const int Hit = 22;
    public const int Dodge = 23;
    public const int CriticalDamage = 24;

    // Affixes that raise the piece itself
    public const int OwnHealth = 25;

    public const int OwnAttack = 26;

    public const int OwnDefence = 27;

    // More affixes that help the bearer
    public const int ResistStun = 28;
    public const int ResistFreeze = 29;
    public const int ResistSlow = 30;
    public const int ResistPoisonAndBurn = 31;
    public const int DamageToHumans = 32;
    public const int DamageToAnimals = 33;
    public const int DamageToProps = 34;

    public const int Drops = 51;

    /// <summary>Things that are found are more often purple or better.</summary>
    public const int RareDrops = 52;
}
