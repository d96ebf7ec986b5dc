/*
 * Keeps the lists of targets near the player up to date as the object enters and leaves the
 * trigger zone named NearZone. Monsters go into one list, breakable props and ships into another.
 */
namespace EmberWilds;

public partial class SortLiveUtil
{
    public const string NearZone = "@check_near_target";

    public void addToTarget()
    {
        checkInit();
        // Only living objects count, and salvage piles and props that break underfoot are left
        // out. Other kinds never become targets.
        bool isTarget = elem_type switch
        {
            Monster => vMonster is { isDead: false },
            Breakable => vDestroy is { isDead: false, Kind: { IsSalvagePile: false, BreaksUnderfoot: false } },
            Ship => map_14_big_ship_boom is { isDead: false },
            _ => false,
        };
        if (!isTarget)
            return;
        var near = elem_type == Monster ? Registry.MonstersInReach ??= [] : Registry.PropsInReach ??= [];
        if (!near.Contains(this))
            near.Add(this);
    }

    /// <summary>
    /// Doesn't ask whether the object is dead, so one that died in the zone is still taken off its
    /// list.
    /// </summary>
    public void delToTarget()
    {
        if (elem_type == Monster)
            Registry.MonstersInReach?.Remove(this);
        else if (elem_type is Breakable or Ship)
            Registry.PropsInReach?.Remove(this);
    }

    public void StopBeingTarget() => delToTarget();

    protected override void OnTriggerEnter(Collider mine, Collider other)
    {
        if (other.Object.Name == NearZone)
            addToTarget();
    }

    protected override void OnTriggerExit(Collider mine, Collider other)
    {
        if (other.Object.Name == NearZone)
            StopBeingTarget();
    }
}
