/*
 * Passes the opening of a quest type and its dot check to NotBuilt.Yet.
 */
namespace EmberWilds;

/// <summary>NPC quest window.</summary>
public partial class V_Npc_Quest_UI : Component
{
    public void OnOpenNpcQuest(int questType) => NotBuilt.Yet();

    public bool getRodPoint(int questType) => NotBuilt.Yet<bool>();
}
