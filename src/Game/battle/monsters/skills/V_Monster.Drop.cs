/*
 * Takes the boss up into the air and down onto a place fixed while it rises. The events must come
 * in order: the line is shown, anim_event_skill_8_1 picks and marks the landing place,
 * anim_event_skill_8_2 dives there, then the blow opens skill_8_box and the end event closes it.
 */
namespace EmberWilds;

public partial class V_Monster
{
    public Vector2 skill_8_tar_pos;

    /// <summary>Begins <see cref="MonsterSkill.Drop"/>: the boss flies up, and drops onto the player.</summary>
    public void playSkill_8() => TurnAndAct("ready_fly");

    public void shot_skill_8_line()
    {
        isJumping = !isDead;
        (skill_8_line!.Active, skill_8_line.LocalScale) = (true, Vector2.UnitX);
        World.Tweens.Scale(skill_8_line, new(1, 10), seconds: 0.375f);
        Audio_Util.Play("boos4_tusi", Object);
    }

    public void anim_event_skill_8_1()
    {
        Act("fly");
        Glide(Object, Position + new Vector2(0, 10), seconds: 0.8f);
        skill_8_tar_pos = LandingPoint;
        // The circle lasts until the dive begins plus the 0.35 s of the dive, so it runs out as
        // the boss lands.
        Warnings.Circle(
            Object,
            skill_8_box,
            skill_8_tar_pos,
            SecondsTo(nameof(anim_event_skill_8_2)) + DropSeconds
        );
    }

    public void anim_event_skill_8_2()
    {
        skill_8_line!.Active = false;
        Act("fly_downing");
        Audio_Util.Play("boss4_drop_down_talk", Object);
        Dive(skill_8_tar_pos, DropSeconds, "fly_down");
        IfAliveAfter(DropSeconds, () => Audio_Util.Play("boss4_drop_down", Object));
    }

    public void anim_event_skill_8_3_atk() => StrikeFor(BlowSeconds, skill_8_box);

    public void anim_event_skill_8_end() => EndWith(skill_8_box);
}
