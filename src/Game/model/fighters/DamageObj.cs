namespace EmberWilds;

/// <summary>The result of one hit, heal or gain.</summary>
public partial class DamageObj(int damageType, long damage, float rate)
{
    /// <summary>
    /// 1 hit, 2 critical hit, 3 miss, 4 skill, 5 blocked by the player or a follower, 7 a monster's mine, 9 heal, 10 weakened monster finished,
    /// 11 blocked by a monster, 12 resisted, 15 gear affix, 16 experience, 19 a monster's heal, 31 food, 32 water; -1 for a trap's own object.
    /// </summary>
    public int damageType = damageType;
    public long damage = damage;
    public float rate = rate;
    public bool isUseSkillSet;
}
