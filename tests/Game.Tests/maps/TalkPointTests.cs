using EmberWilds.Rehearsal;
using static EmberWilds.MyGameGolbal;

namespace EmberWilds.Tests;

public sealed class TalkPointTests
{
    private static V_Gameing_UI_Root Hud => vGameingUIRoot!;

    [Fact]
    public void Every_facility_of_the_shelter_answers()
    {
        using var session = new Session(Account.Late);
        var points = curVMapService_Main!.Object.AllBelow<M_Can_Talk>();
        foreach (
            var point in points.Where(p => p is { IsRunning: true, talkType: m_can_talk_type.system_use }).ToList()
        )
        {
            session.Talk(point);
            Assert.False(is_click_talk_key);
            while (Hud.isOpenAnyWindow || Hud.twiceOkBg.Active)
                session.Back();
        }
    }

    [Fact]
    public void The_bed_asks_whether_to_rest()
    {
        using var session = new Session(Account.Mid);
        session.Talk(System_Name_All.sleep);
        Assert.True(Hud.twiceOkBg.Active);
    }
}
