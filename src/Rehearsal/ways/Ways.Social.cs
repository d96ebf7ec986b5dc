/*
 * Leads a rehearsal session to the mail, friends, titles, renaming, ticker and special quests
 * windows. Social pairs a layout and page with the steps that open it and, where needed, with a
 * preparation that Having attaches to the session's setup. The order of the steps matters: a
 * refusal by the server, or a call that supplies data, stands before the tap that shows its
 * result. MakeFriends and AwaitFriendRequest work through the friends window itself and let the
 * session's time run or skip, so that the server can act in between.
 */
namespace EmberWilds.Rehearsal;

public static partial class Ways
{
    private static Step Post => Step.Talk(System_Name_All.mail);

    private static Step HalfWay => new(session => session.Run(seconds: 7));

    private static Way[] Social =>
        [
            InShelter(
                "mail",
                "full",
                Post,
                "UI_MailItem[0]/getViewBtn",
                "uiMailInfoGetBtn",
                "uiMailInfoCloseBtn"
            ) with
            {
                Needs = Having(_ => FillMailbox()),
            },
            InShelter("mail", "empty", new Step(session => session.Server.Refuse("user.getNews")), Post) with
            {
                Needs = Having(_ => EmptyMailbox()),
            },
            InShelter("letter", "waiting", Post, "UI_MailItem[0]/getViewBtn"),
            InShelter("letter", "claimed", Post, "UI_MailItem[0]/getViewBtn", "uiMailInfoGetBtn"),
            InShelter(
                "mail_ranks",
                page: "",
                Step.Call(MyHttpUtil.updatePowerRank),
                Post,
                "UI_MailItem[1]/getViewBtn",
                "uiMailMiniRankBtn"
            ) with
            {
                Needs = Having(_ => SaveUtil.saveOneMail(RankingMail())),
            },
            AmongFriends("alone"),
            AmongFriends("friends", new Step(MakeFriends)),
            AmongFriends("requests", new Step(AwaitFriendRequest)) with
            {
                Account = Account.Mid, // a player without a name gets no requests
            },
            AmongFriends("search", "friendTab3"),
            AmongFriends("recommended", "friendTab4"),
            AmongFriends(
                "unanswered",
                new Step(session => session.Server.Refuse("user.getFriendRequestList")),
                "friendTab2"
            ),
            new("titles", BagKey, "titleSysBtn") { Account = Account.Mid, Needs = Having(EarnTitles) },
            InShelter("renaming", page: "", Noticeboard, "baseCityInfoRenameBtn"),
            new("ticker", Step.Call(TellOfLuck), HalfWay) { ClosingIsntTried = true },
            new("ticker", Post, Step.Call(TellOfLuck), HalfWay)
            {
                Page = "over_window",
                Account = Account.Mid,
                ClosingIsntTried = true,
            },
            InShelter("special_quests", page: "", Step.Talk(System_Name_All.active_quest)),
        ];

    /// <summary>
    /// The given steps follow the two taps that open the window, so a way without steps, such as
    /// "alone", stays on the tab that the window opens with.
    /// </summary>
    private static Way AmongFriends(string page, params Step[] steps) =>
        new("friends", ["btnBarOpen", "btnFriend", .. steps]) { Page = page, Account = Account.Camp };

    /// <summary>Residents (players whom the server plays) accept within a minute.</summary>
    public static void MakeFriends(Session session)
    {
        session.Tap("friendTab4");
        session.Run(seconds: 1);
        // Presses rows 0 to 3. They belong to four different players only as long as a pressed row
        // keeps its place in the list.
        for (int i = 0; i < 4; i++)
            session.Tap($"UI_FriendItem[{i}]/addBtn");
        session.Run(seconds: 1);
        // Two minutes are more than the minute that residents take at most, so their answers are
        // due when the next tab asks the server.
        session.Skip(TimeSpan.FromMinutes(2));
        session.Tap("friendTab2"); // the tab sends a request to the server: only then do the residents act
        session.Run(seconds: 1);
        session.Tap("friendTab1");
    }

    /// <summary>A resident (a player whom the server plays) asks for friendship only by chance.</summary>
    public static void AwaitFriendRequest(Session session)
    {
        // 500 turns of ten minutes are 5000 minutes, about three and a half days of skipped time,
        // before the search is given up.
        const int Turns = 500;
        var friends = Registry.Hud.FriendsWindow;
        session.Tap("friendTab2");
        // The list is checked before each skip, so a request that is already in it costs no time.
        for (int turn = 0; turn < Turns && friends.uiFriendItemJsList.Count == 0; turn++)
        {
            session.Skip(TimeSpan.FromMinutes(10));
            // Asks for the list again; the tenth of a second that follows gives the answer time to
            // arrive before the next check.
            friends.friendTab2Click();
            session.Run(seconds: 0.1f);
        }
        // The loop also ends when the turns run out, so only the list tells whether a request has
        // come.
        if (friends.uiFriendItemJsList.Count == 0)
            throw session.Failure("nobody has asked for the player's friendship");
    }

    private static void EarnTitles(PlayerObj player)
    {
        foreach (var (i, title) in player.Titles.allTitleList.Index())
        {
            // Two of three titles are earned: numbers 0, 2, 3, 5, 6 and so on, but not 1, 4 or 7.
            // Number 0 alone is worn, and 0, 2 and 3 are the ones seen by others, since 1 and 4
            // aren't earned.
            bool isHis = i % 3 != 1;
            (title.Earned, title.IsWorn, title.IsSeenByOthers, title.NewlyEarned) = isHis
                ? (1, i == 0 ? 1 : 0, i < 5 ? 1 : 0, 0)
                : (0, 0, 0, 0);
            title.cur_progress = isHis ? title.Record.relu_value : 0;
        }
        SaveUtil.saveTitleAbout();
    }

    private static void TellOfLuck() =>
        MyHttpUtil.TellEveryone(
            new CollectObj(ItemKey.OrangeStoneBox, 1),
            NoticeKind.ItemGained,
            whatHappened: "在幸存者派遣中获得"
        );

    private static void FillMailbox()
    {
        SaveUtil.saveOneMail(RankingMail());
        // The second argument of Range is a count, so the levels are 10 to 29, and the mails of
        // each level are added to the ranking mail.
        foreach (int level in Enumerable.Range(10, 20))
        foreach (var mail in OpeningMails.For(level))
            SaveUtil.saveOneMail(mail);
    }

    /// <summary>
    /// Deletes the stored mails only. The "empty" way also has the server refuse user.getNews
    /// before the window opens.
    /// </summary>
    private static void EmptyMailbox()
    {
        // A null list counts as an empty mailbox.
        foreach (var mail in SaveUtil.loadAllMail() ?? [])
            SaveUtil.delOneMail(mail.id);
    }

    /// <summary>
    /// Each call asks for a key of its own, so the mail can be stored beside others. It is tied to
    /// the current power season and carries two rewards, 120 Gold and 6500 Coins.
    /// </summary>
    public static MailInfoData RankingMail() =>
        new(
            Util.genMailLocalKey(),
            "[72EEFF]战力排名结算！[-]",
            "恭喜你在战力排名中获得:\n第7名\n请查收奖励。"
        )
        {
            rank_type = EventRankType.Power,
            RankingPeriod = ClacUtil.CurrentPowerSeason(),
            rewardList = [new(ItemKey.Gold, 120), new(ItemKey.Coins, 6500)],
        };
}
