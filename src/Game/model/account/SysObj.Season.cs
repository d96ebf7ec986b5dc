namespace EmberWilds;

// Season, season pass, idle reward and ranking likes
public partial class SysObj
{
    public int curSeasonNo;
    public DateTime curSeasonStartTime, curSeasonEndTime, curSeasonQuestEndTime;
    public int curSeasonlevel, curSeasonExp, curPassIsElite, curSeasonPoint, curSeasonWeek, curSeasonIsGetQuan;
    public bool curSeasonResetNow;

    public PassRewardListObj passRewardListObj;
    public PassQuestListObj passQuestListObj;
    public WeekBonusService weekBonusService;

    public DateTime guaJiStartTime;
    public int curDayGuaJiGet;
    public int guaJiEqRewardIdx;
    public DateTime nextGuJiEqRewardGetTime;
    public int curPowerRankId = 1, lastBFloorSeasonId = 1;
    public List<int> hasGetPowerRewardRankIdList = [], hasGetMiJingBFloorRewardRankIdList = [];

    /// <summary>Likes left today, by ranking.</summary>
    public int guaJiRankLikeCount = 3, miJingBFloorRankLikeCount = 3, passRankLikeCount = 3, vornRankLikeCount = 3,
        baseCityRankLikeCount = 3, adventureRankLikeCount = 3, kuangDongRankLikeCount = 3, deepHoleRankLikeCount = 3, chapterRankLikeCount = 3;
}
