namespace EmberWilds;

/// <summary>Row of a list: new-Year quest window.</summary>
public partial class UI_New_Year_Charge_Item : Component
{
    public void updateInfo() => NotBuilt.Yet();
}
