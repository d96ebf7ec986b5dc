/*
 * Asks the server for the running season and the next one, moves an account that is behind into
 * the new season, and opens the pass window. getSeasonInfo puts both seasons into Registry first,
 * then lets BeginSeason rebuild the account if the check asks for it, and opens the window last,
 * so that the window sees the finished account. TakeUpSeason makes the same move without a request
 * or a window.
 */
namespace EmberWilds;

public static partial class MyHttpUtil
{
    /// <summary>
    /// Lower limit in FloorOfNewSeason, which otherwise keeps four fifths of the floors, rounded
    /// up: 11 gives 48 / 5 = 9, while 0 to 5 all give 4.
    /// </summary>
    private const int LeastFloor = 4;

    /// <summary>Opens the season pass. An account that is still in an old season is moved to the new one first.</summary>
    /// <param name="isTwice">Has no effect.</param>
    public static void getSeasonInfo(bool isTwice = false)
    {
        var open = OnSameMap.Call(OpenPass);
        Ask(
                "user.getEvent",
                fields: null,
                data =>
                {
                    HideSpinner();
                    // Both seasons are stored before the week is checked, so Registry holds them
                    // even if the pass isn't open yet.
                    var season = Registry.Season = data.GetProperty("event").As<SeasonResultData>();
                    Registry.NextSeason = data.GetProperty("nextEvent").As<SeasonResultData>();
                    // A negative week ends here with the account untouched; week 0 already goes
                    // on.
                    if (season.curWeek < 0)
                    {
                        Registry.Hud?.showAlertTxt("暂未开启", seconds: 4);
                        return;
                    }
                    var account = Registry.Account;
                    // Asked before updateSeasonInfo and used after it, so BeginSeason works on the
                    // updated account.
                    bool isNew = account.checkSeasonReset();
                    account.updateSeasonInfo();
                    if (isNew)
                        BeginSeason(account);
                    open();
                },
                ShowNetworkError
            )
            .Unreached(() => ShowNetworkError(NobodyAnswered));
    }

    private static void OpenPass()
    {
        if (Registry.Account.SeasonTicketTaken == 0) // the season's ticket isn't taken yet
            Registry.Hud?.SeasonPassWindow.open_new_pass_alert();
        else
            Registry.Hud?.SeasonPassWindow.openPassMain();
    }

    public static void TakeUpSeason()
    {
        var account = Registry.Account;
        if (account.checkSeasonReset())
            BeginSeason(account);
    }

    private static void BeginSeason(SysObj account)
    {
        // Must be read before the next line overwrites the number. 0 means that the account had no
        // season yet, and then its floors aren't cut.
        bool isFirst = account.SeasonNumber == 0;
        account.SeasonNumber = SysObj.ServerSeason;
        account.SeasonRewards = new PassRewardListObj();
        account.SeasonQuests = new PassQuestListObj();
        if (account.SeasonQuests.dailyQuestList.Count == 0)
            account.SeasonQuests.genNewDailyQuest();
        updateSeasonLevelForRank(withProfile: true);
        if (!isFirst)
            account.HeadquartersFloorsPassed = FloorOfNewSeason(account.HeadquartersFloorsPassed);
        // Makes OpenPass show the alert for a new pass instead of the main window.
        account.SeasonTicketTaken = 0;
        updateMiJingBLevelForRank();
        // Saved only when all fields of the new season are set.
        SaveUtil.SaveRealms();
        SaveUtil.saveSeasonInfo();
        SendSkinReward(account.Skins);
    }

    /// <summary>How many floors of the headquarters count as passed when a new season begins.</summary>
    public static int FloorOfNewSeason(int floor) => Math.Max(LeastFloor, (floor * 4 + 4) / 5);

    /// <summary>
    /// Sends one mail at most: the better look is asked first, so whoever has both gets only its
    /// gift.
    /// </summary>
    private static void SendSkinReward(SkinService skins)
    {
        if (skins.HasBonus(SkinGroup.Craftsman, CraftsmanLook.BetterSeasonGift))
            SendMail(
                LangUtil.getStr("氪星工厂终极版奖励"),
                LangUtil.getStr("氪星工厂终极版外观奖励，请查收"),
                ItemKey.RedGearBox,
                count: 1
            );
        else if (skins.HasBonus(SkinGroup.Craftsman, CraftsmanLook.MoreOfBothAndSeasonGift))
            SendMail(
                LangUtil.getStr("氪星工厂外观奖励"),
                LangUtil.getStr("氪星工厂外观奖励，请查收"),
                ItemKey.PurpleStoneBox,
                count: 15
            );
    }
}
