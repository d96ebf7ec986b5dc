namespace EmberWilds;

/// <summary>The result of one hit, heal or gain.</summary>
public partial class DamageObj(int damageType, long damage, float leastShareOfPlayersHealth = 0)
{
    /// <summary>A <see cref="HitKind"/>.</summary>
    public int damageType = damageType;

    /// <summary>How much was lost, healed or gained.</summary>
    public long damage = damage;

    /// <summary>Of a boss's attack: the share of the player's health that it takes at least.</summary>
    public float rate = leastShareOfPlayersHealth;

    /// <summary>Of a boss's attack: the share of the player's health that it takes at least.</summary>
    public ref float LeastShareOfPlayersHealth => ref rate;

    /// <summary>The boss has begun the attack that this was worked out for, so that its blows and shots do this damage.</summary>
    public bool isUseSkillSet;

    /// <inheritdoc cref="isUseSkillSet"/>
    public ref bool IsAttackBegun => ref isUseSkillSet;

    /// <summary>The monster whose attack this is a piece of, if any.</summary>
    public SceneObject? attacker;

    /// <summary>How many pieces of that attack may hit at once: each of three weak shots does a third.</summary>
    public int piecesAtOnce = 1;
}
