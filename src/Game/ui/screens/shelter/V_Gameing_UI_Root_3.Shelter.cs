namespace EmberWilds;

// The shelter, its machines and shops
public partial class V_Gameing_UI_Root_3
{
    /// <summary><paramref name="sysType"/>: 1 the chapters, 2 their quick exploration.</summary>
    public void openChapter(int sysType) => NotBuilt.Yet();

    /// <summary><paramref name="type"/>: the tab, 1 to 10.</summary>
    public void openSkin(int type) => NotBuilt.Yet();

    public void openMyBaseCityInfo(bool isNowOpen) => NotBuilt.Yet();

    public void openBaseCityLevelUp(SceneObject? button) => NotBuilt.Yet();

    public void openScience() => NotBuilt.Yet();

    public void openShop() => NotBuilt.Yet();

    public void showMakeSys(System_Name_All sys, SceneObject? repairTar, SceneObject? oldTar) => NotBuilt.Yet();
}
