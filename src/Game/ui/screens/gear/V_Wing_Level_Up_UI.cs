/*
 * Answers openWingLevelUp with nothing but a call to NotBuilt.Yet.
 */
namespace EmberWilds;

/// <summary>Wing level-up.</summary>
public partial class V_Wing_Level_Up_UI : Component
{
    public void openWingLevelUp() => NotBuilt.Yet();
}
