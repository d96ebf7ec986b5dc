using static EmberWilds.BulletKind;

namespace EmberWilds;

/// <param name="Speed">Units a second; 0 for sprays and lines, which stay where they are.</param>
/// <param name="HurtSeconds">For how many seconds the bullet hurts; 0 = as long as it lasts.</param>
public readonly record struct BulletFlight(float Speed, float Seconds, float HurtSeconds = 0)
{
    public const float UsualSpeed = 11;

    public static BulletFlight Of(Player_Bullet_All_Pb kind, bool isIce, bool isInLimitOrArchery) =>
        kind switch
        {
            ShotgunSpray or BystandersShotgunSpray => new(Speed: 0, Seconds: 2, HurtSeconds: 0.1f),
            Beam => new(Speed: 8, Seconds: 0.7f),
            MachineGunLine => new(Speed: 0, Seconds: 0.5f),
            OfAirCannon => new(Speed: 6.4f, Seconds: 1),
            OfMech => new(Speed: 6.2f, Seconds: 1),
            _ when isIce => new(Speed: 8, Seconds: isInLimitOrArchery ? 2 : 1),
            _ => new(UsualSpeed, Seconds: isInLimitOrArchery ? 2 : 0.5f),
        };

    /// <summary>
    /// Whether a kind of bullet passes walls. In the limit challenge and the archery challenge no bullet does.
    /// </summary>
    public static bool PassesWalls(Player_Bullet_All_Pb kind) =>
        kind is ShotgunSpray or MachineGunLine or OfAirCannon or OfMech;
}
