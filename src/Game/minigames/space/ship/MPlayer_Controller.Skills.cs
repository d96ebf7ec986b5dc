/*
 * Fires single shots from the ship's spawners. WeaponSystem times the rockets and the laser and
 * then calls OnSkill1Click and OnSkill2Click, which check no rest of their own.
 * OnNormalAttackClick does, and drops a click that comes within 0.15 seconds of the last shot.
 */
namespace EmberWilds.SpaceShooter;

// Single shots of the ship's weapons
public sealed partial class MPlayer_Controller
{
    private const float LaserSeconds = 0.1f,
        HandRest = 0.15f,
        HandForce = 1000; // this gives a shot 20 units a second

    public float lastCreateFireTime;

    public void OnSkill1Click()
    {
        Field.PlayAudio(ShooterSound.Rocket);
        PlaneUtil.CreateRocket(frontSpawner, backSpawner);
    }

    public void OnSkill2Click()
    {
        Field.PlayAudio(ShooterSound.Laser);
        // The collider is on for 0.1 seconds, until lasseroff; the beam's picture is made
        // separately, level with the nose and as far as the right border.
        laserGunCollider.Enabled = true;
        After(LaserSeconds, lasseroff);
        PlaneUtil.CreateParticleBetween(
            frontSpawner.Position,
            new(rightColl.Position.X, frontSpawner.Position.Y)
        );
    }

    public void lasseroff() => laserGunCollider.Enabled = false;

    public void OnSkill3Click() =>
        PlaneUtil.Make("Bullet/Vortex", Field.FoesAndPickups, frontSpawner.Position);

    public void OnNormalAttackClick()
    {
        if (Clock.Now - lastCreateFireTime < HandRest)
            return;
        lastCreateFireTime = Clock.Now;
        PlaneUtil.CreateBullet(frontSpawner, HandForce);
    }

    public void callExplotion() => PlaneUtil.InvocateSmallExplotions(Object, spread: Util.rndFloat(0, 0.3f));
}
