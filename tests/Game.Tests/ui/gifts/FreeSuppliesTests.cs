/*
 * Covers the gift that is paid for with an advert or a ticket: its window, its button on the main
 * screen and what a restart keeps. The flag hasViewAD says that the gift has been paid for, by
 * either way, and taking it is a separate step. Each test opens its own session and disposes of it
 * at the end.
 */
using EmberWilds.Rehearsal;

namespace EmberWilds.Tests;

public sealed class FreeSuppliesTests
{
    private static V_Gift_Ad Gift => Registry.Hud.SupplyDropWindow;

    [Fact]
    public void A_gift_that_a_ticket_has_paid_for_can_still_be_taken_after_a_restart()
    {
        using var session = new Session(Account.Mid);
        session.Tap("gift_ad_main_btn");
        session.Run(0.5f);
        int tickets = AdOrTicket.Tickets;
        // An advert that ends without being earned neither pays for the gift nor costs a ticket.
        Gift.AdViewOver(isEarned: false);
        Assert.Equal((false, tickets), (Gift.hasViewAD, AdOrTicket.Tickets));
        session.Tap("gift_ad_free_btn");

        // The countdown runs out and five hours pass, yet a gift already paid for must still be
        // there.
        Gift.SecondsLeft = 1;
        session.Run(3);
        session.Restart(away: TimeSpan.FromHours(5));
        session.Run(3);
        session.Tap("gift_ad_main_btn");
        session.Run(0.5f);
        const int gift = 20;
        int gold = Purse.Held(ItemKey.Gold);
        session.Tap("gift_ad_get_btn");
        // A second click must not give another 20 gold.
        Gift.gift_ad_get_btn_click();
        Assert.Equal((gold + gift, tickets - 1), (Purse.Held(ItemKey.Gold), AdOrTicket.Tickets));
        Assert.False(Gift.gift_ad_main_btn.Active);
    }

    [Fact]
    public void A_ticket_that_comes_while_the_window_is_open_enables_its_button()
    {
        using var session = new Session(Account.Mid);
        session.Player.Bag.Spend(ItemKey.AdvertTicket, AdOrTicket.Tickets);
        session.Tap("gift_ad_main_btn");
        session.Run(0.5f);
        Assert.True(Gift.gift_ad_free_btn.Refuses);
        session.Player.Bag.Gain(new(ItemKey.AdvertTicket, 1), PlayerItemListObj.NotInServerLog);
        // The open window has to notice the new ticket by itself, without being opened again.
        session.Run(0.5f);
        Assert.True(Gift.gift_ad_free_btn.IsLit);
        session.Tap("gift_ad_free_btn");
        Assert.True(Gift.hasViewAD);
    }

    [Fact]
    public void The_back_key_closes_an_advert_only_after_its_end()
    {
        using var session = new Session(Account.Mid);
        session.Tap("gift_ad_main_btn");
        session.Tap("gift_ad_view_btn");
        session.Back();
        session.Run(11); // an advert takes ten seconds, and then waits to be closed
        // The first Back came while the advert was running and was ignored, or it would have been
        // closed by now. The second closes the advert but leaves the gift's window open.
        Assert.False(Gift.hasViewAD);
        session.Back();
        Assert.Equal((true, true), (Gift.hasViewAD, Gift.gift_ad_main.Active));
    }

    /// <summary>
    /// The button must be hidden and come back whether or not the gift has already been paid for.
    /// </summary>
    [Theory]
    [InlineData(false)]
    [InlineData(true)]
    public void The_button_for_the_gift_is_hidden_while_the_hero_is_on_the_islands_pier(bool isOpened)
    {
        using var session = new Session(Account.Mid);
        if (isOpened)
        {
            session.Tap("gift_ad_main_btn");
            session.Tap("gift_ad_free_btn");
            session.Back();
        }
        Travel(MapId.SurvivalBase);
        Assert.False(session.Find("gift_ad_main_btn").Active);
        Travel(MapId.Shelter);
        Assert.True(session.Find("gift_ad_main_btn").Active);

        void Travel(int map)
        {
            Registry.Hud.goToMap(map, Player_in_area_id.area0);
            // The map changes before the hero has arrived, so both are awaited.
            session.RunUntil(() => session.Player.getCurMapId() == map && Entrance.HasArrived);
            session.Run(2);
        }
    }
}
