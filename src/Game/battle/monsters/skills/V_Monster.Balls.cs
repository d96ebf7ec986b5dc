/*
 * Throws balls, bolts or doors from a boss in two steps. playBossSkill_flyBall chooses the
 * template, sound and directions and marks a lane for each ball; playBossSkill_flyBall_cast then
 * sends the balls along the same directions. A flag links the two, so one preparation gives one
 * throw at most. The ring and slam skills store their directions in _ballWays too, so whichever
 * skill prepares last decides what is in it.
 */
using Skill = EmberWilds.MonsterSkill;

namespace EmberWilds;

// The numbers in most names here are values of MonsterSkill
public partial class V_Monster
{
    /// <summary>The first value of <see cref="skill_flyBall_count"/> and <see cref="skill_5_ball_count"/>.</summary>
    private const int FirstBalls = 6;

    /// <summary>
    /// Must not exceed BallPlaces, because each ball of a throw draws a different place.
    /// </summary>
    private const int MostFlyBalls = 10;
    private const float BallRange = 10,
        BallWidth = 0.32f,
        DoorWidth = 0.6f;

    private const int BallPlaces = 16;

    /// <summary>
    /// These have length 1, except RingBallWays, whose length of 7 is the whole distance that the
    /// ring's balls glide. Where 16 places don't divide evenly, the first arm gets the extra one:
    /// StarWays has 3 per arm at -9, 0 and 9 degrees, and the sixteenth lies 18 degrees past the
    /// first arm's middle.
    /// </summary>
    private static readonly Vector2[] BallWays = SkillPlaces.Ring(BallPlaces, radius: 1),
        FireWays = SkillPlaces.Arms(arms: 4, BallPlaces, firstDegrees: 0),
        IceWays = SkillPlaces.Arms(arms: 4, BallPlaces, firstDegrees: 45),
        StarWays = SkillPlaces.Arms(arms: 5, BallPlaces, firstDegrees: 90),
        PoisonWays = SkillPlaces.Arms(arms: 3, BallPlaces, firstDegrees: 30),
        DoorWays = SkillPlaces.Ring(count: 4, radius: 1),
        SlamBallWays = SkillPlaces.Ring(count: 13, radius: 1),
        RingBallWays = SkillPlaces.Ring(count: 16, radius: 7);

    /// <summary>How many balls the next throw has.</summary>
    public int skill_flyBall_count;

    /// <summary>The <see cref="MonsterSkill"/> that makes the next throw.</summary>
    public int is_boss_skill_fly_ball_skill_id;
    public ref int ThrowingSkill => ref is_boss_skill_fly_ball_skill_id;

    /// <summary>Whether the boss has prepared the balls, the fire or the volley.</summary>
    public bool is_boss_skill_fly_ball_cast,
        is_boss_skill_107_cast,
        is_boss_skill_115_cast;
    public ref bool IsVolleyReady => ref is_boss_skill_115_cast;

    public SceneObject? skill_flyBall_pb;

    private string _flyBallSound = "";
    /// <summary>
    /// Kept from the warning to the throw, so that the balls fly along the lanes shown. Empty means
    /// that no balls are ready, and playSkill_6 then does nothing.
    /// </summary>
    private Vector2[] _ballWays = [];

    public void playBossSkill_flyBall(int skillId)
    {
        (is_boss_skill_fly_ball_cast, ThrowingSkill) = (true, skillId);
        TurnAndAct(CastState);
        (skill_flyBall_pb, _flyBallSound) = BallOf(skillId);
        bool throwsDoors = skillId == Skill.ThrownDoors;
        // Doors take all four of their directions. The count of balls grows by 1 with each throw
        // and is cut here: after a throw of 10 it is 11, and becomes 10 again.
        skill_flyBall_count = throwsDoors ? DoorWays.Length : Math.Min(skill_flyBall_count, MostFlyBalls);
        _ballWays = throwsDoors ? DoorWays : SkillPlaces.Draw(WaysOf(skillId), skill_flyBall_count);
        // Doors leave from the feet and balls from the middle of the body. The throw makes the
        // same choice, and the two must agree or the lanes will mislead.
        if (throwsDoors)
            WarnOfBalls(Position, SecondsUntilHit, width: DoorWidth);
        else
            WarnOfBalls(Middle.Position, SecondsUntilHit);
    }

    private static Vector2[] WaysOf(int skill) =>
        skill switch
        {
            Skill.FireBalls => FireWays,
            Skill.IceBalls => IceWays,
            Skill.StunningBalls => StarWays,
            Skill.PoisonBalls => PoisonWays,
            _ => BallWays,
        };

    /// <summary>
    /// StunningBalls has no case of its own: it takes the last one, as does a value not listed.
    /// </summary>
    private (SceneObject? Template, string Sound) BallOf(int skill) =>
        skill switch
        {
            Skill.ThrownDoors => (World.Templates.Find("hits/skill_17_boss8_men_pb"), "flybat_shoot"),
            Skill.TriangleBalls => (Registry.TriangularBall, "dian_cast_light_ball"),
            Skill.LightBolts => (Registry.RedBolt, "dian_cast_light_ball"),
            Skill.Spit => (Registry.Spit, "flybat_shoot"),
            Skill.PoisonBalls => (Registry.PoisonBall, "flybat_shoot"),
            Skill.FireBalls => (Registry.FireBall, "flybat_shoot"),
            Skill.LightningBalls => (Registry.LightningBall, "dian_cast_light_ball"),
            Skill.IceBalls => (Registry.IceBall, "ice_ball"),
            _ => (Registry.StunningBall, "gold_ball_1"),
        };

    public void playBossSkill_flyBall_cast()
    {
        // Without a prepared throw, or when called twice for one, this does nothing.
        if (!is_boss_skill_fly_ball_cast)
            return;
        is_boss_skill_fly_ball_cast = false;
        bool throwsDoors = ThrowingSkill == Skill.ThrownDoors;
        if (throwsDoors)
            Audio_Util.Play("boss_8_xuan_feng_zhan", Object);
        var damage = CopyDamage();
        foreach (var (i, way) in _ballWays.Index())
        {
            // Only the first and the fourth ball make a sound, so a large throw isn't louder than
            // two; in the shelter each of these sounds has a chance of 70%.
            if (i is 0 or 3 && (Registry.Player.getCurMapId() != MapId.Shelter || World.Chance.Percent(70)))
                Audio_Util.Play(_flyBallSound, Object);
            Throw(skill_flyBall_pb, throwsDoors ? Position : Middle.Position, way, seconds: 3.4f, damage);
        }
        skill_flyBall_count++;
    }

    /// <param name="stepSeconds">Seconds between two balls that leave one after the other; 0 when all leave at once.</param>
    private void WarnOfBalls(Vector2 from, float seconds, float stepSeconds = 0, float width = BallWidth)
    {
        // Normalising matters for the ring's directions, which have length 7: each lane is to be
        // BallRange long. With a stepSeconds of 0.2, the third lane lasts 0.4 s longer than the
        // first.
        foreach (var (i, way) in _ballWays.Index())
            _marksOfCast.Add(
                Warnings.Lane(
                    Object,
                    from,
                    from + Vector2.Normalize(way) * BallRange,
                    width,
                    seconds + i * stepSeconds
                )
            );
    }

    /// <summary>
    /// The way must have length 1, since the ball glides way * BallRange: 10 units, in 3.4 s for a
    /// usual throw. Only the red bolt is turned to face its flight, and if Lay returns null nothing
    /// glides.
    /// </summary>
    private void Throw(SceneObject? template, Vector2 from, Vector2 way, float seconds, DamageObj? damage)
    {
        float degrees = template == Registry.RedBolt ? Bursts.Degrees(way) : 0;
        if (Lay(template, from, damage, degrees) is { } ball)
            Glide(ball, from + way * BallRange, seconds);
    }
}
