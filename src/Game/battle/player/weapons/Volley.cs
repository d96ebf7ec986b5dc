/*
 * Turns the buffs of a run into numbers for one shot: DamageFactor gives the multiplier for its
 * damage, and Lay gives the arrows' starts and directions. Both only read the buffs, so the caller
 * may compute the factor once and lay out several volleys with it.
 */
namespace EmberWilds;

/// <summary>How the buffs of the challenges change one shot.</summary>
public static class Volley
{
    private const float Spacing = 0.08f;

    /// <param name="healthShare">The player's health as a share of his full health, 0 to 1.</param>
    public static float DamageFactor(MapBuffListObj buffs, float healthShare, float distance)
    {
        const float ofEachOfTwo = 0.9f,
            forEachFrontArrow = 0.25f;
        float factor = buffs.FurtherVolleys == 1 ? ofEachOfTwo : 1;
        if (buffs.my_hp_low_atk_up)
            factor += 1 - healthShare;
        // Each further front arrow lowers the factor by 0.25. With 40% health, the low-health buff
        // and one such arrow, it is 1 + 0.6 - 0.25 = 1.35, before any bonus for distance.
        return factor + ForDistance(buffs, distance) - forEachFrontArrow * buffs.arrow_more_front;
    }

    private static float ForDistance(MapBuffListObj buffs, float distance)
    {
        const float most = 0.2f,
            farFrom = 0.5f,
            farthest = 4.5f,
            near = 2;
        // Rises evenly from 0 at 0.5 to 0.2 at 4.5, so a distance of 2.5 adds 0.1. The far buff is
        // tested first and hides the near one, which would add 0.15 at a distance of 0.5.
        if (buffs.dis_far_atk_up)
            return most * (Math.Clamp(distance, farFrom, farthest) - farFrom) / (farthest - farFrom);
        return buffs.dis_near_atk_up ? most * Math.Max(0, near - distance) / near : 0;
    }

    /// <summary>Fills the lists with the start and the direction of each arrow.</summary>
    public static void Lay(
        MapBuffListObj buffs,
        Vector2 start,
        Vector2 target,
        List<Vector2> starts,
        List<Vector2> ways
    )
    {
        starts.Clear();
        ways.Clear();
        // The added 1 is the ordinary arrow. This row goes first because FireVolley marks index 0
        // of the first volley as the main shot.
        Row(buffs.arrow_more_front + 1, degrees: 0);
        if (buffs.arrow_more_slash == 1)
            BothSides(count: 1, degrees: 45);
        if (buffs.arrow_more_slash == 2)
        {
            BothSides(count: 1, degrees: 30);
            BothSides(count: 1, degrees: 60);
        }
        BothSides(buffs.arrow_more_side, degrees: 90);
        Row(buffs.arrow_more_back, degrees: 180);

        void Row(int count, float degrees) =>
            ShootUtil.SingleShootArrowPosAndDirection(start, target, count, degrees, Spacing, starts, ways);

        void BothSides(int count, float degrees)
        {
            Row(count, degrees);
            Row(count, -degrees);
        }
    }
}
