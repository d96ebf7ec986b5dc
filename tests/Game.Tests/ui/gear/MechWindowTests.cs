/*
 * Plays the mech and wing windows through a simulated session: levelling, breakthroughs, making
 * parts, changing form and the daily mech battle. A test sets up exact holdings, taps controls by
 * name in the order a player would, then compares the window's texts with the player's data. Some
 * tests restart the session to see that the result was saved, or call a click handler directly to
 * see that a second click changes nothing. The windows and the bag are looked up in Registry at
 * each use, so they follow whatever it holds after a restart.
 */
using EmberWilds.Rehearsal;
using Engine;

namespace EmberWilds.Tests;

public sealed class MechWindowTests : IDisposable
{
    /// <summary>
    /// The last number of a key is the rarity: 4 is the purple part capped at level 80 below, and 6
    /// is orange.
    /// </summary>
    private const string Chest = "jijia1_2_6";

    /// <summary>
    /// xUnit builds the class anew for each test case, so every case gets its own session, and
    /// Dispose ends it.
    /// </summary>
    private readonly Session _session = new(new SessionSetup { Account = Account.Mid, Level = 60 });
    private static PlayerItemListObj Bag => Registry.Player.Bag;
    private static V_JiJia_Enhance_UI Mech => Registry.Hud.MechPartWindows;
    private static V_JiJia_Battle_UI Battle => Registry.Hud.MechBattleWindow;

    public void Dispose() => _session.Dispose();

    /// <summary>
    /// Drops whatever the account already has of this key first, so that the count afterwards is
    /// exact and not a sum.
    /// </summary>
    private static void Hold(string key, int count)
    {
        Bag.Items.RemoveAll(item => item.Key == key);
        Bag.addItem(new CollectObj(key, count));
    }

    private void Tap(params string[] keys) => Array.ForEach(keys, _session.Tap);

    /// <summary>
    /// Ends at the window for the wing in slot 0, so a test has to put the wing it examines there.
    /// </summary>
    private void OpenWornWing() =>
        Tap(
            "UI_B",
            "player_ji_jia_btn",
            "player_ji_jia_wing_rarity",
            "UI_EqWingItem[0]/slot",
            "itemInfoWingEnhanceBtn"
        );

    /// <summary>The number behind the level says how many breakthroughs the thing has had.</summary>
    [Theory]
    [InlineData("jijia1_1_4", 79, 3, FeedVerdict.Raises, null)]
    [InlineData("jijia1_1_4", 80, 3, FeedVerdict.AtTop, "已满级，紫色品质机甲最高80级")]
    [InlineData("jijia1_1_6", 40, 1, FeedVerdict.NeedsBreak, null)]
    [InlineData("jijia1_1_6", 400, 19, FeedVerdict.AtTop, "已满级")]
    [InlineData("wing_1_5", 125, 5, FeedVerdict.AtTop, "已满级，金色品质翅膀最高120级")]
    public void A_mech_part_can_rise_as_far_as_its_breakthroughs_and_its_rarity_allow(
        string key,
        int level,
        int step,
        FeedVerdict verdict,
        string? refusal
    )
    {
        var gear = Ways.GiveMechGear(key, level);
        // Both step fields are set because the rows mix parts and wings, and a row's step has to
        // count for either.
        gear.MechPartStep = gear.wing_step = step;
        MechGear rules = gear.Record.type == ItemKind.Wing ? WingRules.Rules : MechPartRules.Rules;
        Assert.Equal((verdict, refusal), (rules.Judge(gear), rules.TopRefusal(gear)));
        // NeedsBreak has no refusal text and still passes here; only a gear at its top is turned
        // away. The wing row shows that a level already above the cap, 125 against 120, counts as
        // at the top too.
        Assert.Equal(refusal == null, rules.DemandRoomToRise(gear, wantedLevel: 0));
        const int top = 400; // the highest level in the tables; the cap of a rarity is judged separately
        Assert.Equal(top, rules.Climb(gear, offeredExp: 1_000_000_000).Row.level);
    }

    [Fact]
    public void A_fitted_part_gains_what_was_shown_and_keeps_it()
    {
        var part = Ways.GiveMechGear(Chest, level: 15);
        Registry.Player.Mech.changeOneJiJia(part);
        // With every other mech material gone, the seven pieces of food are all that the choosing
        // list can offer.
        Bag.Items.RemoveAll(item => item.Record.type == ItemKind.MechMaterial);
        Hold(ItemKey.EmberMechFood, 7);
        int power = Registry.Player.PowerRating;
        Tap("UI_B", "player_ji_jia_btn", "player_ji_jia_arr[1]", "itemInfoJiJiaLevelUpBtnBig");

        // A frame takes at most five pieces, so after the first choice the list shows the two left
        // of seven. The fourth frame takes those, and the second finds the list empty.
        Tap("ji_jia_level_up_rarity_arr[0]", "ji_jia_e_choose_btn", "ji_jia_level_up_rarity_arr[3]");
        Assert.Equal("x2", Assert.Single(Mech.ji_jia_e_item_js_list).count_txt.Text);
        Tap("ji_jia_e_choose_btn", "ji_jia_level_up_rarity_arr[1]");
        Assert.Empty(Mech.ji_jia_e_item_js_list);
        Tap("ji_jia_e_close_btn");
        Assert.Equal([5, null, null, 2, null], Mech.ji_jia_level_up_m_list.Select(m => m?.count));

        // The promised value has to be read before the tap, since it is compared with the health
        // worked out from the level really reached.
        string promised = Mech.level_up_change_arr[0].then.Text;
        Tap("ji_jia_level_up_btn");
        int level = part.MechPartLevel;
        Assert.True(level > 20, "one level-up carries it past the cap");
        Assert.Equal(
            $"{part.BareHealth + StatGrowth.Of(StatKind.Health).OfMech(level, Rarity.Orange)}",
            promised
        );
        Assert.Equal(0, Purse.Held(ItemKey.EmberMechFood));
        Assert.True(Registry.Player.PowerRating > power);

        _session.Restart();
        Assert.Equal(level, Registry.Player.Mech.Parts[1]!.Item.MechPartLevel);
    }

    [Fact]
    public void A_breakthrough_of_a_mech_part_uses_up_one_copy_that_is_neither_locked_nor_raised()
    {
        // The fitted copy stays, but spare ones go, so the copies that could be used up are just
        // those the test hands out.
        Bag.Items.RemoveAll(item => item.Key == Chest && !item.IsInMech);
        var (locked, broken) = (Ways.GiveMechGear(Chest), Ways.GiveMechGear(Chest, level: 21));
        locked.IsLocked = true;
        Hold(ItemKey.MechBreak, 100);
        var part = Ways.GiveMechGear(Chest, level: 60);
        Tap("UI_B", "UI_BagItem[0]", "itemInfoJiJiaLevelUpBtn", "ji_jia_level_up_btn", "break_btn");
        Assert.False(Mech.ji_jia_level_up_Main.Active);
        // The text reads as one copy needed and none usable: the locked copy and the one at level
        // 21 do not count. The tap therefore leaves the step at 2 and all 100 pieces in place.
        Assert.Equal(
            ("1/0", 2, 100),
            (Mech.break_m_2_num_txt.Text, part.MechPartStep, Purse.Held(ItemKey.MechBreak))
        );

        // Two usable copies are given although one is needed; the one given last is expected to
        // go.
        var (kept, spent) = (Ways.GiveMechGear(Chest), Ways.GiveMechGear(Chest));
        Tap("break_btn");
        // A second click straight after the first must do nothing, even though a usable copy and
        // 68 pieces are still there.
        Mech.break_btnClick();
        const int need = 32;
        Assert.Equal((3, 100 - need), (part.MechPartStep, Purse.Held(ItemKey.MechBreak)));
        Assert.DoesNotContain(spent, Bag.Items);
        Assert.All([locked, broken, kept, part], copy => Assert.Contains(copy, Bag.Items));
    }

    /// <summary>
    /// The lowest worn wing is at level 10, so 70 is exactly sixty above it and may still rise,
    /// while 71 may not. The third wing, at 100, shows that the highest one does not set the limit.
    /// </summary>
    [Theory]
    [InlineData(70, true)]
    [InlineData(71, false)]
    public void A_wing_can_be_at_most_sixty_levels_above_the_lowest_worn_one(int level, bool rises)
    {
        const int food = 23,
            expOfOne = 100;
        var wing = Ways.GiveMechGear("wing_1_6", level);
        Registry.Player.Wings.changeOne(slot: 0, wing);
        Registry.Player.Wings.changeOne(slot: 1, Ways.GiveMechGear("wing_2_6", level: 10));
        Registry.Player.Wings.changeOne(slot: 2, Ways.GiveMechGear("wing_3_6", level: 100));
        Hold(ItemKey.WingFood, food);
        int exp = wing.WingExperience;
        OpenWornWing();
        Tap("wing_level_up_one_key_btn", "wing_level_up_btn");
        // A wing that rises takes all 23 pieces at once, for 2300 experience. A refused one keeps
        // both its experience and the food.
        Assert.Equal(
            rises ? (exp + food * expOfOne, 0) : (exp, food),
            (wing.WingExperience, Purse.Held(ItemKey.WingFood))
        );
    }

    [Fact]
    public void Mech_parts_that_the_player_makes_cost_their_material_and_appear_in_the_open_bag()
    {
        const int part = 18,
            betterMaterial = 50; // both numbers are prices, in pieces of the low material
        // 86 low pieces pay for one better material at 50 and two parts at 18, which leaves
        // nothing for the third tap on the part. The middle material goes from 1 to 2.
        Hold(ItemKey.LowMechCraft, betterMaterial + 2 * part);
        Hold(ItemKey.MiddleMechCraft, 1);
        var before = Bag.Items.ToList();
        Tap("UI_B", "player_ji_jia_btn", "jijia_maker_open_btn");
        Assert.Equal(4 * 6 - 1 + 2, Registry.Hud.MechMakingWindow.uiJiJiaMakeItemJsList.Count);
        Tap(
            "UI_JiJiaMakeItem[5]/buyBtn",
            "UI_JiJiaMakeItem[0]/buyBtn",
            "UI_JiJiaMakeItem[0]/buyBtn",
            "UI_JiJiaMakeItem[0]/buyBtn"
        );

        var made = Bag.Items.Except(before).ToList();
        Assert.Equal(["jijia1_2_4", "jijia1_2_4"], made.Select(part => part.Key));
        Assert.Equal(
            ("0", "2"),
            (
                Registry.Hud.MechMakingWindow.generalMechaCountLbl.Text,
                Registry.Hud.MechMakingWindow.intermediateMechaCountLbl.Text
            )
        );
        _session.Back();
        // Back returns to the bag that was open underneath, which must already show the new parts.
        // Sets are compared, so the order of cells does not matter.
        Assert.Equal(
            Bag.Items.Where(BagRules.HasCell).ToHashSet(),
            Registry.Hud.ShownBagCells.Select(cell => cell.Item).ToHashSet()
        );
    }

    [Fact]
    public void The_forge_makes_five_purple_parts_and_a_quest_gives_the_sixth()
    {
        // Without saved keys the list starts with no parts, whatever the account wore, so five
        // fitted parts read as 5/6.
        var mech = Registry.Player.Mech = new JiJiaListObj(savedKeys: null);
        var key = Registry.Hud.btnChangeJiJia.Get<SkillKey>();
        foreach (string part in Registry.Hud.MechMakingWindow.shopStrList.Take(5))
            mech.changeOneJiJia(new CollectObj(part, 1));
        Assert.Equal("5/6", key.seconds.Text);

        var rewards = Registry.Player.GrowthQuests.allGoldQuestList.Select(quest => quest.rewardItem);
        // A quest may have no reward item, hence the null check before its type is read.
        mech.changeOneJiJia(rewards.First(reward => reward?.Record.type == ItemKind.MechPart)!);
        Assert.NotEqual("5/6", key.seconds.Text);
    }

    [Fact]
    public void While_the_hero_is_a_giant_or_a_mech_the_button_for_the_other_form_is_dark()
    {
        var mechKey = Registry.Hud.btnChangeJiJia.Get<SkillKey>();
        var kitKey = Registry.Hud.btnKitSkill.Get<SkillKey>();
        Ways.WearMech(Registry.Player);
        mechKey.Clear();
        kitKey.Clear();
        _session.Press(Key.D6);
        _session.Run(1);
        Assert.True(Registry.Hero.IsGiant);
        Assert.False(mechKey.readyRim.Active);

        // The mech key lights up again when the giant form no longer blocks it; until then T could
        // not start the mech.
        _session.RunUntil(() => mechKey.readyRim.Active);
        kitKey.Clear();
        _session.Press(Key.T);
        _session.Run(5);
        Assert.False(kitKey.readyRim.Active);
        // The range operator cuts off the last character, which is not part of the number. About
        // five of the twenty seconds have passed.
        Assert.InRange(int.Parse(Registry.Hud.mechTime.leftTimeLabel.Text[..^1]), 14, 18); // the mech lasts twenty seconds, and longer with wings

        _session.RunUntil(() => !Registry.Hero.IsMech);
        _session.Run(0.1f);
        Assert.Equal((true, false), (kitKey.readyRim.Active, Registry.Hud.mechTime.Object.Active));
    }

    [Fact]
    public void The_chapters_of_the_mech_battle_open_every_sixth_day_after_the_first_visit()
    {
        // This first visit starts the count of days. The first chapter is open at once and the
        // second six days later, so two padlocks are gone after the restart.
        Battle.OpenBattleUI();
        Tap("chapter_btn[1]");
        Assert.True(Battle.rushButton.Refuses && Battle.enterButton.Refuses);

        _session.Restart(away: TimeSpan.FromDays(6));
        Battle.OpenBattleUI();
        Assert.Equal(
            [false, false, true, true, true, true],
            Battle.chapter_lock.Select(padlock => padlock.Active)
        );
    }

    [Fact]
    public void A_strong_mech_sweeps_three_times_a_day()
    {
        // The shield just matches the enemies but the piercing is zero, so the sweep is refused
        // and no battle is used up.
        var (mech, enemies) = (Registry.Player.Mech, new MechBattle(Difficulty: 1, Chapter: 1).Enemies);
        (mech.ShieldFromDark, mech.PierceOfDark) = (enemies.value1_float, 0);
        Battle.OpenBattleUI();
        Battle.rush_btn_click();
        Assert.Equal(3, Registry.Account.MechBattlesLeft);

        // Equal values are enough. Of the four clicks that follow, three count and bring ten
        // pieces of food each.
        mech.PierceOfDark = enemies.value1_ps;
        int food = Purse.Held(ItemKey.RoughMechFood);
        for (int i = 0; i < 4; i++)
            Battle.rush_btn_click();
        Assert.Equal("今日剩余次数: 0", Battle.battle_time_txt.Text);
        _session.Run(0.1f);
        _session.Restart();
        const int foodOfSweep = 10;
        Assert.Equal(
            (0, food + 3 * foodOfSweep),
            (Registry.Account.MechBattlesLeft, Purse.Held(ItemKey.RoughMechFood))
        );

        Battle.OpenBattleUI();
        // The window stays open while the days pass. Asking for the server's time must be enough
        // to refill the battles and open the second chapter, without opening the window again.
        _session.Skip(TimeSpan.FromDays(6));
        MyHttpUtil.getServerTime();
        _session.RunUntil(() => Battle.battle_time_txt.Text == "今日剩余次数: 3", mostSeconds: 5);
        Assert.False(Battle.chapter_lock[1].Active);
    }
}
