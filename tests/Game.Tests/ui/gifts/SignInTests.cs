/*
 * Plays through the two kinds of sign-in gift: the newcomer's prize, chosen by a running light,
 * and the cook's daily present. The first test checks the light's timetable alone. The others
 * start a rehearsal session, tap through the windows and read the outcome from Registry and Purse.
 * Restart with a time away stands for the player's absence, so a gift must be claimed before the
 * restart that makes the next one due.
 */
using EmberWilds.Rehearsal;

namespace EmberWilds.Tests;

public sealed class SignInTests
{
    [Theory]
    [InlineData(0, 0)]
    [InlineData(1, 3)]
    [InlineData(2, 1)]
    public void The_running_light_always_stops_on_the_prize(int prize, int further)
    {
        // Counts the stops from zero, so the last index modulo 3 is the prize. For prize 1 and
        // further 3 the count may be 18 to 20, and only 20 fits, because 19 % 3 is 1.
        var steps = SlotRun.StepTimes(prize, () => further);
        const int prizes = 3;
        Assert.Equal(prize, (steps.Count - 1) % prizes);
        Assert.Equal(steps.Order(), steps);
        const int stepsOfRun = 15;
        Assert.InRange(steps.Count, stepsOfRun + further, stepsOfRun + 2 + further);
    }

    [Fact]
    public void A_newcomer_can_take_each_gift_once_and_then_waits_for_the_next()
    {
        using var session = new Session(Account.New);
        int gold = Purse.Held(ItemKey.Gold),
            bandages = Purse.Held(ItemKey.Bandage);
        session.Tap("mainPageNewBieRewardBtn");
        Assert.False(Registry.LoginGiftWindows!.newBieRewardClaimBtn.Usable);
        // The first gift isn't ready at once, so the test waits in the open window until the
        // button becomes usable.
        session.Run(62);
        session.Tap("newBieRewardClaimBtn");
        // A second tap while the light is running must not start another claim.
        session.TapAtOnce(session.Find("newBieRewardClaimBtn"));
        session.Run(1);
        session.Back();
        session.RunUntil(() => Registry.Account.NewcomerStep == 2);
        session.Run(2);
        int afterFirst = Purse.Held(ItemKey.Gold);

        session.Restart(away: TimeSpan.FromMinutes(4));
        session.Tap("mainPageNewBieRewardBtn");
        session.Tap("newBieRewardClaimBtn");
        session.RunUntil(() => Registry.Account.NewcomerStep == 3);
        const int inSecondGift = 10;
        // Gold is compared across the first gift and bandages across both, so a gift paid twice
        // would break the sums.
        Assert.Equal((gold, bandages + inSecondGift), (afterFirst, Purse.Held(ItemKey.Bandage)));
    }

    [Fact]
    public void A_player_whose_hero_dies_while_the_light_runs_still_gets_his_gift()
    {
        using var session = new Session(Account.New);
        // Makes the gift due now, which spares this test the long wait.
        Registry.Account.NextNewcomerReward = Registry.LastServerTime;
        session.Tap("mainPageNewBieRewardBtn");
        session.Run(1);
        session.Tap("newBieRewardClaimBtn");
        session.Run(1);
        // Death closes the window in mid-run, yet the step must still move on to 2.
        Registry.Hero.playDead();
        Assert.False(Registry.LoginGiftWindows!.newbie_reward_main.Active);
        session.RunUntil(() => Registry.Account.NewcomerStep == 2);
    }

    [Fact]
    public void The_cook_gives_one_present_a_day()
    {
        using var session = new Session(
            new SessionSetup
            {
                Account = Account.Mid,
                Prepare = _ => SaveUtil.OpenFacility(System_Name_All.login_reward),
            }
        );
        session.Talk(System_Name_All.login_reward);
        session.Tap("UI_LoginRewardItem[0]/claimBtn");
        session.Run(1);
        Assert.Equal((2, false), (Registry.Account.NextLoginRewardDay, Row(index: 1).claimBtn.Usable));
        Assert.Matches(@"^\d+:\d\d:\d\d$", Row(index: 1).cdTimeTxt.Text);
        Assert.Equal((false, true), (Row(index: 0).next_day.Active, Row(index: 1).next_day.Active));
        session.Back();

        session.Restart(away: TimeSpan.FromDays(1));
        session.Talk(System_Name_All.login_reward);
        session.Tap(Row(index: 1).claimBtn);
        // If the double tap counted twice, the totals below would go past day 3 and two presents.
        session.TapAtOnce(Row(index: 1).claimBtn.Object);
        session.Run(1);
        Assert.Equal((3, 2), (Registry.Account.NextLoginRewardDay, Registry.Account.LoginRewardsTaken));
    }

    private static UI_LoginRewardItem Row(int index) =>
        Registry.LoginGiftWindows!.uiLoginRewardItemCsList[index];
}
