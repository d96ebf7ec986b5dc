/*
 * Checks how the player's quick keys for healing and food are filled from the bag. Tests put items
 * straight into Player.Bag.Items and then call updateQItem or updateFoodItem, which search the
 * bag, or checkQByAddItem, which judges one new item against the one already on the key. The
 * constructor empties the bag and the choices before each test, so only the items that a test adds
 * can win.
 */
namespace EmberWilds.Tests;

public sealed class QuickSlotTests : FighterGame
{
    // Items that are on a quick key only if the player has put them there
    private const string Herb = "hp9",
        RawMeat = "food5";

    private CollectObj Add(int kind, string art, float strength = 0)
    {
        var item = Item(kind);
        (item.Key, item.Record.pb_key, item.Record.value1) = (art, art, strength);
        Player.Bag.Items.Add(item);
        return item;
    }

    public QuickSlotTests()
    {
        Player.Bag.Items.Clear();
        Player.HealingItem = Player.ChosenFood = Player.ChosenDrink = null;
    }

    [Fact]
    public void The_quick_keys_offer_the_strongest_healing_item_and_the_first_plain_food()
    {
        Add(ItemKind.Healing, ItemKey.Bandage, strength: 50);
        var best = Add(ItemKind.Healing, ItemKey.Painkiller, strength: 200);
        // With 900 the herb beats the painkiller's 200, so a choice by strength alone would fail
        // here.
        Add(ItemKind.Healing, Herb, strength: 900);
        Add(ItemKind.Food, RawMeat);
        Player.updateQItem();
        Player.updateFoodItem();
        Assert.Equal((best, null), (Player.HealingItem, Player.ChosenFood));
        var food = Add(ItemKind.Food, ItemKey.Biscuit);
        Player.updateFoodItem();
        Assert.Equal(food, Player.ChosenFood);
    }

    [Fact]
    public void A_choice_by_hand_lasts_as_long_as_the_item()
    {
        var chosen = Add(ItemKind.Healing, ItemKey.Bandage, strength: 50);
        var better = Add(ItemKind.Healing, ItemKey.Painkiller, strength: 200);
        Player.HealingItem = chosen;
        SaveUtil.saveQuickQKey();
        // The saved item counts as chosen by hand, so a stronger one, 200 against 50, must not
        // replace it.
        Player.updateQItem();
        Player.checkQByAddItem(better);
        Assert.Equal((chosen, true), (Player.HealingItem, Player.HasChosenHealingItem));
        Player.Bag.Items.Remove(chosen);
        Player.updateQItem();
        Assert.Equal(better, Player.HealingItem);
    }

    [Fact]
    public void When_a_found_potion_joins_a_stack_the_quick_key_gets_the_whole_stack()
    {
        Player.curLevel = 3;
        Player.HealingItem = Add(ItemKind.Healing, ItemKey.Bandage, strength: 50);
        var (stack, found) = (
            Add(ItemKind.Healing, ItemKey.Painkiller, strength: 200),
            Add(ItemKind.Healing, ItemKey.Painkiller, strength: 200)
        );
        // Add has already put the found item in the bag, so it is taken out to arrive again
        // through addItem, which merges it into the stack. The key must hold the stack, because
        // the found object itself is no longer in the bag.
        Player.Bag.Items.Remove(found);
        Player.Bag.addItem(found, isSaveNow: false);
        Assert.Equal((stack, 2), (Player.HealingItem, stack.count));
    }

    [Theory]
    [InlineData(3, ItemKey.Painkiller)]
    [InlineData(8, ItemKey.Bandage)]
    public void A_beginners_quick_key_gets_the_stronger_of_two_healing_items(int level, string slot)
    {
        // At level 3 the painkiller replaces the bandage; at level 8 a key that is already filled
        // stays as it is.
        Player.curLevel = level;
        Player.checkQByAddItem(Add(ItemKind.Healing, Herb, strength: 900));
        Assert.Null(Player.HealingItem);
        Player.checkQByAddItem(Add(ItemKind.Healing, ItemKey.Bandage, strength: 50));
        Player.checkQByAddItem(Add(ItemKind.Healing, ItemKey.Painkiller, strength: 200));
        Assert.Equal(slot, Player.HealingItem?.Key);
    }
}
