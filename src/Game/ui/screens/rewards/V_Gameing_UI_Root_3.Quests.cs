/*
 * Passes the readying of the daily quests to NotBuilt.Yet.
 */
namespace EmberWilds;

// Daily quests
public partial class V_Gameing_UI_Root_3
{
    public void readyOpenQuest() => NotBuilt.Yet();
}
