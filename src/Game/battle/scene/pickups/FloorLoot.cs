namespace EmberWilds;

/// <summary>
/// The drops that lie on the floor of a chapter.
/// When a player quits the game and continues the chapter later, the fights that he has won don't come again, and drop nothing.
/// So the old drops are laid at his feet. This also happens when he has left the chapter and comes back to it.
/// If he walks on without the drops, they are lost.
/// </summary>
public static class FloorLoot
{
    /// <summary>Forgets what lies on the floor, which is lost.</summary>
    public static void Forget() => LootList.OnFloor.Forget();

    /// <param name="place">The place where the player begins. He himself may ride away while the things fall.</param>
    public static void LayOut(SceneObject place)
    {
        var loot = new DropSerObj(key: null);
        loot.Things.AddRange(LootList.OnFloor.TakeAll());
        Util.dropItem(place, loot);
    }
}
