/*
 * Follows packs and equipment sets that are on sale for a limited time, from the offer through the
 * payment to the taking of the goods. Paying and taking are separate steps: a paid offer outlives
 * its time, and its place becomes free only when the goods are taken. The tests hold back the
 * server's answers or restart the session to put an expiry or an absence between those steps.
 * Amounts are compared exactly, so goods that came twice would fail as surely as goods that never
 * came.
 */
using EmberWilds.Rehearsal;

namespace EmberWilds.Tests;

public sealed class TimedOfferTests : IDisposable
{
    private const int YuanOfPack = 60,
        ArrowsOfPack = 600;

    private readonly Session _session = new(Account.Mid);

    public void Dispose() => _session.Dispose();

    private static V_First_Charge_UI Offers => Registry.Hud.PackAndSaleWindows;

    /// <summary>
    /// Runs the session on so that windows can open or close before the next step. Where a second
    /// click has to land before that, the tests call the session's own Tap instead.
    /// </summary>
    private void Tap(string key)
    {
        _session.Tap(key);
        _session.Run(1.5f);
    }

    /// <summary>
    /// Moving the clock is not enough, since the game notices the new time only with the server's
    /// next answer.
    /// </summary>
    private void Skip(int hours)
    {
        _session.Skip(TimeSpan.FromHours(hours));
        MyHttpUtil.getServerTime();
        _session.Run(2);
    }

    [Fact]
    public void A_special_pack_is_paid_and_taken_once_and_then_the_next_one_can_come()
    {
        Assert.False(Offers.sp_sell_main_btn.Object.Active);
        // OfferSale puts a pack on offer, and returns whether it could
        Registry.Account.OfferSale(SaleKind.ArcheryFloors);
        Registry.Account.OfferSale(SaleKind.GemsUnlocked);
        Tap("sp_sell_main_btn");
        Assert.StartsWith("7:59", Offers.sp_sell_main_btn_time.Text);

        // The answer arrives only after four seconds of waiting, and the purchase must still be
        // booked on the pack in place 1 and paid once.
        _session.Server.HoldBack("user.pullChargeResult");
        _session.Buy("sp_sell_buy_btn");
        _session.Run(4);
        _session.Server.Resume();
        _session.Run(3);
        Assert.Equal(
            (SpecialSale.Bought, YuanOfPack),
            (Registry.Account.SaleAt(1).State, Registry.Account.YuanPaid)
        );

        // Two days are far more than the eight hours an offer lasts. The paid pack still has its
        // button and its dot, while the second, unpaid offer is gone.
        _session.Restart(away: TimeSpan.FromDays(2));
        _session.Run(3);
        Assert.True(Offers.sp_sell_main_btn_alert_point.Active);
        Assert.False(Offers.sp_sell_main_btn_2.Object.Active);
        int arrows = Purse.Held(ItemKey.Arrows);
        Tap("sp_sell_main_btn");
        // A tap and a direct click follow each other without a pause, and must bring 600 arrows,
        // not 1,200.
        _session.Tap("sp_sell_buy_btn");
        Offers.sp_sell_main_buy_btn_click();
        _session.Run(1);
        Assert.Equal(arrows + ArrowsOfPack, Purse.Held(ItemKey.Arrows));
        Assert.False(Offers.sp_sell_main_btn.Object.Active);

        // The restart shows that the emptied place and the arrows were saved. The same kind of
        // pack can then be offered again.
        _session.Restart();
        Assert.Equal(
            (0, arrows + ArrowsOfPack),
            (Registry.Account.SaleAt(1).Kind, Purse.Held(ItemKey.Arrows))
        );
        Assert.True(Registry.Account.OfferSale(SaleKind.ArcheryFloors));
    }

    [Fact]
    public void An_offer_disappears_when_its_time_ends_but_a_paid_pack_still_comes()
    {
        Registry.Account.OfferSale(SaleKind.ArcheryFloors);
        Tap("sp_sell_main_btn");
        _session.Server.HoldBack("user.pullChargeResult");
        _session.Buy("sp_sell_buy_btn");
        _session.Run(2);
        // Nine hours pass while the payment is still open. The button disappears with the offer,
        // but the window stays because its purchase is undecided.
        Skip(hours: 9);
        Assert.True(_session.IsShown("sp_sell_main"));
        Assert.False(Offers.sp_sell_main_btn.Object.Active);

        // A new offer now occupies the place of the paid one. The late payment must deliver the
        // old pack's arrows and leave the new offer unpaid.
        Registry.Account.OfferSale(SaleKind.GemsUnlocked);
        int arrows = Purse.Held(ItemKey.Arrows);
        _session.Server.Resume();
        _session.Run(3);
        Assert.Equal(
            (arrows + ArrowsOfPack, SpecialSale.OnOffer),
            (Purse.Held(ItemKey.Arrows), Registry.Account.SaleAt(1).State)
        );

        Tap("getRewardShowOkBtn");
        // With no payment pending, the same nine hours now close the window as well.
        Skip(hours: 9);
        Assert.False(_session.IsShown("sp_sell_main"));
    }

    [Fact]
    public void A_player_who_paid_and_never_heard_of_it_finds_the_whole_pack_days_later()
    {
        Registry.Account.OfferSale(SaleKind.ArcheryFloors);
        _session.Buy(YuanOfPack, PurchaseKind.RarePack, $"{SaleKind.ArcheryFloors}");
        _session.Run(1);
        // The session ends before anyone asks about the order, so it lives on only in the save.
        // Opening the purchase window through btnCharge afterwards gets it settled, and the pack
        // then waits to be taken.
        _session.Restart(away: TimeSpan.FromDays(2));
        _session.Run(2);
        Tap("btnCharge");
        _session.Run(5);
        _session.Back();
        _session.Run(1);

        int arrows = Purse.Held(ItemKey.Arrows);
        Tap("sp_sell_main_btn");
        Tap("sp_sell_buy_btn");
        Assert.Equal(
            (arrows + ArrowsOfPack, ""),
            (Purse.Held(ItemKey.Arrows), SaveUtil.getAllChargeOrderId())
        );
    }

    [Fact]
    public void A_player_who_has_paid_for_a_set_can_choose_one_of_two_on_a_later_day()
    {
        const int FirstSet = 1,
            SecondSet = 4,
            YuanOfSet = 30;
        Assert.Equal(
            (FirstSet, SecondSet),
            (Registry.Account.FirstSetOnSale, Registry.Account.SecondSetOnSale)
        );
        Tap("eq_group_charge_main_btn");
        // A click on a set before the payment must do nothing; the state checked below would
        // otherwise no longer be Bought.
        Offers.eq_group_charge_get_1_btn_click();
        _session.Buy("eq_group_charge_buy_btn");
        _session.Run(3);
        Assert.Equal(
            (SetSale.Bought, SetSale.OnOffer, YuanOfSet),
            (Registry.Account.CheapSetState, Registry.Account.DearSetState, Registry.Account.YuanPaid)
        );

        _session.Restart(away: TimeSpan.FromDays(1));
        _session.Run(2);
        _session.Player.curLevel = 60;
        // No new sets may come while a paid choice is still open, even at a higher level. Once
        // both choices are made, the same call succeeds at the end of the test.
        Assert.False(Registry.Account.OfferSet());
        Tap("eq_group_charge_main_btn");
        Tap("eq_group_charge_tab_2");
        _session.Buy("eq_group_charge_buy_btn");
        _session.Run(2);
        Assert.Equal(SetSale.Bought, Registry.Account.DearSetState);
        Tap("eq_group_charge_get_1_btn");
        _session.Back();
        Tap("eq_group_charge_tab_1");
        Tap("eq_group_charge_get_2_btn");
        // The second set was chosen a moment ago, so a click on the first must not hand out that
        // one too.
        Offers.eq_group_charge_get_1_btn_click();
        var pieces = _session.Player.Bag.Items.FindAll(i => i.GearSet == SecondSet);
        Assert.Equal(5, pieces.Count(piece => piece.CountsForSet() && piece.GearSet == SecondSet));
        Assert.Equal(SetSale.SecondTaken, Registry.Account.CheapSetState);
        Assert.True(Registry.Account.OfferSet());
    }

    [Fact]
    public void No_piece_of_the_four_sets_on_offer_looks_like_another()
    {
        Tap("eq_group_charge_main_btn");
        var shown = Pictures();
        Tap("eq_group_charge_tab_2");
        shown.AddRange(Pictures());
        // Two tabs with two sets each, five pieces in a set, and two pictures for a piece, its
        // icon and how it looks when worn, make 40 different pictures.
        Assert.Equal(2 * 2 * 5 * 2, shown.Distinct().Count());

        static List<string> Pictures() =>
            [
                .. Offers.eq_group_charge_icon_arr_g1[..5].Select(icon => icon.Art),
                .. Offers.eq_group_charge_icon_arr_g2[..5].Select(icon => icon.Art),
                .. Offers.eq_group_charge_clothes_g1.Select(worn => worn.Art),
                .. Offers.eq_group_charge_clothes_g2.Select(worn => worn.Art),
            ];
    }
}
