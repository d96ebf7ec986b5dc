namespace EmberWilds;

// The idle reward, and the likes that the player can give in rankings
public partial class SysObj
{
    private const int LikesADay = 3,
        MostDaysBetweenGear = 4;

    /// <summary>The time since then is paid at the next claim.</summary>
    public DateTime guaJiStartTime;

    /// <summary>The time since then is paid at the next claim.</summary>
    public ref DateTime IdleSince => ref guaJiStartTime;

    /// <summary>Only holds its place in the save: it is written there, and never read.</summary>
    public int curDayGuaJiGet;

    /// <summary>How many pieces of gear have come with claims so far; one comes every few days.</summary>
    public int guaJiEqRewardIdx;

    /// <summary>How many pieces of gear have come with idle rewards so far; the next piece follows from it.</summary>
    public ref int IdleGearTaken => ref guaJiEqRewardIdx;

    /// <inheritdoc cref="NextIdleGear"/>
    public DateTime nextGuJiEqRewardGetTime;

    /// <summary>From then on the idle reward also has a piece of gear.</summary>
    public ref DateTime NextIdleGear => ref nextGuJiEqRewardGetTime;

    /// <summary>The season of the power ranking that he was in last: it is settled once a later one runs.</summary>
    public int curPowerRankId = 1;

    /// <inheritdoc cref="curPowerRankId"/>
    public ref int LatestPowerSeason => ref curPowerRankId;

    /// <summary>The season of the headquarters' ranking that he was in last: it is settled once a later one runs.</summary>
    public int lastBFloorSeasonId = 1;

    /// <inheritdoc cref="lastBFloorSeasonId"/>
    public ref int LatestHeadquartersSeason => ref lastBFloorSeasonId;

    /// <summary>Seasons of the two rankings whose reward was taken.</summary>
    public List<int> hasGetPowerRewardRankIdList = [],
        hasGetMiJingBFloorRewardRankIdList = [];

    /// <summary>Seasons of the ranking that are settled: he has got their reward.</summary>
    public ref List<int> SettledHeadquartersSeasons => ref hasGetMiJingBFloorRewardRankIdList;

    /// <summary>Seasons of the ranking that are settled: he has got their reward.</summary>
    public ref List<int> SettledPowerSeasons => ref hasGetPowerRewardRankIdList;

    /// <summary>Likes left today, by ranking.</summary>
    public int guaJiRankLikeCount = LikesADay,
        miJingBFloorRankLikeCount = LikesADay,
        passRankLikeCount = LikesADay,
        vornRankLikeCount = LikesADay,
        baseCityRankLikeCount = LikesADay,
        adventureRankLikeCount = LikesADay,
        kuangDongRankLikeCount = LikesADay,
        deepHoleRankLikeCount = LikesADay,
        chapterRankLikeCount = LikesADay;

    /// <inheritdoc cref="guaJiRankLikeCount"/>
    public ref int PowerLikesLeft => ref guaJiRankLikeCount;

    /// <inheritdoc cref="miJingBFloorRankLikeCount"/>
    public ref int HeadquartersLikesLeft => ref miJingBFloorRankLikeCount;

    /// <inheritdoc cref="passRankLikeCount"/>
    public ref int SeasonLikesLeft => ref passRankLikeCount;

    /// <inheritdoc cref="vornRankLikeCount"/>
    public ref int HallLikesLeft => ref vornRankLikeCount;

    /// <inheritdoc cref="baseCityRankLikeCount"/>
    public ref int ShelterLikesLeft => ref baseCityRankLikeCount;

    /// <inheritdoc cref="adventureRankLikeCount"/>
    public ref int AdventureLikesLeft => ref adventureRankLikeCount;

    /// <inheritdoc cref="kuangDongRankLikeCount"/>
    public ref int MineLikesLeft => ref kuangDongRankLikeCount;

    /// <inheritdoc cref="deepHoleRankLikeCount"/>
    public ref int AbyssLikesLeft => ref deepHoleRankLikeCount;

    /// <inheritdoc cref="chapterRankLikeCount"/>
    public ref int ChapterLikesLeft => ref chapterRankLikeCount;

    /// <summary>Loads the idle reward, and the likes that are left.</summary>
    public void initGuaJi()
    {
        string text = SaveUtil.loadGuaJiAbout();
        var now = Registry.LastServerTime;
        var saved = new SavedRecord("idle reward", text);
        IdleSince = saved.Time(0, now);
        PowerLikesLeft = saved.Amount(2, LikesADay);
        LatestPowerSeason = saved.Amount(3, otherwise: 1);
        SettledPowerSeasons = saved.Group(4, separator: '_').Amounts();
        HeadquartersLikesLeft = saved.Amount(5, LikesADay);
        LatestHeadquartersSeason = saved.Amount(6, ServerSeason);
        SettledHeadquartersSeasons = saved.Group(7, separator: '_').Amounts();
        IdleGearTaken = saved.Amount(8);
        NextIdleGear = saved.Time(9, now.AddDays(2));
        SeasonLikesLeft = saved.Amount(10, LikesADay);
        HallLikesLeft = saved.Amount(11, LikesADay);
        ShelterLikesLeft = saved.Amount(12, LikesADay);
        AdventureLikesLeft = saved.Amount(13, LikesADay);
        MineLikesLeft = saved.Amount(14, LikesADay);
        AbyssLikesLeft = saved.Amount(15, LikesADay);
        ChapterLikesLeft = saved.Amount(16, LikesADay);
        bool isChanged =
            SavedWaits.CutToLatest(ref IdleSince, latest: now)
            | SavedWaits.CutToLatest(ref NextIdleGear, latest: now.AddDays(MostDaysBetweenGear));
        if (text.Length == 0 || isChanged)
            SaveUtil.SaveIdleRewardAndLikes();
    }

    private void RefillLikes() =>
        PowerLikesLeft =
            SeasonLikesLeft =
            AdventureLikesLeft =
            MineLikesLeft =
            AbyssLikesLeft =
            ChapterLikesLeft =
            HeadquartersLikesLeft =
                LikesADay;

    /// <summary>Some skins add a like in two rankings.</summary>
    private void RefillSkinnedLikes()
    {
        int more =
            Skins.HasBonus(SkinGroup.Ranking, RankingLook.MoreLikes)
            || Skins.HasBonus(SkinGroup.Ranking, RankingLook.MoreLikesAndCoins)
                ? 1
                : 0;
        HallLikesLeft = ShelterLikesLeft = LikesADay + more;
        SaveUtil.SaveIdleRewardAndLikes();
    }
}
