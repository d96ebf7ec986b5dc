/*
 * Shoots straight lines of light from a boss, alone or as a fan. playSkill_19 aims, shapes the
 * colliders and marks the lanes; enbale_shine_19 switches the colliders on and draws the light;
 * end_shine_19 switches them off, and end_skill_19 ends the attack. They must run in this order,
 * because the later steps use the cur_skill_19_shine and _lightEnds that the first one sets.
 * SecondsTo finds its times by the names of these methods, so renaming one changes what it looks
 * up.
 */
namespace EmberWilds;

// The numbers in most names here are values of MonsterSkill
public partial class V_Monster
{
    private const float LightLength = 7,
        LaneWidth = 0.7f,
        LightSpreadDegrees = 42;

    public SceneObject? cur_skill_19_shine;

    /// <summary>
    /// One set of colliders for each kind of fan, made at its first use and only reshaped
    /// afterwards.
    /// </summary>
    private readonly SceneObject?[] _lightLines = new SceneObject?[3];
    private Vector2[] _lightEnds = [];

    /// <param name="fanKind">1 is a single line at the player, 2 a fan of three, 3 a fan of five.</param>
    public void playSkill_19(int fanKind)
    {
        Act("skill_19");
        Audio_Util.Play("boss_9_spawn_2", Object);
        // Kinds 1, 2 and 3 give 1, 3 and 5 lines; a value other than 1 or 2 counts as 3.
        int number = fanKind is 1 or 2 ? fanKind : 3,
            count = 2 * number - 1;
        cur_skill_19_shine = _lightLines[number - 1] ??= MakeLightLines(number, count);
        // The ends are fixed while aiming, so the light goes where the lanes were shown even if
        // the player has moved on.
        _lightEnds = new Vector2[count];
        float seconds = SecondsTo(nameof(enbale_shine_19));
        foreach (var (i, collider) in cur_skill_19_shine.Components.OfType<Collider>().Index())
        {
            // The whole-number division centres the fan on the player: with 5 lines, i - 2 runs
            // from -2 to 2, which gives -84, -42, 0, 42 and 84 degrees.
            var way = SkillPlaces.Way(DegreesToPlayer + (i - count / 2) * LightSpreadDegrees);
            _lightEnds[i] = Position + way * LightLength;
            ShapeLightLine(collider, way);
            Warnings.Lane(Object, Position, _lightEnds[i], LaneWidth, seconds);
            World.Effects.Play(
                "light_aim",
                Position,
                target: _lightEnds[i],
                seconds: seconds,
                important: true
            );
        }
    }

    public void enbale_shine_19()
    {
        cur_skill_19_shine?.Active = true;
        Audio_Util.Play("boss_9_run", Object);
        float seconds = SecondsTo(nameof(end_shine_19)) - SecondsTo(nameof(enbale_shine_19));
        foreach (var end in _lightEnds)
            World.Effects.Play("light_line", Position, target: end, seconds: seconds, important: true);
    }

    public void end_shine_19() => cur_skill_19_shine?.Active = false;

    public void end_skill_19() => isAttacking = false;

    /// <summary>Makes the colliders of some lines of light.</summary>
    private SceneObject MakeLightLines(int number, int count)
    {
        var lines = new SceneObject(World, $"world_boss_skill_3_line_{number}", Object)
        {
            Tag = "monster_weapon_tag",
            Active = false,
        };
        lines.Add(new boss_skill_one_ball());
        for (int i = 0; i < count; i++)
            lines.Add(new Collider { Layer = "monster_attack" });
        return lines;
    }

    /// <summary>Lays a collider along a line of light.</summary>
    private void ShapeLightLine(Collider collider, Vector2 way)
    {
        var start = Position + new Vector2(0, Warnings.HitHeight);
        var end = start + way * LightLength;
        // Turning the way by 90° gives the direction across the line. HalfBody.Y is taken off half
        // the lane's width on both sides.
        var side = new Vector2(-way.Y, way.X) * (LaneWidth / 2 - Warnings.HalfBody.Y);
        Vector2[] corners = [start - side, end - side, end + side, start + side];
        collider.Shape = ColliderShape.Polygon;
        // The corners are worked out in world space, but the collider needs them in its own.
        collider.Points = [.. corners.Select(collider.Object.ToLocal)];
    }
}
