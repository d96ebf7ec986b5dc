/*
 * Follows the hunting contest from the entry button to the arena, the rankings and the reward
 * mail. OnDay starts a session on a chosen day and level, and OpenEntry leads to the tab where a
 * try is started. Scores are entered directly with CountRun instead of being fought for, and time
 * is moved with Skip or with a restart after days away.
 */
using EmberWilds.Rehearsal;

namespace EmberWilds.Tests;

public sealed class HuntingTests : IDisposable
{
    private const string Key = "V_Activity_Hunting_UI/btn_ranking_open",
        Battle = "btn_goto_hunting";

    /// <summary>[2] is the third visible button. The open tab's button is hidden.</summary>
    private const string TabOfHunt = "tab_normal_list[2]";

    /// <summary>
    /// Hunts repeat every three days: two days of hunting, then one day off. Day 5 is thus the gap,
    /// and day 6 opens the second hunt.
    /// </summary>
    private const int FirstDay = 3,
        LastDay = 4,
        DayBetween = 5,
        NextFirstDay = 6;
    private Session? _session;

    public void Dispose() => _session?.Dispose();

    private static V_Activity_Hunting_UI Window => Registry.HuntingContestWindow!;
    private static HuntingObj Hunt => Registry.Account.HuntingContest;

    private static int Gold => Purse.Held(Currency.Gold);

    private Session OnDay(int day, int level = 35)
    {
        _session = new Session(
            new SessionSetup
            {
                Account = Account.Mid,
                Day = day,
                Level = level,
            }
        );
        _session.Run(3);
        return _session;
    }

    private void OpenEntry()
    {
        _session!.Tap(Key);
        _session.Tap(TabOfHunt);
        _session.Run(0.3f);
    }

    [Theory]
    [InlineData(FirstDay, 19, false)]
    [InlineData(FirstDay, 20, true)]
    public void Players_from_level_twenty_on_can_hunt(int day, int level, bool opens)
    {
        var session = OnDay(day, level);
        session.Tap(Key);
        session.Run(0.5f);
        Assert.Equal(opens, Window.ranking_main.Active);
    }

    [Fact]
    public void The_button_for_the_hunt_is_gone_between_two_hunts()
    {
        OnDay(DayBetween);
        Assert.False(Window.btn_ranking_open.Active);
    }

    [Fact]
    public void A_day_has_one_free_try_and_three_that_cost_more_each_time()
    {
        var session = OnDay(NextFirstDay);
        int gold = Gold;
        Assert.True(Window.btn_open_red_point.Active);
        OpenEntry();
        // Leaves about a tenth of the health, so that the check for more than half of it in the
        // arena proves the player was healed. Multiplying before dividing keeps the integer
        // arithmetic from rounding 9 / 10 to zero.
        session.Player.changeHp(-session.Player.maxHp * 9 / 10);
        session.Tap(Battle);
        // The map id alone isn't enough; the entrance must also have finished before the state is
        // checked.
        session.RunUntil(() => session.Player.getCurMapId() == MapId.MeleeArena && Entrance.HasArrived);
        Assert.True(session.Player.Health > session.Player.maxHp / 2);
        Assert.Equivalent(
            new
            {
                day1LastCount = 0,
                day1BuyLastCount = 3,
                day2LastCount = 1,
            },
            Hunt
        );
        Assert.Equal(gold, Gold);
        session.RunUntil(() => Registry.Hud.ModeBoardText.Text.Contains(GroupBoard.OwnColour)); // the board shows the player's own line, though he has no score yet

        // Each round restarts the game, which takes the player out of the arena and shows that the
        // used tries were saved. Gold falls by 50, 150 and 300, so 500 in all. The red point stays
        // off, since it announces the free try and not the ones for sale.
        foreach (var (price, left) in new[] { (50, 2), (150, 1), (300, 0) })
        {
            session.Restart();
            session.Run(3);
            Assert.False(Window.btn_open_red_point.Active);
            OpenEntry();
            Assert.Equal($"x{price}", Window.go_btn_gold_price.Text);
            session.Tap(Battle);
            session.Tap("twiceOkBtn");
            session.RunUntil(() => session.Player.getCurMapId() == MapId.MeleeArena && Entrance.HasArrived);
            gold -= price;
            Assert.Equal((left, gold), (Hunt.BuyableEntriesOfFirstDay, Gold));
        }
        session.Restart();
        session.Run(3);
        OpenEntry();
        // All four tries of the day are used, so the window must stay open instead of giving way
        // to the arena.
        session.Tap(Battle);
        session.Run(1);
        Assert.True(Window.ranking_main.Active);
    }

    [Fact]
    public void The_players_best_score_stands_in_all_rankings()
    {
        var session = OnDay(LastDay);
        // The worse second run must neither replace the best score nor be added to it: 31 stays,
        // not 12 or 43.
        Hunt.CountRun(kills: 31);
        Hunt.CountRun(kills: 12);
        session.Tap(Key);
        session.RunUntil(() => Window.uiPersonalRankList.Count > 3);
        Assert.Equal("我的得分: 31", Window.my_score_txt.Text);
        Assert.NotEqual("我的排名: 未上榜", Window.my_rank_txt.Text);
        session.Tap("tab_normal_list[0]");
        session.RunUntil(() => Window.uiGuildRankList.Count > 0);
        session.Tap("UI_HuntingGuildRankItem[0]/viewBtn");
        session.RunUntil(() => Window.uiGuildMemberList.Count > 0);
        session.Back();
        session.Tap("tab_normal_list[1]");
        session.RunUntil(() => Window.uiTeamRankList.Exists(row => row.player_id == Registry.UserId));

        // Day 5 lies between two hunts, so the open window has to announce the end and the entry
        // button has to go.
        session.Skip(TimeSpan.FromDays(1));
        session.RunUntil(() => Window.title_time_txt.Text == "活动已结束");
        Assert.False(Window.btn_ranking_open.Active);
    }

    [Fact]
    public void A_player_who_misses_the_next_hunt_still_gets_the_reward_for_his_last_one()
    {
        var session = OnDay(LastDay);
        Hunt.CountRun(kills: 31);
        session.Run(1);
        // Day 4 plus five days is day 9, the first day of the third hunt. The second one, on days
        // 6 and 7, passes entirely while the player is away.
        session.Restart(away: TimeSpan.FromDays(5));
        session.RunUntil(() => Hunt.ContestId == 3); // a hunt begins every three days, and the player's was the first
        Assert.Contains(SaveUtil.loadAllMail()!, letter => letter.title.Contains("狩猎竞技-排名结算"));
    }

    [Fact]
    public void A_try_that_was_offered_before_midnight_is_not_sold_after_the_hunt()
    {
        var session = OnDay(LastDay);
        // With the free try gone, the tap on Battle only opens the offer to buy one, and that
        // offer is still open when midnight passes.
        Hunt.TakeFreeEntry();
        OpenEntry();
        session.Tap(Battle);
        session.Run(0.5f);
        int gold = Gold;
        session.Skip(TimeSpan.FromDays(1));
        // Asking for the server's time lets the game learn of the new day before the old offer is
        // confirmed.
        MyHttpUtil.getServerTime();
        session.Run(1);
        session.Tap("twiceOkBtn");
        session.Run(1);
        Assert.Equal((gold, false), (Gold, MapId.IsArena(session.Player.getCurMapId())));
    }
}
