namespace EmberWilds;

// Followers get ready
public partial class V_Gameing_UI_Root_3
{
    private void WireFollower() => NotBuilt.Yet();
}
