namespace EmberWilds;

/// <summary>The amount of one hit or one gain.</summary>
public partial class DamageObj(int damageType, long damage, float leastShareOfPlayersHealth = 0)
{
    /// <summary>What the number stands for, such as a critical hit or a heal: a <see cref="HitKind"/>.</summary>
    public int damageType = damageType;

    public long damage = damage;

    /// <summary>A boss's attack takes at least this share of the player's health.</summary>
    public float rate = leastShareOfPlayersHealth;

    /// <inheritdoc cref="rate"/>
    public ref float LeastShareOfPlayersHealth => ref rate;

    public bool isUseSkillSet;

    public ref bool IsAttackBegun => ref isUseSkillSet;

    public SceneObject? attacker;

    /// <summary>How many hits of the attack can land at once.</summary>
    public int piecesAtOnce = 1;
}
