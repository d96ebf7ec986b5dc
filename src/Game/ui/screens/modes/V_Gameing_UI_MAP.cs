/*
 * Gives the world map its entry points: opening and closing it, the buttons on it, the list of
 * other players and the reward for an ad. Each method goes straight to NotBuilt.Yet and reads none
 * of its arguments. No state is kept here, so the methods share nothing and need no order.
 */
namespace EmberWilds;

/// <summary>World map.</summary>
public partial class V_Gameing_UI_MAP : Component
{
    public void openMapMain() => NotBuilt.Yet();

    public void mapCloseBtnClick(SceneObject? button) => NotBuilt.Yet();

    public void openKuanDong1000() => NotBuilt.Yet();

    public void openForst() => NotBuilt.Yet();

    public void speedBattleBtnClick(SceneObject? button) => NotBuilt.Yet();

    public void mapMuDiBtnClick(SceneObject? button) => NotBuilt.Yet();

    public void mapCoreBattleBtnClick(SceneObject? button) => NotBuilt.Yet();

    public void mapJiJiaBattleBtnClick(SceneObject? button) => NotBuilt.Yet();

    public void openOhterPlayerMain(int sysType) => NotBuilt.Yet();

    public void closeOtherPlayerListBtnClick(SceneObject? button) => NotBuilt.Yet();

    public void rushKuangDong1000Now() => NotBuilt.Yet();

    public void rushKuangDong1000Now2() => NotBuilt.Yet();

    public void getAdReward() => NotBuilt.Yet();

    public void TvAdViewOver(bool isWatched) => NotBuilt.Yet();
}
