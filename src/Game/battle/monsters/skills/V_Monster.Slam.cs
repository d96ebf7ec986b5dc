/*
 * Leads the boss through a leap: it rises, dives onto a chosen point, strikes there and throws
 * balls. playSkill_4 fixes the point and the warnings, then anim_event_skill_4_1, 4_2, 4_2_atk and
 * 4_3 carry out the stages in that order.
 */
namespace EmberWilds;

public partial class V_Monster
{
    /// <summary>
    /// Chosen once at the start, so that the mark on the ground and the later dive agree even if
    /// the player moves.
    /// </summary>
    public Vector2 skill_4_tar_pos;

    /// <summary>Begins <see cref="MonsterSkill.Slam"/>, a leap onto the player.</summary>
    public void playSkill_4()
    {
        skill_4_tar_pos = LandingPoint;
        TurnAndAct("skill_fly_1");
        Audio_Util.Play("boss1_jump", Object);
        // Time until the clip calls for the dive, plus the dive itself. TurnAndAct has to come
        // first, as it sets the clip and its speed.
        float seconds = SecondsTo(nameof(anim_event_skill_4_2)) + DiveSeconds;
        Warnings.Circle(Object, skill_4_box, skill_4_tar_pos, seconds);
        ReadySlamBalls(skill_4_tar_pos, seconds);
    }

    public void anim_event_skill_4_1()
    {
        if (Registry.InControl == Guide.Scene)
            return;
        isJumping = !isDead;
        Glide(Object, Position + new Vector2(0, 5), seconds: 0.4f);
    }

    public void anim_event_skill_4_2()
    {
        if (Registry.InControl == Guide.Scene)
            return;
        Act("skill_fly_2");
        Audio_Util.Play("boss1_jump_down", Object);
        Dive(skill_4_tar_pos, DiveSeconds, "skill_fly_3");
    }

    public void anim_event_skill_4_2_atk()
    {
        StrikeFor(BlowSeconds, skill_4_box);
        // throws the balls that the slam sets free
        playSkill_6();
    }

    public void anim_event_skill_4_3() => EndWith(skill_4_box);

    private void Dive(Vector2 to, float landsAfterSeconds, string landing)
    {
        Glide(Object, to, DiveSeconds);
        // A boss that dies in the air gets no landing motion, shake or shockwave from here.
        IfAliveAfter(
            landsAfterSeconds,
            () =>
            {
                Shake(ShakeKind.Slam);
                Act(landing);
                isJumping = false;
                World.Effects.Play("shockwave", to);
            }
        );
    }
}
