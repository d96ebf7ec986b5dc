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
}
