namespace EmberWilds;

/// <summary>Friends window.</summary>
public partial class V_Friend_Sys_UI : Component
{
    public void openFriendList() => NotBuilt.Yet();
}
