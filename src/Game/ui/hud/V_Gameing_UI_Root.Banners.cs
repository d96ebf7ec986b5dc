namespace EmberWilds;

// Banners of what the player has reached
public partial class V_Gameing_UI_Root
{
    public void playerStepUp(GDETitleRootData step) => NotBuilt.Yet();

    public void showGetNewAchieve(GDEAchieveRootData row) => NotBuilt.Yet();
}
