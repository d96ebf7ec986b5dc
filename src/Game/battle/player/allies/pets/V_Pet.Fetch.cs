namespace EmberWilds;

// What it fetches
public partial class V_Pet
{
    private const float GivesUpAfterSeconds = 10,
        FarthestFetch = 20;

    /// <summary>What it fetches.</summary>
    public V_Collect? tarItem;

    /// <summary>For how many seconds it has tried.</summary>
    public float pickTime;

    /// <summary>It runs to this thing, and brings it to the player.</summary>
    public void goPickItem(V_Collect item)
    {
        if (item != tarItem)
            (tarItem, pickTime) = (item, 0);
    }

    /// <summary>No pet goes again for a thing that was out of reach.</summary>
    private void WatchFetch()
    {
        // What has been picked up may come out of its pool as another thing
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
