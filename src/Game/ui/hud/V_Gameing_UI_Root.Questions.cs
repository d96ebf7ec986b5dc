namespace EmberWilds;

// Questions and banners
public partial class V_Gameing_UI_Root
{
    public void showGetItemTxt(CollectObj item) => NotBuilt.Yet();

    /// <summary>Something other than the player has reached a level or a result; the kind chooses the words.</summary>
    public void showNormalLevelUp(int type, string name, string curLevel) => NotBuilt.Yet();
}
