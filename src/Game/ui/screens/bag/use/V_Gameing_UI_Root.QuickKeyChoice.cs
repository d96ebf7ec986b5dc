/*
 * Puts the healing item, food or drink on the card onto its quick key, and tells whether an item
 * is on one. Each kind has its own choice in Registry.Player, its own button and its own save.
 */
namespace EmberWilds;

public partial class V_Gameing_UI_Root
{
    /// <summary>Whether the item is on a quick key.</summary>
    private static bool IsOnQuickKey(CollectObj item) =>
        item == Registry.Player.ChosenFood
        || item == Registry.Player.ChosenDrink
        || (item == Registry.Player.HealingItem && Registry.Player.HasChosenHealingItem);

    /// <summary>
    /// Needs an item on the card.
    /// </summary>
    private void PutOnQuickKey()
    {
        var item = Registry.ItemOnCard!;
        if (item.count < 1) // a follower may have used up the last one meanwhile
        {
            Refuse("已无该物品", seconds: 2);
            return;
        }
        switch (item.Record.type)
        {
            case ItemKind.Healing:
                // The assignment is also the argument, so the player's choice and the button get
                // the same item.
                updateQBtn(Registry.Player.HealingItem = item);
                // IsOnQuickKey accepts a healing item only with this flag; food and drink need
                // none.
                Registry.Player.HasChosenHealingItem = true;
                SaveUtil.saveQuickQKey();
                break;
            case ItemKind.Food:
                updateFoodKeyBtn(Registry.Player.ChosenFood = item);
                SaveUtil.saveQuickFoodKey();
                break;
            case ItemKind.Water:
                updateWaterKeyBtn(Registry.Player.ChosenDrink = item);
                SaveUtil.saveQuickWaterKey();
                break;
        }
        itemInfoSetQuickQBtn.Object.Active = false;
        Announce.Toast("设置成功！");
    }
}
