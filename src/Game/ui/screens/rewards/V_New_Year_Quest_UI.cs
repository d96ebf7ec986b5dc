/*
 * Passes the opening of a quest type and its alert check to NotBuilt.Yet.
 */
namespace EmberWilds;

/// <summary>New-Year quest window.</summary>
public partial class V_New_Year_Quest_UI : Component
{
    public void OnOpenNpcQuest(int questType) => NotBuilt.Yet();

    public bool checkShowAlertPoint(int questType) => NotBuilt.Yet<bool>();
}
