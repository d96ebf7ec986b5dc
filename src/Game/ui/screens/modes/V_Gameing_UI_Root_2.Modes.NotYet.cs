namespace EmberWilds;

// The windows of the challenge modes get ready
public partial class V_Gameing_UI_Root_2
{
    private void WireArchery() => NotBuilt.Yet();

    private void WireLimitChallenge() => NotBuilt.Yet();
}
