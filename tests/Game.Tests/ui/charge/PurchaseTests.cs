/*
 * Checks which price an offer may be bought at, and what a payment then brings. PurchasePriceTests
 * needs no session, while PurchaseTests plays the whole path: the player confirms the price, an
 * order is saved, the server is asked about it, and goods or gold arrive. The answer about an
 * order doesn't come by itself in these sessions, so the tests request it with AskAboutFirstOrder
 * and then run the session until it is in. Many of them compare gold or a flag together with
 * YuanPaid, because a payment must count exactly once in both.
 */
using EmberWilds.Rehearsal;

namespace EmberWilds.Tests;

/// <summary>
/// Kind, detail and price are judged together: 60 yuan is right for growth fund "2" but wrong for
/// fund "13", so a price that exists somewhere in a group is not enough.
/// </summary>
public class PurchasePriceTests
{
    [Theory]
    [InlineData(PurchaseKind.Gold, "", 7, true)] // any price buys gold
    [InlineData(PurchaseKind.GrowthFund, "2", 60, true)]
    [InlineData(PurchaseKind.GrowthFund, "2", 98, false)]
    [InlineData(PurchaseKind.GrowthFund, "13", 60, false)]
    // In each group, the rows "_2" to "_6" cost 6, 30, 98, 328 and 648 yuan
    [InlineData(PurchaseKind.SevenDays, "day7_charge_3_4", 98, true)]
    [InlineData(PurchaseKind.SevenDays, "day7_charge_3_4", 30, false)]
    [InlineData(PurchaseKind.ThemedDay, "two_day_charge_5_6", 648, true)]
    [InlineData(PurchaseKind.ThemedDay, "two_day_charge_5_1", 1, true)]
    [InlineData(PurchaseKind.SeasonPass, PassOffer.Raise, 60, false)]
    [InlineData(PurchaseKind.SeasonPass, PassOffer.Advanced, 60, true)]
    [InlineData(PurchaseKind.RarePack, "4", 59, false)]
    [InlineData(PurchaseKind.Holiday, "", 5, false)]
    [InlineData(PurchaseKind.NewYear, "new_year_charge_3_4", 198, true)] // the fourth gift costs 198 yuan in groups with an odd number, and 98 in the others
    [InlineData(PurchaseKind.NewYear, "new_year_charge_4_4", 198, false)]
    [InlineData(PurchaseKind.NewYear, "new_year_charge_4_4", 98, true)]
    [InlineData(PurchaseKind.TimePass, "2", 98, false)]
    [InlineData(PurchaseKind.TimePass, "2", 328, true)]
    public void A_purchase_is_accepted_only_at_the_price_of_its_offer(
        int kind,
        string detail,
        int yuan,
        bool fits
    ) => Assert.Equal(fits, PurchasePrices.Admit(kind, detail, yuan));
}

/// <summary>
/// xUnit creates a new instance for each test case, so each one starts with its own session, and
/// Dispose ends it before the next begins.
/// </summary>
public sealed class PurchaseTests : IDisposable
{
    private const string LevelFund = "1";
    private readonly Session _session = new(new SessionSetup { Account = Account.Mid });

    public void Dispose() => _session.Dispose();

    private static V_Charge_Sys_UI Charges => Registry.Hud.PurchaseWindow;

    private static int Gold => Purse.Held(ItemKey.Gold);

    /// <summary>
    /// Asks about one order only, the one at the head of the list, so a test with several orders
    /// calls this once for each. The call merely sends the request: getChargeOverSucc runs when the
    /// answer arrives, and the session has to run on for that.
    /// </summary>
    private void AskAboutFirstOrder()
    {
        MyHttpUtil.chargeCheckOrderIdx = 0;
        MyHttpUtil.getChargeOver(Charges.getChargeOverSucc);
    }

    [Fact]
    public void A_player_who_quits_right_after_paying_gets_his_gold_once()
    {
        int before = Gold;
        _session.Buy(yuan: 6, PurchaseKind.Gold);
        _session.Run(1);
        Assert.Equal(before, Gold); // only certain windows ask the server about orders, and none of them is open

        // After the restart only the saved order still tells of the payment. The server's answers
        // are held back so that two questions about the same order are under way at once, and both
        // answers arrive together. Only one of them may pay.
        _session.Restart();
        _session.Server.HoldBack("user.pullChargeResult");
        AskAboutFirstOrder();
        AskAboutFirstOrder();
        _session.Run(0.2f);
        _session.Server.Resume();
        _session.Run(0.5f);
        Assert.Equal(
            // A yuan buys ten gold, and the first purchase at each price brings twice as much
            (before + 2 * 60, "1", 6),
            (Gold, Registry.Account.DoublingUsed[0], Registry.Account.YuanPaid)
        );

        // Another restart and another question must change nothing, which shows that the order was
        // removed from the save along with the payout.
        _session.Restart();
        AskAboutFirstOrder();
        _session.Run(0.5f);
        Assert.Equal((before + 2 * 60, ""), (Gold, SaveUtil.getAllChargeOrderId()));
    }

    /// <summary>The copy of the save is made after the order, and before the player gets what he has paid for.</summary>
    [Fact]
    public void A_purchase_that_is_missing_in_a_downloaded_save_is_handed_out_again()
    {
        _session.Buy(yuan: 60, PurchaseKind.GrowthFund, LevelFund);
        _session.Run(1);
        MyHttpUtil.UploadSave(isByHand: true);
        _session.Run(0.5f);
        AskAboutFirstOrder();
        _session.Run(0.5f);
        Assert.Equal(1, Registry.Account.jiJinGoldHasFire);

        Registry.Hud.isByHandDownloadNow = true;
        Registry.Hud.DownloadChosenCopy();
        _session.Run(1);
        _session.Restart();
        Assert.Equal(0, Registry.Account.jiJinGoldHasFire);
        // The downloaded copy still holds the order but neither the fund nor the yuan counted for
        // it. Handing it out again therefore ends at 60 yuan and not at 120.
        AskAboutFirstOrder();
        _session.Run(0.5f);
        Assert.Equal((1, 60), (Registry.Account.jiJinGoldHasFire, Registry.Account.YuanPaid));
    }

    /// <summary>
    /// chargeNow first shows the price in a question, and an order is written only after a yes.
    /// Cancelling must leave the list of orders empty.
    /// </summary>
    [Fact]
    public void Nothing_is_bought_before_the_player_has_said_yes_to_its_price()
    {
        Charges.chargeNow(yuan: 30, PurchaseKind.Gold);
        _session.Run(0.5f);
        Assert.Contains("30元", Registry.Hud.twiceOkTxt.Text);
        _session.Tap("twiceCancelBtn");
        _session.Run(1);
        Assert.Equal("", SaveUtil.getAllChargeOrderId());
    }

    [Fact]
    public void A_payment_that_the_platform_refuses_grants_nothing_and_says_so()
    {
        // The platform's answer is replaced by a task that has already finished with a refusal.
        // The server is still asked about the order afterwards, to show that this way brings no
        // gold either.
        VornSdkDesktop.ConfirmPayment = (_, _) => Task.FromResult(false);
        int before = Gold;
        _session.Buy(yuan: 30, PurchaseKind.Gold);
        _session.RunUntil(() => Registry.Hud.ErrorText.Text.Contains("支付未完成"));
        AskAboutFirstOrder();
        _session.Run(0.5f);
        Assert.Equal((before, 0), (Gold, Registry.Account.YuanPaid));
    }

    [Fact]
    public void Vouchers_pay_for_a_pack_when_there_are_enough()
    {
        // The player holds exactly the price, so a balance of zero proves that six vouchers were
        // taken and no more.
        Ways.HoldExactly(6, ItemKey.ChargeVoucher);
        Charges.chargeNow(yuan: 6, PurchaseKind.FirstChargeOrSet);
        _session.Run(0.3f);
        _session.Tap("chooseBtn2");
        _session.Run(0.3f);
        Assert.Equal(
            (0, 1, 6),
            (Purse.Held(ItemKey.ChargeVoucher), Registry.Account.DaysWithSwordPack, Registry.Account.YuanPaid)
        );
        Assert.True(Registry.Hud.PackAndSaleWindows.first_charge_main_btn_alert_point.Active);

        // This call skips the question and finds no vouchers left. The sum paid must stay at 6 and
        // not grow to 12.
        Charges.PayWithVouchers(yuan: 6, PurchaseKind.FirstChargeOrSet, detail: "");
        Assert.Equal(6, Registry.Account.YuanPaid);
    }

    [Fact]
    public void Closing_the_question_about_vouchers_gives_the_player_the_controls_back()
    {
        Ways.HoldExactly(6, ItemKey.ChargeVoucher);
        Charges.chargeNow(yuan: 6, PurchaseKind.FirstChargeOrSet);
        _session.Run(0.3f);
        _session.Tap("choose_close_btn");
        Assert.True(_session.IsShown("UI_FIRE")); // the fire button, UI_FIRE, is there only while the player has the controls
    }

    /// <summary>
    /// Two things lie over the fight here, the offer and the question about vouchers. Closing the
    /// inner one must keep the clock at 0, and only leaving the offer may set it back to 1.
    /// </summary>
    [Fact]
    public void The_fight_stays_paused_behind_an_offer_after_its_question_was_answered()
    {
        const int Chapter = 3;
        Registry.Hud.goToMap(Chapter, Player_in_area_id.area0);
        _session.RunUntil(() => Entrance.HasArrived && Registry.InControl != Guide.Scene);
        Ways.HoldExactly(6, ItemKey.ChargeVoucher);
        Registry.Hud.PackAndSaleWindows.openFirstCharge();
        _session.Run(0.3f);
        _session.Tap("first_charge_buy_btn");
        _session.Tap("choose_close_btn");
        Assert.Equal(0, _session.World.Clock.Scale);
        _session.Back();
        Assert.Equal(1, _session.World.Clock.Scale);
    }

    [Theory]
    // The second payment finds its goods sold, so the player gets ten gold for a yuan instead
    [InlineData(60, PurchaseKind.GrowthFund, LevelFund, 2, 600)]
    [InlineData(6, PurchaseKind.FirstChargeOrSet, "", 2, 60)]
    [InlineData(30, PurchaseKind.SeasonPass, PassOffer.Ordinary, 2, 300)]
    [InlineData(30, PurchaseKind.Holiday, "", 1, 300)] // no event of this kind runs any more
    public void A_payment_that_comes_too_late_for_its_goods_brings_gold(
        int yuan,
        int kind,
        string detail,
        int payments,
        int gold
    )
    {
        // startSDKPay is called directly, so several orders for the same goods can wait side by
        // side. With two payments of 6 yuan the first brings the pack and the second 6 × 10 = 60
        // gold, without the doubling that a first purchase of gold enjoys. Both payments still
        // count towards the sum, which gives 12 yuan.
        int before = Gold;
        for (int i = 0; i < payments; i++)
            Charges.startSDKPay(Purchase.RowOf(yuan), kind, detail);
        _session.Run(1);
        for (int i = 0; i < payments; i++)
        {
            AskAboutFirstOrder();
            _session.Run(0.5f);
        }
        Assert.Equal((before + gold, payments * yuan), (Gold, Registry.Account.YuanPaid));
    }

    [Fact]
    public void After_a_refused_payment_the_same_thing_can_still_be_bought_and_is_paid_once()
    {
        // The normal confirmation is kept here because the second half of the test has to put it
        // back for a payment that succeeds.
        var confirm = VornSdkDesktop.ConfirmPayment;
        VornSdkDesktop.ConfirmPayment = (_, _) => Task.FromResult(false);
        _session.Buy(yuan: 60, PurchaseKind.GrowthFund, LevelFund);
        _session.RunUntil(() => Registry.Hud.ErrorText.Text.Contains("支付未完成"));

        VornSdkDesktop.ConfirmPayment = confirm;
        // While the answers are held back the player asks for the same fund twice, and says yes
        // only once after they resume. However the delayed answers fall, this may lead to one
        // payment only.
        _session.Server.HoldBack("user.pullChargeResult");
        Charges.chargeNow(yuan: 60, PurchaseKind.GrowthFund, LevelFund);
        _session.Run(4);
        Charges.chargeNow(yuan: 60, PurchaseKind.GrowthFund, LevelFund);
        _session.Server.Resume();
        _session.Tap("twiceOkBtn");
        _session.Run(1);
        // The refused order and the paid one can both be waiting, so the question is asked three
        // times. Surplus questions must not add a second fund or another 60 yuan.
        for (int order = 0; order < 3; order++)
        {
            AskAboutFirstOrder();
            _session.Run(0.5f);
        }
        Assert.Equal((1, 60), (Registry.Account.jiJinGoldHasFire, Registry.Account.YuanPaid));
    }
}
