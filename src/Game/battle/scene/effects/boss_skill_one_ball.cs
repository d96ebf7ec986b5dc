namespace EmberWilds;

/// <summary>What a skill's hit box brings to whoever it touches: who cast it, which skill it is, and its damage and buffs.</summary>
public class boss_skill_one_ball : Component
{
    /// <summary>The damage of the box; null when it is worked out at the hit.</summary>
    public DamageObj? damageObj;
    public ref DamageObj? Damage => ref damageObj;

    /// <summary>The share of the player's full health that a poisonous floor or a blast takes, as text.</summary>
    public string sendStr = "";
    public ref string ShareOfPlayersHealth => ref sendStr;

    /// <summary>The key of a buff that the hit gives.</summary>
    public string sendBuff = "";

    /// <summary>How many seconds the hit's buff lasts. For a lightning mine: how many balls the mine scatters.</summary>
    public float sendVal1;
    public ref float BuffSeconds => ref sendVal1;
    public ref float ScatteredBalls => ref sendVal1;

    /// <summary>The <see cref="FighterId"/> of the fighter who cast the skill.</summary>
    public int typeByCast;
    public ref int Caster => ref typeByCast;

    /// <summary>The <see cref="AllyBox"/> or <see cref="MonsterBox"/>, which says what the box does besides its damage; 0 = nothing.</summary>
    public int bs_skill_id;
    public ref int HitBoxKind => ref bs_skill_id;
    public List<BuffObj> add_buff_obj_arr = [];
    public ref List<BuffObj> Buffs => ref add_buff_obj_arr;

    public float skill_damage_rate;

    /// <summary>
    /// Makes the box ready for a new cast. <see cref="damageObj"/> and <see cref="sendBuff"/> stay as they were.
    /// </summary>
    public void setCastAndSort(int caster)
    {
        Buffs.Clear();
        Caster = caster;
        HitBoxKind = 0;
    }

    public void ResetFor(int caster) => setCastAndSort(caster);

    /// <param name="boxKind">An <see cref="AllyBox"/> or a <see cref="MonsterBox"/>.</param>
    public void setAdbSkill(int boxKind, float skillDamageRate = 1)
    {
        this.HitBoxKind = boxKind;
        this.skill_damage_rate = skillDamageRate;
    }

    public void SetHitBoxKind(int boxKind) => setAdbSkill(boxKind);
}
