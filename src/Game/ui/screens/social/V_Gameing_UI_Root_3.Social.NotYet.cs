/*
 * Declares the button handlers and wiring for friends and mail, which only call NotBuilt.Yet.
 */
namespace EmberWilds;

// Friends and mail
public partial class V_Gameing_UI_Root_3
{
    private void WireMail() => NotBuilt.Yet();

    public void btnFriendClick(SceneObject? btn) => NotBuilt.Yet();

    public void mailCloseBtnClick(SceneObject? btn) => NotBuilt.Yet();
}
