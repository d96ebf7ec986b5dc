namespace EmberWilds;

/// <summary>
/// The drops that lie on the floor of a chapter. A player who quits the game and continues the chapter finds them at
/// his feet, since the fights that he has won don't come again. If he walks on without the drops, they are lost.
/// </summary>
public static class FloorLoot
{
    public static void Forget() => LootList.OnFloor.Forget();

    /// <param name="place">The place where the player begins.</param>
    public static void LayOut(SceneObject place)
    {
        var loot = new DropSerObj(key: null);
        loot.Things.AddRange(LootList.OnFloor.TakeAll());
        Util.dropItem(place, loot);
    }
}
