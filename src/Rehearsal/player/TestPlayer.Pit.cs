namespace EmberWilds.Rehearsal;

public sealed partial class TestPlayer
{
    private const float LooksAhead = 0.5f;

    /// <summary>Null if the map has no pit.</summary>
    private M_bigPit_drop_manager? _pit;
    private V_MapService_Main? _mapOfPit;

    /// <summary>Whether the next step leads into the pit.</summary>
    private bool WouldFall(Vector2 way)
    {
        if (_mapOfPit != Registry.CurrentMap)
        {
            _mapOfPit = Registry.CurrentMap;
            _pit = _mapOfPit?.Object.FindBelow<M_bigPit_drop_manager>();
        }
        if (_pit is not { isStart: true, ZonesUnderHim.Count: > 0 } || way == default)
            return false;
        var ahead = Feet + Vector2.Normalize(way) * Math.Min(LooksAhead, way.Length());
        var pit = _pit.Object.Get<Collider>().Points;
        if (ahead.X > pit.Max(corner => corner.X))
            return false; // the player is still on the shore from which he sets out
        return !_pit
            .Object.AllBelow<M_bigPit_drop_box>()
            .Any(floor => floor.IsSwitchedOn && Bears(floor, ahead));
    }

    /// <summary>Whether a floor carries the player at a place.</summary>
    private static bool Bears(M_bigPit_drop_box floor, Vector2 place)
    {
        const float OverItsEnd = 0.15f,
            OverItsSide = LooksAhead;
        var zone = floor.Object.Get<Collider>();
        var beyond = Vector2.Abs(place - zone.Middle) - zone.Size / 2;
        return beyond is { X: < OverItsEnd, Y: < OverItsSide };
    }
}
