namespace EmberWilds;

/// <summary>Row of a list: season pass point exchange and rankings.</summary>
public partial class UI_PointChangeItem : Component
{
    public void buyNow() => NotBuilt.Yet();
}
