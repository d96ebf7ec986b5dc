namespace EmberWilds;

/// <summary>Something that the season's points buy.</summary>
public partial class PassChangeItemObj
{
    public GDEPassChangeRootData baseData;
    public CollectObj? change_item;
    public int get_times;

    public PassChangeItemObj(GDEPassChangeRootData baseRoot) => baseData = baseRoot;

    public void refreshItem() => NotBuilt.Yet();
}
