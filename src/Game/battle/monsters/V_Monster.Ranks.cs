namespace EmberWilds;

// Whether the monster is an ordinary one, an elite or a boss
public partial class V_Monster
{
    /// <summary>
    /// Boss keys that name no record. With the first a monster becomes an elite, with the second a boss, and its kind
    /// decides which record it gets. Every other boss key is the key of a record.
    /// </summary>
    public const string AnyLittleBoss = "little_boss",
        AnyBigBoss = "big_boss";

    /// <summary>The key of the monster's boss record; <see cref="Noted.Null"/> for an ordinary monster.</summary>
    public string boss_key = Noted.Null;

    /// <summary>The key of the monster's boss record; <see cref="Noted.Null"/> for an ordinary monster.</summary>
    public ref string BossKey => ref boss_key;

    /// <summary>The <see cref="MonsterType"/> of a monster that stands on a map without a spawner; 0 for all others.</summary>
    public int specialType;

    /// <summary>The level of a monster that stands on a map without a spawner.</summary>
    public int specialLevel;

    /// <summary>Whether the monster is a boss or an elite.</summary>
    public bool isBoss() => BossKey != Noted.Null;

    /// <inheritdoc cref="isBoss"/>
    public bool IsBossOrElite() => isBoss();

    /// <summary>Whether the monster is an elite.</summary>
    public bool isLittleBoss() => IsBossOrElite() && BossKey.Contains(AnyLittleBoss);

    public bool IsElite => isLittleBoss();

    /// <summary>Whether the monster is the boss of a chapter or a mode.</summary>
    public bool isBigBoss() => IsBossOrElite() && !IsElite;
}
