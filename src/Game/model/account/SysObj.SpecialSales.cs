/*
 * Manages the account's two places for special sales, each a SpecialSale with its own record in
 * the save. A new pack goes into the first place if that may be replaced, or else into the second,
 * and a kind that one place holds is refused for the other. Once a place is opened, the HUD is
 * told and that place alone is saved. The properties and SaleAt give access to the same two
 * objects.
 */
namespace EmberWilds;

// Two packs can be on offer at the same time
public partial class SysObj
{
    private readonly SpecialSale _sale1 = new(hasExtraGold: true) { End = TenDaysAgo },
        _sale2 = new(hasExtraGold: false) { End = TenDaysAgo };

    /// <summary>
    /// These properties are references into the sale itself, so a write through them changes what
    /// SaleAt(1) returns.
    /// </summary>
    public ref int spSellType => ref _sale1.Kind;
    public ref int spSellGetType => ref _sale1.State;
    public ref int spSellPrice => ref _sale1.Price;
    public ref DateTime spSellEndTime => ref _sale1.End;
    public ref List<CollectObj> spSellItemList => ref _sale1.Goods;

    public ref int spSellType2 => ref _sale2.Kind;
    public ref int spSellGetType2 => ref _sale2.State;
    public ref int spSellPrice2 => ref _sale2.Price;
    public ref DateTime spSellEndTime2 => ref _sale2.End;
    public ref List<CollectObj> spSellItemList2 => ref _sale2.Goods;

    /// <summary>
    /// Every number but 1 means the second place; SaveSale follows the same rule, so the sale and
    /// its save record match.
    /// </summary>
    public SpecialSale SaleAt(int place) => place == 1 ? _sale1 : _sale2;

    public static void SaveSale(int place)
    {
        if (place == 1)
            SaveUtil.SaveSpecialSale();
        else
            SaveUtil.saveSpSellAbout2();
    }

    public void initSpSellAbout() =>
        _sale1.Read(new SavedRecord("special sale", SaveUtil.loadSpSellAbout(), separator: '#'));

    public void initSpSellAbout2() =>
        _sale2.Read(new SavedRecord("second special sale", SaveUtil.loadSpSellAbout2(), separator: '#'));

    /// <param name="saleKind">A <see cref="SaleKind"/>.</param>
    public void genSpSellItem(int saleKind) => _sale1.Fill(saleKind);

    public void genSpSellItem2(int saleKind) => _sale2.Fill(saleKind);

    /// <summary>Offers a pack in the first free place. Returns false if neither is free.</summary>
    /// <param name="saleKind">A <see cref="SaleKind"/>.</param>
    public bool isGenNewSpSell(int saleKind) => isGenNewSpSell1(saleKind) || isGenNewSpSell2(saleKind);

    public bool OfferSale(int saleKind) => isGenNewSpSell(saleKind);

    public bool isGenNewSpSell1(int saleKind)
    {
        // Offer has already opened the sale when it returns true, so the HUD and the save below
        // see the new pack. A refusal ends here without either.
        if (!Offer(_sale1, _sale2, saleKind))
            return false;
        Announce.To(() => Registry.Hud?.PackAndSaleWindows?.ShowSaleKeys());
        SaveUtil.SaveSpecialSale();
        return true;
    }

    public bool isGenNewSpSell2(int saleKind)
    {
        if (!Offer(_sale2, _sale1, saleKind))
            return false;
        Announce.To(() => Registry.Hud?.PackAndSaleWindows?.ShowSaleKeys());
        SaveUtil.saveSpSellAbout2();
        return true;
    }

    private static bool Offer(SpecialSale place, SpecialSale other, int kind)
    {
        var now = Registry.ServerNow;
        // Keeps the two places from holding the same kind. If kind 3 still runs in the first
        // place, an offer of 3 fails twice: the first place may not be replaced, and the second
        // finds 3 in the other.
        if (other.Kind == kind || !place.MayBeReplaced(now))
            return false;
        place.Open(kind, now);
        return true;
    }
}
