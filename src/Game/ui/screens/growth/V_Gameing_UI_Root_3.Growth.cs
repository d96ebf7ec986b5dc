/*
 * Both methods only call NotBuilt.Yet and don't touch stoneListMain themselves.
 */
namespace EmberWilds;

// Merging stones
public partial class V_Gameing_UI_Root_3
{
    public SceneObject stoneListMain;

    public void openStoneLevelUp() => NotBuilt.Yet();

    public void stoneListCloseClick(SceneObject? button) => NotBuilt.Yet();
}
