namespace EmberWilds;

/// <summary>The result of one hit, heal or gain.</summary>
public partial class DamageObj(int damageType, long damage, float rate)
{
    /// <summary>A <see cref="HitKind"/>.</summary>
    public int damageType = damageType;
    public long damage = damage;
    public float rate = rate;
    public bool isUseSkillSet;
}
