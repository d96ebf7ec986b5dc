namespace EmberWilds;

// Growth funds and time passes
public partial class SysObj
{
    // Thirteen funds, each with a coin and a gold track: bought or not, and by step the claims of its two rewards
    public int jiJinCoinHasFire, jiJinGoldHasFire;
    public Dictionary<int, int[]> jiJinCoinHasGetList = [], jiJinGoldHasGetList = [];
    public int jiJinCoinHasFire_2, jiJinGoldHasFire_2;
    public Dictionary<int, int[]> jiJinCoinHasGetList_2 = [], jiJinGoldHasGetList_2 = [];
    public int jiJinCoinHasFire_3, jiJinGoldHasFire_3;
    public Dictionary<int, int[]> jiJinCoinHasGetList_3 = [], jiJinGoldHasGetList_3 = [];
    public int jiJinCoinHasFire_4, jiJinGoldHasFire_4;
    public Dictionary<int, int[]> jiJinCoinHasGetList_4 = [], jiJinGoldHasGetList_4 = [];
    public int jiJinCoinHasFire_5, jiJinGoldHasFire_5;
    public Dictionary<int, int[]> jiJinCoinHasGetList_5 = [], jiJinGoldHasGetList_5 = [];
    public int jiJinCoinHasFire_6, jiJinGoldHasFire_6;
    public Dictionary<int, int[]> jiJinCoinHasGetList_6 = [], jiJinGoldHasGetList_6 = [];
    public int jiJinCoinHasFire_7, jiJinGoldHasFire_7;
    public Dictionary<int, int[]> jiJinCoinHasGetList_7 = [], jiJinGoldHasGetList_7 = [];
    public int jiJinCoinHasFire_8, jiJinGoldHasFire_8;
    public Dictionary<int, int[]> jiJinCoinHasGetList_8 = [], jiJinGoldHasGetList_8 = [];
    public int jiJinCoinHasFire_9, jiJinGoldHasFire_9;
    public Dictionary<int, int[]> jiJinCoinHasGetList_9 = [], jiJinGoldHasGetList_9 = [];
    public int jiJinCoinHasFire_10, jiJinGoldHasFire_10;
    public Dictionary<int, int[]> jiJinCoinHasGetList_10 = [], jiJinGoldHasGetList_10 = [];
    public int jiJinCoinHasFire_11, jiJinGoldHasFire_11;
    public Dictionary<int, int[]> jiJinCoinHasGetList_11 = [], jiJinGoldHasGetList_11 = [];
    public int jiJinCoinHasFire_12, jiJinGoldHasFire_12;
    public Dictionary<int, int[]> jiJinCoinHasGetList_12 = [], jiJinGoldHasGetList_12 = [];
    public int jiJinCoinHasFire_13, jiJinGoldHasFire_13;
    public Dictionary<int, int[]> jiJinCoinHasGetList_13 = [], jiJinGoldHasGetList_13 = [];

    // Passes: first day of the cycle, tracks bought, steps claimed
    public int timePassWeekStartDay, timePassWeekCoinHasFire, timePassWeekGoldHasFire, timePassWeekCoinHasGetIdx, timePassWeekGoldHasGetIdx;
    public int timePassMonthStartDay, timePassMonthCoinHasFire, timePassMonthGoldHasFire, timePassMonthCoinHasGetIdx, timePassMonthGoldHasGetIdx;
    public int timePassTwoWeekStartDay, timePassTwoWeekCoinHasFire, timePassTwoWeekGoldHasFire, timePassTwoWeekCoinHasGetIdx, timePassTwoWeekGoldHasGetIdx;
    public int timePassADStartDay, timePassADCoinHasFire, timePassADGoldHasFire, timePassADCoinHasGetIdx, timePassADGoldHasGetIdx;
}
