namespace EmberWilds;

public partial class JiJiaListObj
{
    /// <summary>
    /// The bonuses for raising all parts of the mech. The level of the lowest part counts: every ten levels bring a
    /// bonus.
    /// </summary>
    public int ji_jia_enhance_up_atk,
        ji_jia_enhance_up_def,
        ji_jia_enhance_up_hp;

    public ref int LevelsAttack => ref ji_jia_enhance_up_atk;

    public ref int LevelsDefence => ref ji_jia_enhance_up_def;

    public ref int LevelsHealth => ref ji_jia_enhance_up_hp;

    public int ji_jia_enhance_up_change_time;

    public ref int LevelsMechSeconds => ref ji_jia_enhance_up_change_time;

    /// <summary>The bonus's type is a <see cref="MechLevelKind"/>, not a <see cref="MechKind"/>.</summary>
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
