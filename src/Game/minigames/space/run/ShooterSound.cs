namespace EmberWilds.SpaceShooter;

/// <summary>The indices of the sounds in the list of <see cref="PlaneGameManager"/>.</summary>
public static class ShooterSound
{
    public const int Volley = 0;

    public const int ShellDies = 1,
        ShipReturns = 2,
        EnemyDies = 3,
        BossEnters = 4,
        Rocket = 5,
        ShipIsHit = 6,
        Laser = 7,
        SmallEnemyDies = 8,
        Pickup = 9,
        RunBegins = 10;
}
