/*
 * Plays the mission board through whole sessions: survivors leave, come home and hand over their
 * finds, and the offers change at fixed hours. Most tests start in AtTheBoard, which gathers
 * people, talks to the board and waits for its window; Rows and First then read the live list, so
 * they may name other missions after a refresh. A mission starts only once the server's time has
 * arrived, so some tests hold that reply back, click in the gap and then resume. Handlers are also
 * called directly after a tap, to show that a repeated click has no second effect.
 */
using EmberWilds.Rehearsal;

namespace EmberWilds.Tests;

public sealed class DispatchTests
{
    private const string Go = "UI_SurviorQuestItem[0]/goBtn";

    /// <summary>
    /// Reads the list anew at each use, so a mission that must be followed across a refresh has to
    /// be kept in a variable first.
    /// </summary>
    private static List<UI_SurviorQuestItem> Rows => Registry.RewardWindows.uiSurviorQuestItemList;
    private static SurviorQuestObj First => Rows[0].surviorQuestObj!;

    /// <summary>
    /// The caller owns the returned session and must dispose it. People are gathered before the
    /// window opens.
    /// </summary>
    private static Session AtTheBoard()
    {
        var session = new Session(new SessionSetup { Account = Account.Mid });
        Ways.GatherPeople();
        Open(session);
        return session;
    }

    /// <summary>
    /// Also serves after a restart, when the window has to be opened again. The extra half second
    /// lets the rows settle once the window is active.
    /// </summary>
    private static void Open(Session session)
    {
        session.Talk(System_Name_All.survior_quest);
        session.RunUntil(() => Registry.RewardWindows.MissionWindow.Active);
        session.Run(0.5f);
    }

    [Fact]
    public void Survivors_come_back_from_a_mission_and_hand_over_their_finds_only_once()
    {
        const int people = Ways.PeopleGathered;
        using var session = AtTheBoard();
        Assert.Equal("survior_quest_2", First.Key);
        // With the time reply held back, the tap and the direct call both happen before the
        // mission can start. If both took effect, more than the two survivors it needs would
        // leave, and people - 2 would not hold.
        session.Server.HoldBack("game.getServerTime");
        session.Tap(Go);
        Rows[0].startQuestBtnClick();
        session.Server.Resume();
        session.RunUntil(() => First.State == SurviorQuestObj.Running);
        Assert.Equal(
            (people - 2, $"可派遣人数: {people - 2}"),
            (Registry.Account.FreeSurvivors, Registry.RewardWindows.surviorQuestPeopleCountLbl.Text)
        );

        session.Tap("survior_quest_close_btn");
        session.Restart(away: TimeSpan.FromHours(2));
        Open(session);
        // The survivors are free again as soon as the mission is finished, before the reward is
        // claimed.
        Assert.Equal((SurviorQuestObj.Finished, people), (First.State, Registry.Account.FreeSurvivors));
        int coins = Purse.Held(Currency.Coins);
        session.Tap("survior_quest_info_get_reward_btn");
        // The second claim must add nothing: the coins below may grow by one drop only.
        Registry.RewardWindows.getSurviorQuestRewardBtnClick();
        Assert.Equal(First.drop_list[0].count, Purse.Held(Currency.Coins) - coins);
        Assert.Equal((SurviorQuestObj.Claimed, false), (First.State, Registry.HasMissionReward));
        // The label ends one above the number gathered, so this claim leaves one more survivor to
        // send than before the mission.
        Assert.Equal($"可派遣人数: {people + 1}", Registry.RewardWindows.surviorQuestPeopleCountLbl.Text);
    }

    [Fact]
    public void A_ticket_brings_survivors_home_immediately()
    {
        using var session = AtTheBoard();
        // Two tickets are held so that the one left over shows that exactly one was spent.
        Ways.HoldExactly(2, ItemKey.AdvertTicket);
        session.Tap(Go);
        session.Run(1);
        session.Tap("UI_SurviorQuestItem[0]/ad_btn");
        session.Tap("chooseBtn1");
        session.RunUntil(() => First.State == SurviorQuestObj.Finished);
        Assert.Equal((1, true, false), (AdOrTicket.Tickets, First.isViewAd, Rows[0].ad_btn.Active));
    }

    [Fact]
    public void New_missions_replace_all_but_those_that_are_under_way()
    {
        using var session = AtTheBoard();
        session.Tap(Go);
        session.RunUntil(() => First.State == SurviorQuestObj.Running);
        var away = First;
        // Moving the end a day ahead keeps this mission under way throughout the refresh.
        away.EndsAt = away.EndsAt.AddDays(1);
        // Copies the missions out of the rows, because Rows will show the new ones after the
        // refresh.
        SurviorQuestObj[] old = [.. Rows.Select(row => row.surviorQuestObj!)];
        // The refresh falls due in two seconds of play, so the board's own clock triggers it
        // rather than a direct call.
        Registry.RewardWindows.nextSurviorQuestRefreshTime = Registry.ServerNow.AddSeconds(2);
        // One mission kept and three new ones.
        session.RunUntil(() => Rows.Count == 1 + 3, mostSeconds: 20);
        session.Run(1);
        Assert.Same(away, First);
        Assert.Equal([away], Rows.Select(row => row.surviorQuestObj!).Intersect(old));
        // The next refresh is six hours away, less the second or so just played. The prefix
        // accepts 5:59:50 to 5:59:59.
        Assert.StartsWith("5:59:5", Registry.RewardWindows.surviorQuestRefreshTimeLbl.Text);
    }

    /// <summary>The player taps on several missions before the server's time arrives.</summary>
    [Fact]
    public void No_survivor_is_sent_on_two_missions_or_on_one_that_is_gone()
    {
        using var session = AtTheBoard();
        const int people = 5;
        Registry.Account.Survivors = people;
        // Survivors was set by hand, so the free ones must be counted again before anyone is sent.
        Registry.Account.CountFreeSurvivors();
        session.Server.HoldBack("game.getServerTime");
        // Every row is clicked while the time is still on its way, so no click can yet see
        // survivors taken by an earlier one.
        foreach (var row in Rows)
            row.startQuestBtnClick();
        session.Server.Resume();
        session.Run(1);
        // At most people - 1 proves that someone left; at least 0 proves that nobody was sent
        // twice.
        Assert.InRange(Registry.Account.FreeSurvivors, 0, people - 1);
        // The survivors who are no longer free must be exactly those that the running missions
        // need.
        Assert.Equal(
            people - Registry.Account.FreeSurvivors,
            Rows.Select(r => r.surviorQuestObj!)
                .Where(m => m.State == SurviorQuestObj.Running)
                .Sum(m => m.SurvivorsNeeded)
        );

        var waiting = Rows.First(r => r.surviorQuestObj!.State == SurviorQuestObj.Offered);
        var gone = waiting.surviorQuestObj!;
        // Plenty of free survivors, so a lack of people cannot be the reason why the mission stays
        // unstarted.
        Registry.Account.FreeSurvivors = 20;
        session.Server.HoldBack("game.getServerTime");
        waiting.startQuestBtnClick();
        // The offers are replaced between the click and the server's reply. The old mission is
        // kept in gone, because the row may hold another one by now.
        Registry.RewardWindows.refreshSurviorQuestNow(Registry.LastServerTime);
        session.Server.Resume();
        session.Run(1);
        Assert.Equal(SurviorQuestObj.Offered, gone.State);
    }

    /// <summary>The first offer came at nine, and a new one comes every six hours.</summary>
    [Theory]
    [InlineData(9, 0, 15)]
    [InlineData(14, 59, 15)]
    [InlineData(15, 0, 21)]
    [InlineData(22, 0, 27)]
    public void Missions_change_at_fixed_hours_counted_from_the_first_offer(int hour, int minute, int next)
    {
        using var session = new Session(new SessionSetup { Account = Account.Mid });
        var day = new DateTime(2026, 3, 2, 0, 0, 0);
        Registry.RewardWindows.nextSurviorQuestRefreshTime = day.AddHours(9);
        // Steps of six hours from 9:00 give 15:00, 21:00 and 27:00, which is 3:00 on the next day.
        // At exactly 15:00 that step counts as passed, so the next is 21:00, while 14:59 still
        // gives 15:00.
        Registry.RewardWindows.refreshSurviorQuestNow(day.AddHours(hour).AddMinutes(minute));
        Assert.Equal(day.AddHours(next), Registry.RewardWindows.nextSurviorQuestRefreshTime);
        // The new time must be saved as well, not only held in the window.
        Assert.Equal(ClacUtil.timeToStr(day.AddHours(next)), SaveUtil.loadSurviorQuestRefreshTime());
    }
}
