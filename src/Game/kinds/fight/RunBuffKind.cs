namespace EmberWilds;

/// <summary>
/// The effect of a buff that a player chooses for a run, or a guild for its fight: the <c>type</c> of its record.
/// </summary>
public static class RunBuffKind
{
    public const int Attack = 1;
    public const int Defence = 2;
    public const int Health = 3;

    public const int Critical = 4;
    public const int CriticalDamage = 5;

    public const int Hit = 6;
    public const int Dodge = 7;

    /// <summary>Heals the player at once, and then ends.</summary>
    public const int Healing = 8;

    public const int AttackSpeed = 9;
    public const int MoveSpeed = 10;

    // Buffs for shots and blows
    /// <summary>More arrows with each shot.</summary>
    public const int ShotsAhead = 11;

    public const int ShotsAslant = 12;

    public const int ShotsAside = 13;

    public const int ShotsBehind = 14;

    public const int DoubleFire = 15;

    public const int ShotsThatKill = 16;

    public const int AgainstTheHealthy = 17;

    public const int KillsTheWounded = 18;

    /// <summary>The nearer the monster, the more damage it takes.</summary>
    public const int FromNearBy = 19;

    public const int FromAfar = 20;

    /// <summary>The less health the hero has, the more damage he does.</summary>
    public const int WhenWounded = 21;

    public const int HealingKills = 22;
    public const int SlowerMonsterBullets = 23;
    public const int Ricochets = 24;
    public const int BleedingArrows = 25;
    public const int IceArrows = 26;

    /// <summary>Ore is dug faster. Only guilds have this buff: in a run, 21 means <see cref="WhenWounded"/>.</summary>
    public const int Digging = 21;
}
