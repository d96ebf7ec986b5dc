/*
 * Picks the talk that belongs to bossId and schedules it; the talks numbered 3 to 5 stand here.
 * OpenWhenAllHaveSpoken calls PlayOpening as its last step. A talk is a list of At calls, each
 * with a time and the actions due then, so the talk's method only sets up the steps and does not
 * wait for them. A talk that pushes back the darkness must also let it return in one of its own
 * steps.
 */
namespace EmberWilds;

// Times are in seconds from the start of a talk
public partial class Map_Area_Boss_Service
{
    private void PlayOpening()
    {
        // isSkipMovie chooses the short talk, except for TwoStages, which has one talk for both
        // cases. A bossId that is not listed gives null, and then nothing is scheduled, not even
        // the player's release.
        Action? opening = bossId switch
        {
            ChapterBoss.Foundry => isSkipMovie ? ShortOpening1 : Opening1,
            ChapterBoss.Pit => isSkipMovie ? ShortOpening2 : Opening2,
            ChapterBoss.Doormen => isSkipMovie ? ShortOpening3 : Opening3,
            ChapterBoss.Spider => isSkipMovie ? ShortOpening4 : Opening4,
            ChapterBoss.Subway => isSkipMovie ? ShortOpening5 : Opening5,
            ChapterBoss.Chinatown => isSkipMovie ? ShortOpening6 : Opening6,
            ChapterBoss.WaterWorks => isSkipMovie ? ShortOpening7 : Opening7,
            ChapterBoss.NorthWall => isSkipMovie ? ShortOpening8 : Opening8,
            ChapterBoss.Laboratory => isSkipMovie ? ShortOpening9 : Opening9,
            ChapterBoss.Riders => isSkipMovie ? ShortOpening10 : Opening10,
            ChapterBoss.SpaceStation => isSkipMovie ? ShortOpening11 : Opening11,
            ChapterBoss.TwoStages => Opening101,
            _ => null,
        };
        opening?.Invoke();
    }

    private void Opening3()
    {
        At(0, () => PushBackDarkness(times: 5), LeadCamera, () => Line("幸存者在哪？", seconds: 4));
        At(4, () => Line("只有这两只怪兽！", seconds: 3));
        At(7, () => Line("[87C3FF]咕噜……咔嚓……[-]", seconds: 3));
        At(10, () => Line("这里有一条通往教堂地下墓穴的通道", seconds: 3));
        At(13, () => Line("也许安娜和幸存者们躲了进去！", seconds: 3));
        At(16, () => Line("先解决掉这俩只怪兽，然后去墓穴找寻他们！", seconds: 6));
        // The return takes 1 second, so the darkness is back at 18, when the fight starts.
        At(17, () => LetDarknessReturn(seconds: 1));
        // This boss is a pair, hence RouseSecond beside enableBossAI. The player is freed in the
        // same step, so neither side gets a head start.
        At(18, enableBossAI, RouseSecond, FreePlayer, () => Music("game_bg_5_loop"));
    }

    private void ShortOpening3()
    {
        At(0, () => Line("先解决掉这俩只怪兽！", seconds: 3));
        At(1, enableBossAI, RouseSecond, FreePlayer, () => Music("game_bg_5_loop"));
    }

    private void Opening4()
    {
        At(0, HangOnThread, () => Anim("fly_downing"));
        At(2.1f, () => TurnPlayer(Facing.UpLeft));
        At(3.5f, () => Sound("boss4_appear"), () => Line("[87C3FF]嗷！！！[-]", seconds: 2));
        At(
            5.5f,
            () => Line("什么怪物在吼叫？", seconds: 3),
            () => Sound("boss1_start_bg"),
            LeadCamera,
            () => PushBackDarkness(times: 4)
        );
        // The drop takes half a second and ends at 10, so the thread, the landing sound and the
        // shake are set for that moment.
        At(9.5f, () => Sound("boss4_drop_down_talk"), () => Move(bossMovePoint, seconds: 0.5f));
        At(10, PullThreadIn, () => Anim("enter_fly_down"), () => Sound("boss4_drop_down"), Shake);
        At(11, () => Anim("attack"));
        At(11.5f, () => Line("[87C3FF]嗷！停住你的脚步吧[-]", seconds: 2.5f));
        At(12, () => Anim("idle"));
        At(14, () => Line("怪物，我要从这里通过，别阻挡我", seconds: 3));
        // The boss wakes 1 second before the player is freed.
        At(17, () => Line("[87C3FF]嗷！让我困住你！[-]", seconds: 4), enableBossAI);
        At(
            18,
            () => LetDarknessReturn(seconds: 0.6f),
            FreePlayer,
            () => Music("game_bg_14_loop"),
            ShowHealthBar
        );
    }

    private void ShortOpening4()
    {
        At(0, () => Line("[87C3FF]嗷！[-]", seconds: 4));
        // The thread is hung and pulled in within one step. The drop still takes 0.5 seconds and
        // ends at 1, when the landing plays.
        At(
            0.5f,
            () => Sound("boss4_drop_down_talk"),
            () => Move(bossMovePoint, seconds: 0.5f),
            HangOnThread,
            PullThreadIn
        );
        At(1, () => Anim("enter_fly_down"), () => Sound("boss4_drop_down"), Shake);
        At(2, Begin, () => Music("game_bg_14_loop"));
    }

    private void Opening5()
    {
        At(
            0,
            () => PushBackDarkness(times: 5),
            () => Line("[87C3FF]咕噜……咕噜……咕噜……咕噜[-]", seconds: 4),
            LeadCamera
        );
        At(1, () => Anim("idle"), TurnBoss);
        At(4, () => Line("这有只奇怪的生物，它可真丑陋！", seconds: 3));
        At(
            7,
            () => Anim("say"),
            () => Line("[87C3FF]咕！！咕咕咕！咕噜！！！咕！[-]", seconds: 3),
            () => Sound("boss5_say")
        );
        At(10, () => Line("恶心之极！它似乎很生气，看来必有一战了", seconds: 4.8f));
        // The boss wakes 3 seconds before the player's release at 17.8. The darkness needs 2
        // seconds and is back at 16.8, before the player can move.
        At(
            14.8f,
            enableBossAI,
            () => Line("不能轻敌，我要小心应付！", seconds: 3),
            () => LetDarknessReturn(seconds: 2)
        );
        At(17.8f, FreePlayer, () => Music("game_bg_6_loop"), ShowHealthBar);
    }

    private void ShortOpening5()
    {
        At(0, () => Line("[87C3FF]咕噜……咕噜……咕噜……咕噜[-]", seconds: 4));
        At(1, Begin, () => Music("game_bg_6_loop"));
    }
}
