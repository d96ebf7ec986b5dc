/*
 * Both methods only call NotBuilt.Yet; the button argument is ignored.
 */
namespace EmberWilds;

/// <summary>Crystal window.</summary>
public partial class V_Rock_Sys_UI : Component
{
    public void openRockLevelUp() => NotBuilt.Yet();

    public void RockListCloseClick(SceneObject? button) => NotBuilt.Yet();
}
