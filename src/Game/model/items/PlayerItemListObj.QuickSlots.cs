/*
 * Passes on changed counts in the bag to the weapons, the money count, the cost display and the
 * quick slots.
 */
namespace EmberWilds;

public partial class PlayerItemListObj
{
    public void TellCountLeft(CollectObj stack, int left)
    {
        Registry.Player?.UsualWeapons?.GiveUpRoundsBeyond(stack, left);
        if (stack.Record.type == ItemKind.Spendable)
            CountMoney();
        TellCost();
    }

    private static void TellCost() => Announce.To(() => Registry.Hud?.World.Interface.NoteCost());

    /// <summary>
    /// Only filled slots whose item meets isChanged are chosen anew and redrawn; an empty slot
    /// stays as it is.
    /// </summary>
    private static void RefreshQuickSlots(Predicate<CollectObj> isChanged)
    {
        if (Registry.Player is not { } player)
            return;
        // Remembers the three choices before the updates below can replace them, so that the save
        // at the end runs only if one differs.
        var before = (player.HealingItem, player.ChosenFood, player.ChosenDrink);
        if (player.HealingItem is { } heal && isChanged(heal))
        {
            player.updateQItem();
            Announce.To(player.ShowHealingOnKey);
        }
        if (player.ChosenFood is { } food && isChanged(food))
        {
            player.updateFoodItem();
            Announce.To(player.ShowFoodOnKey);
        }
        if (player.ChosenDrink is { } water && isChanged(water))
        {
            player.updateWaterItem();
            Announce.To(player.ShowDrinkOnKey);
        }
        if (before != (player.HealingItem, player.ChosenFood, player.ChosenDrink))
            SaveUtil.SaveLevelAndChoices(); // without this the next start of the game would choose other items
    }
}
