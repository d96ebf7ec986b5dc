namespace EmberWilds;

/// <summary>The week cards.</summary>
public partial class V_Week_Bonus_UI : Component
{
    public void buyPassNow() => NotBuilt.Yet();
}
