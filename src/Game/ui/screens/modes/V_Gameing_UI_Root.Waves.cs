/*
 * Hands the click on the monster wave reward button to NotBuilt.Yet.
 */
namespace EmberWilds;

// Monster waves
public partial class V_Gameing_UI_Root
{
    public void monsterWaveGetRewardBtnClick(SceneObject? btn) => NotBuilt.Yet();
}
