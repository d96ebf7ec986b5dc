/*
 * Opens game windows in rehearsal sessions and checks that a button which refuses a tap looks grey
 * and that the reason is shown on it or near it. Most tests call In, which builds a session from a
 * named way and walks it to the window; they then read button state, captions or the visible
 * labels gathered by Texts. Game state is changed through the static Registry, so a session must
 * exist before a test touches it. Where a test changes state behind an open window, it runs the
 * session on, or calls the window's own refresh, before it reads the result.
 */
using EmberWilds.Rehearsal;
using Engine;

namespace EmberWilds.Tests;

public sealed class HonestKeyTests
{
    [Theory]
    [InlineData("gift_code", "uiPauseCodeOkBtn", "uiPauseCodeInput")]
    [InlineData("guild_founding", "btn_create_create_guild", "input_create_guild_name")]
    [InlineData("friends.search", "searchBtn", "idInput")]
    [InlineData("renaming", "renameOkBtn", "renameInput")]
    public void A_button_beside_a_text_field_is_off_until_something_is_typed(
        string window,
        string name,
        string field
    )
    {
        using var session = In(window);
        var (key, input) = (session.Find(name).Get<Button>(), session.Find(field).Get<InputField>());
        // A lone space has to count as nothing typed, so the button must still refuse after the
        // window has had half a second to react.
        input.Value = " ";
        session.Run(0.5f);
        Assert.True(key.Refuses);
        session.Type(input, "7777");
        session.Run(0.5f);
        Assert.False(key.Refuses);
    }

    [Theory]
    [InlineData("kit_level_up.empty", "kit_level_up_one_key_btn", "没有可放的材料")]
    [InlineData("wing_level_up.empty", "wing_level_up_one_key_btn", "没有可放的材料")]
    [InlineData("pet_merge.empty", "Pet_level_up_one_key_btn", "没有可放的宠物")]
    [InlineData("core_merge.empty", "Core_level_up_one_key_btn", "没有可放的核心")]
    public void A_button_that_fills_slots_says_when_they_are_full_and_when_nothing_fits(
        string window,
        string name,
        string reason
    )
    {
        using var session = In(window);
        var key = session.Find(name).Get<Button>();
        // The tuple pairs refusal with caption, so a failure shows both at once. Before the tap
        // the button must be on and offer to fill the slots.
        Assert.Equal((false, "一键放入"), (key.Refuses, key.Text));
        session.Tap(name);
        session.Run(0.5f);
        Assert.Equal((true, "已放好"), (key.Refuses, key.Text));
        // Whatever stays in the bag is locked, and all but the item on the card is removed, so
        // nothing is left that could go into a slot. The button was already off because the slots
        // were full; only its caption should change, from full to nothing fitting.
        session.Player.Bag.Items.ForEach(item => item.IsLocked = true);
        session.Player.Bag.Items.RemoveAll(item => item != Registry.ItemOnCard);
        SaveUtil.SavePlayerItemList();
        session.Run(0.5f);
        Assert.Equal((true, reason), (key.Refuses, key.Text));
    }

    [Theory]
    [InlineData("pass_levels", "buy_level_del_btn", "buy_level_add_btn")]
    [InlineData("use_several", "useMoreAddBtn", "useMoreDelBtn")]
    public void A_plus_or_minus_button_is_off_at_the_end_of_its_range(
        string window,
        string atEnd,
        string other
    )
    {
        using var session = In(window);
        var (key, back) = (session.Find(atEnd).Get<Button>(), session.Find(other).Get<Button>());
        // The window opens with its value at one end of the range, so just the button pointing
        // further that way is off. One tap on the other must turn it on while leaving the tapped
        // one on, which needs a range at least two steps long.
        Assert.Equal((true, false), (key.Refuses, back.Refuses));
        session.Tap(other);
        session.Run(0.5f);
        Assert.Equal((false, false), (key.Refuses, back.Refuses));
    }

    [Fact]
    public void A_mech_part_at_its_cap_takes_no_material_before_its_breakthrough()
    {
        using var session = In("mech_level_up.capped");
        session.Tap("ji_jia_level_up_one_key_btn");
        // The tap must leave each material slot null, and the caption must ask for the
        // breakthrough first.
        Assert.All(Registry.Hud.MechPartWindows.ji_jia_level_up_m_list, Assert.Null);
        Assert.Equal("先突破，再升级", session.Find("ji_jia_level_up_one_key_btn").Get<Button>().Text);
    }

    [Theory]
    [InlineData("mech_level_up", "capped", "ji_jia_level_up", "先突破，再升级")]
    [InlineData("kit_level_up", "top", "kit_level_up", "已满级")]
    [InlineData("tool_level_up", "top", "bodyTool_level_up", "已满级")]
    public void Slots_ask_for_material_only_while_it_is_of_use(
        string window,
        string page,
        string prefix,
        string reason
    )
    {
        // The same window is opened on two pages. For kit_level_up the ways are kit_level_up.empty
        // and kit_level_up.top, and the prefix yields the objects kit_level_up_one_key_btn and
        // kit_level_up_add_arr. Arrows must show just where the button is on.
        Assert.Equal((true, false, "一键放入"), Look("empty"));
        Assert.Equal((false, true, reason), Look(page));

        (bool AreAsking, bool IsOff, string Caption) Look(string shownPage)
        {
            // The session is disposed when Look returns, after the tuple has been read, so the two
            // pages never have sessions open at the same time.
            using var session = In($"{window}.{shownPage}");
            var key = session.Find(prefix + "_one_key_btn").Get<Button>();
            return (session.IsShown(prefix + "_add_arr"), key.Refuses, key.Text);
        }
    }

    [Fact]
    public void An_advert_button_says_what_the_advert_brings()
    {
        using var session = In("shelter_card.building");
        var (key, text) = (
            session.Find("baseCityInfoAdBtn").Get<Button>(),
            session.Find("baseCityInfoAdTxt").Get<Label>()
        );
        Assert.Equal((false, "立即完成"), (key.Refuses, text.Text));
        // Moving the end of the building work nine hours later means the advert no longer finishes
        // it, so the label must switch from finishing at once to speeding up by nine hours.
        Registry.ShelterWindows.curBaseCityLevelUpOverTime += TimeSpan.FromHours(9);
        session.Run(1.5f);
        Assert.Equal((false, "加速9小时"), (key.Refuses, text.Text));
        // With no adverts left the button must go off although the building work is still
        // unfinished.
        Registry.Account.ShelterAdvertsLeft = 0;
        session.Run(1.5f);
        Assert.Equal((true, "今天用完了"), (key.Refuses, text.Text));
    }

    [Fact]
    public void A_reward_glows_fully_only_if_the_player_has_bought_its_card()
    {
        using var session = In("week_cards.stone_week_btn");
        var day = session.Find("UI_WeekBonusReward[0]").Get<UI_WeekBonusReward>();
        var glow = day.reward_light_2.Get<Widget>();
        // The glow before the purchase is kept as a baseline, so the test asks for a brighter glow
        // and not for a particular alpha.
        float unbought = glow.Alpha;
        Assert.False(day.alert_point_2.Active);
        // The way taken must have set curOneWeekBonus, or this line throws. Setting the card
        // changes data alone; updateInfo is then called directly to redraw the day.
        Registry.Account.WeekCards.curOneWeekBonus!.AdvancedCard = Noted.Yes;
        day.updateInfo();
        Assert.True(day.alert_point_2.Active && glow.Alpha > unbought);
    }

    [Theory]
    [InlineData("stages", "UI_ActivityUpdateItem[0]/enter_battle_btn", "今日次数已用完")]
    [InlineData("hunting", "btn_goto_hunting", "今日剩余次数: 0")]
    [InlineData("guild_chapters", "fightBtn", "今日剩余0次")]
    [InlineData("guild_chapters", "rushBtn", "今日剩余0次")]
    [InlineData("guild_vein", "guild_mineFight_challenge_btn", "今日剩余0次")]
    [InlineData("guild_boss", "btn_operate_battle_enter", "今日剩余挑战次数:0")]
    [InlineData("guild_shop", "V_Guild_Shop_UI/uiRefreshBtn", "次数: 0")]
    [InlineData("bodo", "V_Bodo_Shop_UI/uiRefreshBtn", "次数: 0")]
    [InlineData("mine", "kuangDongSheet/sweep", "探索次数剩余: 0")]
    [InlineData("estimate", "rushViewOverGetBtn", "探索次数剩余: 0")]
    [InlineData("core_battle", "core_battle_AD_btn", "今天加满了")]
    [InlineData("chapters", "chapterAdBtn", "今天加满了")]
    [InlineData("pet_draw", "draw_one_btn", "今天已抽满500次")]
    [InlineData("core_draw", "Core_gacha_ten_btn", "今天已抽满500次")]
    public void A_button_is_off_and_says_so_when_the_tries_of_the_day_are_used_up(
        string window,
        string key,
        string reason
    )
    {
        // Each window name gets the suffix .used_up, so every row needs a way of that name, such
        // as stages.used_up. The reason may stand in any visible label and may be part of a longer
        // text, so it need not be the caption of the button.
        using var session = In($"{window}.used_up");
        Assert.True(session.Find(key).Get<Button>().Refuses);
        Assert.Contains(Texts(session), text => text.Contains(reason));
    }

    [Theory]
    [InlineData("speed_ups.shelter", "UI_TimerItem[0]/useOneBtn", true, "使用")]
    [InlineData("speed_ups.free", "UI_TimerItem[0]/useOneBtn", false, "无需使用")]
    [InlineData("guild_chapters", "fightBtn", true, "进入战斗")]
    [InlineData("guild_chapters.used_up", "fightBtn", false, "明天再来")]
    [InlineData("power_rank.quests_waiting", "UI_PowerQuestItem[1]/claimBtn", false, "未开启")]
    public void The_caption_of_a_grey_button_in_a_list_says_why_it_is_grey(
        string window,
        string name,
        bool isLit,
        string caption
    )
    {
        using var session = In(window);
        var key = session.Find(name).Get<Button>();
        // Here the caption of the button itself must match exactly. The two guild_chapters rows
        // check one button in both states: lit with an invitation to fight, and grey with the
        // advice to come back tomorrow.
        Assert.Equal((isLit, caption), (key.IsLit, key.Text));
    }

    [Theory]
    [InlineData("charge.passes", "passCoinDot")]
    [InlineData("charge.funds", "fundCoinDot")]
    public void The_button_that_buys_a_pass_or_a_fund_has_a_dot_while_the_player_can_pay(
        string window,
        string dot
    )
    {
        // The way is copied with a different account, so the walk is the usual one but starts with
        // a player who can pay.
        using var session = In(Ways.Find(window)! with { Account = Account.Late });
        Assert.True(session.IsShown(dot));
        // The price equals all the coins held, so paying it leaves none. The dot is then renewed
        // by a direct call, without running the session.
        new Price(Purse.Held(Currency.Coins), Currency.Coins).Pay(purpose: "");
        Registry.Hud.PurchaseWindow.RenewOffersAndDots();
        Assert.False(session.IsShown(dot));
    }

    [Theory]
    [InlineData(0, true)]
    [InlineData(1, false)]
    public void The_yes_button_of_a_question_is_off_when_no_try_is_left(int sleeps, bool isOff)
    {
        using var session = new Session(Account.Mid);
        // The count is set before the question is asked, so the yes button is judged on it when
        // the dialog opens. Zero must turn it off and one is enough to keep it on.
        Registry.Account.SleepsLeft = sleeps;
        Registry.Hud.Confirm(ConfirmKind.Rest);
        Assert.Equal(isOff, Registry.Hud.ConfirmKey.Refuses);
    }

    [Theory]
    [InlineData("limit.free", "ji_xian_go_btn", "变身机甲状态无法进入")]
    [InlineData("archery.master", "speed_battle_go_btn", "变身机甲状态无法进入")]
    [InlineData("guild_chapters.far", "fightBtn", "只能从避难所或营地前往")]
    [InlineData("guild_vein", "guild_mineFight_challenge_btn", "只能从避难所或营地前往")]
    [InlineData("guild_boss", "btn_operate_battle_enter", "只能从避难所或营地前往")]
    [InlineData("guild_hall", "btn_hall_mineFight", "26级开启")]
    [InlineData("supply.food", "UI_SupplyItem[0]/supply_5_Btn", "避难所已满级")]
    [InlineData("parts_machine", "m12_build_get_btn", "今日已领取")]
    [InlineData("guild_skills", "skill_up_btn", "消耗贡献点:[FF6A62]")]
    public void A_button_is_off_and_says_so_only_while_something_stands_in_its_way(
        string window,
        string key,
        string reason
    )
    {
        var way = Ways.Find(window)!;
        // The unhindered way must give a lit button and no reason. This proves that the reason is
        // not simply a text that the window always shows.
        Assert.Equal((true, false), Look(way));
        Assert.Equal(
            (false, true),
            Look(way with { Steps = [.. way.Steps[..^1], Hinder(reason), way.Steps[^1]] })
        );

        (bool IsLit, bool TellsReason) Look(Way way)
        {
            using var session = In(way);
            return (
                session.Find(key).Get<Button>().IsLit,
                Texts(session).Exists(text => text.Contains(reason))
            );
        }
    }

    /// <summary>
    /// Turns a reason text into a step that brings about the matching state; the change happens
    /// when the step runs, not when it is built. A reason without a case changes nothing, so the
    /// hindered look would equal the first and the test would fail. New rows with a new reason need
    /// a case here.
    /// </summary>
    private static Step Hinder(string reason) =>
        Step.Call(() =>
        {
            switch (reason)
            {
                case "变身机甲状态无法进入":
                    Registry.Hero.EnterMech();
                    break;
                case "只能从避难所或营地前往":
                    Registry.IsVisiting = true;
                    break;
                case "26级开启":
                    // One level below the 26 named in the reason, the highest level that must
                    // still be refused.
                    Registry.Player.curLevel = 25;
                    break;
                case "避难所已满级":
                    Registry.Account.ShelterLevel = ShelterUpgrade.TopLevel;
                    break;
                case "今日已领取":
                    // The waiting day is set to the day after the player's current one, so today's
                    // share counts as taken.
                    Registry.Account.ElectronicsWaitFromDay = Registry.PlayerDay + 1;
                    break;
                case "消耗贡献点:[FF6A62]":
                    // Adding the negative of all spendable points brings them to zero. The reason
                    // looked for is the cost label with its colour tag, which must appear only
                    // when the cost cannot be met.
                    GuildData.addContribution(-GuildData.PointsToSpend());
                    break;
            }
        });

    [Fact]
    public void A_second_research_can_begin_only_after_the_first()
    {
        using var session = In("science.ready");
        var key = session.Find("science_up_btn").Get<Button>();
        Assert.True(key.IsLit);
        session.Tap("science_up_btn");
        // Waits for the game to report running research, since the busy state checked below
        // depends on it.
        session.RunUntil(() => Registry.ShelterWindows.IsResearchRunning);
        session.Player.Research.Columns["col1"][0].curLevel = 0;
        session.Tap("UI_ScienceItem[1]");
        // Another item has been selected by now, so the refusal comes from the busy bench and not
        // from the item already being researched.
        Assert.Equal((true, "研发台正忙"), (key.Refuses, session.Find("science_busy").Get<Label>().Text));
    }

    [Theory]
    [InlineData(1, false)]
    [InlineData(3, true)]
    public void The_gifts_of_the_guilds_chapters_are_offered_in_their_order(int chapter, bool isOff)
    {
        using var session = In("guild_chapters.far");
        // The chapter must be chosen before the milestones open. Chapter 1 has none before it and
        // can be claimed, while chapter 3 is held back by earlier gifts.
        Registry.ShownGuildReward = chapter;
        Registry.Hud.OpenMilestones(MilestoneKind.GuildChapter);
        Assert.Equal(isOff, session.Find("normalRewardClaimBtn").Get<Button>().Refuses);
        // This compares whole label texts, unlike the substring searches in other tests, so the
        // note must stand alone in its label.
        Assert.Equal(isOff, Texts(session).Contains("请先领取前面章节的奖励"));
    }

    [Theory]
    [InlineData(ConfirmKind.RestartChapter, "体力不足10点")]
    [InlineData(ConfirmKind.ToRainbow, "19级开启")]
    public void The_yes_button_for_a_journey_is_off_for_a_player_who_may_not_set_out(int kind, string reason)
    {
        using var session = new Session(Account.Mid);
        Assert.Equal((true, false), Ask());
        (Registry.Stamina, session.Player.curLevel) = (9, 18);
        // Stamina 9 and level 18 are each one short of the 10 and 19 in the reasons. Both are
        // lowered for both rows, and each row looks for its own reason only.
        Assert.Equal((false, true), Ask());

        (bool IsLit, bool TellsReason) Ask()
        {
            // The question is asked anew on each call, so the button and its text are read after
            // the dialog was set up with the current state.
            Registry.Hud.Confirm(kind);
            return (Registry.Hud.ConfirmKey.IsLit, Registry.Hud.twiceOkTxt.Text.Contains(reason));
        }
    }

    [Theory]
    [InlineData("crafting.gear", "makeLack")]
    [InlineData("craftsman.box", "npcMakerLack")]
    public void The_materials_that_a_recipe_lacks_are_named_beside_its_grey_button(string window, string note)
    {
        using var session = In(window);
        // The note must name a material with its amount and then the number of kinds, as in
        // 还缺木头x3等2种材料. One digit is allowed for the kinds, so ten or more would not match.
        Assert.Matches("^还缺.+x[0-9]+等[0-9]种材料$", session.Find(note).Get<Label>().Text);
    }

    [Theory]
    [InlineData("core_merge.empty", "Core_level_up_refusal", "再放5颗同品质的核心")]
    [InlineData("core_merge.mixed", "Core_level_up_refusal", "再放2颗红色核心")]
    [InlineData("stone_merge.empty", "stone_level_up_refusal", "再放5件同品质的配件")]
    [InlineData("gem_merge.empty", "Rock_level_up_refusal", "再放5块同样的晶石")]
    public void A_merge_window_says_what_is_still_missing(string window, string note, string wish)
    {
        using var session = In(window);
        // The match is exact, count included: empty slots ask for five cores of one quality, while
        // the mixed page asks for two more red ones.
        Assert.Equal(wish, session.Find(note).Get<Label>().Text);
    }

    /// <summary>
    /// Collects one text for each active object of the interface. An object without a label, or
    /// with a null text, adds an empty string, which no search for a reason can match. Hidden
    /// labels are left out, so a reason counts only when its object is active.
    /// </summary>
    private static List<string> Texts(Session session) =>
        [
            .. session
                .World.Interface.Root.Subtree()
                .Where(o => o.ActiveInHierarchy)
                .Select(o => o.Find<Label>()?.Text ?? ""),
        ];

    /// <summary>
    /// An unknown name gives null here and fails in the overload below as soon as the way is read.
    /// </summary>
    private static Session In(string window) => In(Ways.Find(window)!);

    /// <summary>
    /// The order matters: the session is made from the way's setup, brought to the way's beginning,
    /// and only then walked. The caller owns the returned session and must dispose of it.
    /// </summary>
    private static Session In(Way way)
    {
        var session = new Session(way.Setup);
        way.ComeToItsBeginning(session);
        way.Walk(session);
        return session;
    }
}
