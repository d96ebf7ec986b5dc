/*
 * Sends a monster in a straight dash at the place where the player stood. playSkill_2 or
 * chongfeng_monster_atk_ready stores that place and warns of the lane; anim_event_skill_2_2 then
 * glides to DashEnd and opens the hit box, and anim_event_skill_2_3 ends the attack.
 */
using Kind = EmberWilds.Monster_All_Pb;

namespace EmberWilds;

public partial class V_Monster
{
    /// <summary>Where the charge aims: the player's feet when it began.</summary>
    public Vector2 skill_2_tar_pos;

    private bool HasShortDash =>
        Kind
            is Kind.shield_monster
                or Kind.du_jiao_shou_red
                or Kind.du_jiao_shou_red_for_spawn
                or Kind.robot_red;

    /// <summary>
    /// Worked out anew at each read from the monster's present position, so the lane shown and the
    /// dash agree only while neither it nor skill_2_tar_pos changes in between.
    /// </summary>
    private Vector2 DashEnd => Beyond(skill_2_tar_pos, HasShortDash ? ShortOvershoot : ChargeOvershoot);

    /// <summary>Begins <see cref="MonsterSkill.Charge"/>.</summary>
    public void playSkill_2()
    {
        skill_2_tar_pos = PlayersFeet;
        TurnAndAct("skill");
        PlaySoundIfKind(Kind.boss6, "boss_6_chongfeng");
        PlaySoundIfKind(Kind.boss2, "boss2_chongfeng");
        WarnOfRun(skill_2_box, DashEnd, SecondsTo(nameof(anim_event_skill_2_2)));
    }

    public void chongfeng_monster_atk_ready()
    {
        if (_assault != null)
            return;
        FaceTarget();
        skill_2_tar_pos = PlayersFeet;
        Audio_Util.Play("shield_monster_chong_ci", Object);
        var weapon = nearWeaponBox!;
        // The time left between the two events of the clip: with the dash at 0.9 s and this event
        // at 0.3 s, the warning lasts 0.6 s.
        float seconds =
            SecondsTo(nameof(anim_event_skill_2_2)) - SecondsTo(nameof(chongfeng_monster_atk_ready));
        Warnings.FitToLane(weapon, initScale);
        World.Effects.Play("leap_ready", on: Object, seconds: seconds);
        float width = 2 * weapon.Radius * initScale;
        if (IsBossOrElite())
            Warnings.Run(Object, DashEnd, width, seconds);
        else
            Registry.Hero.Threats.Expect(this, new(Position, DashEnd, width), seconds);
    }

    public void anim_event_skill_2_2()
    {
        const float near = 3;
        if (_assault != null)
            return;
        // A short dash takes 0.42 s at any distance; otherwise it is 0.3 s with the player nearer
        // than 3 units, and 0.5 s from there on.
        float bossSeconds = Vector2.Distance(getFootPos(), PlayersFeet) < near ? 0.3f : 0.5f,
            seconds = HasShortDash ? 0.42f : bossSeconds;
        Figure.Speed = 1;
        Glide(Object, DashEnd, seconds);
        // The glide has already begun, so a monster without a box, or one already striking, still
        // moves.
        if (skill_2_box == null || IsStriking)
            return;
        StrikeFor(seconds, skill_2_box);
        Shake(ShakeKind.Dash);
    }

    public void anim_event_skill_2_2_atk() => Reopen(skill_2_box);

    public void boss_skill_2_close_ob_box() => skill_2_box?.Active = false;

    public void anim_event_skill_2_3() => EndWith(skill_2_box);
}
