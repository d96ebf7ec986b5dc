namespace EmberWilds;

/// <summary>The outcome of a hit, heal or gain: the <c>damageType</c> of a <see cref="DamageObj"/>.</summary>
public static class HitKind
{
    /// <summary>A hit that does no damage and shows nothing.</summary>
    public const int BuffsOnly = -1;

    public const int Plain = 1;
    public const int Critical = 2;
    public const int Miss = 3;
    public const int Skill = 4;

    public const int BlockedByPlayersSide = 5;

    public const int MonsterMine = 7;

    public const int Heal = 9;

    /// <summary>A hit that kills at once, whatever its damage.</summary>
    public const int Finishing = 10;

    public const int BlockedByMonster = 11;

    /// <summary>
    /// A harmful buff that the target has resisted, or a hit that has split a monster instead of hurting it.
    /// </summary>
    public const int Resisted = 12;

    public const int Absorbed = 13;

    public const int Invincible = 14;

    public const int ByAffix = 15;

    public const int Experience = 16;
    public const int MonsterHeal = 19;

    public const int LeavesOneHealth = 21;

    public const int Food = 31;
    public const int Water = 32;
}
