/*
 * Twice a second picks the raider nearest to the player and points the arrow at the place it
 * storms, not at the raider itself. The arrow goes out when he is too far from alert_obj or
 * already near that raider.
 */
namespace EmberWilds;

// The arrow that leads the player to the remaining raiders
public partial class Map_999_monster_wave
{
    private const float ArrowLeadsWithin = 6,
        InSight = 3;

    private Beat _looksForRest = new(realSeconds: 0.5f);

    private SceneObject? _spotPointedAt;

    private void PointArrowAtRemaining()
    {
        if (_looksForRest.Tick(Clock))
            PointArrowAt(
                Util.DistanceToPlayer(alert_obj!.Position) < ArrowLeadsWithin
                && Raiders.MinBy(m => Util.DistanceToPlayer(m.Position)) is { } next
                && Util.DistanceToPlayer(next.Position) > InSight
                    ? next.StormTarget
                    : null
            );
    }

    private void PointArrowAt(SceneObject? spot)
    {
        // WayAhead hears only of changes, and the old spot is released before the new one is set.
        if (spot == _spotPointedAt)
            return;
        WayAhead.StopLeadingTo(_spotPointedAt);
        _spotPointedAt = spot;
        if (spot != null)
            WayAhead.LeadTo(spot);
    }
}
