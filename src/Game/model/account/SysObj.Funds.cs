/*
 * Gives the thirteen growth funds their numbered names, although all their state lives in the
 * GrowthFund objects of one array. A name that ends in _n leads to element n - 1, and a name
 * without a number leads to element 0. The names split into four per fund: two purchase marks
 * handed out by reference and two dictionaries of claims. LoadFunds fills the funds by running
 * each init method, which passes one saved text to Read of the matching fund. Until that has
 * happened, the names show only what a new GrowthFund starts with.
 */
namespace EmberWilds;

public partial class SysObj
{
    /// <summary>The index of a fund is one less than its <see cref="FundKind"/>.</summary>
    public readonly GrowthFund[] growthFunds =
    [
        .. Enumerable.Range(1, 13).Select(number => new GrowthFund(number)),
    ];

    /// <summary>
    /// Being a ref property, this hands out the fund's own storage: an assignment such as
    /// jiJinCoinHasFire = 1 changes growthFunds[0] itself, with no second copy to keep in step. The
    /// assignment doesn't save anything here, so whoever writes has to see to that too.
    /// </summary>
    public ref int jiJinCoinHasFire => ref growthFunds[0].CoinTrackBought;
    public ref int jiJinGoldHasFire => ref growthFunds[0].GoldTrackBought;
    /// <summary>
    /// The dictionary is looked up in the fund at each access and isn't handed out by reference.
    /// Callers can change the entries of the fund's dictionary through this name but can't put
    /// another dictionary in its place.
    /// </summary>
    public Dictionary<int, int[]> jiJinCoinHasGetList => growthFunds[0].CoinClaims;
    public Dictionary<int, int[]> jiJinGoldHasGetList => growthFunds[0].GoldClaims;

    /// <summary>
    /// From here on the number in the name is one more than the index: _2 uses growthFunds[1], _3
    /// uses growthFunds[2]. Keep all four names of a fund on the same index, or a purchase and its
    /// claims would land in different funds.
    /// </summary>
    public ref int jiJinCoinHasFire_2 => ref growthFunds[1].CoinTrackBought;
    public ref int jiJinGoldHasFire_2 => ref growthFunds[1].GoldTrackBought;
    public Dictionary<int, int[]> jiJinCoinHasGetList_2 => growthFunds[1].CoinClaims;
    public Dictionary<int, int[]> jiJinGoldHasGetList_2 => growthFunds[1].GoldClaims;

    public ref int jiJinCoinHasFire_3 => ref growthFunds[2].CoinTrackBought;
    public ref int jiJinGoldHasFire_3 => ref growthFunds[2].GoldTrackBought;
    public Dictionary<int, int[]> jiJinCoinHasGetList_3 => growthFunds[2].CoinClaims;
    public Dictionary<int, int[]> jiJinGoldHasGetList_3 => growthFunds[2].GoldClaims;

    public ref int jiJinCoinHasFire_4 => ref growthFunds[3].CoinTrackBought;
    public ref int jiJinGoldHasFire_4 => ref growthFunds[3].GoldTrackBought;
    public Dictionary<int, int[]> jiJinCoinHasGetList_4 => growthFunds[3].CoinClaims;
    public Dictionary<int, int[]> jiJinGoldHasGetList_4 => growthFunds[3].GoldClaims;

    public ref int jiJinCoinHasFire_5 => ref growthFunds[4].CoinTrackBought;
    public ref int jiJinGoldHasFire_5 => ref growthFunds[4].GoldTrackBought;
    public Dictionary<int, int[]> jiJinCoinHasGetList_5 => growthFunds[4].CoinClaims;
    public Dictionary<int, int[]> jiJinGoldHasGetList_5 => growthFunds[4].GoldClaims;

    public ref int jiJinCoinHasFire_6 => ref growthFunds[5].CoinTrackBought;
    public ref int jiJinGoldHasFire_6 => ref growthFunds[5].GoldTrackBought;
    public Dictionary<int, int[]> jiJinCoinHasGetList_6 => growthFunds[5].CoinClaims;
    public Dictionary<int, int[]> jiJinGoldHasGetList_6 => growthFunds[5].GoldClaims;

    public ref int jiJinCoinHasFire_7 => ref growthFunds[6].CoinTrackBought;
    public ref int jiJinGoldHasFire_7 => ref growthFunds[6].GoldTrackBought;
    public Dictionary<int, int[]> jiJinCoinHasGetList_7 => growthFunds[6].CoinClaims;
    public Dictionary<int, int[]> jiJinGoldHasGetList_7 => growthFunds[6].GoldClaims;

    public ref int jiJinCoinHasFire_8 => ref growthFunds[7].CoinTrackBought;
    public ref int jiJinGoldHasFire_8 => ref growthFunds[7].GoldTrackBought;
    public Dictionary<int, int[]> jiJinCoinHasGetList_8 => growthFunds[7].CoinClaims;
    public Dictionary<int, int[]> jiJinGoldHasGetList_8 => growthFunds[7].GoldClaims;

    public ref int jiJinCoinHasFire_9 => ref growthFunds[8].CoinTrackBought;
    public ref int jiJinGoldHasFire_9 => ref growthFunds[8].GoldTrackBought;
    public Dictionary<int, int[]> jiJinCoinHasGetList_9 => growthFunds[8].CoinClaims;
    public Dictionary<int, int[]> jiJinGoldHasGetList_9 => growthFunds[8].GoldClaims;

    public ref int jiJinCoinHasFire_10 => ref growthFunds[9].CoinTrackBought;
    public ref int jiJinGoldHasFire_10 => ref growthFunds[9].GoldTrackBought;
    public Dictionary<int, int[]> jiJinCoinHasGetList_10 => growthFunds[9].CoinClaims;
    public Dictionary<int, int[]> jiJinGoldHasGetList_10 => growthFunds[9].GoldClaims;

    public ref int jiJinCoinHasFire_11 => ref growthFunds[10].CoinTrackBought;
    public ref int jiJinGoldHasFire_11 => ref growthFunds[10].GoldTrackBought;
    public Dictionary<int, int[]> jiJinCoinHasGetList_11 => growthFunds[10].CoinClaims;
    public Dictionary<int, int[]> jiJinGoldHasGetList_11 => growthFunds[10].GoldClaims;

    public ref int jiJinCoinHasFire_12 => ref growthFunds[11].CoinTrackBought;
    public ref int jiJinGoldHasFire_12 => ref growthFunds[11].GoldTrackBought;
    public Dictionary<int, int[]> jiJinCoinHasGetList_12 => growthFunds[11].CoinClaims;
    public Dictionary<int, int[]> jiJinGoldHasGetList_12 => growthFunds[11].GoldClaims;

    /// <summary>
    /// Index 12 is the last one, because the array is built from the numbers 1 to 13. Names for a
    /// further fund need a longer array first, otherwise their first use throws an
    /// IndexOutOfRangeException.
    /// </summary>
    public ref int jiJinCoinHasFire_13 => ref growthFunds[12].CoinTrackBought;
    public ref int jiJinGoldHasFire_13 => ref growthFunds[12].GoldTrackBought;
    public Dictionary<int, int[]> jiJinCoinHasGetList_13 => growthFunds[12].CoinClaims;
    public Dictionary<int, int[]> jiJinGoldHasGetList_13 => growthFunds[12].GoldClaims;

    /// <summary>
    /// Each fund has its own load method, and the number of that method must agree with the index
    /// as well: loadJiJinAbout2 belongs to growthFunds[1]. A mix-up would compile and quietly show
    /// one fund's saved purchases and claims under another.
    /// </summary>
    public void initJiJinAbout1() => growthFunds[0].Read(SaveUtil.loadJiJinAbout());

    public void initJiJinAbout2() => growthFunds[1].Read(SaveUtil.loadJiJinAbout2());

    public void initJiJinAbout3() => growthFunds[2].Read(SaveUtil.loadJiJinAbout3());

    public void initJiJinAbout4() => growthFunds[3].Read(SaveUtil.loadJiJinAbout4());

    public void initJiJinAbout5() => growthFunds[4].Read(SaveUtil.loadJiJinAbout5());

    public void initJiJinAbout6() => growthFunds[5].Read(SaveUtil.loadJiJinAbout6());

    public void initJiJinAbout7() => growthFunds[6].Read(SaveUtil.loadJiJinAbout7());

    public void initJiJinAbout8() => growthFunds[7].Read(SaveUtil.loadJiJinAbout8());

    public void initJiJinAbout9() => growthFunds[8].Read(SaveUtil.loadJiJinAbout9());

    public void initJiJinAbout10() => growthFunds[9].Read(SaveUtil.loadJiJinAbout10());

    public void initJiJinAbout11() => growthFunds[10].Read(SaveUtil.loadJiJinAbout11());

    public void initJiJinAbout12() => growthFunds[11].Read(SaveUtil.loadJiJinAbout12());

    public void initJiJinAbout13() => growthFunds[12].Read(SaveUtil.loadJiJinAbout13());

    /// <summary>
    /// The fund itself works out the answer; this only picks which fund is asked.
    /// </summary>
    public bool isJiJin1HasGetOver() => growthFunds[0].IsUsedUp;

    public bool isJiJin2HasGetOver() => growthFunds[1].IsUsedUp;

    public bool isJiJin3HasGetOver() => growthFunds[2].IsUsedUp;

    /// <summary>
    /// Fund 4 has no such method, so the numbers jump from 3 to 5 while the index still follows the
    /// name: 5 asks growthFunds[4]. Funds without a method here can be asked through growthFunds
    /// directly.
    /// </summary>
    public bool isJiJin5HasGetOver() => growthFunds[4].IsUsedUp;

    public bool isJiJin6HasGetOver() => growthFunds[5].IsUsedUp;

    public bool isJiJin10HasGetOver() => growthFunds[9].IsUsedUp;

    public bool isJiJin12HasGetOver() => growthFunds[11].IsUsedUp;

    /// <summary>
    /// Each call fills a different element of growthFunds, so a new fund needs its own line here.
    /// Without one this method would leave that fund as it was built, and its saved purchases would
    /// seem to be missing.
    /// </summary>
    private void LoadFunds()
    {
        initJiJinAbout1();
        initJiJinAbout2();
        initJiJinAbout3();
        initJiJinAbout4();
        initJiJinAbout5();
        initJiJinAbout6();
        initJiJinAbout7();
        initJiJinAbout8();
        initJiJinAbout9();
        initJiJinAbout10();
        initJiJinAbout11();
        initJiJinAbout12();
        initJiJinAbout13();
    }
}
