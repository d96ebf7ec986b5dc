/*
 * Schedules the talk with the foundry's boss, in a full version and a short one for isSkipMovie.
 * Each At call ties a time to some actions, and the steps are matched only by their numbers:
 * whoever changes the length of a Move must also shift the steps that follow it.
 */
namespace EmberWilds;

public partial class Map_Area_Boss_Service
{
    private void Opening1()
    {
        At(
            0,
            () => Registry.Hud.showAlertTxt("警报！警报！"),
            () => World.Effects.Play("alarm_light", Registry.Hero.Position, important: true)
        );
        At(2.8f, LeadCamera, LiftDarkness);
        At(3, FlyInFloors);
        At(7.6f, FlyInLastFloor);
        // The move lasts 6 seconds and so ends at 17, just when the idle animation starts.
        At(
            11,
            () => Move(bossMovePoint, seconds: 6),
            () => Line("[87C3FF]警告。保护人类！警告。保护人类！[-]", seconds: 3),
            () => Anim("move")
        );
        At(14, () => Line("这部警卫机器似乎出了问题！", seconds: 3));
        At(
            17,
            () => Sound("boss1_say"),
            () => Anim("idle"),
            () => Line("[87C3FF]你已威胁人类生存，必须被收押！[-]", seconds: 3)
        );
        At(20, () => Line("[87C3FF]立刻制服目标！[-]", seconds: 3), () => Anim("skill_fly_1"));
        // The jump has two legs: 20.25 + 0.4 gives 20.65 for the second, and 0.2 more gives the
        // landing with its shake at 20.85.
        At(20.25f, () => Sound("boss1_jump"), () => Move(bossJumpPoint1, seconds: 0.4f));
        At(
            20.65f,
            () => Anim("skill_fly_2"),
            () => Move(bossJumpPoint2, seconds: 0.2f),
            () => Sound("boss1_jump_down_start")
        );
        At(20.85f, () => Anim("skill_fly_3_enter"), Shake);
        At(21.7f, () => Line("该死！我就是人类！", seconds: 4), Begin, () => Music("game_bg_14_loop"));
    }

    private void ShortOpening1()
    {
        At(0, () => Anim("idle"), FlyInFloors, LookAtBoss);
        At(4.6f, FlyInLastFloor);
        At(5.7f, LookBack);
        // The same jump as in the full talk: 6 + 0.4 = 6.4, then 6.4 + 0.2 = 6.6. In both, Begin
        // comes 0.85 seconds after the landing.
        At(6, () => Sound("boss1_jump"), () => Move(bossJumpPoint1, seconds: 0.4f));
        At(
            6.4f,
            () => Anim("skill_fly_2"),
            () => Move(bossJumpPoint2, seconds: 0.2f),
            () => Sound("boss1_jump_down_start"),
            () => Line("[87C3FF]你已威胁人类生存，必须被收押！[-]", seconds: 3)
        );
        At(6.6f, () => Anim("skill_fly_3_enter"), Shake);
        At(7.45f, Begin, () => Music("game_bg_14_loop"));
    }
}
