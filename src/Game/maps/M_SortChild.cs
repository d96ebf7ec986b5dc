namespace EmberWilds;

/// <summary>Sorts the pictures of a prop among each other.</summary>
public partial class M_SortChild : Component
{
    public List<Sprite> itemShowSpArr = [];

    /// <summary>The order last given by the depth sort.</summary>
    public int lastOrder;
}
