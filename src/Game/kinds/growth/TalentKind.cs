namespace EmberWilds;

/// <summary>What a talent of the player gives: the <c>type</c> of its record.</summary>
public static class TalentKind
{
    // Stats, in the order in which research counts them too
    public const int Attack = 1;
    public const int Health = 2;
    public const int Defence = 3;
    public const int CriticalDamage = 4;
    public const int Hit = 5;
    public const int Critical = 6;
    public const int Dodge = 7;

    // In a fight
    public const int ShotsThatKill = 8;
    public const int HealingKill = 9;
    public const int StunningCritical = 10;
    public const int HealingCritical = 11;
    public const int HitRateInRage = 12;
    public const int DodgeInRage = 13;
    public const int RageFromCritical = 14;
    public const int FasterRage = 15;
    public const int SecondBlow = 16;
    public const int CheatDeath = 17;
    public const int HarderCritical = 18;
    public const int FasterReload = 19;
    public const int CriticalAgainstWounded = 20;
    public const int CriticalAfterCritical = 21;

    // For the four skills
    public const int RageStuns = 51;
    public const int RagePoisons = 52; // makes monsters bleed: only the talent's text speaks of poison
    public const int ShieldProtects = 53;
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
