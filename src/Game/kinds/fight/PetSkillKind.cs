namespace EmberWilds;

/// <summary>What a pet's skill does: the <c>type</c> of its record.</summary>
public static class PetSkillKind
{
    /// <summary>It gives the buff of its record.</summary>
    public const int Buff = 2;

    // They free the player
    public const int Thaw = 3;

    /// <summary>It ends the player's stun.</summary>
    public const int Wake = 4;

    /// <summary>It ends what slows the player.</summary>
    public const int Hasten = 5;

    /// <summary>It ends all that harms the player.</summary>
    public const int Cleanse = 6;

    // They go against monsters
    /// <summary>Monsters near by lower their guard.</summary>
    public const int BreakGuards = 7;

    /// <summary>Its harmful buff is for monsters that shoot.</summary>
    public const int AfflictShooters = 8;

    /// <summary>Its harmful buff is for summoned monsters.</summary>
    public const int AfflictSummoned = 9;

    /// <summary>Its harmful buff is for all monsters near by.</summary>
    public const int AfflictAll = 10;

    // Never cast: they raise the player's own values
    public const int Attack = 11;
    public const int Defence = 12;
    public const int Health = 13;
}
