namespace EmberWilds;

// The skin's next form is bought with gold
public partial class UI_SkinItem
{
    /// <summary>Asks whether the player wants to pay gold for the skin's next form.</summary>
    public void buyThisItem()
    {
        if (SkinRules.NextStep(skinItemObj) is not { } step)
            return;
        int price = SkinRules.Price(step);
        if (Registry.Player.Bag.goldCount < price)
            Registry.Hud.OfferCharge(price);
        else
            Registry.Hud.Confirm(ConfirmKind.BuySkin, price);
    }

    /// <summary>Takes the gold and gives the skin's next form, once the player has agreed.</summary>
    public void buySkinSucc() =>
        SaveUtil.AllOrNothing(() =>
        {
            if (SkinRules.NextStep(skinItemObj) is not { } step)
                return;
            if (
                !new Price(SkinRules.Price(step), Currency.Gold).Pay(
                    purpose: "购买外观" + Record.name + "终极版"
                )
            )
                return;
            Acquire("购买成功");
            Registry.ShelterWindows.updateSkinMoneyCount();
        });
}
