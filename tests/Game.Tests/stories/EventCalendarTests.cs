/*
 * Runs real servers and a real client through a calendar of events and notes what the player sees.
 * Each day LogIn restarts the game, enters the zone, settles the events and collects new mails
 * with the day of their arrival; TakePart then notes which events are open and scores in them.
 * Sleep moves the day and the servers' clock together. The tests compare the noted days with the
 * expected stretches, so LogIn has to come before TakePart.
 */
using System.Text.Json;
using System.Text.RegularExpressions;
using EmberWilds.Server;
using EmberWilds.Server.Tests;

namespace EmberWilds.Tests;

/// <summary>A lone player logs in each noon, by turns on two servers with the same database.</summary>
public sealed class EventCalendarTests : IDisposable
{
    private const int FramesOfASettlement = 5;

    /// <summary>
    /// The save must outlive Restart, as the contests are settled from what the player did on
    /// earlier days.
    /// </summary>
    private readonly TestGame _game = new(keepsSave: true);
    private readonly TestClock _clock = new();
    private readonly List<GameServer> _servers = [];
    private readonly Dictionary<string, List<int>> _openOn = [];
    private readonly List<(int Day, MailInfoData Mail)> _mails = [];
    private int _day = 1;

    public static TheoryData<string> Engines => TestDatabase.Engines;
    private static HolidayActivityObj Holiday => Registry.HolidayEvent!;
    private static AutoSellActivityObj Machine => Registry.VendingMachineEvent!;
    private static BlessingActivityObj Blessing => Registry.BlessingEvent!;

    [Theory, MemberData(nameof(Engines))]
    public void In_56_days_every_event_runs_on_its_days_and_pays_once(string engine)
    {
        StartServers(engine);
        for (; _day <= 56; Sleep(days: 1))
        {
            LogIn();
            TakePart();
        }

        // The events in this block come back after 28 days, so 4 to 10 returns as 32 to 38. Only
        // the supplies run once, from day 1 to 8.
        Assert.Equal(Days((4, 10), (32, 38)), _openOn["machine"]);
        Assert.Equal(Days((11, 17), (39, 45)), _openOn["holiday"]);
        Assert.Equal(_openOn["holiday"], _openOn["dice"]);
        Assert.Equal(Days((18, 24), (46, 52)), _openOn["blessing"]);
        Assert.Equal(Days((8, 21), (36, 49)), _openOn["stages"]);
        Assert.Equal(Days((20, 28), (48, 56)), _openOn["new year"]);
        Assert.Equal(Days((1, 8)), _openOn["supplies"]);

        // The prize comes on the day after an event's last day: the machine closes on days 10 and
        // 38 and pays on 11 and 39.
        Assert.Equal([11, 39], PaidOn("贩卖机排名"));
        Assert.Equal([18, 46], PaidOn("糖果排名"));
        Assert.Equal([25, 53], PaidOn("祈福活动排名"));
        // Each of the eight days of supplies pays on the next one, so the mails arrive on days 2
        // to 9.
        Assert.Equal(Days((2, 9)), PaidOn("全民物资奖励一"));
        // These are days 5, 8, 11 and so on to 56. The same hunt pays twice over, once for the
        // whole ranking and once for the group.
        int[] afterHunts = [.. Days((5, 56)).Where(day => day % 3 == 2)];
        Assert.Equal(afterHunts, PaidOn("总榜"));
        Assert.Equal(afterHunts, PaidOn("小组赛结算"));
        Assert.Equal(
            [2, .. Days((3, 56)).Where(day => day % 3 == 0)],
            _mails.Where(IsOfFunContest).Select(m => m.Day)
        );

        var ranked = _mails
            .Select(m => m.Mail)
            .Where(mail => Regex.IsMatch(mail.title, "贩卖机|糖果|祈福|竞技"))
            .ToList();
        // There is no other player, so the first place is certain and its reward can be compared
        // with the settings.
        Assert.All(ranked, mail => Assert.Contains("第1名", mail.content));
        var first = ranked.First(mail => mail.title.Contains("贩卖机"));
        Assert.Equal(
            new ServerSettings().Events.VendingMachine.Ranks[0],
            first.rewardList.Select(item => new Reward(item.Key, item.count))
        );
    }

    [Fact]
    public void A_player_who_returns_in_the_next_round_is_paid_for_the_last_one_and_starts_at_zero()
    {
        StartServers(TestDatabase.Sqlite);
        LogIn();
        Sleep(days: 10);
        LogIn();
        TakePart();
        Sleep(days: 28);
        LogIn();

        // Day 11 opens the first holiday and day 39 the second. The player missed the end on day
        // 17, so his prize waits until he returns, and the 10 points of the first round mustn't
        // count in the second.
        Assert.Equal([39], PaidOn("糖果排名"));
        Assert.Equal((true, 0), (Holiday.IsOpen, Holiday.CandyScore));
        Assert.NotEmpty(Holiday.holidayTotalChargeObj);
    }

    [Fact]
    public void One_settings_file_can_open_all_events_at_once()
    {
        StartServers(
            TestDatabase.Sqlite,
            ServerSettings.Load(Path.Combine(TestGame.Content, "../../docs/all-events.json"))
        );
        LogIn();
        TakePart();
        // This holds after a single day, because IsOpen also notes the names of closed events and
        // an unopened one would show as an empty list.
        Assert.All(_openOn, days => Assert.NotEmpty(days.Value));
    }

    [Fact]
    public void The_usual_packs_have_prices_that_the_game_can_charge()
    {
        var events = new ServerSettings().Events;
        var packs = events
            .VendingMachine.Editions.SelectMany(edition => edition.Packs)
            .Concat(events.Holiday.Editions.SelectMany(edition => edition.Packs ?? []));
        var prices = GdeRootUtil.ChargeRoot.Values.Select(offer => offer.price_rmb).ToList();
        // The offers write their prices with a "c" in front, so a pack for 6 yuan needs an offer
        // at "c6".
        Assert.All(packs, pack => Assert.Contains($"c{pack.Yuan}", prices));
    }

    /// <summary>
    /// Both servers get the same setup object and so share database, clock and settings. Starting
    /// them on a pool thread keeps the blocking wait from holding up a continuation that needs the
    /// test's own thread.
    /// </summary>
    private void StartServers(string engine, ServerSettings? settings = null)
    {
        string database = TestDatabase.Make(engine, _game.World.Setup.SaveFolder!);
        var setup = new ServerSetup(AESEncryption.Keys, database)
        {
            Clock = _clock,
            Settings = settings ?? new(),
        };
        while (_servers.Count < 2)
            _servers.Add(Task.Run(() => GameServer.Start(setup)).Result);
    }

    private void Sleep(int days)
    {
        _day += days;
        _clock.Pass(days);
    }

    /// <summary>Logs in, and settles the events twice. The second time they must bring nothing.</summary>
    private void LogIn()
    {
        _game.Restart();
        // Odd days go to the second server and even days to the first, so the progress of one day
        // must reach the other through the database.
        Build_Set.ServerInPlay = _servers[_day % 2].Address;
        (Registry.PlatformAccountId, Registry.PlatformToken) = ("ann", "secret");
        AccountReply.Apply(
            Hear(tell => MyHttpUtil.LogInToAccount(tell, errorCallBack: () => Assert.Fail("refused")))
        );
        ZoneReply.Apply(
            Hear(tell => MyHttpUtil.loginToServer(zoneId: "1", entersClosedZone: Noted.No, tell, Assert.Fail))
        );
        // The player is built only after the zone's reply has been applied, and the level is set
        // after that, since building would replace the player.
        new MainGame_1().BuildPlayerFromSave();
        Registry.Player.curLevel = 20;
        for (int look = 0; look < 2; look++)
        {
            MyHttpUtil.getFestival();
            MyHttpUtil.AskForVendingMachine();
            MyHttpUtil.getBlessingData();
            Registry.Account.HuntingContest.SettleOrOpen();
            Registry.Account.OneDayContest.SettleOrOpen();
            if (Hear(tell => MyHttpUtil.getNotice(tell, errorCallback: null)).Has("receive_time"))
                Registry.Account.ZoneSupplies.SettleAndGetToday();
            AwaitReplies();
        }
        var mails = SaveUtil.loadAllMail() ?? [];
        // A mail is known by its id and keeps the day on which it was first seen. ToList ends the
        // query, which reads _mails, before AddRange changes that list.
        _mails.AddRange(
            mails
                .ExceptBy(_mails.Select(m => m.Mail.id), mail => mail.id)
                .Select(mail => (_day, mail))
                .ToList()
        );
    }

    private void TakePart()
    {
        var now = Registry.LastServerTime;
        IsOpen("dice", Registry.CampDressedFrom <= now && now <= Registry.CampDressedUntil);
        IsOpen("stages", Registry.IsStageChallengeOpen);
        IsOpen("new year", Registry.Player.NewYearEvent.isFire);
        if (IsOpen("machine", Machine.IsOpen))
        {
            TakeTodaysGift(Machine.AutoSellLoginGiftListObj, SaveUtil.saveAutoSellLoginGiftAbout);
            Machine.AddScore(10);
        }
        if (IsOpen("holiday", Holiday.IsOpen))
        {
            TakeTodaysGift(Holiday.holidayLoginGiftListObj, SaveUtil.saveHolidayLoginGiftAbout);
            Holiday.AddCandyScore(10);
        }
        if (IsOpen("blessing", Blessing.IsOpen))
            MyHttpUtil.updateBlessingScoreForRank(100 * _day);
        // Joining also serves as the question whether the supplies are open: a refusal comes back
        // with "ok" false. Only an accepted sign-up is noted in the save.
        if (IsOpen("supplies", Hear(MyHttpUtil.joinWholeSupplie).GetProperty("ok").GetBoolean()))
        {
            Registry.Account.ZoneSupplies.SettleAndGetToday().isSignUp = 1;
            SaveUtil.saveWholeSupplieData();
        }
        Registry.Account.HuntingContest.CountRun(kills: 40);
        if (Registry.Account.OneDayContest.isOpen)
            MyHttpUtil.updateFunRank(score: 30);
        AwaitReplies();
    }

    /// <summary>
    /// Exactly one gift may be open on a day. None, or a second one left over, fails here.
    /// </summary>
    private static void TakeTodaysGift(IEnumerable<LoginGift> gifts, Action save)
    {
        Assert.Single(gifts, gift => gift.CanReceive()).hasGet = 1;
        save();
    }

    private bool IsOpen(string name, bool isOpen)
    {
        _openOn.TryAdd(name, []);
        if (isOpen)
            _openOn[name].Add(_day);
        return isOpen;
    }

    /// <summary>
    /// Gives one day for each mail, without removing doubles, so a prize paid twice shows up as a
    /// repeated day.
    /// </summary>
    private IEnumerable<int> PaidOn(string words) =>
        _mails.Where(m => (m.Mail.title + m.Mail.content).Contains(words)).Select(m => m.Day);

    private static bool IsOfFunContest((int Day, MailInfoData Mail) sent) =>
        sent.Mail.rank_type == EventRankType.Fun;

    private static IEnumerable<int> Days(params (int First, int Last)[] stretches) =>
        stretches.SelectMany(days => Enumerable.Range(days.First, days.Last - days.First + 1));

    /// <summary>
    /// The answer has to arrive within one frame, which takes no game time. If the callback wasn't
    /// called by then, the test stops here and doesn't go on with missing data.
    /// </summary>
    private JsonElement Hear(Action<Action<JsonElement>> ask)
    {
        JsonElement? heard = null;
        ask(data => heard = data);
        _game.World.Frame(realSeconds: 0);
        return heard ?? throw new TimeoutException("no answer");
    }

    /// <summary>
    /// For requests that report to no callback of the test. They get several frames, since nothing
    /// here tells when they are done.
    /// </summary>
    private void AwaitReplies()
    {
        for (int frame = 0; frame < FramesOfASettlement; frame++)
            _game.World.Frame(realSeconds: 0);
    }

    /// <summary>
    /// The servers stop first, because their database was made with the game's save folder.
    /// </summary>
    public void Dispose()
    {
        foreach (var server in _servers)
            Task.Run(() => server.DisposeAsync().AsTask()).Wait();
        _game.Dispose();
    }
}
