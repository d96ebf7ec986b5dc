using System.Globalization;

namespace EmberWilds;

// The order in which a boss uses its attacks, which the boss's record gives
public partial class V_Monster
{
    /// <summary>
    /// Some bosses keep a skill until their health is low. Their record names this skill, and the share of the player's full health that
    /// their blow takes. If the skill is a summon, the record names a kind of monster in place of the share, and the blow
    /// takes this share.
    /// </summary>
    private const float HealthShareOfKeptSummon = 0.04f;

    /// <summary>The index of a boss's present attack in its order of attacks. After the last attack the order starts again.</summary>
    public int curAttackOrderIdx;

    /// <summary>The damage of a boss's present attack.</summary>
    public DamageObj? curAtkActionDamageObj;

    /// <summary>The damage of a boss's present attack.</summary>
    public ref DamageObj? AttackDamage => ref curAtkActionDamageObj;

    /// <summary>
    /// Whether the monster follows the order of attacks in its boss record.
    /// A boss whose record is missing fights as an ordinary monster of its kind.
    /// </summary>
    public bool FollowsAttackOrder => Stats?.bossAttackOrderArr.Length > 0;

    /// <summary>The name of the boss's present attack.</summary>
    public string PresentAttack() => getCurAttackOrderStr_type();

    public string getCurAttackOrderStr_type() => Stats.getCurAttackOrderStr_type(curAttackOrderIdx);

    /// <summary>The share of the player's full health that the boss's present attack takes at least.</summary>
    public float HealthShareOfPresentAttack() => getCurAttackOrderStr_rate();

    public float getCurAttackOrderStr_rate() => Number(Stats.getCurAttackOrderStr_rate(curAttackOrderIdx));

    /// <summary>Begins the next attack in the order of the boss's record.</summary>
    private void AttackByOrder()
    {
        string type = PresentAttack(),
            value = Stats.getCurAttackOrderStr_rate(curAttackOrderIdx);
        if (MonsterSkill.Of(type) is MonsterSkill.Summon or MonsterSkill.SummonOne)
            (skill_113_spawn_monster_pb, AttackDamage) = (value, null);
        else
            AttackDamage = DamageUtil.clacMonsterAtkPlayerBySkill(
                this,
                healthShare: MonsterSkill.Of(type) == MonsterSkill.WhenWounded
                    ? ReadSkillWhenWounded(value)
                    : 0
            );
        // A clip that plays already isn't started again. So the figure stands still first, in case the last attack had the same clip
        Figure.Play(MonsterState.Idle);
        useSkillNow(type);
        curAttackOrderIdx++;
        if (!isAttacking || !IsStriking)
            return;
        TakeAim();
        BeginLunge();
    }

    /// <summary>
    /// Reads the entry "SKILL#VALUE", which names the skill that a boss keeps until its health is low. Returns the share of the player's
    /// health that the boss's blow takes.
    /// </summary>
    private float ReadSkillWhenWounded(string entry)
    {
        string[] parts = entry.Split('#');
        SkillWhenWounded = parts[0];
        if (MonsterSkill.Of(SkillWhenWounded) != MonsterSkill.Summon)
            return RateWhenWounded = Number(parts[1]); // for Heal, this is the share of the boss's own health that it gets back
        skill_113_spawn_monster_pb = parts[1];
        return HealthShareOfKeptSummon;
    }

    /// <summary>Reads a table's number, whatever the player's language.</summary>
    private static float Number(string text) => float.Parse(text, CultureInfo.InvariantCulture);
}
