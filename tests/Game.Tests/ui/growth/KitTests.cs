/*
 * Tests how kits gain levels and breakthroughs, and what they use up on the way. Ways.GiveKit puts
 * kits into the bag, Fit places one on the player where his stats matter, and Open shows a kit's
 * card and goes on to the level window. Each test then fills the food slots by hand or with the
 * one-key button, presses the button, and compares the kit with what is left in the bag.
 */
using EmberWilds.Rehearsal;

namespace EmberWilds.Tests;

public sealed class KitTests : IDisposable
{
    private const string Giant = "kit1_0_6";

    private readonly Session _session = new(new SessionSetup { Account = Account.Mid, Level = 40 });

    public void Dispose() => _session.Dispose();

    private static V_UI_KIT_ROOT Window => Registry.Hud.KitWindows;
    private PlayerItemListObj Bag => _session.Player.Bag;

    private void Open(CollectObj kit, int food)
    {
        if (food > 0)
            Bag.addItem(new CollectObj(ItemKey.KitFood, food));
        // The button is on the kit's card, so the card has to be shown first.
        Registry.Hud.showItemInfo(kit);
        _session.Tap("itemInfoLevelUpKitBtn");
    }

    private CollectObj Fit(CollectObj kit)
    {
        _session.Player.Kits.changeOneKit(kit, slot: 0);
        // The stats have to be worked out anew after the change, because the tests note attack and
        // health right after it and compare them later.
        _session.Player.ComputeStats();
        return kit;
    }

    [Fact]
    public void A_kit_that_is_fed_by_hand_becomes_what_was_shown()
    {
        var kit = Fit(Ways.GiveKit(Giant));
        var spare = Ways.GiveKit("kit2_0_7");
        // Neither this locked kit nor the one of level 2 below may be offered as food.
        Ways.GiveKit("kit2_0_3").IsLocked = true;
        Ways.GiveKit("kit3_0_4", level: 2);
        var attack = _session.Player.Attack;
        Open(kit, food: 7);

        // A slot takes at most five portions of food
        Choose(slot: 0, ["x7", "1级"]);
        // Slot 0 has taken 5 of the 7 portions, so 2 are still on offer.
        Choose(slot: 3, ["x2", "1级"]);
        Choose(slot: 1, ["1级"]);
        // Food and spare kit are all placed by now, so the list for this slot is empty and has no
        // button to choose with.
        _session.Tap("kit_level_up_rarity_arr[2]");
        Assert.True(Window.kitNullTxt.Active && !Window.kitChooseBtn.Active);
        _session.Tap("kitListCloseBtn");
        // Empties slot 3 again, which gives back its 2 portions. What counts is slot 0 and the
        // spare kit, worth 1100 together.
        _session.Tap(Window.kit_level_up_close_btn_arr[3]);
        Assert.Equal("经验值+1100", Window.kit_level_up_over_exp.Text);
        // Kept before the press, to be compared with the attack that the kit really gets.
        string promised = Window.kit_level_up_val_3_2.Text;

        _session.Tap("kit_level_up_btn");
        // A second tap at once must not feed the kit again.
        _session.TapAtOnce(Window.kit_level_up_btn);
        Assert.Equal((1100, promised), (kit.KitExperience, $"攻击+{kit.Attack}"));
        Assert.Equal((2, false), (Purse.Held(ItemKey.KitFood), Bag.Items.Contains(spare)));
        Assert.True(_session.Player.Attack > attack);

        _session.Restart();
        Assert.Equal((1100, 2), (_session.Player.Kits.Fitted[0]!.KitExperience, Purse.Held(ItemKey.KitFood)));

        void Choose(int slot, string[] offered)
        {
            _session.Tap($"kit_level_up_rarity_arr[{slot}]");
            // Kits above level 1 aren't offered, nor is the kit that Fit has replaced
            Assert.Equal(offered, Window.uiKitItemJsList.Select(row => row.levelLabel.Text));
            _session.Tap("kitChooseBtn");
        }
    }

    [Fact]
    public void A_breakthrough_of_a_kit_uses_up_only_copies_that_are_neither_locked_nor_raised()
    {
        var kit = Fit(Ways.GiveKit(Giant, level: 30));
        var locked = Ways.GiveKit(Giant);
        locked.IsLocked = true;
        var broken = Ways.GiveKit(Giant, level: 16); // this kit is beyond the first cap, so it has had a breakthrough already
        Ways.GiveKit(Giant);
        var health = _session.Player.maxHp;
        Open(kit, food: 3);
        // The kit stands at its cap of level 30, so neither press may take any of the 3 portions.
        _session.Tap("kit_level_up_one_key_btn");
        _session.Tap("kit_level_up_btn");
        _session.Tap("kit_break_btn");
        // The breakthrough takes two copies, and only one can be used
        Assert.Equal(
            ("2/1", 1, 3),
            (Window.kit_break_m_num_txt.Text, kit.kit_step, Purse.Held(ItemKey.KitFood))
        );

        Ways.GiveKit(Giant);
        _session.Tap("kit_break_btn");
        // Both usable copies went into the first press, so this second one must change nothing.
        // The locked copy and the one of level 16 are still in the bag.
        Window.kit_break_btnClick();
        Assert.Equal([broken, locked, kit], Bag.getItemsByOneKey(Giant));
        Assert.True(_session.IsShown("kit_break_success") && _session.Player.maxHp > health);

        _session.Restart();
        Assert.Equal(2, _session.Player.Kits.Fitted[0]!.kit_step);
    }

    [Fact]
    public void A_kit_at_its_cap_leads_to_its_breakthrough_even_without_food()
    {
        Open(Ways.GiveKit(Giant, level: 30), food: 0);
        // At the cap there is no next level to show, and the same button opens the breakthrough
        // instead.
        Assert.Equal("", Window.kit_level_up_over_next_level.Text);
        _session.Tap("kit_level_up_btn");
        Assert.True(_session.IsShown("kit_break_btn"));
    }

    [Theory]
    [InlineData(14, 25, "等级溢出", "该绿色品质套件不能超过满级15级")]
    [InlineData(15, 0, "已满级", "该绿色品质套件已达满级15级")]
    public void A_kit_at_its_highest_level_uses_up_no_food(int level, int food, string key, string toast)
    {
        Open(Ways.GiveKit("kit1_0_2", level), food);
        if (food > 0)
        {
            // A slot takes up to five portions, more than the one level from 14 to 15 needs. The
            // press is refused with a message and the 25 portions stay.
            _session.Tap("kit_level_up_rarity_arr[0]");
            _session.Tap("kitChooseBtn");
        }
        _session.Tap("kit_level_up_btn");
        Assert.Equal((key, toast), (Window.kit_level_up_btn_txt.Text, Registry.Hud.ToastText.Text));
        Assert.Equal(food, Purse.Held(ItemKey.KitFood));
    }

    [Theory]
    [InlineData("kit1_0_2", 14, 24)]
    [InlineData(Giant, 13, 23)]
    [InlineData("kit1_0_7", 14, 14)]
    public void The_button_that_chooses_food_takes_no_more_than_the_kit_needs_for_its_cap(
        string key,
        int level,
        int left
    )
    {
        var kit = Ways.GiveKit(key, level);
        Open(kit, food: 25);
        _session.Tap("kit_level_up_one_key_btn");
        // Each kit ends at level 15. From 14 the first needs 1 portion (25 - 24), the third needs
        // 11 (25 - 14) and so fills more than two slots, and the second needs 2 for two levels.
        _session.Tap("kit_level_up_btn");
        Assert.Equal((15, left), (kit.KitRecord!.level, Purse.Held(ItemKey.KitFood)));
    }
}
