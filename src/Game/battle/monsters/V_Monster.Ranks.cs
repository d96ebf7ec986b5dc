namespace EmberWilds;

// Whether it is an ordinary monster, an elite or a boss
public partial class V_Monster
{
    /// <summary>Boss keys that let the monster choose the record.</summary>
    public const string AnyLittleBoss = "little_boss",
        AnyBigBoss = "big_boss";

    /// <summary>The key of its record if it is a boss; <see cref="Noted.Null"/> for an ordinary one.</summary>
    public string boss_key = Noted.Null;

    /// <summary>That of its record if it is a boss; <see cref="Noted.Null"/> for an ordinary one.</summary>
    public ref string BossKey => ref boss_key;

    /// <summary>A monster that a map places by itself gets its stats from this <see cref="MonsterType"/>.</summary>
    public int specialType;

    /// <summary>The level of a monster that a map places by itself.</summary>
    public int specialLevel;

    /// <summary>A boss of any size.</summary>
    public bool isBoss() => BossKey != Noted.Null;

    /// <inheritdoc cref="isBoss"/>
    public bool IsBossOrElite() => isBoss();

    /// <summary>An elite.</summary>
    public bool isLittleBoss() => IsBossOrElite() && BossKey.Contains(AnyLittleBoss);

    public bool IsElite => isLittleBoss();

    /// <summary>A chapter's or a mode's boss.</summary>
    public bool isBigBoss() => IsBossOrElite() && !IsElite;
}
