using System.Globalization;

namespace EmberWilds;

public partial class V_Monster
{
    private const float HealthShareOfKeptSummon = 0.04f;

    public int curAttackOrderIdx;
    public DamageObj? curAtkActionDamageObj;
    public ref DamageObj? AttackDamage => ref curAtkActionDamageObj;
    public bool FollowsAttackOrder => Stats?.bossAttackOrderArr.Length > 0;

    public string PresentAttack() => getCurAttackOrderStr_type();

    public string getCurAttackOrderStr_type() => Stats.getCurAttackOrderStr_type(curAttackOrderIdx);

    /// <summary>The boss's present attack takes at least this share of the player's full health.</summary>
    public float HealthShareOfPresentAttack() => getCurAttackOrderStr_rate();

    public float getCurAttackOrderStr_rate() => Number(Stats.getCurAttackOrderStr_rate(curAttackOrderIdx));

    /// <summary>As <see cref="HealthShareOfPresentAttack"/>; null for an attack without a share, such as a summon.</summary>
    private float? ShareOfPresentAttack =>
        float.TryParse(
            Stats.getCurAttackOrderStr_rate(curAttackOrderIdx),
            CultureInfo.InvariantCulture,
            out float share
        )
        && share > 0
            ? share
            : null;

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
        Figure.Play(MonsterState.Idle);
        useSkillNow(type);
        curAttackOrderIdx++;
        if (!isAttacking || !IsStriking)
            return;
        TakeAim();
        BeginLunge();
    }

    /// <summary>
    /// Reads the entry "SKILL#VALUE", which names the skill that a boss keeps until its health is low.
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

    private static float Number(string text) => float.Parse(text, CultureInfo.InvariantCulture);
}
