namespace EmberWilds.SpaceShooter;

// How the ship is lost, and comes back as long as there are lives
public sealed partial class Main_Controller
{
    private const int Bursts = 10;
    private const float BetweenBursts = 0.1f,
        GoneAfter = 1.1f,
        BackAfter = 1.5f,
        ReturnSeconds = 2,
        ReturnsTo = 5,
        RoomOfShip = 1;

    /// <summary>The new ship enters at the first height at which no boss is in the way.</summary>
    private static readonly float[] Lanes = [0, 2.5f, -2.5f];

    private float _lane;

    public void RespawnPlayer()
    {
        for (int i = 1; i <= Bursts; i++)
            After(BetweenBursts * i, BurstRoundShip);
        After(GoneAfter, WaitOutside);
        After(BackAfter, InstantiatePlayer);
    }

    private void WaitOutside()
    {
        _lane = Lanes.FirstOrDefault(IsFree);
        player!.Position = new(0, _lane);
    }

    private bool IsFree(float lane)
    {
        foreach (var (danger, low, high) in World.Contacts.CollidersOn(FieldLayer.Enemies))
            if (Targets.IsBoss(danger.Object.Name) && Bars(low, high, lane))
                return false;
        return !bosses.Exists(boss =>
            boss.Find<Armour>() is { Box: var (low, high) } && Bars(low, high, lane)
        );
    }

    private static bool Bars(Vector2 low, Vector2 high, float lane) =>
        low.X < ReturnsTo + RoomOfShip
        && high.X > -RoomOfShip
        && low.Y < lane + RoomOfShip
        && high.Y > lane - RoomOfShip;

    public void InstantiatePlayer()
    {
        end = false;
        player!.Position = new(0, _lane);
        World.Tweens.Move(player, new(ReturnsTo, _lane), ReturnSeconds).Ease(Ease.Linear);
        Field.PlayAudio(ShooterSound.ShipReturns);
        // this takes a life and raises a shield, or ends the run
        Registry.SpaceGameWindow?.OnPlayerDead();
    }

    private void BurstRoundShip() =>
        PlaneUtil.InvocateSmallExplotions(player!, spread: Util.rndFloat(0.5f, 1));
}
