namespace EmberWilds;

/// <summary>How the camera shakes, named after what mostly shakes it.</summary>
public static class ShakeKind
{
    public const int Shot = 1;
    public const int HeavyShot = 2;

    public const int Hurt = 3;
    public const int Trap = 4;
    public const int Gust = 5;
    public const int Bomb = 6;
    public const int ShipBlast = 7;
    public const int Crash = 8;
    public const int Blast = 9;

    /// <summary>A lift or a gate that runs for seconds.</summary>
    public const int Machine = 10;
    public const int Blow = 11;

    public const int ShotHit = 12;
    public const int BossStep = 13;
    public const int HeavyBlow = 14;
    public const int Dash = 15;
    public const int Slam = 16;
    public const int Lightning = 17;
    public const int RollingStone = 18;
}
