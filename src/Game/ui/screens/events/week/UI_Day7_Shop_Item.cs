using Engine;
using static EmberWilds.MyGameGolbal;

namespace EmberWilds;

/// <summary>An offer of the new server's event: one thing at a discount, a few times.</summary>
public sealed class UI_Day7_Shop_Item : Component
{
    /// <summary>The width of a digit that is struck out.</summary>
    private const int StrikeOfDigit = 12;

    /// <summary>Kinds whose descriptions are worth their colour.</summary>
    private static readonly int[] ColouredKinds =
    [
        ItemKind.Weapon,
        ItemKind.Equipment,
        ItemKind.Box,
        ItemKind.Core,
        ItemKind.MechPart,
        ItemKind.Wing,
    ];

    public Day7ShopObj day7ShopObj = null!;
    public Image rairty_img,
        item_icon,
        price_1_icon,
        price_2_icon;
    public Label countLabel,
        itemName,
        itemDesc,
        offTxt,
        lastCountLabel,
        price_1_txt,
        price_2_txt;
    public Button buyBtn;
    public SceneObject buyBtnAlertPoint;

    /// <summary>Strikes the old price out.</summary>
    public Image shopItem_line;

    public void init(Day7ShopObj offer)
    {
        day7ShopObj = offer;
        buyBtn.OnClick(clickBuyBtn);
        item_icon.OnClick(reward_icon_click);
        updateInfo();
    }

    public void updateInfo()
    {
        var item = day7ShopObj.collectObj!;
        int left = day7ShopObj.can_buy_count - day7ShopObj.hasBuyCount;
        ItemSlot.Show(rairty_img, item_icon, countLabel, item);
        ItemSlot.Name(itemName, item);
        itemDesc.Text = ItemTitles.Description(item);
        itemDesc.Tint = ColouredKinds.Contains(item.baseData.type)
            ? Util.getColor32ByRarity(item.baseData.rarity)
            : Colour.White;
        price_1_icon.Art = price_2_icon.Art = Purse.Icon(day7ShopObj.price_type);
        price_1_txt.Text = $"原价: {day7ShopObj.price1}";
        price_2_txt.Text = $"现价: {day7ShopObj.price2}";
        shopItem_line.Width = StrikeOfDigit * $"{day7ShopObj.price1}".Length;
        offTxt.Text = $"[i]{day7ShopObj.baseData.off}折[i]";
        lastCountLabel.Text = LangUtil.getStr("剩余:{0}", $"{left}");
        buyBtn.Usable = left > 0;
        buyBtnAlertPoint.Active = false;
    }

    /// <summary>The first offer of a day is marked until it is tried.</summary>
    public void showBtnAlertPoint() => buyBtnAlertPoint.Active = day7ShopObj.hasBuyCount == 0;

    public void reward_icon_click(SceneObject? btn) => ItemSlot.Preview(day7ShopObj.collectObj!, PreviewKind.Charge);

    public void clickBuyBtn(SceneObject? btn)
    {
        if (!vGameingUIRoot!.MayOpenWindow)
            return;
        Audio_Util.Play("ui_click");
        var (offer, price) = (day7ShopObj, new Price(day7ShopObj.price2, day7ShopObj.price_type));
        if (offer.IsSoldOut)
            return;
        if (price.Kind == Currency.Gold && !price.IsAffordable)
        {
            Announce.Toast("金币不足", 2);
            return;
        }
        bool isPaid = false;
        SaveUtil.Together(() =>
        {
            isPaid = price.Pay($"新服活动-第{offer.day}天:{offer.baseData.item_key}");
            if (!isPaid)
                return;
            offer.hasBuyCount++;
            SaveUtil.saveDay7ShopAbout();
            EventRewards.Give(
                EventRewards.Item(offer.baseData.item_key, offer.baseData.item_str),
                $"新服活动任商店购买天：{offer.day}"
            );
        });
        if (!isPaid)
            return;
        updateInfo();
        vGameingUIRoot.v_Day_7_Sys.MarkAgain();
    }
}
