/*
 * Opening a supply window calls NotBuilt.Yet, whatever the arguments.
 */
namespace EmberWilds;

public partial class V_Gameing_UI_Root_3
{
    public void openSupply(int groupType, bool isAlertWin) => NotBuilt.Yet();
}
