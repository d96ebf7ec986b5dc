/*
 * Starts a new day for the account by running a list of named steps in order. DayBeginnings builds
 * the list, and skipDayResetAll passes each step to Begin, which logs an exception and lets the
 * next step run. Most steps set fields to their value for the new day and then save them, while
 * longer ones have a method of their own. Steps that need the date take it from
 * Registry.LastServerTime, not from the device's clock.
 */
namespace EmberWilds;

public partial class SysObj
{
    private const string HotSoup = "water5";
    private const int GuildMineSoups = 5;

    /// <summary>Begins a new day in every feature. If one of them fails, the others still begin theirs.</summary>
    public void BeginDay() => skipDayResetAll();

    /// <summary>
    /// There is no check here whether the day has really changed. Each call refills the tries and
    /// clears the counts again, so the caller must decide when a day begins.
    /// </summary>
    public void skipDayResetAll()
    {
        foreach (var (feature, begin) in DayBeginnings())
            Begin(feature, begin);
    }

    /// <summary>
    /// Building the array runs none of the steps: each entry holds a delegate that Begin calls
    /// later. The order of the entries is the order of the work, and the name is used for the log.
    /// </summary>
    private (string Feature, Action Begin)[] DayBeginnings() =>
        [
            ("daily quests", () => Registry.Player.DailyQuests?.checkTimeToRefresh(isNewDay: true)),
            ("gold board", () => Registry.Player.GrowthQuests?.checkLoginQuest(isSaveNow: true)),
            ("letter", () => checkEveryDayMailReward()),
            ("season pass", RefreshPass),
            ("visits", RefreshVisits),
            ("feature tasks", () => FeatureTasks.BeginDay()),
            ("special quests", resetActiveQuest),
            ("ore vein", SendGuildMineMail),
            (
                "draws",
                () =>
                {
                    // The fields are set before the save, which is given no values. In the other
                    // order yesterday's counts could be stored and come back at the next load.
                    PetDrawsToday = StoneDrawsToday = CoreDrawsToday = 0;
                    SaveUtil.saveGachaAllInfo();
                }
            ),
            (
                "shares",
                () =>
                {
                    shareCurDayCount = 0;
                    SaveUtil.saveShareAbout();
                }
            ),
            ("Bodo's shop", RefreshBodoShop),
            (
                "ranking rewards",
                () =>
                {
                    // This renews just the free gifts. The claims in the two lists of ranking
                    // quests stay as they are.
                    OwnZonePowerGiftTaken = AllZonesPowerGiftTaken = 0;
                    SaveUtil.savePowerQuestFreeInfo();
                }
            ),
            (
                "coin exchange",
                () =>
                {
                    CoinExchangesToday = 0;
                    SaveUtil.saveChangeCoinCount();
                }
            ),
            ("packs", SaveUtil.clearPackSellCount),
            ("weekend pack", SaveUtil.clearGetSunMonAbout),
            (
                "gifts of the week",
                () =>
                {
                    // The saved text is cleared first because initWeekDayGift builds the list from
                    // it. In the other order the list in memory would still show yesterday's gifts
                    // as taken.
                    SaveUtil.clearWeekDayGift();
                    initWeekDayGift();
                }
            ),
            (
                "gifts of skins",
                () =>
                {
                    // Needs the same order as the gifts of the week. The reading puts a new list
                    // in place of the old one, so a reference kept from before goes stale.
                    SaveUtil.clearSkinDayGift();
                    initSkinDayGift();
                }
            ),
            ("first charges", CountFirstChargeDays),
            (
                "dice",
                () =>
                {
                    // The allowance is assigned, not added, so unused games don't pile up: with 2
                    // left over, the day still begins with exactly DailyTries.Dice. The other
                    // tries below work the same way.
                    DiceGamesLeft = DailyTries.Dice;
                    SaveUtil.SaveDice();
                }
            ),
            (
                "sleeps",
                () =>
                {
                    SleepsLeft = DailyTries.Sleeps;
                    SaveUtil.saveSleepHealCount();
                }
            ),
            (
                "world map",
                () =>
                {
                    MapSuppliesLeft = DailyTries.MapSupplies;
                    SaveUtil.saveBigMapRewardAbout();
                }
            ),
            (
                "mine",
                () =>
                {
                    MineSweepsLeft = NightmareMineSweepsLeft = DailyTries.SweepsOfMine;
                    SaveUtil.SaveMine();
                }
            ),
            (
                "abyss",
                () =>
                {
                    AbyssSweepsLeft = NightmareAbyssSweepsLeft = DailyTries.SweepsOfAbyss;
                    SaveUtil.saveDeepHoleInfo();
                }
            ),
            ("limit challenge", () => LimitChallenge.BeginDay(ClacUtil.timeToStr(Registry.LastServerTime))),
            ("rescue", () => RescueMission.BeginDay(ClacUtil.timeToStr(Registry.LastServerTime))),
            ("forest", BeginForestDay),
            ("seven-day event", BeginDay7),
            ("new-year event", () => Registry.Player.NewYearEvent?.checkRefreshDay()),
            ("day's theme", () => Registry.Player.ThemeDays?.BeginTodaysTheme()),
            (
                "mech battle",
                () =>
                {
                    MechBattlesLeft = DailyTries.MechBattles;
                    SaveUtil.SaveMechBattles();
                }
            ),
            ("archery rewards", BeginBattleSpeedDay),
            (
                "archery",
                () =>
                {
                    ArcheryTriesLeft = DailyTries.Archery;
                    SaveUtil.SaveArchery();
                }
            ),
            (
                "graveyard",
                () =>
                {
                    // Tries are refilled to the day's allowance, while the counts of visits and
                    // adverts go back to 0. One save follows all three.
                    GraveyardTriesLeft = DailyTries.Graveyard;
                    GraveyardVisitsToday = GraveyardAdvertsToday = 0;
                    SaveUtil.SaveGraveyard();
                }
            ),
            (
                "gifts to friends",
                () =>
                {
                    // Emptied in place, not replaced, so code that already holds this collection
                    // sees the change.
                    FriendsGivenGift.Clear();
                    SaveUtil.clearFriendGift();
                }
            ),
            ("friends' mails", SaveUtil.clearFriendMailCount),
            ("finished forest", RestartFinishedForest),
            ("world boss", BeginWorldBossDay),
            ("core battle", BeginCoreBattleDay),
            (
                "rainbow",
                () =>
                {
                    RainbowTriesLeft = DailyTries.Rainbow;
                    SaveUtil.SaveRainbow();
                }
            ),
            (
                "secret realm",
                () =>
                {
                    // Refills the tries of the first realm. Experience, level and the floors
                    // passed in the headquarters carry over to the new day.
                    MeetingRealmTriesLeft = DailyTries.BrokenUpMeeting;
                    SaveUtil.SaveRealms();
                }
            ),
            (
                "guild shop",
                () =>
                {
                    GuildShop.genNewShopList();
                    GuildShop.resetRefrehCount();
                }
            ),
            (
                "guild chapters",
                () =>
                {
                    GuildChaptersLeft = DailyTries.GuildChapters;
                    SaveUtil.saveGuildChapterInfo();
                }
            ),
            ("stage challenge", () => Registry.StageChallenge?.BeginDay()),
            ("jewel game", () => JewelGame.BeginDay()),
            ("likes", RefillLikes),
            ("likes with skins", RefillSkinnedLikes),
            ("2048", () => NumberGame.BeginDay()),
            ("space shooter", () => SpaceGame.ResetObj()),
            ("adventure", () => AdventureGame.BeginDay()),
            (
                "guild boss",
                () =>
                {
                    BossSharesReceivedToday = 0;
                    SaveUtil.saveGuildBossShareData();
                }
            ),
            ("adverts", RenewAdverts),
            ("survival keys", GiveSurvivalKeys),
            ("time passes", RestartFinishedPasses),
        ];

    /// <summary>
    /// Catches what begin throws before it returns. Nothing is rolled back: if the save in "draws"
    /// throws, the counts in memory are already 0, the log names "draws", and "shares" runs next.
    /// </summary>
    private static void Begin(string feature, Action begin)
    {
        try
        {
            begin();
        }
        catch (Exception error)
        {
            Log.Error($"new day: {feature} has failed", error);
        }
    }

    private void RefreshPass()
    {
        // Comes first so that the calls below find the season and week of today. Whole days since
        // the start are divided by 7 and 1 is added, so day 13 is still in week 2 and day 14
        // begins week 3.
        CountWeeks();
        // A new season doesn't begin during a mode's fight
        if (Registry.Player.KnowsCamp && !MapId.IsModeFight(Registry.Player.getCurMapId()))
            MyHttpUtil.TakeUpSeason();
        // Runs during a mode's fight too, when TakeUpSeason is left out, so daily season quests
        // are renewed in any case.
        SeasonQuests.checkTimeToRefreshDaily(isNewDay: true);
        SeasonRewards.checkRefreshChangeCountSkipDay(isNewDay: true);
        Announce.To(() => Registry.Hud?.SeasonPassWindow?.BeginDay());
    }

    private static void RefreshVisits()
    {
        SaveUtil.refreshDailyVisitNum();
        SaveUtil.refreshDailyInviteNum();
        Announce.To(() => Registry.Hud?.ReadPaidVisits());
    }

    /// <summary>
    /// Tells players by mail that the guild's ore vein is open today, with a gift of soup.
    /// </summary>
    private static void SendGuildMineMail()
    {
        // Read once, so that the check of the contest day and the weekday in the title use the
        // same time.
        var today = Registry.LastServerTime;
        if (Registry.Player.curLevel < Consts.GuildVeinOpensAt || !GuildMineData.IsContestDay(today))
            return;
        var mail = new MailInfoData(
            Util.genMailLocalKey(),
            $"周{ClacUtil.getDayOfWeek(today)}-联盟矿脉已开启！",
            "今天的【联盟矿脉争夺】已开启，快与联盟的小伙伴一起争夺名次吧！\n联盟->矿脉争夺->进入"
        );
        // The gift is added before saveOneMail so that the mail is stored with it.
        mail.rewardList.Add(new CollectObj(HotSoup, GuildMineSoups));
        SaveUtil.saveOneMail(mail);
    }

    private void RefreshBodoShop()
    {
        // The old stock goes before the new list is made for the server's date. The window is told
        // last, when list and refreshes are ready to be shown.
        BodoShop.clearByRefresh();
        BodoShop.genNewShopList(Registry.LastServerTime);
        BodoShop.UpdateRefreshesLeft(Bodo_ShopService.NewDayUnseen);
        Announce.To(() => Registry.Hud?.BodoShopWindow?.ShowNewDay());
    }

    private static void BeginDay7()
    {
        // Without a new-server event there is nothing to renew, and the step ends without an
        // error.
        if (Registry.Player.NewServerEvent is not { } event7)
            return;
        event7.BeginDay();
        // Set between BeginDay and SaveStatus, so that the save comes after the refilled likes.
        event7.LikesLeft = LikesADay;
        event7.SaveStatus();
    }
}
