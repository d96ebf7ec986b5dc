namespace EmberWilds;

/// <summary>What a buff does that is chosen for a run, or by a guild for its fight: the <c>type</c> of its record. A guild's attack, defence and health are those of the monsters there.</summary>
public static class RunBuffKind
{
    public const int Attack = 1;
    public const int Defence = 2;
    public const int Health = 3;
    public const int Critical = 4;
    public const int CriticalDamage = 5;
    public const int Hit = 6;
    public const int Dodge = 7;

    /// <summary>Heals at once, and is gone.</summary>
    public const int Healing = 8;

    public const int AttackSpeed = 9;
    public const int MoveSpeed = 10;

    // Shots and blows
    public const int ShotsAhead = 11;
    public const int ShotsAslant = 12;
    public const int ShotsAside = 13;
    public const int ShotsBehind = 14;
    public const int DoubleFire = 15;
    public const int ShotsThatKill = 16;
    public const int AgainstTheHealthy = 17;
    public const int KillsTheWounded = 18;
    public const int FromNearBy = 19;
    public const int FromAfar = 20;
    public const int WhenWounded = 21;
    public const int HealingKills = 22;
    public const int SlowerMonsterBullets = 23;
    public const int Ricochets = 24;
    public const int BleedingArrows = 25;
    public const int IceArrows = 26;

    /// <summary>Only guilds choose it: in a guild's buff 21 means this, in a run's <see cref="WhenWounded"/>.</summary>
    public const int Digging = 21;
}
