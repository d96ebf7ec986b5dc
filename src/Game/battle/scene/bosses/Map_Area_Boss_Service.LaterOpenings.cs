/*
 * Schedules the talks numbered 6 and 7, each with a short version that has one line before Begin.
 * The full talk 6 also ends in Begin, while the full talk 7 wakes the boss, frees the player and
 * shows the health bar in steps of its own.
 */
namespace EmberWilds;

public partial class Map_Area_Boss_Service
{
    private void Opening6()
    {
        At(0.1f, () => Anim("idle"), TurnBoss);
        // The move of 4 seconds ends at 4.2, when the boss first speaks.
        At(0.2f, LeadCamera, LiftDarkness, () => Move(bossMovePoint, seconds: 4));
        At(4.2f, () => Sound("boss_6_appear"), () => Line("[87C3FF]竟然还有活人[-]", seconds: 4));
        At(8.2f, () => Line("看样子你曾经迫害了很多幸存者，我要让你再也没有机会进食！", seconds: 4));
        At(12.2f, () => Line("[87C3FF]好大的口气，我现在就要消灭你！[-]", seconds: 4));
        At(16.2f, Begin, () => Music("game_bg_13_loop"));
    }

    private void ShortOpening6()
    {
        At(0, () => Sound("boss_6_appear"), () => Line("[87C3FF]我要消灭你！[-]", seconds: 4));
        // 0.5 + 2 = 2.5, so the boss is in place when Begin runs.
        At(0.5f, TurnBoss, () => Move(bossMovePoint, seconds: 2));
        At(2.5f, Begin, () => Music("game_bg_13_loop"));
    }

    private void Opening7()
    {
        At(0.1f, () => Anim("idle"), TurnBoss);
        At(2.1f, () => TurnPlayer(TowardsBoss));
        // The darkness pushed back here has to be let in again, which the last step does at 21.
        At(
            3.5f,
            () => PushBackDarkness(times: 3),
            () => Sound("boss_7_appear"),
            () => Line("[87C3FF]警告，发现敌人！警告，发现敌人！[-]", seconds: 4),
            LeadCamera
        );
        At(7.5f, () => Line("[87C3FF]清洁者III型将立刻清除你！[-]", seconds: 4));
        At(11.5f, () => Line("该死的机器，我还有理智，和那些怪物不一样！", seconds: 4));
        At(15.5f, () => Line("[87C3FF]清除程序启动[-]", seconds: 4));
        // The boss wakes 3 seconds before the player is freed.
        At(18, enableBossAI);
        At(
            21,
            FreePlayer,
            () => LetDarknessReturn(seconds: 1.2f),
            () => Music("game_bg_9_loop"),
            ShowHealthBar
        );
    }

    private void ShortOpening7()
    {
        At(0, () => Line("[87C3FF]清除程序启动 ΔΓΘΛΞΦΘ ΘΛΞ[-]", seconds: 4));
        At(0.5f, TurnBoss, () => Sound("boss_7_appear"));
        At(1, Begin, () => Music("game_bg_9_loop"));
    }
}
