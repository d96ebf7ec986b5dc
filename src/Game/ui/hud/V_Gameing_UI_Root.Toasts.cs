namespace EmberWilds;

// Short messages and the confirm dialog
public partial class V_Gameing_UI_Root
{
    /// <summary>White when <paramref name="isWhite"/>, else yellow; a newer one replaces it.</summary>
    public void showAlertTxt(string alertTxt, float times, bool isWhite) => NotBuilt.Yet();

    /// <summary>What somebody says, until a newer line replaces it.</summary>
    public void showStroyTxt(string storyTxt, float times) => NotBuilt.Yet();

    public void showErrTxt(string errTxt, float times) => NotBuilt.Yet();

    public void showGetItemTxt(CollectObj item) => NotBuilt.Yet();

    /// <summary>Turns until it is hidden or its time is over; -1: until it is hidden.</summary>
    public void showUiLoadingAnim(float delayTime) => NotBuilt.Yet();

    public void hideUiLoadingAnim() => NotBuilt.Yet();

    /// <summary>The veil over a game that stands still for an advert.</summary>
    public void closeAdPause() => NotBuilt.Yet();

    /// <summary>A question with up to four answers; the kind chooses them.</summary>
    public void openChoose(int type, int value, int value2, string value3) => NotBuilt.Yet();

    public void openTwiceOk(int type, int value, int value2, string value3) => NotBuilt.Yet();

    /// <summary>Something other than the player has reached a level or a result; the kind chooses the words.</summary>
    public void showNormalLevelUp(int type, string name, string curLevel) => NotBuilt.Yet();
}
