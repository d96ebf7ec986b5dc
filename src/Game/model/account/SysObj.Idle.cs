/*
 * Keeps the idle reward, the seasons already settled and the likes left for each ranking, which
 * all share one saved record. initGuaJi reads that record by position, replaces missing values
 * with defaults and pulls times that lie too far ahead back to a limit. The two refill methods set
 * the likes anew, each for its own group of rankings.
 */
namespace EmberWilds;

public partial class SysObj
{
    private const int LikesADay = 3,
        MostDaysBetweenGear = 4;

    public DateTime guaJiStartTime;

    public ref DateTime IdleSince => ref guaJiStartTime;

    /// <summary>Saved but never read: it keeps the other fields of the record in their places.</summary>
    public int curDayGuaJiGet;

    public int guaJiEqRewardIdx;

    public ref int IdleGearTaken => ref guaJiEqRewardIdx;

    public DateTime nextGuJiEqRewardGetTime;

    public ref DateTime NextIdleGear => ref nextGuJiEqRewardGetTime;

    public int curPowerRankId = 1;

    public ref int LatestPowerSeason => ref curPowerRankId;

    public int lastBFloorSeasonId = 1;

    public ref int LatestHeadquartersSeason => ref lastBFloorSeasonId;

    public List<int> hasGetPowerRewardRankIdList = [],
        hasGetMiJingBFloorRewardRankIdList = [];

    public ref List<int> SettledHeadquartersSeasons => ref hasGetMiJingBFloorRewardRankIdList;

    public ref List<int> SettledPowerSeasons => ref hasGetPowerRewardRankIdList;

    /// <summary>
    /// These starting values hold until initGuaJi runs, which uses the same 3 for likes missing
    /// from the record.
    /// </summary>
    public int guaJiRankLikeCount = LikesADay,
        miJingBFloorRankLikeCount = LikesADay,
        passRankLikeCount = LikesADay,
        vornRankLikeCount = LikesADay,
        baseCityRankLikeCount = LikesADay,
        adventureRankLikeCount = LikesADay,
        kuangDongRankLikeCount = LikesADay,
        deepHoleRankLikeCount = LikesADay,
        chapterRankLikeCount = LikesADay;

    public ref int PowerLikesLeft => ref guaJiRankLikeCount;

    public ref int HeadquartersLikesLeft => ref miJingBFloorRankLikeCount;

    public ref int SeasonLikesLeft => ref passRankLikeCount;

    public ref int HallLikesLeft => ref vornRankLikeCount;

    public ref int ShelterLikesLeft => ref baseCityRankLikeCount;

    public ref int AdventureLikesLeft => ref adventureRankLikeCount;

    public ref int MineLikesLeft => ref kuangDongRankLikeCount;

    public ref int AbyssLikesLeft => ref deepHoleRankLikeCount;

    public ref int ChapterLikesLeft => ref chapterRankLikeCount;

    public void initGuaJi()
    {
        string text = SaveUtil.loadGuaJiAbout();
        // One reading of the server time serves the defaults and the limits below, so a default
        // can't exceed its own limit.
        var now = Registry.LastServerTime;
        var saved = new SavedRecord("idle reward", text);
        IdleSince = saved.Time(0, now);
        PowerLikesLeft = saved.Amount(2, LikesADay);
        LatestPowerSeason = saved.Amount(3, otherwise: 1);
        SettledPowerSeasons = saved.Group(4, separator: '_').Amounts();
        HeadquartersLikesLeft = saved.Amount(5, LikesADay);
        // With nothing saved, this starts at the server's season, whereas the power season above
        // starts at 1.
        LatestHeadquartersSeason = saved.Amount(6, ServerSeason);
        SettledHeadquartersSeasons = saved.Group(7, separator: '_').Amounts();
        IdleGearTaken = saved.Amount(8);
        // The default of two days lies within the limit of four, so the check below leaves it
        // alone.
        NextIdleGear = saved.Time(9, now.AddDays(2));
        SeasonLikesLeft = saved.Amount(10, LikesADay);
        HallLikesLeft = saved.Amount(11, LikesADay);
        ShelterLikesLeft = saved.Amount(12, LikesADay);
        AdventureLikesLeft = saved.Amount(13, LikesADay);
        MineLikesLeft = saved.Amount(14, LikesADay);
        AbyssLikesLeft = saved.Amount(15, LikesADay);
        ChapterLikesLeft = saved.Amount(16, LikesADay);
        // The single | makes both checks run even if the first one changed something; || would
        // skip the second. For example, a gear time ten days ahead is brought back to four days
        // ahead.
        bool isChanged =
            SavedWaits.CutToLatest(ref IdleSince, latest: now)
            | SavedWaits.CutToLatest(ref NextIdleGear, latest: now.AddDays(MostDaysBetweenGear));
        // An account without a record gets its defaults written now. Otherwise the default times
        // would be counted from a new "now" at each load.
        if (text.Length == 0 || isChanged)
            SaveUtil.SaveIdleRewardAndLikes();
    }

    /// <summary>
    /// Leaves out the hall and the shelter, whose number depends on skins, and doesn't save: the
    /// caller has to.
    /// </summary>
    private void RefillLikes() =>
        PowerLikesLeft =
            SeasonLikesLeft =
            AdventureLikesLeft =
            MineLikesLeft =
            AbyssLikesLeft =
            ChapterLikesLeft =
            HeadquartersLikesLeft =
                LikesADay;

    private void RefillSkinnedLikes()
    {
        // Either bonus gives one more like, and having both still gives only one.
        int more =
            Skins.HasBonus(SkinGroup.Ranking, RankingLook.MoreLikes)
            || Skins.HasBonus(SkinGroup.Ranking, RankingLook.MoreLikesAndCoins)
                ? 1
                : 0;
        // Gives 3 likes, or 4 with a bonus.
        HallLikesLeft = ShelterLikesLeft = LikesADay + more;
        SaveUtil.SaveIdleRewardAndLikes();
    }
}
