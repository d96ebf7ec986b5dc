namespace EmberWilds;

public partial class SysObj
{
    private const int SetOfferHours = 12;

    /// <summary>
    /// The levels that earn an offer, each with two sets to choose from, numbered as in the table EqGroup.
    /// </summary>
    private static readonly (int Level, int FirstSet, int SecondSet)[] SetOffers =
    [
        (20, 1, 4),
        (50, 2, 3),
        (80, 5, 1),
        (110, 4, 2),
        (140, 3, 5),
        (160, 1, 4),
        (180, 2, 3),
        (200, 5, 1),
        (220, 4, 2),
    ];

    /// <summary>Stands for the end of the last offer while the player hasn't had any.</summary>
    private static DateTime TenDaysAgo =>
        Registry.LastServerTime > DateTime.MinValue.AddDays(10)
            ? Registry.LastServerTime.AddDays(-10)
            : default;

    private static DateTime NewSetOfferEnd => Registry.LastServerTime.AddHours(SetOfferHours);

    public DateTime eqGroupSellEndTime = TenDaysAgo;

    public ref DateTime SetSaleEnd => ref eqGroupSellEndTime;

    /// <summary>A state of <see cref="SetSale"/>.</summary>
    public int eqGroupSellType1;

    /// <inheritdoc cref="eqGroupSellType1"/>
    public ref int CheapSetState => ref eqGroupSellType1;

    /// <summary>A state of <see cref="SetSale"/>.</summary>
    public int eqGroupSellType2;

    /// <inheritdoc cref="eqGroupSellType2"/>
    public ref int DearSetState => ref eqGroupSellType2;

    public int eqGroupSell_G_TYPE_1,
        eqGroupSell_G_TYPE_2;

    public ref int FirstSetOnSale => ref eqGroupSell_G_TYPE_1;

    public ref int SecondSetOnSale => ref eqGroupSell_G_TYPE_2;

    public List<int> eqGroupSellUseLevelList = [];

    public void initEqGroupSellAbout()
    {
        var saved = new SavedRecord("equipment set sale", SaveUtil.loadEqGroupSellAbout(), separator: '#');
        CheapSetState = saved.Amount(0);
        DearSetState = saved.Amount(1);
        FirstSetOnSale = saved.Amount(2);
        SecondSetOnSale = saved.Amount(3);
        if (saved.Text(4) != Noted.None)
            SetSaleEnd = saved.Time(4, SetSaleEnd);
        eqGroupSellUseLevelList.AddRange(saved.Group(5).Amounts());
        if (SavedWaits.CutToLatest(ref SetSaleEnd, latest: NewSetOfferEnd))
            SaveUtil.SaveSetSale();
    }

    /// <summary>Offers sets for the lowest level that had no offer yet, and returns whether it did.</summary>
    /// <remarks>An offer stays while a set that was paid for waits to be taken, or while a payment may still be confirmed.</remarks>
    public bool isGenNewEqGroupSell()
    {
        if (SetSaleEnd >= Registry.LastServerTime)
            return false;
        if (CheapSetState == SetSale.Bought || DearSetState == SetSale.Bought || SetSale.IsOrdered)
            return false;
        int level = Registry.Player.curLevel;
        foreach (var offer in SetOffers)
        {
            if (level < offer.Level)
                return false;
            if (eqGroupSellUseLevelList.Contains(offer.Level))
                continue;
            eqGroupSellUseLevelList.Add(offer.Level);
            (FirstSetOnSale, SecondSetOnSale) = (offer.FirstSet, offer.SecondSet);
            SetSaleEnd = NewSetOfferEnd;
            CheapSetState = DearSetState = SetSale.OnOffer;
            SaveUtil.SaveSetSale();
            return true;
        }
        return false;
    }

    public bool OfferSet() => isGenNewEqGroupSell();
}
