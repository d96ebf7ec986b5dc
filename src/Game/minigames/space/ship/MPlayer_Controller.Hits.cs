/*
 * Handles what the ship's collider touches, and the time from losing a ship until it can be hit
 * again. Die switches the collider off and schedules setCollider, which switches it on and
 * schedules setRend, which shows the ship and clears isDead. Meanwhile Blink, called from Update,
 * and twinkle show and hide the ship by turns for as long as the collider is off.
 */
namespace EmberWilds.SpaceShooter;

public sealed partial class MPlayer_Controller
{
    private const float HittableAfter = 3.5f,
        BlinkSeconds = 0.1f;

    public bool twinkleon;

    public bool twink;

    protected override void OnTriggerEnter(Collider mine, Collider other)
    {
        if (mine != playerCollider || isDead || invincible)
            return;
        if (Targets.HurtsShip(other.Object.Name))
            Die();
        else if (other.Object.Name == "Ring")
            TakeRing(other);
    }

    private void Die()
    {
        _velocity = _wayBack = default;
        After(HittableAfter, setCollider);
        playerCollider.Enabled = false;
        // setCollider left this at true, which would keep Blink from starting.
        twink = false;
        Field.PlayAudio(ShooterSound.ShipIsHit);
        PlaneUtil.ShipCrash(Object);
        main_Controller.RespawnPlayer();
        isDead = true;
    }

    private void Blink()
    {
        if (playerCollider.Enabled || twink)
            return;
        twink = true;
        After(BlinkSeconds, twinkle);
    }

    public void twinkle()
    {
        // A call scheduled before the collider came back must not hide the ship again.
        if (playerCollider.Enabled)
            return;
        twink = false;
        ShowShip(twinkleon);
        twinkleon = !twinkleon;
    }

    public void setCollider()
    {
        twink = true;
        playerCollider.Enabled = true;
        After(BlinkSeconds, setRend);
    }

    public void setRend()
    {
        ShowShip(isShown: true);
        isDead = false;
    }

    private void ShowShip(bool isShown) => playerRenderer.Object.Active = isShown;

    private void TakeRing(Collider ring)
    {
        ring.Enabled = false;
        ring.Object.Position = Position;
        ring.Object.SetParent(Object);
        ringConnected = true;
    }
}
