namespace EmberWilds;

// Talents and followers get ready
public partial class V_Gameing_UI_Root_3
{
    public void initTalent() => NotBuilt.Yet();

    private void WireTalents() => NotBuilt.Yet();

    private void WireFollower() => NotBuilt.Yet();
}
