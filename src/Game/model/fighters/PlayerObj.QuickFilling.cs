namespace EmberWilds;

// What comes into the bag may fill a quick key
public partial class PlayerObj
{
    /// <summary>From this level on a better healing item no longer takes the slot by itself.</summary>
    private const int OwnChoiceLevel = 8;

    /// <summary>A healing thing has come into the bag: the key may use it from now on.</summary>
    public void checkQByAddItem(CollectObj item)
    {
        if (item.Record.type != ItemKind.Healing)
            return;
        bool isSame = HealingItem?.Key == item.Key;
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

    /// <summary>Something has come into the bag: an empty food key takes it, if it suits.</summary>
    public void checkFoodByAddItem(CollectObj item)
    {
        if (Takes(ref ChosenFood, item, ItemKind.Food, KeptFood))
            ShowFoodOnKey();
    }

    /// <summary>Something has come into the bag: an empty drink key takes it, if it suits.</summary>
    public void checkWaterByAddItem(CollectObj item)
    {
        if (Takes(ref ChosenDrink, item, ItemKind.Water, KeptWater))
            ShowDrinkOnKey();
    }

    /// <summary>Fills an empty slot; true when its button must be drawn again.</summary>
    private static bool Takes(ref CollectObj? slot, CollectObj item, int kind, HashSet<string> kept)
    {
        if (item.Record.type != kind)
            return false;
        if (slot != null)
            return slot.Key == item.Key;
        if (kept.Contains(item.Record.pb_key))
            return false;
        slot = item;
        SaveUtil.SaveLevelAndChoices(); // or the next start would choose differently
        return true;
    }
}
