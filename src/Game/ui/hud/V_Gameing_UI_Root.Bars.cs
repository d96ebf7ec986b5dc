/*
 * Takes the calls that change the HUD's bars, buff icons and quick-use buttons, and passes each to
 * NotBuilt.Yet without its arguments. Some are also reached by plain names: ShowStaminaInHub and
 * HideStamina lead to openHealBar and closeHealBar, TellOfNewDifficulty to clearDifficult. The
 * quick-use buttons have separate calls for their item and for whether they show.
 */
namespace EmberWilds;

// Bars, buffs, quick-use buttons and the power rating
public partial class V_Gameing_UI_Root
{
    /// <summary><paramref name="type"/>: 1 health, 2 food or 3 water has changed; 0 only redraws.</summary>
    public void updateBar(long addNum, int type, bool isByItem) => NotBuilt.Yet();

    public void updateExpBar(bool isLevelUp) => NotBuilt.Yet();

    public void updatePowerBar(bool isPowering) => NotBuilt.Yet();

    public void showNormalATKChange(int origin, int changeNum) => NotBuilt.Yet();

    public void openHealBar() => NotBuilt.Yet();

    public void closeHealBar() => NotBuilt.Yet();

    public void resetLeftBarPos(bool isTop) => NotBuilt.Yet();

    public void closeBtnBarClick(SceneObject? btn) => NotBuilt.Yet();

    public void clearDifficult() => NotBuilt.Yet();

    public void btnTopBarResetPos2() => NotBuilt.Yet();

    public void addBuffPbToView(BuffObj buff) => NotBuilt.Yet();

    /// <summary>
    /// Takes the icon, whereas addBuffPbToView takes the buff itself.
    /// </summary>
    public void delBuffFromView(SceneObject? icon) => NotBuilt.Yet();

    public void updateQBtn(CollectObj item) => NotBuilt.Yet();

    public void liveQBtn(bool isShow) => NotBuilt.Yet();

    public void updateFoodKeyBtn(CollectObj item) => NotBuilt.Yet();

    public void liveFoodKeyBtn(bool isShow) => NotBuilt.Yet();

    public void updateWaterKeyBtn(CollectObj item) => NotBuilt.Yet();

    public void liveWaterKeyBtn(bool isShow) => NotBuilt.Yet();
}
