namespace EmberWilds;

// The numbers in most names here are values of MonsterSkill
public partial class V_Monster
{
    private const float ChargeOvershoot = 1,
        ShortOvershoot = 0.25f,
        RunOvershoot = 1.15f,
        DiveSeconds = 0.2f,
        DropSeconds = 0.35f,
        RunEverySeconds = 2,
        RunWarningSeconds = 0.6f;

    /// <summary>Parts of the template "skill_about".</summary>
    public SceneObject? skill_2_box,
        skill_4_box,
        skill_8_box,
        skill_8_line,
        skill_15_box,
        skill_16_box;

    private Vector2 LandingPoint => World.Paths.Nearest(PlayersFeet);

    /// <summary>A point a little beyond a place, or as far towards that point as the walls allow.</summary>
    private Vector2 Beyond(Vector2 place, float overshoot)
    {
        var ground = World.Paths;
        bool runsOver =
            HasBarsInHud
            && ground.IsWalkable(place) // if the place is inside a wall, the boss would run on through the wall
            && ground.BlockedLength(Position, place) < Assault.WidestObstacle
            && ground.Connects(Position, place);
        return ground.LastWalkable(
            runsOver ? place : Position,
            place + Bursts.DirectionFromTo(Position, place) * overshoot
        );
    }

    private void WarnOfRun(SceneObject? hit, Vector2 end, float seconds) =>
        Warnings.Run(Object, end, 2 * hit!.Get<Collider>().Radius, seconds);

    private void StrikeFor(float seconds, SceneObject? hit)
    {
        Reopen(Arm(hit, CopyDamage()));
        After(seconds, () => hit?.Active = false);
    }

    private void EndWith(SceneObject? hit)
    {
        hit?.Active = false;
        isAttacking = false;
    }
}
