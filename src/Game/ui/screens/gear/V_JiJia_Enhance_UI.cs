/*
 * Answers openJiJiaELevelUp with nothing but a call to NotBuilt.Yet.
 */
namespace EmberWilds;

/// <summary>Mech enhancement.</summary>
public partial class V_JiJia_Enhance_UI : Component
{
    public void openJiJiaELevelUp() => NotBuilt.Yet();
}
