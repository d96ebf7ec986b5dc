namespace EmberWilds;

// Questions and banners
public partial class V_Gameing_UI_Root
{
    public void showGetItemTxt(CollectObj item) => NotBuilt.Yet();

    /// <summary>The veil over a game that stands still for an advert.</summary>
    public void closeAdPause() => NotBuilt.Yet();

    /// <summary>A question with up to four answers; the kind chooses them.</summary>
    public void openChoose(int type, int value, int value2, string value3) => NotBuilt.Yet();

    public void openTwiceOk(int type, int value, int value2, string value3) => NotBuilt.Yet();

    /// <summary>Something other than the player has reached a level or a result; the kind chooses the words.</summary>
    public void showNormalLevelUp(int type, string name, string curLevel) => NotBuilt.Yet();
}
