/*
 * Drives windows with the keyboard and checks what Enter does: gifts are taken freely, while a
 * button that costs something is first chosen and then pressed. Most tests open a window by the
 * name of a way, note the player's belongings with Ledger, press keys with pauses between them,
 * and look at the losses or gains since then. Others check the same through red dots, lit buttons
 * or the current map. The last group covers the bar of buttons opened with Tab, and how arrows and
 * letters act there and in a fight.
 */
using EmberWilds.Rehearsal;
using Engine;

namespace EmberWilds.Tests;

/// <summary>Checks that a player who only presses Enter gets all gifts, and buys nothing.</summary>
public sealed class EnterTests
{
    /// <summary>
    /// Opens a session with the last account that the way lists and walks to its window. A given
    /// day replaces the one in the way's setup. The "with" makes a changed copy, so the setup found
    /// is left as it was, and the caller must dispose of the session.
    /// </summary>
    private static Session Open(string way, int? day = null)
    {
        var found = Ways.Find(way)!;
        var session = new Session(
            found.Setup with
            {
                Account = found.Accounts.Last(),
                Day = day ?? found.Setup.Day,
            }
        );
        found.Walk(session);
        return session;
    }

    [Theory]
    [InlineData("gear_rebuild.offer")]
    [InlineData("mech_preview")]
    [InlineData("pet_looks.chosen")]
    [InlineData("crafting.gear")]
    [InlineData("shop")]
    [InlineData("box_shop")]
    [InlineData("rescue_shop")]
    [InlineData("guild_recycling")]
    public void The_first_Enter_only_chooses_a_button_that_costs_something_and_the_second_presses_it(
        string way
    )
    {
        using var session = Open(way);
        var before = Ledger.Of(session.Player);
        session.Press(Key.Enter);
        session.Run(0.7f);
        // An empty list of losses after the first Enter and a filled one after the second prove
        // that the payment belongs to the second press.
        Assert.Empty(Ledger.Of(session.Player).Since(before).Losses);
        session.Press(Key.Enter);
        session.Run(0.7f);
        Assert.NotEmpty(Ledger.Of(session.Player).Since(before).Losses);
    }

    [Fact]
    public void The_first_Enter_in_a_shop_shows_the_offer_that_the_second_one_buys()
    {
        using var session = Open("bodo");
        session.Press(Key.Enter);
        session.Run(0.7f);
        // Keeps the offer chosen by the first Enter, so that the last check is about this very
        // offer and not about whichever is chosen later.
        var shown = Registry.ChosenBodoOffer!;
        Assert.False(shown.hasGet);
        session.Press(Key.Enter);
        session.Run(0.7f);
        Assert.True(shown.shopItemObj.IsSold);
    }

    [Theory]
    [InlineData("shop", Key.Right)]
    [InlineData("box_shop", Key.Down)]
    [InlineData("guild_recycling", Key.Right)]
    [InlineData("core_merge.empty", Key.Down)]
    public void Enter_spends_once_and_goes_on_with_something_else_only_after_an_arrow(string way, Key arrow)
    {
        using var session = Open(way);
        session.Run(0.7f);
        var atFirst = Ledger.Of(session.Player);
        Enter(times: 2);
        var afterDeed = Ledger.Of(session.Player);
        Assert.NotEmpty(afterDeed.Since(atFirst).Losses);
        // Three more presses without an arrow must cost nothing. The same ledger serves again
        // after the arrow, so a loss found then can have come from the last two presses alone.
        Enter(times: 3);
        Assert.Empty(Ledger.Of(session.Player).Since(afterDeed).Losses);
        session.Press(arrow);
        Enter(times: 2);
        Assert.NotEmpty(Ledger.Of(session.Player).Since(afterDeed).Losses);

        // Waits before each press and once more at the end, so that the last press has time to
        // take effect too. Two presses thus run 0.7 seconds three times.
        void Enter(int times)
        {
            for (int i = 0; i < times; i++)
            {
                session.Run(0.7f);
                session.Press(Key.Enter);
            }
            session.Run(0.7f);
        }
    }

    [Fact]
    public void A_chapter_of_the_guild_begins_only_with_the_second_Enter()
    {
        using var session = Open("guild_chapters.far");
        session.Press(Key.Enter);
        session.Run(0.7f);
        Assert.False(Registry.IsInGuildChapter);
        session.Press(Key.Enter);
        // Checked without a pause, so the press itself must already have begun the chapter.
        Assert.True(Registry.IsInGuildChapter);
    }

    [Theory]
    [InlineData("mine.normal", MapId.MineFloor)]
    [InlineData("forest.first", MapId.FirstForest)]
    [InlineData("survival.early", MapId.SurvivalBase + 2)]
    [InlineData("special_quests", MapId.FirstSpecialQuest + 4)]
    public void Enter_alone_leads_into_the_next_fight_of_a_mode(string way, int map)
    {
        using var session = Open(way);
        // Stops as soon as the wanted map is reached, so no further Enter goes into the fight.
        // Four presses are the most a mode may need.
        for (int i = 0; i < 4 && session.Player.getCurMapId() != map; i++)
        {
            session.Run(0.7f);
            session.Press(Key.Enter);
            session.Run(2);
        }
        Assert.Equal(map, session.Player.getCurMapId());
    }

    [Fact]
    public void Enter_goes_on_to_the_next_mission_after_a_group_has_left()
    {
        using var session = Open("dispatch");
        for (int i = 0; i < 4; i++)
        {
            session.Press(Key.Enter);
            session.Run(0.7f);
        }
        // Four presses must give exactly two running missions, which comes to two presses for each
        // group sent.
        Assert.Equal(
            2,
            session.Player.SurvivorMissions.Missions.Count(static mission =>
                mission.State == SurviorQuestObj.Running
            )
        );
    }

    [Fact]
    public void Enter_leads_from_a_full_talent_on_to_the_next_that_can_be_learnt()
    {
        using var session = new Session(Account.Camp);
        var full = TalentRules.Cell(session.Player.Talents, column: 1, row: 1)[0];
        // Raises the talent to its highest level while points are still free, so that being full
        // is the one thing that keeps Enter from raising it.
        full.curLevel = full.Record.max_level;
        session.Player.Talents.FreePoints = 3;
        Ways.Find("talents")!.Walk(session);
        // The full talent must be the chosen one at first, or the move to another would prove
        // nothing.
        Assert.Equal(full, Registry.ChosenTalent!.Talent);
        session.Press(Key.Enter);
        session.Run(0.5f);
        Assert.NotEqual(full, Registry.ChosenTalent!.Talent);
        session.Press(Key.Enter);
        // The second Enter asks for confirmation, so the check is on the open question and not on
        // a raised level.
        Assert.Equal(ConfirmKind.RaiseTalent, Registry.OpenConfirmation);
    }

    [Fact]
    public void The_arrow_keys_reach_each_button_of_a_row()
    {
        using var session = Open("guild_recycling");
        var before = Ledger.Of(session.Player);
        // One Enter is enough here, because the arrows have already chosen the button. In the
        // tests without arrows the first Enter does the choosing.
        foreach (var key in (Key[])[Key.Down, Key.Down, Key.Enter])
        {
            session.Press(key);
            session.Run(0.7f);
        }
        Assert.NotEmpty(Ledger.Of(session.Player).Since(before).Losses);
    }

    [Theory]
    [InlineData("trip_shop", Key.Right, Key.Right)]
    [InlineData("crafting.gear", Key.Right, Key.Left)]
    public void Enter_selects_a_card_then_chooses_its_main_button_and_then_presses_it(
        string way,
        params Key[] toCard
    )
    {
        using var session = Open(way);
        session.Run(0.7f);
        var before = Ledger.Of(session.Player);
        // After the arrows, the first Enter selects the card and the second chooses its main
        // button, both without cost. The third, pressed below, pays.
        Press([.. toCard, Key.Enter, Key.Enter]);
        Assert.Empty(Ledger.Of(session.Player).Since(before).Losses);
        Press(Key.Enter);
        Assert.NotEmpty(Ledger.Of(session.Player).Since(before).Losses);

        void Press(params Key[] keys)
        {
            foreach (var key in keys)
            {
                session.Press(key);
                session.Run(0.7f);
            }
        }
    }

    [Theory]
    [InlineData("blessing")]
    [InlineData("guild_shop")]
    [InlineData("guild_signin")]
    [InlineData("pass_levels")]
    [InlineData("pet_draw.ten")]
    [InlineData("skins.craftsman")]
    [InlineData("week_cards.rock_week_btn")]
    public void Enter_spends_no_gold(string way)
    {
        using var session = Open(way);
        int gold = Purse.Held(Currency.Gold);
        for (int i = 0; i < 6; i++)
        {
            session.Press(Key.Enter);
            session.Run(0.7f);
        }
        // Gold may grow, since a gift can contain some, but it must not end lower than it began.
        Assert.True(Purse.Held(Currency.Gold) >= gold);
    }

    [Fact]
    public void After_a_purchase_with_gold_Enter_buys_nothing_more_until_an_arrow_is_pressed()
    {
        using var session = Open("vein_buffs");
        session.Run(0.7f);
        // Notes the gold after each of the six keys, in order. Entries 0 and 1 follow the arrows
        // and entry 2 the first Enter, so gold[2] below gold[1] is the purchase. The last entry
        // equal to gold[2] means that three more presses bought nothing.
        int[] gold =
        [
            .. new[] { Key.Right, Key.Right, Key.Enter, Key.Enter, Key.Enter, Key.Enter }.Select(key =>
            {
                session.Press(key);
                session.Run(1.2f);
                return Purse.Held(Currency.Gold);
            }),
        ];
        Assert.True(gold[2] < gold[1]);
        Assert.Equal(gold[2], gold[^1]);
    }

    [Fact]
    public void Enter_takes_the_first_pack_of_Monday_and_buys_no_other()
    {
        using var session = Open("weekend.monday");
        int coins = Purse.Held(Currency.Coins);
        for (int i = 0; i < 4; i++)
        {
            session.Press(Key.Enter);
            session.Run(2);
        }
        Assert.True(Purse.Held(Currency.Coins) > coins);
    }

    [Theory]
    [InlineData("first_days.late", "day_item_alert_point_arr")]
    [InlineData("pass.paid", "UI_PassReward[0]/elite_reward_1_tip")]
    [InlineData("pass.paid", "UI_PassReward[6]/elite_reward_2_tip")]
    [InlineData("relief", "can_item_point")]
    [InlineData("relief", "btn_sign_up_point")]
    public void No_red_dot_is_left_after_Enter_was_held_down(string way, string dot)
    {
        using var session = Open(way);
        // The dot must be there at first, or its absence at the end would say nothing.
        Assert.True(session.IsShown(dot));
        session.Press(Key.Enter, seconds: 6);
        Assert.False(session.IsShown(dot));
        // The toast tells that a reward can be taken once its goal is reached. Finding it would
        // mean that the held key had pressed a reward not yet earned.
        Assert.NotEqual("达成后可领取", Registry.Hud.ToastText.Text);
    }

    [Theory]
    [InlineData("charge.week")]
    [InlineData("core_draw.free")]
    [InlineData("guild_salary.waiting")]
    [InlineData("holiday.gifts")]
    [InlineData("new_year.login")]
    [InlineData("npc_quests.reached")]
    [InlineData("pet_draw.free")]
    [InlineData("seven_days.gifts")]
    [InlineData("skins.science")]
    [InlineData("stone_draw.free")]
    [InlineData("themed_day.login")]
    [InlineData("vending.gifts")]
    public void Holding_Enter_takes_all_gifts(string way)
    {
        using var session = Open(way);
        // Makes sure that there is something to take, so that the empty list after the hold is a
        // real result.
        Assert.NotEmpty(Gifts());
        session.Press(Key.Enter, seconds: 6);
        Assert.Empty(Gifts());

        // Lists the paths of the buttons that call for Enter, are lit and have nothing lying over
        // them. It searches the interface anew at each call, so windows opened by the held key are
        // included.
        string[] Gifts() =>
            [
                .. session
                    .World.Interface.Root.AllBelow<Button>()
                    .Where(key =>
                        key is { CallsForEnter: true, IsLit: true } && Reach.Obstacle(key.Object) == null
                    )
                    .Select(key => key.Object.Path),
            ];
    }

    [Theory]
    [InlineData("core_draw.free")]
    [InlineData("skins.craftsman")]
    public void Who_goes_on_pressing_Enter_after_a_gift_spends_nothing(string way)
    {
        using var session = Open(way);
        var before = Ledger.Of(session.Player);
        for (int i = 0; i < 8; i++)
        {
            session.Press(Key.Enter);
            session.Run(0.8f);
        }
        var change = Ledger.Of(session.Player).Since(before);
        // The gain proves that the gift was really taken, so the missing losses are not due to
        // presses without effect.
        Assert.NotEmpty(change.Gains);
        Assert.Empty(change.Losses);
    }

    [Fact]
    public void A_held_Enter_takes_the_rewards_of_all_achievements_after_a_hand_has_shown_the_first()
    {
        using var session = Open("achievements.reached");
        // Takes the place of a hand that opens the first achievement. The key is then held for a
        // whole minute, so that one hold can work through all the rewards.
        Registry.RewardWindows.ShowFirstAchievement();
        session.Run(0.5f);
        Assert.True(Registry.Player.Achievements.HasReward);
        session.Press(Key.Enter, seconds: 60);
        Assert.False(Registry.Player.Achievements.HasReward);
    }

    [Fact]
    public void In_the_guilds_hall_Enter_opens_the_window_of_the_salary()
    {
        using var session = Open("guild_salary.waiting");
        // The way ends inside the salary window, so one step back leads into the hall. The check
        // that the panel is hidden makes its later appearance the work of Enter.
        session.Back();
        session.Run(0.5f);
        Assert.False(session.IsShown("guildSalaryPanel"));
        session.Press(Key.Enter);
        session.Run(0.5f);
        Assert.True(session.IsShown("guildSalaryPanel"));
    }

    [Fact]
    public void Holding_Enter_in_the_pets_window_also_takes_the_gifts_of_the_week()
    {
        const string Dot = "pet_week_btn_alert_point";
        using var session = Open("pets", day: 8);
        Assert.True(session.IsShown(Dot));
        // Holds the key and steps back twice before looking at the dot, so the gifts of the week
        // need not all be taken in the first round.
        for (int i = 0; i < 2; i++)
        {
            session.Press(Key.Enter, seconds: 8);
            session.Back();
            session.Run(1);
        }
        Assert.False(session.IsShown(Dot));
    }

    [Fact]
    public void A_player_who_goes_on_pressing_Enter_after_his_gifts_pays_nothing_until_he_uses_an_arrow()
    {
        using var session = new Session(Account.Mid);
        // Gives food in plenty, so that feeding a pet is possible. Without it, the absence of
        // losses could merely mean that the player had nothing to spend.
        session.Player.Bag.Gain(
            new CollectObj(ItemKey.PetFood, 100),
            PlayerItemListObj.NotInServerLog,
            goesToFrontOfBag: true
        );
        Ways.Find("pets")!.Walk(session);
        session.Press(Key.Enter, seconds: 8);
        session.Back();
        session.Run(1);
        var before = Ledger.Of(session.Player);
        Tap(Key.Enter, Key.Enter, Key.Enter);
        Assert.Empty(Ledger.Of(session.Player).Since(before).Losses);
        // The arrow allows spending again: the first Enter after it chooses and the second pays.
        // The ledger is the one from before the three idle presses, which were just shown to cost
        // nothing.
        Tap(Key.Right, Key.Enter, Key.Enter);
        Assert.NotEmpty(Ledger.Of(session.Player).Since(before).Losses);

        void Tap(params Key[] keys)
        {
            foreach (var key in keys)
            {
                session.Press(key);
                session.Run(1);
            }
        }
    }

    [Fact]
    public void A_held_Enter_finds_the_rewards_on_all_lists_of_all_days()
    {
        using var session = new Session(new SessionSetup { Account = Account.Mid, Day = 5 });
        var week = Registry.Player.NewServerEvent;
        // Counts five deeds for each kind of quest once, which makes quests of several days ready
        // together.
        foreach (int kind in week.allDay7QuestList.Select(quest => quest.Record.type).Distinct())
            week.CountDeed(kind, count: 5);
        session.Run(3);
        session.Tap("btnDay7Btn");
        session.Run(1);
        // Rewards must wait on at least four different days, or the hold would not have to move
        // from one day to another.
        Assert.True(Ready().DistinctBy(quest => quest.Record.day).Count() > 3);
        session.Press(Key.Enter, seconds: 60);
        Assert.Empty(Ready());
        Assert.False(week.HasScoreReward());

        Day7QuestObj[] Ready() => [.. week.allDay7QuestList.Where(quest => quest.canGetReward())];
    }

    [Fact]
    public void Taking_an_evenings_gifts_with_Enter_costs_nothing()
    {
        const int Windows = 12;
        using var session = new Session(new SessionSetup { Account = Account.Mid, Day = 8 });
        var before = Ledger.Of(session.Player);
        session.Press(Key.Tab);
        for (int i = 0; i < Windows; i++)
        {
            session.Run(0.7f);
            session.Press(Key.Enter);
            // The window's number goes into the message, so a failure tells which of the twelve
            // rounds opened nothing.
            Assert.True(Registry.Hud.IsAsideForWindow, $"window {i}");
            session.Run(0.7f);
            for (int presses = 0; presses < 3; presses++)
                session.Press(Key.Enter, seconds: 3);
            // The condition itself presses Escape each time it is asked, so as many windows are
            // closed as lie over one another. The next round needs the bar free again.
            session.RunUntil(() =>
            {
                session.Press(Key.Escape);
                session.Run(0.5f);
                return !Registry.Hud.IsAsideForWindow;
            });
        }
        var gains = Ledger.Of(session.Player).Since(before);
        Assert.Empty(gains.Losses);
        // The floor for the gains rules out a run in which the presses took next to nothing and so
        // cost nothing either.
        Assert.True(gains.Gained > 10_000);
    }

    [Fact]
    public void The_gifts_of_an_evening_take_no_more_than_45_presses()
    {
        using var session = new Session(new SessionSetup { Account = Account.Mid });
        int presses = 0;
        Press(Key.Tab);
        // The second condition forces the first round, when Tab alone has been pressed. After that
        // the loop goes on just as long as a button in the bar calls for Enter.
        while (Registry.Hud.KeyBar.AllBelow<Button>().Any(static key => key.CallsForEnter) || presses == 1)
        {
            Press(Key.Enter, seconds: 5);
            // Presses Escape at least once and repeats it until no window is left, so nested
            // windows cost extra presses.
            do Press(Key.Escape);
            while (Registry.Hud.IsAsideForWindow);
        }
        // A round with one Escape costs two presses, so after the Tab 22 such rounds reach 45. The
        // lower bound makes sure that a fair number of gifts was there to take.
        Assert.InRange(presses, 20, 45);

        void Press(Key key, float seconds = 0.1f)
        {
            presses++;
            session.Press(key, seconds);
            session.Run(0.8f);
        }
    }

    /// <summary>The line with the player's rank and the follower's face lie to the left of the bar, and his weapons below it.</summary>
    [Theory]
    [InlineData(false, Key.Enter)]
    [InlineData(false, Key.Left, Key.Enter)]
    [InlineData(true, Key.Left, Key.Left, Key.Enter)]
    [InlineData(false, Key.Left, Key.Down, Key.Down, Key.Left, Key.Enter)]
    public void Enter_and_the_first_arrow_stay_in_the_bar_of_buttons(bool leadsToRanks, params Key[] keys)
    {
        using var session = new Session(Account.Mid);
        session.Press(Key.Tab);
        // The rows show where the bar ends: one Left stays in it, while two lead to the line with
        // the rank. Each row must open some window, but the rank's window is expected in the third
        // row alone.
        foreach (var key in keys)
        {
            session.Run(0.7f);
            session.Press(key);
        }
        session.Run(0.7f);
        Assert.True(Registry.Hud.IsAsideForWindow);
        Assert.Equal(leadsToRanks, session.IsShown("player_step_grid"));
    }

    [Fact]
    public void Arrows_choose_a_button_and_letters_move_the_hero_while_the_bar_of_buttons_is_open()
    {
        using var session = new Session(new SessionSetup { Account = Account.Mid });
        session.Press(Key.Tab);
        foreach (var key in (Key[])[Key.Right, Key.Right, Key.Enter])
        {
            session.Run(0.3f);
            session.Press(key);
        }
        Assert.True(Registry.Hud.IsAsideForWindow);
        session.Back();
        // The bar must be open again before the letter is pressed, or finding it closed afterwards
        // would prove nothing.
        session.RunUntil(() => Registry.Hud.KeyBar.Active);
        var stood = Registry.Hero.getFootPos();
        session.Press(Key.A, seconds: 0.5f);
        Assert.False(Registry.Hud.KeyBar.Active);
        Assert.NotEqual(stood, Registry.Hero.getFootPos());
    }

    [Fact]
    public void Enter_goes_on_with_a_talk_after_an_arrow_has_led_out_of_the_bar_of_buttons()
    {
        using var session = new Session(Account.Mid);
        // The second Left leads out of the bar, and Tab is then pressed again. This leaves the
        // keyboard in the state from which Enter must still carry the talk on.
        foreach (var key in (Key[])[Key.Tab, Key.Left, Key.Left, Key.Tab])
        {
            session.Press(key);
            session.Run(0.7f);
        }
        Registry.Hud.playStory(StoryId.PostCowboy, hidesHud: false);
        // Twenty presses are the limit within which the story must come to its end.
        for (int i = 0; i < 20; i++)
        {
            session.Run(Session.GlanceSeconds);
            session.Press(Key.Enter);
        }
        Assert.False(Registry.Hud.isPlayingStory);
    }

    [Fact]
    public void In_a_fight_the_arrows_move_the_hero_even_if_the_bar_of_buttons_is_open()
    {
        using var session = new Session(Account.Mid);
        // Brings an opponent into play, which makes this a fight. Here Left has to close the bar
        // and move the hero, whereas in peace the arrows choose among the buttons.
        new Arena(session).Release("peopleA");
        session.Run(1);
        session.Press(Key.Tab);
        session.Run(0.3f);
        var stood = Registry.Hero.getFootPos();
        session.Press(Key.Left, seconds: 0.5f);
        Assert.False(Registry.Hud.KeyBar.Active);
        // A smaller X means a step to the left, so the check covers the direction as well as the
        // movement.
        Assert.True(Registry.Hero.getFootPos().X < stood.X);
    }
}
