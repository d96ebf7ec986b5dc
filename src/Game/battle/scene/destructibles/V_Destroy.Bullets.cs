/*
 * Takes a bullet from OnTriggerEnter, shows its mark, ends it unless its kind passes through, and
 * hands the hit to hurtNow.
 */
namespace EmberWilds;

public partial class V_Destroy
{
    /// <summary>Whether a revolver's bullet has just hit the thing.</summary>
    public bool isByNormalShooting;

    private void MeetBullet(V_Bullet bullet)
    {
        bool passesThrough =
            bullet.bullet_type
            is BulletKind.ShotgunSpray
                or BulletKind.Beam
                or BulletKind.MachineGunLine
                or BulletKind.OfAirCannon;
        // Kinds that pass through skip this block and fly on, but still reach hurtNow below.
        if (!passesThrough && !bullet.isHit)
        {
            if (bullet.bullet_type == BulletKind.Ordinary)
                HitFeel.SparkOnThing(Kind, bullet.Position, bullet.startPos);
            else if (bullet.bullet_type == BulletKind.OfRevolver)
            {
                // Stays true for 0.2 seconds, then the timer clears it.
                isByNormalShooting = true;
                After(SparedByOwnBlastSeconds, () => isByNormalShooting = false);
                Bursts.PlayRevolverBlast(bullet.Position);
            }
            bullet.isHit = true;
            bullet.destroySelf();
        }
        hurtNow(bullet.Object, bullet, skillBox: null, ByBullet);
    }
}
