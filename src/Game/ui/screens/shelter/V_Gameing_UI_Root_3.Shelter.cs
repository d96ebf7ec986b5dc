namespace EmberWilds;

// The shelter, its machines and shops
public partial class V_Gameing_UI_Root_3
{
    /// <summary><paramref name="sysType"/>: 1 the chapters, 2 their quick exploration.</summary>
    public void openChapter(int sysType) => NotBuilt.Yet();

    public void openMyBaseCityInfo(bool isNowOpen) => NotBuilt.Yet();

    public void openBaseCityLevelUp(SceneObject? button) => NotBuilt.Yet();
}
