/*
 * Plays the list of special quests, where a sweep takes a try and stamina together. One test pays
 * for a sweep, the other is short of stamina and must lose neither. Tries and stamina are set
 * directly in the Registry, then compared after the taps.
 */
using EmberWilds.Rehearsal;

namespace EmberWilds.Tests;

public sealed class SpecialQuestTests
{
    private static List<UI_ActiveQuestItem> Rows => Registry.RewardWindows.uiActiveQuestItemList;

    private const int CostOfSweep = 5;

    /// <summary>Today's quests stand first in the list, in the reverse order of the table.</summary>
    [Fact]
    public void A_sweep_of_a_special_quest_costs_a_try_and_stamina()
    {
        using var session = new Session(new SessionSetup { Account = Account.Mid });
        Registry.Account.SpecialQuestTriesLeft = [2, 0];
        session.Talk(System_Name_All.active_quest);
        session.Run(1);
        Assert.Equal(
            ["active_quest_5", "active_quest_1", "active_quest_2"],
            Rows.Take(3).Select(row => row.activeQuestObj.Record.Key)
        );
        // The texts mean quick exploration, go there, and open on Tuesdays and Fridays: the first
        // two quests are open today, the third is not.
        Assert.Equal(
            ("快速探索", "前 往", "周二周五开放"),
            (Rows[0].goBtnTxt.Text, Rows[1].goBtnTxt.Text, Rows[2].open_info_lbl.Text)
        );
        // Going to the second quest costs no try. Stamina is read after this tap, so the
        // difference below belongs to the sweep alone.
        session.Tap("UI_ActiveQuestItem[1]/goBtn");
        int stamina = Registry.Stamina;
        Assert.Equal([2, 0], Registry.Account.SpecialQuestTriesLeft);
        session.Tap("UI_ActiveQuestItem[0]/goBtn");
        session.Run(1);
        Assert.Equal((stamina - CostOfSweep, true), (Registry.Stamina, Registry.Hud.SweepResultWindow.Active));
        Assert.Equal([1, 0], Registry.Account.SpecialQuestTriesLeft);
        Assert.Equal("看广告\n额外探索一次", Rows[0].goBtnTxt.Text);
    }

    [Fact]
    public void Without_stamina_no_try_is_spent()
    {
        using var session = new Session(new SessionSetup { Account = Account.Mid });
        session.Talk(System_Name_All.active_quest);
        session.Run(1);
        Registry.Account.SpecialQuestTriesLeft = [2, 2];
        // One point below the price, with tries in plenty, so that only stamina can stop the
        // sweep.
        Registry.Stamina = CostOfSweep - 1;
        session.Tap("UI_ActiveQuestItem[0]/goBtn");
        session.Run(1);
        Assert.Equal((CostOfSweep - 1, 2), (Registry.Stamina, Registry.Account.SpecialQuestTriesLeft[0]));
        Assert.Equal(
            (false, ChooseKind.StaminaShort),
            (Registry.RewardWindows.uiActiveQuestMain.Active, Registry.OpenChoice)
        );
    }
}
