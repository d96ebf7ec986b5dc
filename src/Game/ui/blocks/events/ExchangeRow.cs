/*
 * Sells the first item of an exchange offer, either for gold or coins or for an item that serves
 * as the event's money. TakesGoldOrCoins chooses between the two in the drawing, the check of
 * funds, the payment and the log. init must run first, since everything else reads _offer. A tap
 * pays and hands over inside one AllOrNothing block, and only a paid trade reaches the flash and
 * callBack.
 */
using System.Globalization;

namespace EmberWilds;

/// <param name="MoneySpentOn">Empty where the player pays with the event's own currency.</param>
public sealed record NamesInLog(string ItemsCameFrom, string TradeName, string MoneySpentOn = "");

/// <summary>A row with an offer of an event: an item for gold or coins, or for the event's own currency.</summary>
public abstract class ExchangeRow : EventRow
{
    /// <summary>
    /// Width of the strike-through line for each character of the original price.
    /// </summary>
    private const int StrikeOfDigit = 12;
    private const float ShortSeconds = 1;

    public Image rairty_img,
        item_icon;
    public Label countLabel,
        itemName,
        // The item's description
        tiaoJianLabel,
        lastCountLabel;
    public Button buyBtn;

    public SceneObject day_repeat_tip;

    public SceneObject exItemObj;

    public SceneObject shopItemObj;
    public Image exItem_icon,
        shopItem1_icon,
        shopItem2_icon,
        shopItem_line;
    public Label exItemPriceLabel,
        shopItem1PriceLabel,
        shopItem2PriceLabel;

    private ExchangeOffer _offer = null!;

    /// <summary>
    /// A subclass that returns false here must also override MoneyOf, because the base version
    /// throws.
    /// </summary>
    protected abstract bool TakesGoldOrCoins { get; }

    /// <summary>Returns the key of the item with which the player pays.</summary>
    protected virtual string MoneyOf(string priceKind) =>
        throw new InvalidOperationException("a row paid in coins or gold has no item as its money");

    protected abstract NamesInLog Names { get; }
    protected abstract void Save();

    private HolidayExchangeData Data => _offer.data;
    /// <summary>
    /// A discount price of zero or less means no discount: 300 against an original 500 costs 300,
    /// while 0 against 500 costs 500.
    /// </summary>
    private int Price => (int)(Data.discountPrice > 0 ? Data.discountPrice : Data.originPrice);
    /// <summary>
    /// Read this only where TakesGoldOrCoins is true. In the other rows price_type goes through
    /// MoneyOf and need not be a number, and int.Parse throws on text that isn't one.
    /// </summary>
    private int Currency => int.Parse(Data.price_type, CultureInfo.InvariantCulture);

    public void init(ExchangeOffer shown)
    {
        _offer = shown;
        buyBtn.OnClick(clickBuyBtn);
        // The condition is a function that reads the offer and the purse whenever it is called, so
        // it doesn't keep the result from the time of init.
        buyBtn.RefusesWhile(
            () =>
                TakesGoldOrCoins
                    ? !new Price(Price, Currency).IsAffordable
                    : Purse.Held(MoneyOf(Data.price_type)) < Price,
            redraw: updateInfo
        );
        item_icon.OnClick(reward_icon_click);
        updateInfo();
    }

    public void updateInfo()
    {
        var item = Data.Items[0];
        ItemSlot.Show(rairty_img, item_icon, countLabel, item);
        ItemSlot.Name(itemName, item);
        ItemTitles.Describe(tiaoJianLabel, item, otherwise: Plain);
        day_repeat_tip.Active = Data.resetType == HolidayExchangeData.Daily;
        lastCountLabel.Text = LangUtil.getStr("剩余:{0}", $"{Data.maxCount - _offer.get_times}");
        buyBtn.Usable = _offer.CanChange();
        buyBtn.Text = LangUtil.getStr(TakesGoldOrCoins ? "购 买" : "兑 换");
        exItemObj.Active = !TakesGoldOrCoins;
        shopItemObj.Active = TakesGoldOrCoins;
        if (TakesGoldOrCoins)
            ShowPrices();
        else
            ShowMoney();
    }

    public void reward_icon_click(SceneObject? btn) => ItemSlot.Preview(Data.Items[0]);

    public void clickBuyBtn(SceneObject? btn)
    {
        if (!Registry.Hud.IsPastWindowChange)
            return;
        Audio_Util.Play("ui_click");
        // Checked again at the tap, since the button's state dates from the last updateInfo.
        if (!_offer.CanChange())
            return;
        bool isPaid = false;
        SaveUtil.AllOrNothing(() =>
        {
            // HandOver runs only after a successful payment and in the same block, so payment,
            // count and items belong together.
            isPaid = TakesGoldOrCoins ? new Price(Price, Currency).Pay(Names.MoneySpentOn) : PayWithMoney();
            if (isPaid)
                HandOver();
        });
        if (!isPaid)
            return;
        Cheer.Flash(item_icon);
        // The row doesn't redraw itself after a sale; it only calls back, so whoever set callBack
        // has to refresh it.
        callBack?.Invoke();
    }

    private void ShowPrices()
    {
        shopItem1_icon.Art = shopItem2_icon.Art = Purse.Icon(Currency);
        shopItem1PriceLabel.Text = $"{Data.originPrice}";
        shopItem2PriceLabel.Text = new Price(Price, Currency).Text;
        // The line follows the text just set: an original price of 1280 has four characters, so it
        // is 48 wide.
        shopItem_line.Width = StrikeOfDigit * shopItem1PriceLabel.Text.Length;
        // Hides the whole group around the old price when there is no real discount, which takes a
        // price below the original one.
        shopItem1PriceLabel.Object.Parent!.Active = Price < Data.originPrice;
    }

    private void ShowMoney()
    {
        string money = MoneyOf(Data.price_type);
        exItem_icon.Art = ItemPictures.OnFloor(GdeRootUtil.Needed<GDEItemRootData>(money).imgId);
        exItemPriceLabel.Text = LangUtil.getStr("需要:") + Purse.PriceIn(money, Price);
    }

    /// <summary>
    /// Returns false after a short toast when the player holds too little, which keeps the caller
    /// from handing anything over. Holding exactly the price is enough.
    /// </summary>
    private bool PayWithMoney()
    {
        string money = MoneyOf(Data.price_type);
        if (Purse.Held(money) >= Price)
            return Registry.Player.Bag.Spend(money, Price);
        Announce.Toast(
            LangUtil.getStr(GdeRootUtil.Needed<GDEItemRootData>(money).name) + "不足",
            ShortSeconds
        );
        return false;
    }

    private void HandOver()
    {
        // The trade is counted and saved before the rewards go out, within the caller's
        // AllOrNothing block.
        _offer.get_times++;
        Save();
        // What the log names as the payment: the key of gold or coins, or else the name of the
        // item that was spent. The enum-like class is written with its namespace because the
        // property Currency hides it here.
        string cost = TakesGoldOrCoins
            ? Currency == EmberWilds.Currency.Gold
                ? ItemKey.Gold
                : ItemKey.Coins
            : GdeRootUtil.Needed<GDEItemRootData>(MoneyOf(Data.price_type)).name;
        // The row shows only Items[0], but each entry of rewards is logged and given, so an offer
        // with several rewards yields one log line per reward.
        foreach (var reward in Data.rewards)
        {
            var item = HolidayDataClass.GetCollect(reward);
            MyHttpUtil.updateLog(
                LogKind.EventRewards,
                $"{item.Record.name}x{item.count}_{cost}x{Price}_{Names.TradeName}"
            );
            EventRewards.Give(item, Names.ItemsCameFrom);
        }
    }
}
