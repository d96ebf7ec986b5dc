/*
 * Tests the window where cores are drawn: the free draw, payment with tickets and gold, the daily
 * limit, and leaving at an awkward moment. The tests share one session for a player of level 45.
 * They open the window through Open, note Stock before a draw and compare it afterwards, often
 * after a restart, to show that the result was saved.
 */
using EmberWilds.Rehearsal;

namespace EmberWilds.Tests;

public sealed class CoreDrawTests : IDisposable
{
    private readonly Session _session = new(new SessionSetup { Account = Account.Mid, Level = 45 });

    public void Dispose() => _session.Dispose();

    private static V_Core_Sys_UI Window => Registry.Hud.CoreWindows;

    private (int Cores, int Tickets, int Gold) Stock =>
        (
            _session.Player.Bag.getItemsByType(ItemKind.Core).Count,
            Purse.Held(ItemKey.CoreTicket),
            Purse.Held(Currency.Gold)
        );

    /// <summary>
    /// Goes through the window's own way of opening, which waits for the server's time; hence the
    /// RunUntil.
    /// </summary>
    private void Open(int tickets = 0)
    {
        if (tickets > 0)
            _session.Player.Bag.addItem(new CollectObj(ItemKey.CoreTicket, tickets));
        Window.readyOpenCoreGacha();
        _session.RunUntil(() => Window.Core_gacha_main.Active);
    }

    private void TakeCards()
    {
        _session.RunUntil(() => Window.Core_result_over_btn.Active);
        _session.Tap("Core_result_over_btn");
    }

    [Fact]
    public void One_draw_a_day_is_free()
    {
        Open(tickets: 1);
        var (cores, _, gold) = Stock;
        _session.Tap("Core_gacha_one_btn");
        // Calls the handler directly while the first draw is still being shown. It must be
        // ignored, so one core is gained and the ticket stays.
        Window.Core_gacha_one_btn_click();
        TakeCards();
        Assert.Equal((cores + 1, 1, gold), Stock);

        _session.Restart(away: TimeSpan.FromHours(23));
        Open();
        Assert.Matches("^(0:59:..|1:00:00)后免费$", Window.Core_gacha_free_time.Text);
        // The free draw is an hour away, so this one takes the ticket. Together with the next hour
        // that makes 24 since the free draw.
        _session.Tap("Core_gacha_one_btn");
        Assert.Equal((cores + 2, 0, gold), Stock);

        _session.Restart(away: TimeSpan.FromHours(1));
        Open();
        Assert.True(Window.Core_gacha_free_tip.Active);
    }

    [Fact]
    public void Gold_buys_the_missing_tickets_and_closing_in_mid_draw_loses_nothing()
    {
        Open(tickets: 7);
        var (cores, _, gold) = Stock;
        _session.Tap("Core_gacha_ten_btn");
        _session.Tap("twiceOkBtn");
        // Stops with three of the ten cards on show and closes the window there.
        _session.RunUntil(() => Window.Core_result_bg.AllBelow<DrawnCell>().Count() == 3);
        OpenWindows.CloseTop();
        Open();
        _session.Run(2);
        Assert.False(Window.Core_result_bg.Active || Window.Core_result_bg.AllBelow<DrawnCell>().Any());
        Assert.True(Window.Core_gacha_free_tip.Active);

        _session.Restart();
        // Ten draws with 7 tickets leave 3 to be paid in gold. The ten cores are there although
        // the cards were never all seen.
        Assert.Equal((cores + 10, 0, gold - 3 * Draw.one_price), Stock);
        const string SecondTens = "1|2"; // the next tries: the first single one, and the second set of ten
        Assert.Equal((SecondTens, 10), (SaveUtil.LoadCoreGachaInfo(), Registry.Account.CoreDrawsToday));
    }

    [Fact]
    public void The_window_stays_closed_if_the_player_has_left_before_the_server_answers()
    {
        Array.ForEach(["UI_B", "coreBtnForPlayer"], _session.Tap);
        // Holds the answer back so that the player can leave first. When it arrives late, it must
        // not open the window.
        _session.Server.HoldBack("game.getServerTime");
        _session.Tap("coreGachaBtn");
        _session.Back();
        _session.Server.Resume();
        _session.Run(1);
        Assert.False(Window.Core_gacha_main.Active);
    }

    [Fact]
    public void The_limit_of_the_day_is_tested_before_a_draw()
    {
        const int mostADay = 500;
        Open(tickets: 20);
        // At 499 a set of ten is still allowed and brings the count to 509. The next set is
        // refused, so 10 of the 20 tickets remain.
        Registry.Account.CoreDrawsToday = mostADay - 1;
        _session.Tap("Core_gacha_ten_btn");
        TakeCards();
        _session.Tap("Core_gacha_ten_btn");
        Assert.Equal((mostADay - 1 + 10, 10), (Registry.Account.CoreDrawsToday, Stock.Tickets));
        Assert.Equal("今日核心抽奖已达上限", Registry.Hud.ToastText.Text);
    }
}
