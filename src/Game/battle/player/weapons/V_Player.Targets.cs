/*
 * Chooses what the player aims at, by three searches in falling priority: monsters in reach, then
 * awake monsters on screen for far-shooting guns, then props in reach. A later search runs only if
 * the earlier ones found nothing, so a distant monster in sight wins over a prop close by.
 */
namespace EmberWilds;

public partial class V_Player
{
    /// <summary>Finds the nearest monster, or the nearest thing if no monster can be aimed at.</summary>
    public SortLiveUtil? findNearTarget() =>
        findNearTagertNow(Registry.MonstersInReach)
        ?? TargetInSight()
        ?? findNearTagertNow(Registry.PropsInReach);

    private SortLiveUtil? TargetInSight()
    {
        const float ShortOfBulletsEnd = 5.1f;
        if (IsMech || Registry.Player.Weapons.SlotInHand == EquipType.Melee || !GunInHand.ShootsFar)
            return null;
        SortLiveUtil? nearest = null;
        // Starting from the limit instead of float.MaxValue makes the comparison below reject
        // enemies at 5.1 or farther.
        float least = ShortOfBulletsEnd;
        foreach (var enemy in Registry.Monsters)
        {
            if (!enemy.IsAwake || !enemy.IsHalfOnScreen)
                continue;
            float distance = Util.DistanceToPlayer(enemy.Feet.Position);
            if (distance < least)
                (nearest, least) = (enemy.Sorting, distance);
        }
        return nearest;
    }

    public SortLiveUtil? findNearTagertNow(List<SortLiveUtil>? targets)
    {
        if (targets == null)
            return null;
        // Changes the caller's list, which may be one of the registry's own. It must precede the
        // loop, which reads the feet of each target.
        targets.RemoveAll(static target => !target.Exists);
        SortLiveUtil? nearest = null;
        float least = float.MaxValue;
        foreach (var target in targets)
        {
            float distance = Util.DistanceToPlayer(target.Feet!.Position);
            if (distance < least)
                (nearest, least) = (target, distance);
        }
        return nearest;
    }

    public bool checkHasNearTarget() => findNearTarget() != null;
}
