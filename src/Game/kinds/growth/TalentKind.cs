namespace EmberWilds;

/// <summary>What a player's talent gives: the <c>type</c> of its record.</summary>
public static class TalentKind
{
    // Stats, with the same numbers as in ScienceKind
    public const int Attack = 1;
    public const int Health = 2;
    public const int Defence = 3;
    public const int CriticalDamage = 4;

    public const int Hit = 5;

    public const int Critical = 6;
    public const int Dodge = 7;

    // Talents for the fight
    /// <summary>A shot sometimes finishes a wounded monster at once.</summary>
    public const int ShotsThatKill = 8;

    public const int HealingKill = 9;

    public const int StunningCritical = 10;

    public const int HealingCritical = 11;

    public const int HitRateInRage = 12;

    public const int DodgeInRage = 13;

    public const int RageFromCritical = 14;

    public const int FasterRage = 15;

    /// <summary>An attack sometimes hits once more.</summary>
    public const int SecondBlow = 16;

    public const int CheatDeath = 17;

    public const int HarderCritical = 18;
    public const int FasterReload = 19;

    public const int CriticalAgainstWounded = 20;

    /// <summary>After a critical hit the next hit has a second chance to be one.</summary>
    public const int CriticalAfterCritical = 21;

    // For the four skills
    public const int RageStuns = 51;

    /// <summary>The rage burst makes monsters bleed. The talent's text speaks of poison, but there is none.</summary>
    public const int RagePoisons = 52;

    public const int ShieldProtects = 53;

    /// <summary>When the hero raises his shield, thorns around it hurt the enemies who touch them.</summary>
    public const int ShieldStrikesBack = 54;

    public const int MineSparks = 55;
    public const int MineFreezes = 56;
    public const int SprintRaisesHit = 61;
    public const int SprintRaisesDodge = 62;
    public const int SecondMine = 63;

    public const int RageRefills = 64;

    public const int SprintSooner = 65;

    public const int ShieldSooner = 66;
}
