/*
 * Decides what happens when a bullet meets a wall: it vanishes, flies on or bounces.
 * OnTriggerEnter hands walls to MeetWall, which relies on the flight and the bounce count that
 * shoot has set.
 */
namespace EmberWilds;

public partial class V_Bullet
{
    private const int Bounces = 2;
    private const float LeftAfterBounce = 0.51f,
        LeastWay = 1e-5f;

    /// <summary>
    /// Bounces left. Bounce lowers it before tracing the wall, so a try that finds no point uses
    /// one up too.
    /// </summary>
    public int wall_flip_count;

    public static bool IsWall(Collider other) =>
        other.Object.Tag is "ob_build_hurt_front" or "ob_build_hurt_back";

    private void MeetWall(Collider wall)
    {
        if (_flight.Speed == 0)
            return; // a spray or a line doesn't move, so a wall can't stop it
        bool meets = ShootUtil.TryGetCollisionDirection(
            shootStartPos,
            Position - shootStartPos,
            wall,
            out var point,
            out _
        );
        Show("hit_wall", meets ? point : Position);
        if (!V_Player.IsInLimitOrArchery)
        {
            if (!BulletFlight.PassesWalls(bullet_type))
                Vanish();
        }
        else if (Registry.Player.RunBuffs.wall_flip && wall_flip_count > 0)
            Bounce(wall);
        else
            Vanish();
    }

    private void Bounce(Collider wall)
    {
        const float offWall = 0.1f;
        wall_flip_count--;
        if (
            !ShootUtil.TryGetCollisionDirection(
                shootStartPos,
                Position - shootStartPos,
                wall,
                out var point,
                out var way
            )
        )
            return;
        // Moving shootStartPos as well makes the next wall be traced from this bounce; startPos
        // keeps the place of the shot.
        Position = shootStartPos = point + way * offWall;
        Fly(way, BulletFlight.UsualSpeed);
        // The losses multiply: a factor of 1 becomes 0.51, then about 0.26.
        atkRate *= LeftAfterBounce;
    }
}
