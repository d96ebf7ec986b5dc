/*
 * Sells the next form of a skin for gold. buyThisItem only asks: it offers a charge when the gold
 * falls short and a confirmation otherwise. buySkinSucc then pays and hands over the form through
 * Acquire.
 */
namespace EmberWilds;

public partial class UI_SkinItem
{
    public void buyThisItem()
    {
        if (SkinRules.NextStep(skinItemObj) is not { } step)
            return;
        int price = SkinRules.Price(step);
        if (Registry.Player.Bag.goldCount < price)
            Registry.Hud.OfferCharge(price);
        else
            Registry.Hud.Confirm(ConfirmKind.BuySkin, price, about: this);
    }

    /// <summary>
    /// Works out the step and price anew instead of relying on what buyThisItem saw. Acquire runs
    /// only after Pay has succeeded.
    /// </summary>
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
