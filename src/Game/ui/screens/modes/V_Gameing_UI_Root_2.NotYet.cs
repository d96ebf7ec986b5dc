/*
 * Hands goToSpeedBattleNow to NotBuilt.Yet without reading the floor.
 */
namespace EmberWilds;

public partial class V_Gameing_UI_Root_2
{
    public void goToSpeedBattleNow(int floor) => NotBuilt.Yet();
}
