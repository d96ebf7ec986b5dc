/*
 * Entry points for the weekend's supplies; the caller passes the server's time to checkBtnShow.
 */
namespace EmberWilds;

/// <summary>The weekend's supplies.</summary>
public partial class V_GIFTBAG_Sun_Mon : Component
{
    /// <summary>On the shelter's card.</summary>
    public SceneObject btnOpen;

    public void showBtnSer() => NotBuilt.Yet();

    public void btn_open_click(SceneObject? btn) => NotBuilt.Yet();

    public void checkBtnShow(DateTime serverTime) => NotBuilt.Yet();
}
