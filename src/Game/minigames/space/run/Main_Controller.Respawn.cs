namespace EmberWilds.SpaceShooter;

// The ship is lost, and comes back as long as there are lives
public sealed partial class Main_Controller
{
    private const int Bursts = 10;
    private const float BetweenBursts = 0.1f,
        GoneAfter = 1.1f,
        BackAfter = 1.5f,
        ReturnSeconds = 2;
    private static readonly Vector2 ReturnsTo = new(5, 0);

    public void RespawnPlayer()
    {
        for (int i = 1; i <= Bursts; i++)
            After(BetweenBursts * i, BurstRoundShip);
        After(GoneAfter, () => player!.Position = default);
        After(BackAfter, InstantiatePlayer);
    }

    public void InstantiatePlayer()
    {
        end = false;
        player!.Position = default;
        World.Tweens.Move(player, ReturnsTo, ReturnSeconds).Ease(Ease.Linear);
        Field.PlayAudio(ShooterSound.ShipReturns);
        Hud?.OnPlayerDead();
    }

    private void BurstRoundShip() => PlaneUtil.InvocateSmallExplotions(player!, Util.rndFloat(0.5f, 1));
}
