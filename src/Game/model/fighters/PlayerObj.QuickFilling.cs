/*
 * Offers an added item to the healing, food or drink button, and redraws the button if the item
 * is, or now becomes, the one in its slot.
 */
namespace EmberWilds;

public partial class PlayerObj
{
    /// <summary>From this level on, a better item no longer replaces the one on the healing button.</summary>
    private const int OwnChoiceLevel = 8;

    public void checkQByAddItem(CollectObj item)
    {
        if (item.Record.type != ItemKind.Healing)
            return;
        bool isSame = HealingItem?.Key == item.Key;
        // An empty slot takes any healing item that isn't in KeptHealing. A filled one changes
        // only below level 8 and without an own choice: at level 7, a value1 of 80 replaces 50,
        // but another 50 doesn't.
        bool isBetter =
            HealingItem == null
                ? !KeptHealing.Contains(item.Key)
                : curLevel < OwnChoiceLevel
                    && !HasChosenHealingItem
                    && item.Record.value1 > HealingItem.Record.value1;
        if (!isSame && isBetter)
            HealingItem = item;
        if (isSame || isBetter)
            ShowHealingOnKey();
    }

    public void checkFoodByAddItem(CollectObj item)
    {
        if (Takes(ref ChosenFood, item, ItemKind.Food, KeptFood))
            ShowFoodOnKey();
    }

    public void checkWaterByAddItem(CollectObj item)
    {
        if (Takes(ref ChosenDrink, item, ItemKind.Water, KeptWater))
            ShowDrinkOnKey();
    }

    private static bool Takes(ref CollectObj? slot, CollectObj item, int kind, HashSet<string> kept)
    {
        if (item.Record.type != kind)
            return false;
        // Food and drink never replace what the slot holds; the same key returns true only to have
        // the button redrawn.
        if (slot != null)
            return slot.Key == item.Key;
        if (kept.Contains(item.Record.pb_key))
            return false;
        slot = item;
        SaveUtil.SaveLevelAndChoices(); // without this the next start of the game would choose another item
        return true;
    }
}
