namespace EmberWilds;

// The windows of the challenge modes get ready
public partial class V_Gameing_UI_Root_2
{
    public void updateMiJingView() => NotBuilt.Yet();

    private void WireRealms() => NotBuilt.Yet();
}
