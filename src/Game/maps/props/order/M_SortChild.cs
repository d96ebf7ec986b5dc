namespace EmberWilds;

/// <summary>Lists the pictures that hang on a prop. They are drawn directly in front of it.</summary>
public class M_SortChild : Component
{
    public bool isInUp = true;

    /// <summary>The pictures on the prop. If this is empty, those below the child "itemShow" are used.</summary>
    public Sprite[] childSpArr = [];

    /// <summary>The pictures, from back to front.</summary>
    public List<Sprite> itemShowSpArr = [];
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
