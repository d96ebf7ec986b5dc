namespace EmberWilds;

// The mine and the graveyard
public partial class V_Gameing_UI_MAP
{
    public void openKuanDong1000() => NotBuilt.Yet();

    public void ShowMineMilestone() => NotBuilt.Yet();

    public void mapMuDiBtnClick(SceneObject? button) => NotBuilt.Yet();

    public void kuangDong1000CloseBtnClick(SceneObject? button) => NotBuilt.Yet();

    public void rushKuangDong1000Now() => NotBuilt.Yet();

    public void rushKuangDong1000Now2() => NotBuilt.Yet();

    public void getAdReward() => NotBuilt.Yet();

    public void TvAdViewOver(bool isWatched) => NotBuilt.Yet();
}
