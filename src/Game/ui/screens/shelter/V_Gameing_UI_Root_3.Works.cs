namespace EmberWilds;

// What is being built or researched
public partial class V_Gameing_UI_Root_3
{
    public bool is_baseCity_levelUp_ing,
        is_science_working,
        is_zuan_jing_levelUp_ing,
        is_fa_mu_ji_levelUp_ing;

    public DateTime curBaseCityLevelUpOverTime,
        curWorkScienceOverTime,
        curZuanJingLevelUpOverTime,
        curFaMuJiLevelUpOverTime;
}
