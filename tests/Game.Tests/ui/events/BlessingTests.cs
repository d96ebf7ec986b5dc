/*
 * Checks the wish event at two depths. The theories build a small reward pool in memory or call a
 * static method, so they test the draw rules and the bar without a window. The facts start a whole
 * session with Begin, tap the real window, and compare the purse, the event's counters and the
 * widgets. Begin has to come first there, because it fills _session, on which Open and TapTwice
 * rely. Fire and Blessing read the registry at each use, so they still hold after a restart.
 */
using EmberWilds.Rehearsal;

namespace EmberWilds.Tests;

/// <summary>Tests the event in which the player throws wishes into a fire: free, for gold, and ten at once.</summary>
public sealed class BlessingTests : IDisposable
{
    /// <summary>
    /// The event lasts seven days, 18 to 24, so one day skipped from LastDay leads out of it.
    /// </summary>
    private const int FirstDay = 18,
        LastDay = FirstDay + 6;
    private Session? _session;

    public void Dispose() => _session?.Dispose();

    private static V_Activity_Blessing_UI Fire => Registry.BlessingWindow!;
    private static BlessingActivityObj Blessing => Registry.BlessingEvent!;

    private static int Gold => Purse.Held(Currency.Gold);

    private Session Begin(int day = FirstDay)
    {
        _session = new Session(new SessionSetup { Account = Account.Mid, Day = day });
        Open();
        return _session;
    }

    private void Open()
    {
        _session!.Run(3);
        _session.Tap("V_Activity_Blessing_UI/btnOpen");
        _session.Run(0.5f);
    }

    /// <summary>
    /// The widget is looked up before the first tap, so the second tap goes to that same widget
    /// whatever the first one has changed on the screen. Callers use this to show that a wish is
    /// paid, or a reward given, once.
    /// </summary>
    private void TapTwice(string key)
    {
        var widget = _session!.Find(key);
        _session.Tap(key);
        _session.TapAtOnce(widget);
        _session.Run(2);
    }

    /// <summary>
    /// Coins are the sole normal item and Gold the sole rare one, so a result's key tells which
    /// kind was drawn. Both draw counters get the same value, which lets one pool serve single and
    /// tenfold draws.
    /// </summary>
    private static BlessingActivityObj Pool(int draws, params (int Single, int Tens, int Most)[] rare) =>
        new()
        {
            oneDrawCount = draws,
            tenDrawCount = draws,
            listBlessingNormalItem = [new() { name = ItemKey.Coins, count = "1" }],
            listBlessingPoolReward =
            [
                .. rare.Select(
                    (row, place) =>
                        new BlessingPoolRewardObj(
                            new()
                            {
                                key = $"{place}",
                                name = ItemKey.Gold,
                                number = $"{place + 1}",
                                single = $"{row.Single}",
                                multiple = $"{row.Tens}",
                                count = $"{row.Most}",
                                spare = "0",
                            },
                            timesWon: 0
                        )
                ),
            ],
        };

    /// <summary>
    /// The counter already includes the draw being made: at 10 the rare item comes, at 9 and at 0
    /// it doesn't. One() leaves the counter alone, so three calls at 10 would win three times if
    /// Most didn't stop them at two.
    /// </summary>
    [Theory]
    [InlineData(0, 0)]
    [InlineData(9, 0)]
    [InlineData(10, 1)]
    [InlineData(20, 1)]
    public void Every_tenth_single_draw_brings_a_rare_item(int draws, int wins)
    {
        using var game = new TestGame();
        var blessing = Pool(draws, (Single: 10, Tens: 0, Most: 2));
        Assert.Equal(wins == 1 ? ItemKey.Gold : ItemKey.Coins, new BlessingDraws(blessing).One().Key);
        Assert.Equal(wins, blessing.listBlessingPoolReward[0].hasGetNumber);
        new BlessingDraws(blessing).One();
        new BlessingDraws(blessing).One();
        Assert.Equal(2 * wins, blessing.listBlessingPoolReward[0].hasGetNumber);
    }

    /// <param name="wins">How often each of four rare items is won. They are due once in 10, 35, 20 and 25 draws.</param>
    [Theory]
    [InlineData(10, "1 0 0 0")]
    [InlineData(40, "1 1 1 0")]
    [InlineData(100, "1 0 ? ?")] // the last two items are one group, since 20 and 25 lie in the same ten
    public void Ten_draws_at_once_bring_the_rare_items_that_are_due_but_only_one_of_a_group(
        int draws,
        string wins
    )
    {
        // The counter includes all ten draws, so 40 covers draws 31 to 40: 10 and 20 are due at
        // 40, 35 at 35, and 25 not at all. At 100 the draws 91 to 100 hold no multiple of 35,
        // while 20 and 25 both fall due.
        using var game = new TestGame();
        var blessing = Pool(draws, InTens(10), InTens(35), InTens(20), InTens(25));
        var results = new BlessingDraws(blessing).TenAtOnce();
        int[] won = [.. blessing.listBlessingPoolReward.Select(rare => rare.hasGetNumber)];
        Assert.Equal((10, won.Sum()), (results.Count, results.Count(item => item.Key == ItemKey.Gold)));
        // Either item of the group may win, so both outcomes are allowed. Rows without question
        // marks yield the same string twice and must match exactly.
        Assert.Contains(
            string.Join(' ', won),
            new[] { wins.Replace("? ?", "1 0"), wins.Replace("? ?", "0 1") }
        );
        static (int Single, int Tens, int Most) InTens(int draws) => (0, draws, Most: 9);
    }

    /// <summary>The four goals stand at 0.2, 0.45, 0.7 and 1 of the bar's length.</summary>
    [Theory]
    [InlineData(0, 0)]
    [InlineData(300, 0.2)]
    [InlineData(1150, 0.325)]
    [InlineData(12001, 1)]
    public void The_progress_bar_stands_in_proportion_between_two_goals(int score, double bar) =>
        Assert.Equal(bar, V_Activity_Blessing_UI.BarAt(score, [300, 2000, 5000, 12000]), 0.001);

    [Fact]
    public void Each_wish_is_paid_once_and_each_reward_for_the_score_can_be_taken_once()
    {
        const int freeWishes = 3,
            priceOfOne = 50,
            priceOfTen = 480,
            scoreOfOne = 100;
        var session = Begin();
        int gold = Gold;
        Assert.True(Fire.btnRedDot.Active);
        // Six taps make three wishes: the score is 3 x 100 = 300, and free wishes leave
        // oneDrawCount at 0.
        for (int i = 0; i < freeWishes; i++)
            TapTwice("blessing_one_btn");
        Assert.Equal(
            (0, 0, freeWishes * scoreOfOne),
            (Blessing.freeDrawCount, Blessing.oneDrawCount, Blessing.curDrawScore)
        );
        Assert.Equal(gold, Gold);

        TapTwice("reward_raritys[0]");
        Assert.Equal((1, false), (Blessing.listBlessingScoreReward[0].RewardTaken, Fire.btnRedDot.Active));
        session.Back();
        session.Run(0.5f);

        TapTwice("blessing_one_btn");
        Assert.Equal((gold - priceOfOne, 1), (Gold, Blessing.oneDrawCount));
        // With the server's answers held back, the second tap falls while the first wish is still
        // pending. It must not cost another 480.
        session.Server.HoldBack();
        TapTwice("blessing_ten_btn");
        session.Server.Resume();
        session.Run(1);
        // Three free wishes, one paid and ten at once give 14 x 100 = 1400.
        int score = (freeWishes + 1 + 10) * scoreOfOne;
        Assert.Equal(
            (gold - priceOfOne - priceOfTen, 10, score),
            (Gold, Blessing.tenDrawCount, Blessing.curDrawScore)
        );
        Assert.All(Fire.tenGachaItem, slip => Assert.True(slip.Object.Active));

        session.Restart();
        Open();
        Assert.Equivalent(
            new
            {
                freeDrawCount = 0,
                oneDrawCount = 1,
                tenDrawCount = 10,
                curDrawScore = score,
            },
            Blessing
        );
        session.Tap("rank_score_btn");
        session.RunUntil(() => Fire.uiRankItemJsList.Count > 3);
        Assert.Equal("我的排名: 1", Fire.tab_1_rank_txt.Text);
    }

    [Fact]
    public void Without_gold_no_wish_can_be_made()
    {
        var session = Begin(LastDay);
        Registry.Player.Bag.useMoney(Gold, Currency.Gold, purpose: "test");
        // A wish that can't be paid must also leave isGachaIng false, or the window would still
        // count as drawing.
        session.Tap("blessing_ten_btn");
        session.Run(1);
        Assert.Equal((0, false), (Blessing.curDrawScore, Fire.isGachaIng));
        session.Back();
        session.Run(0.5f);
        session.Skip(TimeSpan.FromDays(1));
        session.RunUntil(() => !Fire.blessing_main.Active);
        session.Run(1);
        Assert.False(Fire.btnOpen.Active || Registry.Hud.IsAsideForWindow);
    }
}
