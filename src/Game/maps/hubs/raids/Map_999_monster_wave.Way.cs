namespace EmberWilds;

// The way to the other raiders: the wall is longer than the screen, so the arrow leads the player on when he has beaten the raiders near him
public partial class Map_999_monster_wave
{
    private const float ArrowLeadsWithin = 6,
        InSight = 3;

    private Beat _looksForRest = new(realSeconds: 0.5f);

    /// <summary>The place at the wall to which the arrow points.</summary>
    private SceneObject? _spotPointedAt;

    /// <summary>
    /// Points the arrow to the place that the nearest raider attacks, if the player has come to the wall and sees no
    /// raider there.
    /// </summary>
    private void PointArrowAtRemaining()
    {
        if (_looksForRest.IsDue(Clock))
            PointArrowAt(
                Util.DistanceToPlayer(alert_obj!.Position) < ArrowLeadsWithin // he has come to the wall
                && Raiders.MinBy(m => Util.DistanceToPlayer(m.Position)) is { } next
                && Util.DistanceToPlayer(next.Position) > InSight
                    ? next.StormTarget
                    : null
            );
    }

    /// <summary>Points the arrow to a place at the wall, or hides it.</summary>
    private void PointArrowAt(SceneObject? spot)
    {
        if (spot == _spotPointedAt)
            return;
        WayAhead.StopLeadingTo(_spotPointedAt);
        _spotPointedAt = spot;
        if (spot != null)
            WayAhead.LeadTo(spot);
    }
}
