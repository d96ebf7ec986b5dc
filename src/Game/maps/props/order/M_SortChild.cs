namespace EmberWilds;

/// <summary>Lists the pictures that the depth sort draws right above a prop, in their order.</summary>
public class M_SortChild : Component
{
    /// <summary>For the editor of maps; the game doesn't ask for it.</summary>
    public bool isInUp = true;

    /// <summary>Without any, it takes the standing pictures below its child "itemShow".</summary>
    public Sprite[] childSpArr = [];

    /// <summary>The pictures, from back to front.</summary>
    public List<Sprite> itemShowSpArr = [];

    /// <summary>The order last given by the depth sort.</summary>
    public int lastOrder;

    public void sortNow() => itemShowSpArr.Sort((a, b) => a.Order.CompareTo(b.Order));

    protected override void Start()
    {
        if (childSpArr.Length > 0)
            itemShowSpArr = [.. childSpArr];
        else if (Object.Child("itemShow") is { } shown)
            itemShowSpArr =
            [
                .. itemShowSpArr.Union(
                    shown.AllBelow<Sprite>().Where(p => p.Layer == GameWorld.StandingLayer)
                ),
            ];
        sortNow();
    }
}
