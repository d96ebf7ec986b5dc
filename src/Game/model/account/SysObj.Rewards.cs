namespace EmberWilds;

// Sign-in, newcomer and daily rewards
public partial class SysObj
{
    public int curLoginRewardGetDay, curLoginRewardGetTotalDay;
    public DateTime cur_Login_RewardClaimTime;
    public int curNewBieRewardIdx;
    public GDEDayRewardRootData? curNewBieRrwardRoot;
    public DateTime curNewBieRewardCanClaimTime;

    /// <summary>One entry a group: 1 = taken today.</summary>
    public List<int> weekDayGiftStatusList = [], skinDayGiftStatusList = [];

    public int newDayRewardCampHasGet, newDayRewardBaseCityHasGet;
    public int[] newDayRewardHasGetArr = new int[7];

    public List<string> curHasGetChapterRewardList = [];
    public int curBigMapRewardCount, cur998NpcRewardCount, curJumpToChargeIdx;
}
