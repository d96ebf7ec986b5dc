namespace EmberWilds;

// The wall is longer than the screen: whoever has beaten those before him is led to the rest
public partial class Map_999_monster_wave
{
    private const float ArrowLeadsWithin = 6,
        InSight = 3;

    private Beat _looksForRest = new(realSeconds: 0.5f);

    /// <summary>The spot at the wall that the arrow points at.</summary>
    private SceneObject? _spotPointedAt;

    /// <summary>Leads to the nearest raider, if none is in sight.</summary>
    private void PointArrowAtRemaining()
    {
        if (_looksForRest.IsDue(Clock))
            PointArrowAt(
                Util.DistanceToPlayer(alert_obj!.Position) < ArrowLeadsWithin // where the alarm has called him
                && Raiders.MinBy(m => Util.DistanceToPlayer(m.Position)) is { } next
                && Util.DistanceToPlayer(next.Position) > InSight
                    ? next.StormTarget
                    : null
            );
    }

    /// <summary>Leads the player to a spot of the wall, or nowhere.</summary>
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
