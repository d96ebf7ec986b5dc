namespace EmberWilds;

// The HUD steps aside for windows
public partial class V_Gameing_UI_Root
{
    /// <summary>False: no window may open now.</summary>
    public bool openWindow(bool isResetLeftBar, bool isHideHeal) => NotBuilt.Yet<bool>();

    /// <summary><paramref name="isSecondLayer"/>: another window is still open below.</summary>
    public void closeWindow(bool isResetLeftBar, bool isClick, bool isSecondLayer) => NotBuilt.Yet();
}
