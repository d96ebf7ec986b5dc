namespace EmberWilds;

/// <summary>Row of a list: bag window.</summary>
public partial class UI_TimerItem : Component
{
    public void updateBtn() => NotBuilt.Yet();
}
