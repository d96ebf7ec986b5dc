/*
 * Looses a follower's special volleys: a fan of arrows, a timed burst of five ice bolts and a ring
 * of eight. The burst and the ring each reset their own counter as they start, and both shoot
 * through LooseIceBolt.
 */
namespace EmberWilds;

public partial class V_FollowerFight
{
    private const float FirstBoltSeconds = 0.1f,
        BoltGapSeconds = 0.2f;
    private const int BoltsOfBurst = 5,
        BoltsOfRing = 8;

    public SceneObject[] jian_yu_point_arr = [];

    /// <summary>Whether talents have made the next shot a rain of arrows.</summary>
    public bool nextShootJianYu;

    private void LooseRain()
    {
        var fan = jian_yu_point_arr[0].Parent!;
        // The fan is moved before it is turned, because the angle is measured from its new place.
        fan.Position = getShootPos();
        fan.LocalAngle = Bursts.Degrees(Object.ToLocal(AimPoint) - fan.LocalPosition);
        foreach (var point in jian_yu_point_arr)
            ShootAt(point.Position);
    }

    private void LooseBurst()
    {
        nearCountForEqGroup = 0;
        var aim = Target?.vDestroy != null ? AllyTargets.PlaceOf(Target) : AimPoint;
        // The bolts leave after 0.1, 0.3, 0.5, 0.7 and 0.9 seconds. The goal stays fixed, but each
        // bolt starts from where he stands by then.
        for (int i = 0; i < BoltsOfBurst; i++)
            After(FirstBoltSeconds + i * BoltGapSeconds, () => LooseIceBolt(aim - Middle.Position));
    }

    private void LooseRing()
    {
        shootCountForEqGroup = 0;
        float aim = Facing.DegreesOf(AimPoint - Middle.Position);
        // Bolts are 45 degrees apart, the first straight at the aim.
        for (int i = 0; i < BoltsOfRing; i++)
            LooseIceBolt(Facing.WayAt(aim + i * 360f / BoltsOfRing));
    }

    private void LooseIceBolt(Vector2 way) =>
        Launch(Registry.Hero.BoltTemplate, Middle.Position, way, isIce: true);
}
