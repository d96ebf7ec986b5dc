/*
 * Adds to the common row what the shelter's shop needs: a tint for free offers, its own chosen
 * row, and after a purchase a saved list of offers and a counted season quest.
 */
namespace EmberWilds;

/// <summary>An offer on the shelves of the shelter's shop.</summary>
public class UI_ShopItem : ShopRow
{
    private static readonly Colour Free = new(0, 1, 0);

    protected override int Shop => ShopNames.Shelter;
    protected override int Question => ConfirmKind.BuyInShop;

    public override void updateInfo()
    {
        base.updateInfo();
        price_txt.Tint = shopItemObj.price == 0 ? Free : Colour.White;
    }

    protected override void Mark() => RowList.Choose(ref Registry.ChosenShopOffer, this);

    protected override void NotePurchase()
    {
        Registry.Account.ShelterShop.saveCurShopList();
        Registry.Account.SeasonQuests.CountDeed(PassQuestKind.BuyInShop);
    }
}
