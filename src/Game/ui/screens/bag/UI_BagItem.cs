namespace EmberWilds;

/// <summary>Row of a list: bag window.</summary>
public partial class UI_BagItem : Component
{
    public CollectObj collectObj;
    public SceneObject guide_for_shine;
    public Bar UI_CD;

    public void updateInfo() => NotBuilt.Yet();

    public void resolveThisItem() => NotBuilt.Yet();
}
