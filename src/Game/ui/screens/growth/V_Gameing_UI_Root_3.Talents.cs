namespace EmberWilds;

// Marks of new talent points
public partial class V_Gameing_UI_Root_3
{
    public void openMiniN() => NotBuilt.Yet();

    public void openTalentNewIcon() => NotBuilt.Yet();

    public void hideMiniN() => NotBuilt.Yet();
}
