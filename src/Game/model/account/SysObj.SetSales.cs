namespace EmberWilds;

// Two equipment sets, offered for half a day after certain levels
public partial class SysObj
{
    private const int SetOfferHours = 12;

    /// <summary>Player levels that earn an offer, with the two sets to choose from, as the table EqGroup counts them. Both are there at the low and at the high price.</summary>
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

    /// <summary>Neither running nor just over.</summary>
    private static DateTime TenDaysAgo =>
        Registry.LastServerTime > DateTime.MinValue.AddDays(10)
            ? Registry.LastServerTime.AddDays(-10)
            : default;

    private static DateTime NewSetOfferEnd => Registry.LastServerTime.AddHours(SetOfferHours);

    /// <summary>When the running offer ends.</summary>
    public DateTime eqGroupSellEndTime = TenDaysAgo;

    /// <inheritdoc cref="eqGroupSellEndTime"/>
    public ref DateTime SetSaleEnd => ref eqGroupSellEndTime;

    /// <summary>Whether the low price was paid, and a set taken for it: see <see cref="SetSale"/>.</summary>
    public int eqGroupSellType1;

    /// <summary>Whether the low price was paid, and a set taken for it: see <see cref="SetSale"/>.</summary>
    public ref int CheapSetState => ref eqGroupSellType1;

    /// <summary>Whether the high price was paid, and a set taken for it: see <see cref="SetSale"/>.</summary>
    public int eqGroupSellType2;

    /// <summary>Whether the high price was paid, and a set taken for it: see <see cref="SetSale"/>.</summary>
    public ref int DearSetState => ref eqGroupSellType2;

    /// <summary>The two sets to choose from.</summary>
    public int eqGroupSell_G_TYPE_1,
        eqGroupSell_G_TYPE_2;

    /// <summary>One of the two sets of gear from which he chooses.</summary>
    public ref int FirstSetOnSale => ref eqGroupSell_G_TYPE_1;

    /// <inheritdoc cref="eqGroupSell_G_TYPE_2"/>
    public ref int SecondSetOnSale => ref eqGroupSell_G_TYPE_2;

    /// <summary>Levels whose offer has been made.</summary>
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

    /// <summary>Makes the offer of the lowest level that has none yet; a player who has passed several gets them one after another.</summary>
    /// <remarks>A set that was paid for and not taken yet, or whose payment may still be confirmed, keeps its offer from being replaced.</remarks>
    public bool OfferSet()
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

    /// <inheritdoc cref="OfferSet"/>
    public bool isGenNewEqGroupSell() => OfferSet();
}
