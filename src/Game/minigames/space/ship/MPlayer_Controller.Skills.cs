namespace EmberWilds.SpaceShooter;

// Single shots of the ship's special weapons
public sealed partial class MPlayer_Controller
{
    private const float LaserSeconds = 0.1f;

    /// <summary>One rocket.</summary>
    public void OnSkill1Click()
    {
        Field.PlayAudio(ShooterSound.Rocket);
        PlaneUtil.CreateRocket(frontSpawner, backSpawner);
    }

    /// <summary>One shot of the laser, which hits all before the ship.</summary>
    public void OnSkill2Click()
    {
        Field.PlayAudio(ShooterSound.Laser);
        laserGunCollider.Enabled = true;
        After(LaserSeconds, lasseroff);
        PlaneUtil.CreateParticleBetween(frontSpawner.Position, new(rightColl.Position.X, frontSpawner.Position.Y));
    }

    public void lasseroff() => laserGunCollider.Enabled = false;
}
