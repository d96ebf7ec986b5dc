namespace EmberWilds;

public partial class V_Monster
{
    /// <summary>
    /// Boss keys that stand for any elite and any boss: the monster's kind decides which record it gets.
    /// </summary>
    public const string AnyLittleBoss = "little_boss",
        AnyBigBoss = "big_boss";

    /// <summary>The key of the monster's boss record; <see cref="Noted.Null"/> for an ordinary monster.</summary>
    public string boss_key = Noted.Null;
    public ref string BossKey => ref boss_key;

    /// <summary>
    /// The <see cref="MonsterType"/> of a monster that the map has placed; 0 for one that a spawner makes.
    /// </summary>
    public int specialType;
    public int specialLevel;

    public bool isBoss() => BossKey != Noted.Null;

    public bool IsBossOrElite() => isBoss();

    public bool isLittleBoss() => IsBossOrElite() && BossKey.Contains(AnyLittleBoss);

    public bool IsElite => isLittleBoss();

    public bool isBigBoss() => IsBossOrElite() && !IsElite;
}
