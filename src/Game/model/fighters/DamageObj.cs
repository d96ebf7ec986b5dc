namespace EmberWilds;

/// <summary>The result of one hit, heal or gain.</summary>
public partial class DamageObj(int damageType, long damage, float rate)
{
    /// <summary>1 hit, 2 critical, 3 miss, 4 skill, 5 blocked, 7 mine, 9 heal, 10 over, 11 guarded, 12 resisted, 15 affix, 16 experience, 19 monster's heal, 31 food, 32 water.</summary>
    public int damageType = damageType;
    public long damage = damage;
    public float rate = rate;
    public bool isUseSkillSet;
}
