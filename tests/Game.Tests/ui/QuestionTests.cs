/*
 * Tests the windows that ask the player something: those opened by Confirm, answered with a yes,
 * and those opened by openChoose, with several answers. A test opens the question, often changes
 * something while it is open, then answers and compares what the player holds.
 * Registry.OpenConfirmation tells which confirmation is showing. The last test needs no session
 * and checks the faces of a die roll.
 */
using EmberWilds.Rehearsal;

namespace EmberWilds.Tests;

public sealed class QuestionTests
{
    private const string Hat = "hat_30_5";

    private static long Held(string key) => Registry.Player.Bag.getItemCount(key);

    /// <summary>
    /// Puts the offer of the third row into the second, so a question asked about the second row no
    /// longer fits what the row sells.
    /// </summary>
    private static void ShowOtherSeasonOffer()
    {
        var rows = Registry.Hud.SeasonPassWindow.uiPointChangeItemJsList;
        rows[1].init(rows[2].passChangeItemObj);
    }

    [Fact]
    public void The_first_two_offers_of_coins_are_free_and_the_third_costs_gold()
    {
        using var session = new Session(Account.Mid);
        var (gold, coins) = (Held(ItemKey.Gold), Held(ItemKey.Coins));
        for (int i = 0; i < 3; i++)
        {
            Registry.Hud.OfferCoins();
            session.Tap(Registry.Hud.ConfirmKey);
        }
        // Both sums are read after a restart, so they also have to be in the save.
        session.Restart();
        const int price = 10,
            gifts = 400 + 800,
            bought = 2500;
        // The three rounds bring 400 + 800 + 2500 = 3700 coins and cost 10 gold in total.
        Assert.Equal((gold - price, coins + gifts + bought), (Held(ItemKey.Gold), Held(ItemKey.Coins)));
    }

    /// <summary>The window in which the player is asked, what he taps there, and what happens before he says yes.</summary>
    public static TheoryData<string, string[], Action> ChangesBeforeYes =>
        new()
        {
            {
                "guild_shop",
                ["UI_Guild_ShopItem[0]/buyBtn"],
                () => Registry.GuildWindows.ShopWindow.shopCloseBtnClick(btn: null)
            },
            { "pass.exchange", ["UI_PointChangeItem[1]/buyBtn"], ShowOtherSeasonOffer },
            {
                "pass_levels",
                ["buy_level_ok_btn"],
                () => Registry.Account.SeasonLevel = new(Level: 3, Exp: 1)
            },
            { "skins.craftsman", ["skinBuyBtn"], () => Registry.ChosenShelterSkin!.buySkinSucc() },
            {
                "week_cards.pet_week_btn",
                ["buy_gold_pass_btn"],
                () => Registry.Hud.WeekCardWindow.openWeekBonusMain(V_Week_Bonus_UI.StoneWeek)
            },
            { "bag", [Hat, "itemInfoDelBtn"], () => Registry.ChosenCell!.useThisItem() },
            {
                "bag",
                [ItemKey.TalentReset, "itemInfoUseBtn"],
                () => Registry.Player.Bag.Spend(ItemKey.TalentReset, 1)
            },
        };

    /// <summary>
    /// The changes run after the question has opened. As they are Actions, which cannot be
    /// serialized, the rows are not listed at discovery.
    /// </summary>
    [Theory, MemberData(nameof(ChangesBeforeYes), DisableDiscoveryEnumeration = true)]
    public void A_yes_does_nothing_once_the_question_is_outdated(string window, string[] taps, Action change)
    {
        var way = Ways.Find(window)!;
        using var session = new Session(way.Setup with { Account = Account.Mid });
        // Plenty of gold and coins, so that a yes without effect cannot be put down to a lack of
        // money.
        Ways.HoldExactly(900_000, ItemKey.Gold, ItemKey.Coins);
        Ways.HoldExactly(1, ItemKey.TalentReset);
        // The row that throws the hat away needs it in the bag, where the loop below finds its
        // cell.
        session.Player.Bag.Items.Insert(0, new(Hat, count: 1));
        (Registry.Account.SeasonPoints, Registry.Account.SeasonLevel) = (9000, new(Level: 50, Exp: 0));
        way.Walk(session);
        // A name is first taken for the key of a thing in the bag, whose cell is tapped. If the
        // bag holds no such thing, it is the name of a widget: the hat's key leads to its cell,
        // itemInfoDelBtn to the button.
        foreach (string tap in taps)
            if (session.Player.Bag.getItem(tap) is { } item)
                session.Tap(item.Cell!);
            else
                session.Tap(tap);
        change();
        session.Run(1);
        // Taken after the change, because some changes use up things themselves. What differs
        // later can then only come from the yes.
        var before = Tallies.Lasting(session.Player);
        session.Tap("twiceOkBtn");
        Assert.Empty(before.Changes(Tallies.Lasting(session.Player)));
        Assert.False(session.IsShown("twiceOkBtn"));
    }

    [Fact]
    public void Too_little_gold_turns_the_question_into_an_offer_to_buy_gold()
    {
        using var session = new Session(Account.Camp);
        long gold = Held(ItemKey.Gold);
        const int oneTicket = 1;
        // Asks for one more gold than the player has: with 30 in the bag the price is 31.
        Registry.Hud.Confirm(ConfirmKind.OnePet, (int)gold + 1, oneTicket);
        session.Tap(Registry.Hud.ConfirmKey);
        // The yes takes no gold. The confirm window stays open, but its kind is now GoldShort.
        Assert.Equal(
            (ConfirmKind.GoldShort, true, gold),
            (Registry.OpenConfirmation, Registry.Hud.ConfirmWindow.Active, Held(ItemKey.Gold))
        );
    }

    [Fact]
    public void The_longer_a_piggy_bank_was_left_alone_the_more_it_pays()
    {
        using var session = new Session(Account.Mid);
        // Answers the piggy bank's question with yes and returns the coins gained. It waits for
        // openPiggyNeting to end, since the payment depends on the server's time.
        long Empty()
        {
            long before = Held(ItemKey.Coins);
            Registry.Hud.Confirm(ConfirmKind.PiggyBank);
            session.Tap(Registry.Hud.ConfirmKey);
            session.RunUntil(() => !Registry.Hud.openPiggyNeting);
            return Held(ItemKey.Coins) - before;
        }

        session.Server.LoseAnswers("game.getServerTime");
        // A lost answer pays nothing and does not use up the first payment, which still comes in
        // full below.
        Assert.Equal(0, Empty());
        session.Server.Resume();
        Assert.Equal(Comforts.FirstPiggyCoins, Empty());
        // No time has passed since the last payment, so there is nothing to pay.
        Assert.Equal(0, Empty());
        session.Skip(TimeSpan.FromMinutes(10));
        // Ten minutes are 600 seconds, divided by the seconds that one coin takes. If that were 7,
        // the whole-number division would give 85.
        Assert.Equal(10 * 60 / Consts.piggy_bag_grow_one_coin_time, Empty());
    }

    [Fact]
    public void Nothing_replaces_or_closes_the_message_that_the_login_has_expired()
    {
        using var session = new Session(Account.Camp);
        Registry.Hud.Confirm(ConfirmKind.PiggyBank);
        Registry.Hud.Confirm(ConfirmKind.LoginOver);
        session.Run(1);
        Assert.False(session.IsShown("skinBtn_pig")); // this button belongs to the question of the piggy bank
        // A tap near the corner, another question and CloseTop are tried in turn, and the message
        // has to outlast them with the clock still at 0.
        session.TapAt(new(20, 20));
        Registry.Hud.Confirm(ConfirmKind.Rest);
        Assert.False(OpenWindows.CloseTop());
        Assert.Equal((ConfirmKind.LoginOver, 0f), (Registry.OpenConfirmation, session.World.Clock.Scale));
    }

    [Fact]
    public void The_question_about_a_new_version_leads_to_its_page_and_keeps_the_game_paused()
    {
        using var session = new Session(Account.Camp);
        var opened = new List<string>();
        // Collects the addresses in a list, so the test opens no real browser.
        WebPage.Browser = opened.Add;
        Registry.UpdateAddress = "https://example.org/new";
        Registry.Hud.openChoose(ChooseKind.NewVersion);
        session.Tap(Registry.Hud.ThirdChoiceKey);
        Assert.Equal(["https://example.org/new"], opened);
        Assert.Equal((true, 0f), (Registry.Hud.ChoiceWindow.Active, session.World.Clock.Scale));
    }

    [Fact]
    public void A_question_of_an_unknown_kind_can_be_closed()
    {
        // Has to remain a number for which openChoose has no question.
        const int unknown = 14;
        using var session = new Session(Account.Camp);
        Registry.Hud.openChoose(unknown);
        Assert.True(Registry.Hud.ChoiceWindow.Active);
        session.Back();
        Assert.False(Registry.Hud.ChoiceWindow.Active || Registry.Hud.IsAsideForWindow);
    }

    [Fact]
    public void The_button_to_go_on_is_grey_until_the_player_has_the_stamina()
    {
        using var session = new Session(Account.Camp);
        Registry.Stamina = Stamina.ChapterCost - 1;
        Registry.Hud.openChoose(ChooseKind.GoToThirdChapter);
        Assert.True(Registry.Hud.SecondChoiceKey.Refuses);
        session.Tap(Registry.Hud.SecondChoiceKey);
        // The refused tap must neither close the window nor start the journey.
        Assert.True(Registry.Hud.ChoiceWindow.Active);

        Registry.Stamina = Stamina.ChapterCost;
        session.Run(1);
        Assert.False(Registry.Hud.SecondChoiceKey.Refuses);
        session.Tap(Registry.Hud.SecondChoiceKey);
        // The player had exactly the cost, so paying it once leaves 0.
        Assert.Equal((false, 0), (Registry.Hud.ChoiceWindow.Active, Registry.Stamina));
    }

    [Fact]
    public void The_die_never_repeats_a_face_and_ends_on_three_or_more()
    {
        const int faces = 5 + 3 + 3 + 3 + 3;
        // A fixed seed gives the same hundred rolls in each run, so a failure can be repeated.
        var chance = new Random(1);
        for (int roll = 0; roll < 100; roll++)
        {
            int[] shown = [.. DiceRoll.Faces(chance.Next).Select(step => step.Face)];
            Assert.Equal(faces, shown.Length);
            Assert.InRange(shown[^1], 3, 6);
            // Pairs each face with the one after it: 4, 2, 5 becomes (4, 2) and (2, 5). A pair of
            // equal faces would be a repeat.
            Assert.DoesNotContain(shown.Zip(shown.Skip(1)), pair => pair.First == pair.Second);
        }
    }
}
