namespace EmberWilds;

/// <summary>What a pet's skill does: the <c>type</c> of its record.</summary>
public static class PetSkillKind
{
    public const int Buff = 2;

    // Skills that free the player
    public const int Thaw = 3;

    public const int Wake = 4;

    public const int Hasten = 5;

    public const int Cleanse = 6;

    // Skills against monsters
    /// <summary>Monsters near by lower their guard.</summary>
    public const int BreakGuards = 7;

    public const int AfflictShooters = 8;

    public const int AfflictSummoned = 9;

    public const int AfflictAll = 10;

    // Skills that are never cast: they raise the player's own values
    public const int Attack = 11;
    public const int Defence = 12;
    public const int Health = 13;
}
