namespace EmberWilds;

// What the levels of the parts give
public partial class JiJiaListObj
{
    /// <summary>Bonuses for the level of the lowest part: one more for every ten levels, and none while a part is missing.</summary>
    public int ji_jia_enhance_up_atk,
        ji_jia_enhance_up_def,
        ji_jia_enhance_up_hp;

    /// <inheritdoc cref="ji_jia_enhance_up_atk"/>
    public ref int LevelsAttack => ref ji_jia_enhance_up_atk;

    /// <inheritdoc cref="ji_jia_enhance_up_def"/>
    public ref int LevelsDefence => ref ji_jia_enhance_up_def;

    /// <inheritdoc cref="ji_jia_enhance_up_hp"/>
    public ref int LevelsHealth => ref ji_jia_enhance_up_hp;

    /// <summary>Seconds of mech form for raising all parts.</summary>
    public int ji_jia_enhance_up_change_time;

    /// <inheritdoc cref="ji_jia_enhance_up_change_time"/>
    public ref int LevelsMechSeconds => ref ji_jia_enhance_up_change_time;

    /// <summary>The bonuses for raising all parts have a numbering of their own.</summary>
    private void AddLevelBonus(GDEJiJiaRootData row)
    {
        int whole = (int)MathF.Floor(row.value1_float);
        switch (row.type)
        {
            case MechLevelKind.Attack:
                LevelsAttack += whole;
                break;
            case MechLevelKind.Defence:
                LevelsDefence += whole;
                break;
            case MechLevelKind.Health:
                LevelsHealth += whole;
                break;
            case MechLevelKind.FormSeconds:
                LevelsMechSeconds += whole;
                break;
            case MechLevelKind.BlowDamage:
                BlowDamageBonus += row.value1_float;
                break;
            case MechLevelKind.BulletDamage:
                BulletDamageBonus += row.value1_float;
                break;
        }
    }
}
