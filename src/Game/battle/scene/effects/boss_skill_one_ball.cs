namespace EmberWilds;

/// <summary>What a skill's hit box tells whoever it touches: who cast it, which skill it is and what it passes on.</summary>
public class boss_skill_one_ball : Component
{
    /// <summary>For a box whose damage is fixed when it is cast.</summary>
    public DamageObj? damageObj;

    /// <inheritdoc cref="damageObj"/>
    public ref DamageObj? Damage => ref damageObj;

    /// <summary>The share of the player's full health that a poisonous floor or a blast takes, as text.</summary>
    public string sendStr = "";

    /// <summary>The share of the player's full health that a poisonous floor or a blast takes, as text.</summary>
    public ref string ShareOfPlayersHealth => ref sendStr;

    /// <summary>The key of a buff that is passed on.</summary>
    public string sendBuff = "";

    /// <summary>The seconds of the buff that is passed on; for a lightning mine, how many balls it scatters.</summary>
    public float sendVal1;

    /// <summary>The seconds of the buff that is passed on.</summary>
    public ref float BuffSeconds => ref sendVal1;

    /// <summary>Of a lightning mine: how many balls it scatters.</summary>
    public ref float ScatteredBalls => ref sendVal1;

    /// <summary>A <see cref="FighterId"/>; any other number counts as the player.</summary>
    public int typeByCast;

    /// <inheritdoc cref="typeByCast"/>
    public ref int Caster => ref typeByCast;

    /// <summary>An <see cref="AllyBox"/> or a <see cref="MonsterBox"/>: what it does besides its damage; 0 = nothing.</summary>
    public int bs_skill_id;

    /// <summary>An <see cref="AllyBox"/> or a <see cref="MonsterBox"/>: what the box does.</summary>
    public ref int HitBoxKind => ref bs_skill_id;
    public List<BuffObj> add_buff_obj_arr = [];

    /// <summary>That its hit brings.</summary>
    public ref List<BuffObj> Buffs => ref add_buff_obj_arr;

    /// <summary>For scripts: nothing reads it.</summary>
    public float skill_damage_rate;

    /// <summary>Before each use of a box. Its damage record and what it passes on stay as they were.</summary>
    public void setCastAndSort(int caster)
    {
        Buffs.Clear();
        Caster = caster;
        HitBoxKind = 0;
    }

    /// <summary>The box is used anew, by this fighter.</summary>
    public void ResetFor(int caster) => setCastAndSort(caster);

    /// <summary>What the box does, besides its damage.</summary>
    /// <param name="boxKind">An <see cref="AllyBox"/> or a <see cref="MonsterBox"/>.</param>
    /// <param name="skillDamageRate">For scripts: nothing reads it.</param>
    public void setAdbSkill(int boxKind, float skillDamageRate = 1)
    {
        this.HitBoxKind = boxKind;
        this.skill_damage_rate = skillDamageRate;
    }

    /// <inheritdoc cref="setAdbSkill"/>
    public void SetHitBoxKind(int boxKind) => setAdbSkill(boxKind);
}
