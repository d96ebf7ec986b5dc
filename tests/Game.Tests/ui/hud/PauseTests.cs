using EmberWilds.Rehearsal;

namespace EmberWilds.Tests;

public sealed class PauseTests
{
    private static V_Gameing_UI_Root Hud => MyGameGolbal.vGameingUIRoot!;

    [Fact]
    public void Settings_are_as_they_were_after_a_restart()
    {
        using var session = new Session(Account.Camp);
        Hud.uiPauseMain.Active = true;
        session.Tap("uiPauseMusicCloseBtn");
        session.Tap("uiPauseDamageCloseBtn");
        session.Tap("uiPauseTenOpenBtn");
        session.Tap("uiPauseFpsBtn");
        session.Tap("uiPauseFpsBtn");

        session.Restart();

        Assert.Equal((true, false), (session.World.Sounds.Music.Muted, session.World.Sounds.Effects.Muted));
        Assert.Equal((false, true), (MyGameGolbal.is_open_damage_show, MyGameGolbal.is_open_efx_show));
        Assert.Equal((true, 1), (Hud.curTenBtnSet, Hud.curFpsSet));
        Assert.True(Hud.uiPauseMusicOpenBtn.Object.Active);
    }

    [Fact]
    public void A_relived_hero_is_whole_and_counted()
    {
        using var session = new Session(Account.Camp);
        session.Player.curHNew = 0;
        MyGameGolbal.isGameOver = MyGameGolbal.playerViewJs!.isDead = true;

        Hud.reliveByAd(false);
        Assert.True(MyGameGolbal.isGameOver);

        Hud.playerReliveNow();
        Assert.Equal((false, false), (MyGameGolbal.isGameOver, MyGameGolbal.playerViewJs.isDead));
        Assert.Equal((session.Player.maxHp, 1), (session.Player.curHNew, MyGameGolbal.gb_cur_chapter_relive_count));
    }
}
