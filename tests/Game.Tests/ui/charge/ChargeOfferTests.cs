/*
 * Covers the window for purchases and the offers around it: cards, funds, daily deals, passes,
 * gifts and the returns to windows below it. Open brings up a tab, Tap and Buy act and leave two
 * seconds for the result, and NextDay closes the window and moves the server's clock. What was
 * bought or taken is read from Registry.Account, and amounts from Purse. A skipped day reaches the
 * game when getServerTime is called and Run follows, so that order has to be kept. Several tests
 * call a click handler right after a tap to prove that a reward isn't given twice.
 */
using EmberWilds.Rehearsal;
using Engine;

namespace EmberWilds.Tests;

public sealed class ChargeOfferTests : IDisposable
{
    private const int FirstDayWithGifts = 3;

    private const string GoldTab = "tab_1",
        CardsTab = "tab_2",
        FundsTab = "tab_3",
        DealsTab = "tab_4",
        FiveDaysTab = "tab_5",
        GiftsTab = "tab_6",
        PassesTab = "tab_7";

    private const int FreeCoins = 1666,
        GoldOfCard = 30;

    /// <summary>
    /// More gold than the players in these tests hold when it is asked for, so OfferCharge has to
    /// offer a purchase.
    /// </summary>
    private const int Price = 680;

    /// <summary>
    /// Not readonly, because some tests dispose it and start another on a different day or setup.
    /// Dispose then ends the latest one.
    /// </summary>
    private Session _session = new(Account.Mid);

    public void Dispose() => _session.Dispose();

    private static V_Charge_Sys_UI Charges => Registry.Hud.PurchaseWindow;

    /// <summary>
    /// The page of a tab is named after the tab with "_main" added. The tab is tapped just when its
    /// page isn't already showing.
    /// </summary>
    private void Open(string tab)
    {
        _session.Tap("btnCharge");
        _session.Run(0.5f);
        if (!_session.Find(tab + "_main").ActiveInHierarchy)
            _session.Tap(tab);
        _session.Run(0.5f);
    }

    private void Tap(string key)
    {
        _session.Tap(key);
        _session.Run(2);
    }

    /// <summary>
    /// Goes through the extension that taps the confirming button twice, so purchases made here
    /// also have to withstand a double tap.
    /// </summary>
    private void Buy(string key)
    {
        _session.Buy(key);
        _session.Run(2);
    }

    /// <summary>
    /// Needs an open window for Back to close, and leaves none open, so a test has to call Open
    /// again before it taps a tab.
    /// </summary>
    private void NextDay()
    {
        _session.Back();
        _session.Skip(TimeSpan.FromDays(1));
        MyHttpUtil.getServerTime(); // sets the game's clock to the server's time
        _session.Run(5);
    }

    /// <summary>
    /// A row holds the tab, the button, the price in yuan and a way to read whether the purchase is
    /// noted. It is a function because the account has to be read while the test runs, before and
    /// after the answer.
    /// </summary>
    public static TheoryData<string, string, int, Func<int>> OnceOnly =>
        new()
        {
            { FundsTab, "ji_jin_gold_buy_btn", 60, () => Registry.Account.jiJinGoldHasFire },
            { DealsTab, "day_charge_buy_btn_2", 3, () => IsNoted(DailyDeal.Taken) },
            { DealsTab, "day_charge_buy_day7_btn", 60, () => IsNoted(DailyDeal.Prepaid) },
            { PassesTab, "time_pass_gold_buy_btn", 98, () => Registry.Account.timePassWeekGoldHasFire },
        };

    /// <summary>
    /// Turns the text state into 1 or 0, to match the numeric marks of the fund and the pass.
    /// </summary>
    private static int IsNoted(string state) => Registry.Account.MiddleDealState == state ? 1 : 0;

    [Theory, MemberData(nameof(OnceOnly))]
    public void One_purchase_is_paid_once_however_late_the_answer(
        string tab,
        string key,
        int yuan,
        Func<int> isBought
    )
    {
        Open(tab);
        _session.Server.HoldBack("user.pullChargeResult");
        _session.Buy(key);
        _session.Run(5);
        // A second tap while the first result is held back. Nothing may be noted yet, and later
        // the price must be counted once, such as 60 and not 120.
        Tap(key);
        Assert.Equal((0, 0), (isBought(), Registry.Account.YuanPaid));

        _session.Server.Resume();
        _session.Run(3);
        Assert.Equal((1, yuan), (isBought(), Registry.Account.YuanPaid));
        _session.Restart();
        Open(tab);
        // The eight seconds after the restart give a leftover order time to be paid again, which
        // the sum would show.
        _session.Run(8);
        Assert.Equal((1, yuan), (isBought(), Registry.Account.YuanPaid));
    }

    [Fact]
    public void A_card_pays_once_a_day_even_if_the_clock_is_set_back()
    {
        Open(GoldTab);
        // No step buys the card by itself: this purchase is what makes its daily gold available.
        Buy("UI_ChargeItem[0]/charge_btn");
        _session.Tap("getRewardShowOkBtn");
        _session.Run(0.5f);
        int gold = Purse.Held(ItemKey.Gold);
        Tap(CardsTab);
        Tap("month_card_3_get_btn");
        // The repeated click must add nothing, so the gain is 30 for this day and 60 after the
        // next.
        Charges.month_card_3_get_btn_click();
        Assert.Equal(gold + GoldOfCard, Purse.Held(ItemKey.Gold));

        NextDay();
        Open(CardsTab);
        Tap("month_card_3_get_btn");
        Tap("free_get_btn");
        Assert.Equal(gold + 2 * GoldOfCard, Purse.Held(ItemKey.Gold));

        // Both tabs are opened with the day set back by one, and the card tab again once it is
        // restored. If any other day than the noted one cleared the marks, the gifts could be
        // taken a second time.
        Registry.PlayerDay--;
        Charges.OpenMonthTab();
        Charges.OpenDealTab();
        Registry.PlayerDay++;
        Charges.OpenMonthTab();
        Assert.Equal(
            (Noted.Yes, Noted.Yes),
            (Registry.Account.curDayMonth3HasGet, Registry.Account.MonthCardGiftTaken)
        );
    }

    [Fact]
    public void A_player_who_pays_after_a_cards_last_day_has_the_card_again()
    {
        // One voucher for each of the two payments of 1 yuan.
        Ways.HoldExactly(2, ItemKey.ChargeVoucher);
        Charges.PayWithVouchers(yuan: 1, PurchaseKind.DailyDeal, detail: "");
        _session.Skip(TimeSpan.FromDays(30));
        MyHttpUtil.getServerTime();
        _session.Run(5);
        // The third card, index 2, has run out after 30 days. Paying again starts it anew, and the
        // title counts 29 days because the day of payment is already used.
        Assert.False(Registry.Account.monthCards[2].IsOpen);
        Charges.PayWithVouchers(yuan: 1, PurchaseKind.DailyDeal, detail: "");
        _session.Run(0.5f);
        _session.Back();
        Open(CardsTab);
        Assert.Equal("1元月卡（剩余29天）", Charges.month_card_3_title.Text);
    }

    [Fact]
    public void An_open_page_of_deals_turns_to_the_new_day_at_midnight()
    {
        Open(DealsTab);
        Tap("day_charge_free_buy_btn");
        // The button is spent for today. The window stays open during the skip, so the page has to
        // refresh itself for the later tap to pay 1666 coins.
        Assert.False(Charges.day_charge_free_buy_btn.Usable);
        _session.Skip(TimeSpan.FromDays(1));
        MyHttpUtil.getServerTime();
        _session.Run(5);
        int coins = Purse.Held(ItemKey.Coins);
        Tap("day_charge_free_buy_btn");
        Assert.Equal(coins + FreeCoins, Purse.Held(ItemKey.Coins));
    }

    /// <summary>
    /// Pairs the way into a window with its gold label. The label is fetched by a function, so it
    /// is looked up after the window has opened.
    /// </summary>
    public static TheoryData<Action<Session>, Func<Label>> GoldCounters =>
        new()
        {
            {
                session => session.Talk(System_Name_All.bodo_shop),
                () => Registry.Hud.BodoShopWindow.shopGoldCountLbl
            },
            {
                session => session.Talk(System_Name_All.pet_gacha),
                () => Registry.Hud.PetCentre.Pet_gacha_counter.draw_cur_gold_count
            },
            {
                session => Ways.Find("skins.craftsman")!.Walk(session),
                () => Registry.ShelterWindows.skinGoldTxt
            },
        };

    [Theory, MemberData(nameof(GoldCounters))]
    public void Gold_bought_above_a_window_is_shown_in_that_window_at_once(
        Action<Session> open,
        Func<Label> gold
    )
    {
        open(_session);
        _session.Run(1);
        Charges.openCharge();
        Buy("UI_ChargeItem[0]/charge_btn");
        Tap("getRewardShowOkBtn");
        Tap("charge_close_btn");
        // Just the part before the first space is compared, so a counter may write more after the
        // amount.
        Assert.Equal($"{Purse.Held(Currency.Gold)}", gold().Text.Split(' ')[0]);
    }

    [Fact]
    public void The_offer_that_the_player_looked_at_is_shown_again_after_a_purchase()
    {
        _session.Talk(System_Name_All.bodo_shop);
        _session.Run(1);
        string offer = Registry.Hud.PreviewCard.title.Text;
        Charges.openCharge();
        // The preview has to give way to the purchase window and come back with the same title
        // when that closes.
        Assert.False(Registry.Hud.PreviewWindow.Active);
        Tap("charge_close_btn");
        Assert.True(Registry.Hud.PreviewWindow.Active);
        Assert.Equal(offer, Registry.Hud.PreviewCard.title.Text);
    }

    [Fact]
    public void An_open_shop_shows_the_new_days_offers_at_midnight()
    {
        _session.Talk(System_Name_All.bodo_shop);
        _session.Run(1);
        _session.Skip(TimeSpan.FromDays(1));
        MyHttpUtil.getServerTime();
        _session.Run(5);
        // The rows must hold the account's new offers in the same order, though the shop was never
        // closed.
        var shown = Registry.Hud.BodoShopWindow.uiBodoShopItemJsList.Select(row => row.shopItemObj);
        Assert.Equal(Registry.Account.BodoShop.curBodoShopList, shown);
    }

    [Fact]
    public void Five_days_with_purchases_lead_to_the_prize_at_the_end()
    {
        for (int day = 0; day < 5; day++)
        {
            Open(GoldTab);
            Buy("UI_ChargeItem[2]/charge_btn");
            _session.Tap("getRewardShowOkBtn");
            _session.Run(0.5f);
            Tap(FiveDaysTab);
            Tap($"join_charge_item_rarity_arr[{day}]");
            Assert.Equal(Noted.Yes, Registry.Account.PurchaseDaysTaken[day]);
            // No day is skipped after the fifth, so the window is still open for the final prize.
            if (day < 4)
                NextDay();
        }
        int before = _session.Player.Bag.Items.Count;
        Tap("join_charge_last_item");
        // A second claim of the prize, which must not add another item to the bag.
        Charges.last_item_Click();
        Assert.Equal(before + 1, _session.Player.Bag.Items.Count);
    }

    [Fact]
    public void The_rewards_of_passes_and_funds_can_only_be_taken_in_their_order()
    {
        Ways.HoldExactly(100_000, ItemKey.Coins);
        Open(PassesTab);
        Tap("time_pass_coin_buy_btn");
        int coins = Purse.Held(ItemKey.Coins);
        // The second step is tried first and refused, then the first is taken twice. The result is
        // one payment of 10,000 and an index of 1.
        Tap("UI_TimePass_Item[1]/reward_icon_1");
        Tap("UI_TimePass_Item[0]/reward_icon_1");
        Tap("UI_TimePass_Item[0]/reward_icon_1");
        // The second number is the fund's first reward minus its price, since the coins were
        // counted before the fund was bought.
        const int firstStep = 10_000,
            fundLessItsPrice = -6_000;
        Assert.Equal(
            (coins + firstStep, 1),
            (Purse.Held(ItemKey.Coins), Registry.Account.timePassWeekCoinHasGetIdx)
        );

        Tap(FundsTab);
        Tap("ji_jin_coin_buy_btn");
        Tap("UI_JiJinItem[0]/reward_icon_1");
        Tap("UI_JiJinItem[0]/reward_icon_1");
        // This reward belongs to the gold fund, which hasn't been bought, so its list stays at
        // "0_0".
        Tap("UI_JiJinItem[0]/reward_icon_2");
        Assert.Equal(coins + firstStep + fundLessItsPrice, Purse.Held(ItemKey.Coins));
        // Each tier has two rewards, and "1_0" means that only the first one is taken.
        Assert.Equal("1_0", string.Join('_', Registry.Account.jiJinCoinHasGetList[0]));
        Assert.Equal("0_0", string.Join('_', Registry.Account.jiJinGoldHasGetList[0]));
    }

    [Fact]
    public void The_dot_on_the_button_for_purchases_disappears_after_the_last_gift_and_returns_the_next_day()
    {
        Ways.HoldExactly(0, ItemKey.Coins);
        Open(CardsTab);
        Tap("free_get_btn");
        // One gift is taken, but the free one among the daily deals remains, so the dot has to
        // stay until that is gone too.
        Assert.True(Registry.Hud.chargeBtnNewIcon.Active);
        Tap(DealsTab);
        Tap("day_charge_free_buy_btn");
        Assert.False(Registry.Hud.chargeBtnNewIcon.Active);
        NextDay();
        Assert.True(Registry.Hud.chargeBtnNewIcon.Active);
    }

    [Fact]
    public void The_button_for_purchases_shows_a_countdown_while_purchases_bring_gifts()
    {
        _session.Dispose();
        _session = new(new SessionSetup { Account = Account.Mid, Day = FirstDayWithGifts });
        Open(GiftsTab);
        Assert.NotEqual("", Registry.Hud.btnChargeTxt.Text);
        var gift = _session.Player.PurchaseGifts.allGiftForChargeList[0];
        _session.Buy(yuan: 6, PurchaseKind.Gold);
        _session.Run(2);
        _session.Tap("getRewardShowOkBtn");
        _session.Run(0.5f);
        // Counted after the purchase and its reward, so the difference is the gift alone.
        int held = Purse.Held(gift.Content[0].Key);
        Tap("UI_Gift_For_Charge_Item[0]/getBtn");
        Assert.Equal((1, held + gift.Content[0].count), (gift.TimesTaken, Purse.Held(gift.Content[0].Key)));

        _session.Tap("getRewardShowOkBtn");
        _session.Run(0.5f);
        NextDay();
        // The offer has ended by the next day, and the countdown has to leave the button with it.
        Assert.Equal("", Registry.Hud.btnChargeTxt.Text);
    }

    [Fact]
    public void Unclaimed_gifts_of_a_purchase_come_by_letter_when_the_offer_ends()
    {
        _session.Dispose();
        _session = new(new SessionSetup { Account = Account.Mid, Day = FirstDayWithGifts });
        var offer = _session.Player.PurchaseGifts;
        // Marks one purchase as made without taking its gift, then lets the offer end after five
        // of the eight seconds.
        offer.allGiftForChargeList[0].PurchaseMade = 1;
        offer.endTime = Registry.ServerNow.AddSeconds(5);
        _session.Run(8);
        Assert.Contains(SaveUtil.loadAllMail()!, letter => letter.title == "充值加送漏领补发");
    }

    [Theory]
    [InlineData("stone_draw", "Stone_gacha_main")]
    [InlineData("weekend.monday", "giftbag_sun_mon")]
    public void A_player_who_lacks_gold_in_a_window_gets_it_there_and_goes_on(string layout, string window)
    {
        _session.Dispose();
        var way = Ways.Find(layout)!;
        // Keeps the setup that the window needs and replaces just the account.
        _session = new(way.Setup with { Account = Account.Mid });
        Ways.HoldExactly(0, ItemKey.Gold);
        way.Walk(_session);
        Registry.Hud.OfferCharge(Price);
        _session.Run(0.5f);
        Tap("twiceOkBtn");
        Buy("UI_ChargeItem[0]/charge_btn");
        Tap("getRewardShowOkBtn");
        // The 120 gold also shows that the price of 680 was not taken without the player's doing.
        Assert.Equal(2 * 60, Purse.Held(ItemKey.Gold)); // the first purchase brings twice the gold
        Tap("charge_close_btn");
        Assert.True(_session.IsShown(window));
        // The first window is still open below, so the fire button must stay hidden.
        Assert.False(Registry.Hud.FireKey.Active);
    }

    [Theory]
    [InlineData(true)]
    [InlineData(false)]
    public void A_player_who_has_gone_from_the_event_to_the_charge_window_and_back_can_close_all_windows(
        bool isEventFirst
    )
    {
        _session.Dispose();
        _session = new(new SessionSetup { Account = Account.Mid, Day = FirstDayWithGifts });
        Ways.HoldExactly(0, ItemKey.Gold);
        void LackGold()
        {
            Registry.Hud.OfferCharge(Price);
            _session.Run(0.5f);
            Tap("twiceOkBtn");
            Assert.True(_session.IsShown("uiChargeMain"));
        }
        if (isEventFirst)
        {
            Tap("btnDay7Btn");
            LackGold();
            Tap(GiftsTab);
        }
        else
            Open(GiftsTab);
        // The gift isn't earned yet, so its button leads to the page where gold is bought.
        Tap("UI_Gift_For_Charge_Item[0]/getBtn");
        if (!isEventFirst)
            LackGold();
        Buy("UI_ChargeItem[0]/charge_btn");
        Tap("getRewardShowOkBtn");
        Assert.Equal(2 * 60, Purse.Held(ItemKey.Gold));
        // Closes the windows one by one. Afterwards the fire button and the HUD must be back,
        // whichever order the windows were opened in.
        while (OpenWindows.curOpenWinList.Count > 0)
        {
            _session.Back();
            _session.Run(0.5f);
        }
        Assert.True(Registry.Hud.FireKey.Active);
        Assert.False(Registry.Hud.IsAsideForWindow);
    }

    [Fact]
    public void A_player_without_stamina_can_fetch_the_daily_gift_and_is_back_at_the_list_of_chapters()
    {
        Ways.Find("chapters.select")!.Walk(_session);
        Registry.Hud.openChoose(ChooseKind.StaminaShort, Stamina.ChapterCost);
        _session.Run(0.5f);
        // The second choice leads to the daily deals, where the free gift is.
        Tap("chooseBtn2");
        Tap("day_charge_free_buy_btn");
        Tap("charge_close_btn");
        Assert.True(_session.IsShown("uiChapterMain"));
        Assert.False(Registry.Hud.FireKey.Active);
    }

    [Fact]
    public void A_gift_opens_at_its_hour_once_a_day()
    {
        Open(FiveDaysTab);
        Tap("join_charge_free_get_btn_1");
        Assert.Equal("请稍作等待，13:00可领取", Registry.Hud.ToastText.Text);
        _session.Back();

        // The session starts less than an hour before 13:00, so one hour is enough to pass the
        // gift's opening time.
        _session.Skip(TimeSpan.FromHours(1));
        MyHttpUtil.getServerTime();
        _session.Run(3);
        Assert.True(Charges.tab_5_new_icon.Active);
        Open(FiveDaysTab);
        int coins = Purse.Held(ItemKey.Coins);
        Tap("join_charge_free_get_btn_1");
        // A second claim on the same day: the coins must rise by 1666 once, and the tab's mark
        // must go out.
        Charges.join_charge_free_get_btn_1_click();
        Assert.Equal((coins + FreeCoins, false), (Purse.Held(ItemKey.Coins), Charges.tab_5_new_icon.Active));
    }

    [Fact]
    public void The_tabs_of_funds_and_passes_appear_at_certain_levels()
    {
        const int funds = V_Charge_Sys_UI.FundsOpenAt,
            passes = V_Charge_Sys_UI.PassOpensAt;
        // Both limits are tested one level below and exactly at the level. Funds are tab 3 and
        // passes tab 7.
        foreach (
            var (level, tabs) in new[]
            {
                (funds - 1, "1 2 4 5"),
                (funds, "1 2 3 4 5"),
                (passes - 1, "1 2 3 4 5"),
                (passes, "1 2 3 4 5 7"),
            }
        )
        {
            // The level changes while the window is closed, so the tabs are chosen when it opens.
            _session.Player.curLevel = level;
            Open(GoldTab);
            Assert.Equal(
                tabs,
                string.Join(' ', Enumerable.Range(1, 7).Where(tab => Charges.tab_arr[tab - 1].Active))
            );
            _session.Back();
            _session.Run(0.5f);
        }
    }
}
