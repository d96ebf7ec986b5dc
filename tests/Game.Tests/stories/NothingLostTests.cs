using EmberWilds.Rehearsal;
using static EmberWilds.MyGameGolbal;

namespace EmberWilds.Tests;

/// <summary>What the monkey once lost or doubled between two starts of the game.</summary>
public sealed class NothingLostTests
{
    private const float MomentSeconds = 1.5f;

    /// <summary>A core of followers who rest once counted only after a restart.</summary>
    [Fact]
    public void Strength_follows_a_change_that_nobody_announces()
    {
        using var session = new Session(Account.Late);
        session.Run(MomentSeconds);
        int before = session.Player.basePower;
        var core = new CollectObj("core1_0_7", 1, null, false);
        session.Player.itemListObj.pickItem(core, false, true, false, "no_log");
        curFollowerFightObj = curFollowerFightObj_2 = null;
        Assert.True(sysObj!.followerCoreListObj.addOneCore(core));
        session.Run(MomentSeconds);
        var now = Strength();
        Assert.True(now.Power > before);
        session.Restart();
        session.Run(MomentSeconds);
        Assert.Equal(now, Strength());

        (int Power, int Attack, int Defence, long Health) Strength() =>
            (playerObj!.basePower, playerObj.baseAtk, playerObj.baseDef, playerObj.baseHp);
    }

    [Fact]
    public void A_sweep_pays_no_less_when_the_game_ends_in_its_midst()
    {
        long calm = Experience(session => session.RunUntil(() => vGameingUIRoot!.rush_chapter_result_close_btn.Usable));
        Assert.True(calm > 0);
        Assert.Equal(calm, Experience(session => session.Restart()));

        static long Experience(Action<Session> end)
        {
            using var session = new Session(Account.Mid);
            map_999_monster_wave = new() { canGetRewardCount = 10 };
            long before = session.Player.curExp;
            vGameingUIRoot!.openRushResult(SweepKind.Waves);
            session.Frame();
            end(session);
            session.Run(MomentSeconds);
            session.Restart();
            return session.Player.curExp - before;
        }
    }

    /// <summary>A piece has a cell in the bag and one in the list of spare gear, and either may be drawn last.</summary>
    [Fact]
    public void Dismantled_gear_leaves_every_list()
    {
        using var session = new Session(Account.Late);
        Ways.Find("gear_list")!.Walk(session);
        var hud = vGameingUIRoot!;
        for (int i = 0; i < 2; i++)
        {
            var item = hud.uiEquipItemJsList[0].collectObj;
            hud.uiEquipItemJsList[0].resolveThisItem();
            Assert.DoesNotContain(hud.uiEquipItemJsList, cell => cell.collectObj == item);
            Assert.DoesNotContain(hud.uiBagItemList, cell => cell.collectObj == item);
        }
    }
}
