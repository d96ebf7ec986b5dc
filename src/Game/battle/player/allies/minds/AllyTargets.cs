/*
 * Finds the monster or breakable thing nearest to an ally's feet, or null if nothing fits. Both
 * searches share Nearest, which also removes dead and vanished entries from the Registry list it
 * is given, so a search changes what later callers see.
 */
using Thing = EmberWilds.Destroy_All_Pb;

namespace EmberWilds;

/// <summary>Chooses an ally's target among all that is near the player.</summary>
public static class AllyTargets
{
    private const float AnyDistance = 1000,
        FarthestBreakable = 6;

    public static SortLiveUtil? NearestMonster(Vector2 feet) =>
        Nearest(Registry.MonstersInReach, feet, AnyDistance, static near => near.vMonster != null);

    public static SortLiveUtil? NearestBreakable(Vector2 feet) =>
        Nearest(Registry.PropsInReach, feet, FarthestBreakable, static near => IsWorthBreaking(near.vDestroy));

    public static Vector2 PlaceOf(SortLiveUtil target) =>
        (target.vDestroy?.PlaceForAttackers ?? target.Feet!).Position;

    private static bool IsWorthBreaking(V_Destroy? thing) =>
        thing is { Kind: not (Thing.car or Thing.foodCar or Thing.train or Thing.sell_ticket) }
        && !(thing.StandsOutside && Registry.PlayersRoom != null);

    private static SortLiveUtil? Nearest(
        List<SortLiveUtil>? all,
        Vector2 feet,
        float reach,
        Predicate<SortLiveUtil> counts
    )
    {
        SortLiveUtil? nearest = null;
        // For a null list the comparison is false, so the loop is skipped and the result is null.
        for (int i = 0; i < all?.Count; i++)
        {
            var near = all[i];
            if (!near.Exists || near.vMonster is { isDead: true } || near.vDestroy is { isDead: true })
            {
                // Stepping back keeps the next entry, which has just moved into this place, from
                // being skipped.
                all.RemoveAt(i--);
                continue;
            }
            float distance = Vector2.Distance(near.Feet!.Position, feet);
            // The limit shrinks with each find: with 6 and distances of 4, 2.5 and 3, the second
            // wins. On a tie the earlier entry stays.
            if (distance < reach && near.IsSwitchedOn && counts(near))
                (nearest, reach) = (near, distance);
        }
        return nearest;
    }
}
