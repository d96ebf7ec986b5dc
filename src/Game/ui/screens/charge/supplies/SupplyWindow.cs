/*
 * Loads a pack's row into the window and keeps the price, icons and buy button in line with it.
 * ShowPack parses the row, fills the slots and sets price_type and price_show, which ShowPrice,
 * the buy button's refusal rule and TakePack all read. WirePack connects the buttons; its rule
 * looks at those fields whenever it is evaluated, so it also holds for packs loaded later.
 */
using System.Globalization;

namespace EmberWilds;

/// <summary>Shows a pack of six things for gold, for coins or for nothing.</summary>
public abstract partial class SupplyWindow : Component
{
    public SceneObject bg;

    public SceneObject price_icon_gold,
        price_icon_coin;

    public Button btn_close,
        buyBtn;
    public Label title_txt,
        price_txt;

    public Label price_word;

    /// <summary>A <see cref="Currency"/>, or anything else for a pack that is free.</summary>
    public int price_type;

    public int price_show;

    /// <summary>
    /// A subclass that returns true here makes the buy button refuse, even for a free or affordable
    /// pack.
    /// </summary>
    protected virtual bool IsForAnotherDay => false;

    protected bool IsPriced => price_type is Currency.Gold or Currency.Coins;

    public void ShowPrice()
    {
        price_word.Object.Active = IsPriced;
        price_txt.Text = IsPriced ? new Price(price_show, price_type).Text : LangUtil.getStr("领 取");
        // With a price, price_word is the caption and price_txt holds the amount; without one,
        // price_word is hidden and price_txt itself carries the caption.
        buyBtn.Caption = IsPriced ? price_word : price_txt;
    }

    protected void WirePack(Action<SceneObject?> buy, Action<SceneObject?> close)
    {
        buyBtn.OnClick(buy);
        buyBtn.RefusesWhile(
            () => IsForAnotherDay || (IsPriced && !new Price(price_show, price_type).IsAffordable),
            redraw: ShowPrice
        );
        btn_close.OnClick(close);
        iconArr.OnClick(
            showItemInfo1,
            showItemInfo2,
            showItemInfo3,
            showItemInfo4,
            showItemInfo5,
            showItemInfo6
        );
    }

    protected void ShowPack(GDEPackSellRootData pack)
    {
        // The text is currency, '*', amount: "7*300" would give price_type 7 and price_show 300. A
        // free pack needs both numbers too, since both are parsed.
        string[] price = pack.price_str.Split('*');
        price_type = int.Parse(price[0], CultureInfo.InvariantCulture);
        price_show = int.Parse(price[1], CultureInfo.InvariantCulture);
        rewardList = RewardSlots.Read(
            pack.reward1,
            pack.reward2,
            pack.reward3,
            pack.reward4,
            pack.reward5,
            pack.reward6
        );
        foreach (var (i, item) in rewardList.Index())
        {
            ItemSlot.Show(rarityArr[i], iconArr[i], countArr[i], item);
            ItemSlot.Name(nameArr[i], item);
            getTipArr[i].Active = false;
        }
        title_txt.Text = LangUtil.getStr(pack.name);
        ShowPrice();
        price_icon_gold.Active = IsPriced && price_type == Currency.Gold;
        price_icon_coin.Active = price_type == Currency.Coins;
        buyBtn.Usable = btn_close.Usable = true;
        FreeGift.LetEnterTake(buyBtn, isFree: !IsPriced);
    }
}
