namespace EmberWilds;

// Rankings
public partial class V_Gameing_UI_Root
{
    public void openRank() => NotBuilt.Yet();
}
