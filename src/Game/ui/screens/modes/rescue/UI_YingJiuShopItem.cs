/*
 * Shows one offer of the rescue shop and sells it for thanks points. The shop window adds the row
 * and calls init, which must come before any other use because it sets the item and the price.
 * Choosing a row records it in Registry.ChosenRescueOffer, and a purchase ends by having the
 * rescue window redraw its total and rows.
 */
namespace EmberWilds;

/// <summary>The row of an exchange in the rescue mode: an item for thanks points.</summary>
public sealed class UI_YingJiuShopItem : Component, IChoosable, ITouched
{
    public CollectObj changeItem = null!;

    /// <summary>The price in thanks points.</summary>
    public int price;
    public Image rairty_img,
        item_icon;
    public SceneObject choose_img,
        goldIcon;
    public Label countLabel,
        priceLabel,
        itemName;
    public Button buyBtn;
    /// <summary>
    /// Counted from the bag at each use, so the answer follows points spent through other rows.
    /// </summary>
    private bool IsPayable => Registry.Player.Bag.getItemCount(ItemKey.ThanksPoints) >= price;

    public void init(string itemKey, int price)
    {
        (changeItem, this.price) = (new(itemKey, count: 1), price);
        buyBtn.RefusesWhile(() => !IsPayable, redraw: updateInfo);
        updateInfo();
    }

    public void updateInfo()
    {
        ItemSlot.Show(rairty_img, item_icon, countLabel, changeItem);
        ItemSlot.Name(itemName, changeItem);
        priceLabel.Text = LangUtil.getStr("需要: {0}", $"{price}");
        Purse.TintPrice(priceLabel, price, Registry.Player.Bag.getItemCount(ItemKey.ThanksPoints));
        goldIcon.Active = true;
    }

    public void OnClick()
    {
        Audio_Util.Play("ui_click");
        Choose();
    }

    public void Choose()
    {
        // Passed by reference because the choice is shared by the whole shop and this row takes it
        // over.
        RowList.Choose(ref Registry.ChosenRescueOffer, this);
        ItemSlot.Preview(changeItem, PreviewKind.Offer);
    }

    public void showChooseBg() => choose_img.Active = true;

    public void hideChooseBg() => choose_img.Active = false;

    public void clickBuyItem(SceneObject? btn)
    {
        if (!Registry.Hud.IsPastWindowChange)
            return;
        Audio_Util.Play("ui_click");
        if (!IsPayable)
        {
            Announce.Toast("感恩点不足");
            return;
        }
        SaveUtil.AllOrNothing(() =>
        {
            // The item is given only if Spend succeeds, and both happen within one AllOrNothing
            // step.
            if (Registry.Player.Bag.Spend(ItemKey.ThanksPoints, price))
                EventRewards.Give(new(changeItem.Key, changeItem.count), sourceInServerLog: "营救商店");
        });
        updateInfo();
        // Other rows can become too dear as well: buying for 1020 out of 1100 points leaves 80,
        // too few for an offer at 170.
        Registry.Hud.RescueWindow.updateYingJiuShopMoneyCount();
    }

    protected override void Awake() => buyBtn.OnClick(clickBuyItem);
}
