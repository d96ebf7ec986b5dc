namespace EmberWilds;

/// <summary>Row of a list: seven-day event rows.</summary>
public partial class UI_Day7_Charge_Item : Component
{
    public void updateInfo() => NotBuilt.Yet();
}
