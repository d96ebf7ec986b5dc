namespace EmberWilds;

/// <summary>What an affix of a gem or an accessory does: the <c>type</c> of its record.</summary>
public static class GemAffix
{
    // Affixes that strengthen gems of the same piece
    /// <summary>The gem in the piece's first socket is stronger.</summary>
    public const int FirstSocket = 1;

    public const int TwoSockets = 2;

    public const int AllSockets = 3;

    // Affixes that help the bearer
    public const int ResistFreeze = 4;
    public const int ResistStun = 5;
    public const int ResistSlow = 6;

    public const int FireBalls = 7;

    public const int LightningBalls = 8;

    public const int IceBalls = 9;
    public const int Defence = 10;
    public const int Health = 11;
    public const int Attack = 12;
    public const int DamageToHumans = 13;

    public const int RangedDamage = 14;
    public const int DamageToAnimals = 15;

    public const int MeleeDamage = 16;
    public const int AttackSpeed = 17;
    public const int MoveSpeed = 18;
    public const int Experience = 19;

    public const int DamageToLittleBosses = 21;
    public const int AllDamage = 22;
}
