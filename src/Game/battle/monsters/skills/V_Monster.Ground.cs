/*
 * Prepares the skills that lay things on the ground or throw them round the boss.
 * playBossSkill_placeBall stores the skill, its template, its count and, for thrown things, their
 * directions; playBossSkill_placeBall_cast later reads them and clears SkillToLay. The count is
 * shared by these skills and outlives each cast.
 */
using Skill = EmberWilds.MonsterSkill;

namespace EmberWilds;

// The numbers in most names here are values of MonsterSkill
public partial class V_Monster
{
    private const float PlaceStepSeconds = 0.2f,
        ChainStepSeconds = 0.3f;
    private const float GroundWarningSeconds = 0.6f;

    private static readonly Vector2[] PlacesToLay = SkillPlaces.EvenlySpread(
            count: 12,
            nearest: 0.9f,
            farthest: 2.7f
        ),
        PlacesWhenHurt = SkillPlaces.EvenlySpread(count: 6, nearest: 1.2f, farthest: 2.6f, firstDegrees: 40);

    /// <summary>The <see cref="MonsterSkill"/> that the boss has prepared; 0 when there is none.</summary>
    public int is_boss_skill_place_ball_cast,
        is_boss_skill_line_ball_cast;
    /// <summary>
    /// A ref to the field, so setting one sets the other.
    /// </summary>
    public ref int SkillToLay => ref is_boss_skill_place_ball_cast;

    /// <summary>How many things <see cref="SkillToLay"/> lays next.</summary>
    public int skill_placeBall_count;
    public ref int CountToLay => ref skill_placeBall_count;

    public SceneObject? skill_placeBall_pb,
        skill_lineBall_pb;

    public void playBossSkill_placeBall(int skillId)
    {
        SkillToLay = skillId;
        FaceTarget();
        // The chain has its own clip, which playSkill_11 has already started; winding up here
        // would replace it.
        if (skillId != Skill.LightningChain)
            WindUp(CastState);
        (int first, int most, skill_placeBall_pb, string? sound) = skillId switch
        {
            Skill.BlackPools => (6, 10, Registry.BlackPool, "black_ball_open"),
            Skill.FirePools => (6, 10, Registry.FirePool, "posion_fire_1"),
            Skill.Swarms => (3, 5, Registry.Swarm, "chong_qun"),
            Skill.SlowingWells => (6, 10, Registry.SlowingWell, "black_ball_open"),
            Skill.Webs => (4, 7, Registry.Web, "cast_web"),
            Skill.StunningPools => (4, 8, Registry.StunningPool, "gold_ball_2"),
            Skill.Curses => (4, 8, Registry.CursedPool, "skill_125_black_ball_4"),
            Skill.MissileStrikes => (4, CountToLay > 10 ? 7 : 10, null, null),
            Skill.PoisonDrops => (5, 8, null, null),
            Skill.WindBlades => (4, 8, null, null),
            _ => (6, 10, (SceneObject?)null, (string?)null),
        };
        // Each cast adds one to the count, so pools come as 6, 7, 8 and so on, up to 10. Missile
        // strikes go round instead: a count of 11 makes their limit 7, and they climb to 10 again.
        CountToLay = CountToLay == 0 ? first : Math.Min(CountToLay, most);
        if (sound != null)
            Audio_Util.Play(sound, Object);
        // The other skills need no directions; their places are drawn when they are cast.
        if (skillId is not (Skill.LightningChain or Skill.LittleLightningChain or Skill.WindBlades))
            return;
        // Drawn now, so that the warning and the later throws use the same directions. Only the
        // direction of each place is kept, not its distance.
        _ballWays = [.. SkillPlaces.Draw(PlacesToLay, CountToLay).Select(Vector2.Normalize)];
        float seconds = skillId == Skill.LightningChain ? SecondsTo(nameof(fire_skill_11)) : SecondsUntilHit;
        // The steps passed here must match those of the throws in playBossSkill_placeBall_cast, or
        // the warnings drift away from the balls.
        if (skillId == Skill.WindBlades)
            WarnOfBalls(Position, seconds, PlaceStepSeconds);
        else
            WarnOfBalls(Middle.Position, seconds, ChainStepSeconds);
    }

    /// <summary>
    /// The floor is laid without damage of its own; healthShare is handed to its ball instead, as
    /// text.
    /// </summary>
    private void DropPoison(Vector2 place, string healthShare)
    {
        const float fallSeconds = 0.3f;
        Bursts.Play(Registry.FallingPoisonDrop, place);
        Audio_Util.Play("posion_drop", Object);
        // Lasts 0.9 s: the 0.3 s of the fall and 0.6 s more, while the poison already lies there.
        Warnings.Circle(Object, Registry.PoisonFloor, place, fallSeconds + GroundWarningSeconds);
        After(
            fallSeconds,
            () =>
                LayFlat(
                    Registry.PoisonFloor,
                    place,
                    damage: null
                )?.Get<boss_skill_one_ball>().ShareOfPlayersHealth = healthShare
        );
        After(fallSeconds + 0.2f, () => Audio_Util.Play("posion_floor_ground", Object));
    }
}
