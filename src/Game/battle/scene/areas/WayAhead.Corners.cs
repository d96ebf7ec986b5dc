namespace EmberWilds;

public sealed partial class WayAhead
{
    /// <summary>The distance from a corner at which the arrow begins to turn round it, in world units.</summary>
    private const float Turning = 0.7f;

    private Vector2 NextCorner(V_Player hero)
    {
        var feet = _stood;
        if (!_leadsThere)
            return Goal;
        // Drops the corners that the player has passed.
        while (_corners.Count > 1 && _ground!.IsStraightWayFree(feet, _corners[1]))
            _corners.RemoveAt(0);
        if (IsLastLeg(feet))
            return Goal;
        return AlongTheWay(feet) is { } next ? next + hero.Middle.Position - hero.getFootPos() : Goal;
    }

    /// <summary>The point between the next two corners that is nearest to the player.</summary>
    private Vector2? BesideNextLeg(Vector2 feet)
    {
        if (_corners.Count < 2)
            return null;
        var leg = _corners[1] - _corners[0];
        float done = Vector2.Dot(feet - _corners[0], leg) / leg.LengthSquared();
        return done is > 0 and < 1 ? _corners[0] + leg * done : null;
    }

    private bool IsLastLeg(Vector2 feet) =>
        _corners.Count == 1
        || (Vector2.Distance(feet, _corners[^2]) < Turning && Vector2.Distance(feet, Goal) < Beside);

    /// <summary>A point a little further along the way; null if the way ends sooner.</summary>
    private Vector2? AlongTheWay(Vector2 feet)
    {
        if (Vector2.Distance(feet, _corners[0]) > Turning)
            return _corners[0];
        float left = Turning;
        var (at, next) = (feet, 0);
        if (BesideNextLeg(feet) is { } beside)
            (at, next) = (beside, 1);
        for (; next < _corners.Count; next++)
        {
            var corner = _corners[next];
            float leg = Vector2.Distance(at, corner);
            if (leg > left)
                return Vector2.Lerp(at, corner, left / leg);
            (at, left) = (corner, left - leg);
        }
        return null;
    }
}
