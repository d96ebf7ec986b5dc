/*
 * Shows the gold and the buttons that get the chosen skin's next form. ShowSkinKeys, called from
 * showSkinInfo, sorts by price: from 1 gold up there is a buy button beside a make button, below
 * that skinMakeBtn stands alone. Clicks are passed to the chosen row and do nothing without one.
 */
namespace EmberWilds;

public partial class V_Gameing_UI_Root_3
{
    public Label skinGoldTxt;
    public Label skinLeftMakeTicketCount;

    /// <summary>The make button for skins that can't be bought.</summary>
    public Button skinMakeBtn;

    /// <summary>The make button for skins that can also be bought. The buy button stands beside it.</summary>
    public Button skinLeftMakeBtn;
    public Button skinBuyBtn;

    private AnswerKeys SkinAnswers => field ??= new(skinBuyBtn, skinLeftMakeBtn);

    public void updateSkinMoneyCount()
    {
        Purse.ShowNamed(skinGoldTxt, Currency.Gold);
        // Redraws the card too, because whether the price is affordable depends on the balance
        // just shown.
        if (Registry.ChosenShelterSkin is { } chosen)
            showSkinInfo(chosen);
    }

    public void skinBuyBtnClick(SceneObject? btn) => Registry.ChosenShelterSkin?.buyThisItem();

    public void skinMakeBtnClick(SceneObject? btn) => Registry.ChosenShelterSkin?.makeThisItem();

    private void ShowSkinKeys(UI_SkinItem row, GDESkinRootData? step, CollectObj? tickets)
    {
        // With no form left the price counts as 0, which hides the sale buttons; the test of step
        // hides skinMakeBtn as well.
        int price = step == null ? 0 : SkinRules.Price(step);
        bool isForSale = price >= 1,
            isUpgrade = row.isSuper == SkinRules.Owned;
        skinMakeBtn.Object.Active = step != null && !isForSale;
        skinLeftMakeBtn.Object.Active =
            skinBuyBtn.Object.Active =
            skinGoldTxt.Object.Parent!.Active =
                isForSale;
        skinLeftMakeBtn.Text = LangUtil.getStr(isUpgrade ? "制作升级" : "制作");
        skinBuyBtn.Text = LangUtil.getStr(isUpgrade ? "金币升级" : "购买");
        skinPriceTxt.Text = isForSale
            ? LangUtil.getStr("价格:{0}金币", new Price(price, Currency.Gold).Text)
            : "";
        // Has to come before Keys is emptied, as Suggest may be handed skinBuyBtn itself.
        SkinAnswers.Suggest(row.CanBeMade ? skinLeftMakeBtn : skinBuyBtn);
        skinBuyBtn.Keys = []; // Enter spends no gold
        skinBuyBtn.Refuses = !new Price(price, Currency.Gold).IsAffordable;
        // Shown only for an upgrade that is for sale while the player lacks the 3 tickets it
        // takes.
        skinThreeTicketTip.Active = isForSale && isUpgrade && tickets == null;
        skinLeftMakeTicketCount.Text = ItemSlot.Times(SkinRules.TicketsFor(row.skinItemObj));
        skinMakeTicketIcon.Object.Active = skinLeftMakeTicketIcon.Object.Active = tickets != null;
        // Without tickets both icons are hidden, so their old picture can stay.
        if (tickets != null)
            skinMakeTicketIcon.Art = skinLeftMakeTicketIcon.Art = ItemPictures.OnFloor(tickets);
    }
}
