/*
 * Checks the one-day contest: which count each kind shows, how a late player is paid, and what
 * midnight does to an open window or to a player out in a chapter. Each session starts on a chosen
 * day of the server, which decides the contest. To cross midnight, a test skips the clock to the
 * next day, asks for the server's time and runs a few seconds so that the reply can take effect.
 */
using EmberWilds.Rehearsal;

namespace EmberWilds.Tests;

public sealed class FunContestTests
{
    private static V_Fun_Rank_UI Window => Registry.Hud.OneDayContestWindow;

    /// <summary>A server has its first contests on days 1, 2, 5 and 8.</summary>
    [Theory]
    [InlineData(1, "我的拾取数量: 30+")]
    [InlineData(2, "我的最高连击: 59")]
    [InlineData(5, "我的搜索次数: 40+")]
    [InlineData(8, "我的击败数量: 50+")]
    public void Each_kind_of_contest_shows_its_own_count(int day, string shown)
    {
        using var session = new Session(new SessionSetup { Account = Account.Mid, Day = day });
        var service = Registry.Account.OneDayContest;
        // All four counts are 59, so the differences in the text come from the kind of contest
        // alone. The combo is shown exactly, while the others show a band: 59 finds read 30+, 59
        // searches 40+ and 59 kills 50+.
        service.todayPickItemCount = service.todayHighComboCount = service.todaySearchItemCount = 59;
        service.todayKillCount = 59;
        session.Tap("btn_ranking_open");
        session.Run(1);
        Assert.Equal(shown, Window.my_score_txt.Text);
        const int bandsOfPlaces = 11;
        Assert.Equal(bandsOfPlaces, Window.bandRows.Count);
    }

    /// <summary>Two other contests have passed since the player's last visit, and a third one runs.</summary>
    [Fact]
    public void A_player_who_comes_back_late_is_paid_for_his_own_contest()
    {
        const int dayOfContest = 2;
        using var session = new Session(new SessionSetup { Account = Account.Mid, Day = dayOfContest });
        Registry.Account.OneDayContest.todayHighComboCount = 80;
        // The score is sent to the server, and the two seconds after it give the request time to
        // finish before the restart.
        MyHttpUtil.updateFunRank(score: 80);
        session.Run(2);
        // Nine days after day 2 is day 11, when contest 5 runs and contests 3 and 4 are over.
        session.Restart(away: TimeSpan.FromDays(9));
        session.Run(2);
        // Fails on a second contest letter as well as on a missing one.
        var letter = Assert.Single(SaveUtil.loadAllMail()!, mail => mail.rank_type == EventRankType.Fun);
        const int his = 2,
            todays = 5;
        // The letter must carry the number and kind of the contest he played, not those of the one
        // running now.
        Assert.Equal((his, FunContestKind.LongestCombo), (letter.RankingPeriod, letter.rank_sub_type));
        Assert.Equal(
            (todays, true),
            (Registry.Account.OneDayContest.ContestId, Window.btn_ranking_open.Active)
        );
    }

    /// <summary>When no contest follows on the next day, the places of the last one can still be read.</summary>
    [Theory]
    [InlineData(1, true, "趣味比拼-连击竞技", "今日连击数越高，排名越高")]
    [InlineData(2, false, "趣味比拼-连击竞技", "活动已经结束")]
    public void At_midnight_the_open_window_turns_to_the_next_contest_or_says_that_the_old_one_is_over(
        int day,
        bool follows,
        string title,
        string rule
    )
    {
        // From day 1 midnight leads to the combo contest of day 2. From day 2 it leads to a day
        // without a contest: the window stays open with the old title, but the button that opens
        // it goes.
        using var session = new Session(new SessionSetup { Account = Account.Mid, Day = day });
        session.Tap("btn_ranking_open");
        session.Run(1);
        // The time left until midnight, which is the start of the day after the server's last
        // known date.
        session.Skip(Registry.LastServerTime.Date.AddDays(1) - Registry.ServerNow);
        MyHttpUtil.getServerTime();
        session.Run(4);
        Assert.Equal((true, follows), (Window.ranking_main.Active, Window.btn_ranking_open.Active));
        Assert.Equal((title, rule), (Window.title_txt.Text, Window.title_time_txt.Text));
        // In both cases the rows are those of a combo contest, either the new one or the one just
        // ended.
        Assert.StartsWith("连击数", Window.uiRankList[0].lv_txt.Text);
    }

    [Fact]
    public void A_contest_counts_from_midnight_on_even_in_a_chapter()
    {
        // Day 4 has no contest, and the search contest begins on day 5.
        const int dayBeforeContest = 4;
        using var session = new Session(new SessionSetup { Account = Account.Mid, Day = dayBeforeContest });
        // The player must already be in the chapter when midnight passes, so the new contest has
        // to start away from the shelter.
        Registry.Hud.goToMap(MapId.BrokenBridge, Player_in_area_id.area0);
        session.RunUntil(() => Entrance.HasArrived);
        session.Run(3);
        session.Skip(Registry.LastServerTime.Date.AddDays(1) - Registry.ServerNow);
        MyHttpUtil.getServerTime();
        session.Run(4);
        Registry.Account.OneDayContest.CountSearch();
        Assert.Equal(1, Registry.Account.OneDayContest.todaySearchItemCount);
    }
}
