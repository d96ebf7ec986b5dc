namespace EmberWilds;

// The sign of new mail
public partial class V_Gameing_UI_Root_2
{
    public void showMailMini() => NotBuilt.Yet();

    public void hideMailMini() => NotBuilt.Yet();
}
