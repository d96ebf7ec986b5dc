namespace EmberWilds;

// Code says these for members whose given names don't tell what they hold
public partial class V_Monster
{
    /// <summary>Its health, attack and rates.</summary>
    public ref MonsterObj Stats => ref monsterObj;

    public ref Monster_All_Pb Kind => ref prefab_Name;

    /// <summary>That of its record if it is a boss; <see cref="Noted.Null"/> for an ordinary one.</summary>
    public ref string BossKey => ref boss_key;

    /// <summary>What its kill is worth, before bonuses and levels count; 0 = as much as any kill.</summary>
    public ref int OwnExperience => ref giveExp;

    /// <summary><see cref="Left"/> or <see cref="Right"/>.</summary>
    public ref int FacingSide => ref curImgDir;

    /// <summary>Only blows get through to the shield, and nothing to its health.</summary>
    public ref bool IsShieldUp => ref isUseBlocking;

    /// <inheritdoc cref="block_effect_sp"/>
    public ref Effect? ShieldEffect => ref block_effect_sp;

    /// <summary>Of a boss's present attack.</summary>
    public ref DamageObj? AttackDamage => ref curAtkActionDamageObj;

    /// <summary>Keeps it in the order in which things are drawn, and among the targets.</summary>
    public ref SortLiveUtil Sorting => ref mySortLiveUtil;

    /// <summary>The skill that waits for low health.</summary>
    public ref string SkillWhenWounded => ref skill_129_use_skill_id;

    /// <summary>The number that goes with <see cref="SkillWhenWounded"/>, such as the share of its health that it heals.</summary>
    public ref float RateWhenWounded => ref skill_129_val;

    /// <summary>Lets go off what was readied for the moment of the blow.</summary>
    public void ReleaseReadiedSkills() => checkCastSomeSkill();

    /// <summary>How many things <see cref="SkillToLay"/> lays next.</summary>
    public ref int CountToLay => ref skill_placeBall_count;

    /// <summary>Lays what <see cref="SkillToLay"/> says, be it pools, missiles or lightning.</summary>
    public void CastSkillToLay() => playBossSkill_placeBall_cast();

    /// <inheritdoc cref="is_boss_skill_115_cast"/>
    public ref bool IsVolleyReady => ref is_boss_skill_115_cast;

    /// <inheritdoc cref="skill_about"/>
    public ref SceneObject? SkillParts => ref skill_about;

    /// <inheritdoc cref="isHurting"/>
    public ref bool IsStaggering => ref isHurting;

    /// <inheritdoc cref="isBoss"/>
    public bool IsBossOrElite() => isBoss();

    public bool IsElite => isLittleBoss();

    /// <inheritdoc cref="updateAnimForStatus"/>
    public void StandStillOrGoOn() => updateAnimForStatus();
}
