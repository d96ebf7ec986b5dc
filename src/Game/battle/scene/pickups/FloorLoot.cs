namespace EmberWilds;

/// <summary>
/// What lies on the floor of a chapter. Who quits and goes on finds its fights won, and so it lies at his feet.
/// So it does when he goes on with a chapter that he had left. Who walks on without it has lost it.
/// </summary>
public static class FloorLoot
{
    /// <summary>What lies on the floor is lost.</summary>
    public static void Forget() => LootList.OnFloor.Forget();

    /// <param name="place">Where he begins. He himself may ride away while it falls.</param>
    public static void LayOut(SceneObject place)
    {
        var loot = new DropSerObj(key: null);
        loot.Things.AddRange(LootList.OnFloor.TakeAll());
        Util.dropItem(place, loot);
    }
}
