namespace EmberWilds;

// Things that fall to the floor
public static partial class Util
{
    /// <summary>Lays what an order holds around the one who drops it, and tells how many things that are.</summary>
    public static int dropItem(SceneObject dropper, DropSerObj dropSerObj, bool isShowRewardUi) => NotBuilt.Yet<int>();
    public static void dropOneItem(SceneObject dropper, CollectObj item, int idx) => NotBuilt.Yet();

    /// <summary>The spent casing that jumps out of a gun.</summary>
    public static void dropDanke(SceneObject dropper, Vector2 dropPos) => NotBuilt.Yet();
}
