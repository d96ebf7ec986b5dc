namespace EmberWilds;

public partial class V_Pet
{
    private const float GivesUpAfterSeconds = 10,
        FarthestFetch = 20;

    public V_Collect? tarItem;

    /// <summary>For how many seconds the pet has tried to fetch its thing.</summary>
    public float pickTime;

    public void goPickItem(V_Collect item)
    {
        if (item != tarItem)
            (tarItem, pickTime) = (item, 0);
    }

    /// <summary>Lets the pet give up a thing that it can't reach.</summary>
    private void WatchFetch()
    {
        // A thing that was picked up is switched off. Its object may soon lie somewhere else as another thing
        if (tarItem is not { IsSwitchedOn: true })
        {
            tarItem = null;
            return;
        }
        pickTime += Clock.Delta;
        if (
            pickTime < GivesUpAfterSeconds
            && Vector2.Distance(tarItem.Position, Feet.Position) <= FarthestFetch
        )
            return;
        Registry.ItemsToFetch?.Remove(tarItem);
        tarItem = null;
    }
}
