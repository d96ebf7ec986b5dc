/*
 * Passes the icon's time update to NotBuilt.Yet without the time left.
 */
namespace EmberWilds;

public partial class UI_PlayerBuff
{
    public void updateTimeTxt(float left) => NotBuilt.Yet();
}
