/*
 * Plays the two openings of one boss's fight, a long talk and a short version, as timelines built
 * from the steps of this class. Times count from the call of the method, and both end with Begin,
 * which starts the fight.
 */
namespace EmberWilds;

public partial class Map_Area_Boss_Service
{
    private void Opening2()
    {
        At(0, LeadCamera, () => PushBackDarkness(times: 4));
        At(
            4.5f,
            () => Line("[87C3FF]嗷！送上门的美食！[-]", seconds: 3),
            () => Anim("talk_say"),
            () => Sound("boss2_small")
        );
        At(7.5f, () => Line("我不是你的食物！丑陋的怪物，别耽误时间！", seconds: 3.5f));
        At(
            11,
            () => Line("[87C3FF]吼！我要撕碎你！[-]", seconds: 3),
            () => Anim("talk_attack"),
            () => Sound("boss2_attack")
        );
        At(11.8f, () => Anim("idle"));
        At(13, () => Sound("boss2_chongfeng"), () => Anim("talk_fly_in"));
        // Flight and darkness share the same 0.917 s, so the ring is back at its usual size when
        // the boss lands at 13.458 + 0.917 = 14.375 s.
        At(
            13.458f,
            () => Move(bossMovePoint, seconds: 0.917f, Ease.OutQuad),
            () => LetDarknessReturn(seconds: 0.917f)
        );
        At(
            14.075f,
            () => Line("[87C3FF]并且让你感到绝望！[-]", seconds: 4),
            Begin,
            () => Music("game_bg_10_loop")
        );
        At(14.35f, () => Anim("idle"));
    }

    private void ShortOpening2()
    {
        At(0, () => Line("[87C3FF]嗷！送上门的美食！[-]", seconds: 3), () => Sound("boss2_chongfeng"));
        At(0.1f, () => Anim("talk_fly_in"));
        At(0.458f, () => Move(bossMovePoint, seconds: 0.917f, Ease.OutQuad));
        // The flight ends at 0.458 + 0.917 = 1.375 s, so the fight begins 0.1 s after the landing.
        At(1.475f, Begin, () => Music("game_bg_10_loop"));
    }
}
