namespace EmberWilds;

/// <summary>
/// The drops that lie on the floor of a chapter.
/// A player who quits and goes on finds his fights won, so nothing would drop there again. Instead, the old drops lie at his feet.
/// The same happens when he goes on with a chapter that he had left.
/// If he walks on without them, they are lost.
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
