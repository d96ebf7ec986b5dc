namespace EmberWilds;

/// <summary>Row of a list: two-day event rows.</summary>
public partial class UI_Two_Day_Charge_Item : Component
{
    public void updateInfo() => NotBuilt.Yet();
}
