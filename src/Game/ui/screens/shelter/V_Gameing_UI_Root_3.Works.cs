namespace EmberWilds;

// The shelter's level-up, while it is being built
public partial class V_Gameing_UI_Root_3
{
    public bool is_baseCity_levelUp_ing;
    public DateTime curBaseCityLevelUpOverTime;
}
