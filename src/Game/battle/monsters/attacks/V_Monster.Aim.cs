/*
 * Fixes the direction and reach of a swing or jet at the moment of aiming, so that collider and
 * ground warning are built from the same values even if the target then moves. TakeAim also stores
 * where a swing will land; LandSwing shows the effect there and clears the place.
 */
namespace EmberWilds;

public partial class V_Monster
{
    private Vector2? _swingLandsAt;

    /// <summary>Aims a swing or a jet at where the target stands now.</summary>
    private void TakeAim()
    {
        bool swings = FollowsAttackOrder && attackType == Melee && !Charges;
        var collider = swings ? nearWeaponBox : Jet;
        if (collider == null)
            WarnOfShot();
        if (collider == null || TargetMiddle is not { } target)
            return;
        var sweep = swings ? Sweep.Swing : Sweep.Jet;
        var targetFeet = StormsShelter ? target : target.Parent ?? target;
        float degrees = DegreesTo(targetFeet.Position),
            reach = MonsterReach.OfPlainAttack(this);
        if (!swings)
        {
            PointJet(degrees, reach);
            Kindle(SecondsUntilHit);
        }
        else
            _swingLandsAt = Position + SkillPlaces.Way(degrees) * reach * SwingLandsAtShare;
        sweep.Shape(collider, Position, degrees, reach);
        if (SecondsUntilHit > 0)
            _warning = sweep.Announce(Object, degrees, reach, SecondsUntilHit);
    }

    /// <summary>
    /// Within 0.05 units the direction to the target means little, so the side the monster faces
    /// decides: 0 degrees for right, otherwise 180.
    /// </summary>
    private float DegreesTo(Vector2 target)
    {
        const float samePlace = 0.05f;
        return Vector2.Distance(Position, target) > samePlace ? Bursts.Degrees(target - Position)
            : FacingSide == Right ? 0
            : 180;
    }

    private void LandSwing()
    {
        if (_swingLandsAt is { } place && Registry.ShowsEffects)
            World.Effects.Play("swing_land", place, scale: isBigBoss() ? 1 : LittleSwing);
        // Cleared even when effects are off, so that an old place can't show up with a later blow.
        _swingLandsAt = null;
    }
}
