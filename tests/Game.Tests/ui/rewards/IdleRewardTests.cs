/*
 * Checks the patrol that earns coins, experience and gear while the player is away. Pure sums are
 * tested directly on IdlePay; the other tests mostly use AwayFor, which moves the start of the
 * patrol into the past and opens its window. A haul is first shown, then either closed without pay
 * or claimed, and claiming starts the next patrol. Several tests rely on the haul being fixed at
 * the moment it is shown.
 */
using EmberWilds.Rehearsal;

namespace EmberWilds.Tests;

public sealed class IdleRewardTests
{
    private static V_GUA_JI_UI Window => Registry.Hud.IdleAndPowerWindows;

    private static int Coins => Registry.Player.Bag.getItemCount(ItemKey.Coins);

    /// <summary>
    /// The clocks are set before the window opens, so it shows them from the start. A piece is made
    /// due by putting its time a minute into the past; otherwise the account's own time stays. The
    /// caller disposes the session.
    /// </summary>
    private static Session AwayFor(double hours, int pieces = 0, bool isPieceDue = false)
    {
        var session = new Session(new SessionSetup { Account = Account.Mid });
        Registry.Account.IdleSince = Registry.ServerNow.AddHours(-hours);
        Registry.Account.IdleGearTaken = pieces;
        if (isPieceDue)
            Registry.Account.NextIdleGear = Registry.ServerNow.AddMinutes(-1);
        session.Tap("btnGuaJi");
        session.Run(1);
        return session;
    }

    /// <summary>
    /// A follower repeats the player's share for the level, but not the base. At level 20 one
    /// follower gives 100 + 2 * 16 = 132 coins and 1900 + 2 * 140 = 2180 experience.
    /// </summary>
    [Theory]
    [InlineData(20, 0, 100 + 16, 1900 + 140)]
    [InlineData(20, 1, 100 + 2 * 16, 1900 + 2 * 140)]
    public void Every_follower_brings_as_much_idle_reward_as_the_player(
        int level,
        int followers,
        int coins,
        int experience
    ) => Assert.Equal((coins, experience), IdlePay.Rates(level, followers));

    /// <summary>
    /// 45 minutes are one and a half periods, so 116 + 58 = 174 coins. A day has 48 periods and
    /// pays 5568, and 25 hours pay the same because the time is capped at a day.
    /// </summary>
    [Theory]
    [InlineData(45, 116 + 58)] // a period is half an hour
    [InlineData(24 * 60, 48 * 116)]
    [InlineData(25 * 60, 48 * 116)]
    public void The_idle_reward_counts_each_minute_up_to_a_day(int minutes, int coins) =>
        Assert.Equal(coins, IdlePay.For(minutes * 60, rate: 116));

    [Fact]
    public void Ten_pieces_of_idle_gear_come_in_turn()
    {
        // Eleven pieces are listed so that the last repeats the first. Five kinds and two colours
        // alternate, which gives ten different pieces before the turn starts over.
        string[] turn = [.. Enumerable.Range(0, 11).Select(IdlePay.Piece)];
        // x stands for the player's own level; 6 is orange, 7 red
        Assert.Equal(
            "clothes_x_6 pants_x_7 hat_x_6 armor_x_7 shose_x_6 clothes_x_7 pants_x_6 hat_x_7 armor_x_6 shose_x_7 clothes_x_6",
            string.Join(' ', turn)
        );
        // The days to the next piece after an orange one, and after a red one
        Assert.Equal((4, 2), (IdlePay.DaysAfter(taken: 0), IdlePay.DaysAfter(taken: 1)));
    }

    [Fact]
    public void The_reward_of_the_patrol_is_paid_once_and_the_next_patrol_begins()
    {
        using var session = AwayFor(hours: 9, pieces: 1, isPieceDue: true);
        var (coins, gear, exp) = (Coins, Registry.Player.Bag.Items.Count, Registry.Player.TotalExperience);
        session.Tap("gua_ji_reward_btn");
        session.Run(1);
        Assert.Equal(3, Window.rewardList.Count);
        session.Tap("uiRewardBgCloseBtn");
        // Closing the haul pays nothing, so it can be opened again.
        Assert.Equal(coins, Coins);
        session.Tap("gua_ji_reward_btn");
        session.Run(3);
        // The coins are the first entry of the haul. The amount is read before the claim, as the
        // list may change afterwards.
        int earned = Window.rewardList[0].count;
        session.Tap("uiRewardBgGetBtn");
        // A second claim must not pay again.
        Window.uiRewardBgGetBtnClick();
        Assert.Equal((coins + earned, gear + 1), (Coins, Registry.Player.Bag.Items.Count));
        // Nine hours are 18 half hours, each worth at least the base of 100 coins, so more than
        // 1800 are due.
        const int periods = 18,
            leastOfPeriod = 100;
        Assert.True(earned > periods * leastOfPeriod && Registry.Player.TotalExperience > exp);
        session.Run(2);
        session.Restart();
        Assert.Equal((coins + earned, 2), (Coins, Registry.Account.IdleGearTaken));
        // One piece had been taken before, so this one was red and the next comes two days after
        // the new patrol began. The margin of 0.01 days covers the seconds played.
        Assert.InRange((Registry.Account.NextIdleGear - Registry.Account.IdleSince).TotalDays, 1.99, 2.01);
        session.Tap("btnGuaJi");
        session.Tap("gua_ji_reward_btn");
        session.Run(1);
        // Less than one period has passed since the claim, so there is no haul to show.
        Assert.False(Window.uiRewardBgMain.Active);
    }

    [Fact]
    public void Looking_again_at_the_haul_cannot_change_its_gear()
    {
        using var session = AwayFor(hours: 9, pieces: 1, isPieceDue: true);
        List<(string Key, int Set)> seen = [];
        for (int look = 0; look < 4; look++)
        {
            session.Tap("gua_ji_reward_btn");
            session.Run(3);
            var piece = Window.rewardList[^1];
            seen.Add((piece.Key, piece.GearSet));
            // The haul stays open after the fourth look, so that it can be claimed below.
            if (look < 3)
                session.Tap("uiRewardBgCloseBtn");
        }
        Assert.Single(seen.Distinct());
        session.Tap("uiRewardBgGetBtn");
        // Takes the latest match, in case the bag already held a piece with the same key.
        var paid = Registry.Player.Bag.Items.Last(item => item.Key == seen[0].Key);
        Assert.InRange(paid.GearSet, 1, 5);
    }

    [Fact]
    public void The_picture_of_the_next_piece_of_idle_gear_shows_no_gear_set()
    {
        using var session = AwayFor(hours: 1, pieces: 1);
        string plain = ItemPictures.Icon(Window.getCurEq().Record.imgId);
        Assert.Equal(plain, Window.gua_ji_eq_icon.Art);
        session.Tap("gua_ji_eq_rarity");
        Assert.Equal(plain, Registry.Hud.PreviewCard.icon.Art);
    }

    [Fact]
    public void At_the_top_level_one_claim_brings_only_one_piece_of_idle_gear()
    {
        using var session = AwayFor(hours: 9, isPieceDue: true);
        // The level is raised after the patrol's window opens but before the haul is shown.
        Registry.Player.curLevel = Consts.TopLevel;
        int held = Registry.Player.Bag.Items.Count;
        session.Tap("gua_ji_reward_btn");
        session.Run(3);
        session.Tap("uiRewardBgGetBtn");
        Assert.Equal(held + 1, Registry.Player.Bag.Items.Count);
    }

    [Fact]
    public void The_dot_of_the_patrol_is_lit_when_the_reward_is_ready_and_goes_once_the_player_has_looked_at_it()
    {
        using var session = new Session(Account.Mid);
        var dot = Registry.Hud.btnGuaJiAlertPoint;
        // The first half hour is complete in five seconds: the dot must be dark after three
        // seconds and lit after seven.
        Registry.Account.IdleSince = Registry.ServerNow.AddMinutes(-30).AddSeconds(5);
        session.Run(3);
        Assert.False(dot.Active);
        session.Run(4);
        Assert.True(dot.Active);
        session.Tap("btnGuaJi");
        session.Run(1);
        // The window is left without a claim, so looking alone must put the dot out.
        session.Back();
        session.Run(3);
        Assert.False(dot.Active);
    }

    [Fact]
    public void Gains_after_the_haul_was_shown_belong_to_the_next_haul()
    {
        using var session = AwayFor(hours: 2);
        session.Tap("gua_ji_reward_btn");
        session.Run(1);
        session.Skip(TimeSpan.FromHours(3));
        // Brings LastServerTime up to date after the skip; the check below measures from it.
        MyHttpUtil.getServerTime();
        session.Run(1);
        session.Tap("uiRewardBgGetBtn");
        // The haul was shown after two hours and claimed three hours later. The new patrol must
        // start from the moment of showing, which leaves about three hours for the next haul.
        Assert.InRange((Registry.LastServerTime - Registry.Account.IdleSince).TotalHours, 2.9, 3.1);
    }

    [Fact]
    public void The_log_of_the_patrol_keeps_thirty_lines()
    {
        using var session = AwayFor(hours: 1);
        for (int i = 0; i < 40; i++)
            Window.updateBattle();
        // Each line of the log has one such dot, so counting dots counts lines. Of the 40 updates
        // only 30 lines may remain.
        Assert.Equal(30, Window.gua_ji_battle_txt.Text.Count(letter => letter == '·'));
    }
}
