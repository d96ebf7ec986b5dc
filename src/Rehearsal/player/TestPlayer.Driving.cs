/*
 * Drives a car by leaving the steering alone and stepping in only when it stands: a car that
 * hasn't moved for a while is backed up and then swerved, to the other side each time, until the
 * end of the road is near.
 */
namespace EmberWilds.Rehearsal;

public sealed partial class TestPlayer
{
    private const float ArrivedWithin = 6,
        StuckBelowSpeed = 0.5f,
        StuckAfterSeconds = 1.6f,
        BackSeconds = 1.6f,
        SwerveSeconds = 1.6f;

    private Vector2 _lastInCar;
    private float _stuckAt = float.MinValue,
        _standsFor;
    private bool _swervesUp;

    internal static bool HasArrived(playerDriveCar car) =>
        // the last point is the road's end
        car.showDownCarPointArr
            is [.., var end]
        && Vector2.Distance(car.Position, end.Position) < ArrivedWithin;

    private bool Drive()
    {
        if (Registry.DrivenCar is not { } car)
            return false;
        Goal = "driving";
        _thumbs.Fire(isOn: false);
        // In a frame of 0.02 s the car counts as standing if it moved less than 0.5 * 0.02 = 0.01.
        bool stands = Vector2.Distance(Feet, _lastInCar) < StuckBelowSpeed * _session.World.Clock.RealDelta;
        _lastInCar = Feet;
        // This one time decides the phase: backing until 1.6 s, swerving until 3.2 s. The start
        // value of _stuckAt lies so far back that neither runs at first.
        float sinceStuck = Now - _stuckAt;
        if (HasArrived(car))
        {
            _thumbs.Steer(way: default);
            _thumbs.Hit(Key.E);
        }
        else if (sinceStuck < BackSeconds)
            _thumbs.Steer(-Vector2.UnitX);
        else if (sinceStuck < BackSeconds + SwerveSeconds)
            _thumbs.Steer(_swervesUp ? Vector2.UnitY : -Vector2.UnitY);
        else
        {
            _thumbs.Steer(way: default);
            // Time is added only here, so standing while backing or swerving doesn't count.
            _standsFor = stands ? _standsFor + _session.World.Clock.RealDelta : 0;
            if (_standsFor > StuckAfterSeconds)
                (_stuckAt, _swervesUp, _standsFor) = (Now, !_swervesUp, 0);
        }
        return true;
    }

    private void BlastRoadBlock()
    {
        var map = Registry.CurrentMap?.Object;
        if (
            Registry.Hud.DetonateKey.ActiveInHierarchy && map?.FindBelow<Map_2_LuZhang>() is { isInArea: true }
        )
            _thumbs.Hit(Key.E);
    }
}
