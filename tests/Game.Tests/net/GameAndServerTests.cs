/*
 * Starts a GameServer on a database in a temporary folder and lets the game's own request code
 * talk to it. Each test first calls Login, which fills the Registry as a player's login would, and
 * then sends requests through MyHttpUtil. Replies arrive while frames run: Hear runs them for
 * requests with a data callback, and the tests run one themselves after the others. Address, token
 * and payment hook are static, so they are reset after use.
 */
using System.Text.Json;
using EmberWilds.Server;

namespace EmberWilds.Tests;

/// <summary>Runs the game with its real server, to check that both read requests and replies in the same way.</summary>
public sealed class GameAndServerTests : IAsyncLifetime
{
    private readonly string _folder = Directory.CreateTempSubdirectory("both-").FullName;
    private readonly TestGame _game = new();
    private GameServer _server;

    /// <summary>
    /// xUnit awaits this before each test, so every test gets an empty database. The settings hold
    /// one mail with 7 coins and one code worth 100, the amounts behind the checks on gifts.
    /// </summary>
    public async Task InitializeAsync()
    {
        _server = await GameServer.Start(
            new ServerSetup(AESEncryption.Keys, Path.Combine(_folder, "server.db"))
            {
                Settings = new()
                {
                    Mails = [new(Id: 1, "a", "b", [new(ItemKey.Coins, 7)])],
                    Codes = [new("EMBER", Kind: "start", [new(ItemKey.Coins, 100)])],
                },
            }
        );
        Build_Set.ServerInPlay = _server.Address;
    }

    public async Task DisposeAsync()
    {
        Build_Set.ServerInPlay = "";
        Request.AccessToken = null;
        // The server must stop before the folder is deleted, because its database lies in there.
        await _server.DisposeAsync();
        _game.Dispose();
        Directory.Delete(_folder, recursive: true);
    }

    /// <summary>
    /// Passes ask a callback that stores the reply, then runs at most three frames and stops as
    /// soon as something was heard. A request that is refused or lost leaves heard null and ends in
    /// the TimeoutException.
    /// </summary>
    private JsonElement Hear(Action<Action<JsonElement>> ask)
    {
        JsonElement? heard = null;
        ask(data => heard = data);
        for (int i = 0; i < 3 && heard == null; i++)
            _game.World.Frame(realSeconds: 0);
        return heard ?? throw new TimeoutException("no answer");
    }

    /// <summary>
    /// Logs in twice, as the game does: first to the account, which brings the list of servers and
    /// the season, then to zone 1, which brings the user id. Requests about the player need both
    /// ids in the Registry, so a test calls this before anything else.
    /// </summary>
    private void Login()
    {
        (Registry.PlatformAccountId, Registry.PlatformToken) = ("ann", "secret");
        var account = Hear(tell =>
            MyHttpUtil.LogInToAccount(tell, errorCallBack: () => Assert.Fail("refused"))
        );
        Assert.Equal("废土1区", Assert.Single(account.List<ServerInfo>("servers")).name);
        Assert.Equal(
            ("1", 1),
            (
                account.GetProperty("event").As<SeasonResultData>().seasonNo,
                account.GetProperty("event").As<SeasonResultData>().curWeek
            )
        );
        var zone = Hear(tell =>
            MyHttpUtil.loginToServer(
                zoneId: "1",
                entersClosedZone: Noted.No,
                tell,
                code => Assert.Fail("refused: " + code)
            )
        );
        (Registry.UserId, Registry.ZoneId) = (zone.Text("userid"), zone.Text("zone"));
        Registry.ServerFirstDay = ClacUtil.intToTime(zone.Number("serverStartat"));
        _game.Player.init();
        Registry.Account = new SysObj();
        Registry.Account.init();
        // SendWholeProfile returns false on a map away from home, so the player is put in the
        // camp.
        _game.Player.cur_map_id = MapId.Camp;
    }

    [Fact]
    public void A_new_player_finds_himself_in_the_ranking_under_his_name()
    {
        Login();
        // The new name counts only once the server has answered, hence the frame before the check.
        MyHttpUtil.updateDisplayName("安娜", opensShelterCard: false);
        _game.World.Frame(realSeconds: 0);
        Assert.Equal("安娜", _game.Player.playerName);

        // The ranking row shows name and equipment, so the profile is sent before the floor is
        // reported and the ranking is read.
        Assert.True(MyHttpUtil.SendWholeProfile());
        MyHttpUtil.ReportAbyss(floor: 12);
        _game.World.Frame(realSeconds: 0);
        var row = Assert.Single(
            Hear(tell => MyHttpUtil.getRank(tell, "deep_hole", places: 10)).List<RankDataForOnePlayer>("rank")
        );
        Assert.Equivalent(
            new
            {
                displayName = "安娜",
                userid = Registry.UserId,
                rankValue = 12,
                rankNum = 1,
                like = "0",
            },
            row
        );
        Assert.Equal(SaveUtil.loadEquipList(), row.equip_list);
        string basics = Hear(tell => MyHttpUtil.getPlayerData(row.userid, tell)).Text("base_info");
        Assert.StartsWith("安娜|", basics);
        Assert.Equal(
            "安娜",
            Assert
                .Single(Hear(tell => MyHttpUtil.searchPlayerById(tell, row.userid)).List<FriendPlayer>("list"))
                .displayName
        );
    }

    [Fact]
    public void A_purchase_counts_as_paid_when_the_platform_confirms_it()
    {
        Login();
        // Plays the platform's part by marking the order as paid at the server. GetResult blocks
        // until that is done, so the mark exists before the game hears of the payment.
        VornSdkDesktop.ConfirmPayment = (player, order) =>
            Task.FromResult(_server.MarkPaid(player, order).GetAwaiter().GetResult());
        var offer = GdeRootUtil.ChargeRoot.Values.First();
        MyHttpUtil.saveChargeOrder("A1", OrderStatus.Begun, offer, PurchaseKind.Gold, detail: Noted.None);
        // The order is noted in the player's save as well as at the server; getChargeOver hands
        // its callback the reply together with such an order.
        SaveUtil.addChargeOrderId("A1", $"{PaymentOrder.YuanOf(offer)}", PurchaseKind.Gold, Noted.None);
        // Asks the server afresh on each call. Without a paid order the callback leaves paid empty
        // or without "True", so the result is false.
        bool IsPaid()
        {
            string paid = "";
            MyHttpUtil.getChargeOver((data, order) => paid = $"{data.Text("ok")} {order[SaveUtil.IdInOrder]}");
            _game.World.Frame(realSeconds: 0);
            return paid == "True A1";
        }
        Assert.False(IsPaid());
        VornSdk.Instance.ExecuteSDK("Pay", $$"""{"cpOrderId":"A1","roleID":"{{Registry.UserId}}"}""");
        // The platform confirms on some later frame. The loop allows 200 frames of 0.1 seconds, 20
        // seconds of game time, and ends early once the order counts as paid.
        for (int i = 0; i < 200 && !IsPaid(); i++)
            _game.World.Frame(0.1f);
        Assert.True(IsPaid());
        MyHttpUtil.saveChargeOrder("A1", OrderStatus.HandedOut, offer, PurchaseKind.Gold, detail: Noted.None);
        _game.World.Frame(realSeconds: 0);
        // An order marked as handed out is no longer reported as paid, which keeps the goods from
        // being given twice.
        Assert.False(IsPaid());
        VornSdkDesktop.ConfirmPayment = null;
    }

    [Fact]
    public void Gifts_and_saves_from_the_server_reach_the_player()
    {
        Login();
        int before = _game.Player.Bag.getItemCount(ItemKey.Coins);
        // The code was set up as "EMBER", so this also shows that the case of the letters doesn't
        // matter.
        MyHttpUtil.getCodeReward("ember");
        _game.World.Frame(realSeconds: 0);
        const int coinsOfCode = 100;
        Assert.Equal(before + coinsOfCode, _game.Player.Bag.getItemCount(ItemKey.Coins));
        Assert.Equal("1", Hear(tell => MyHttpUtil.getNotice(tell)).Text("mail"));
        bool isClaimed = false;
        MyHttpUtil.getMailReward(mailId: 1, () => isClaimed = true);
        _game.World.Frame(realSeconds: 0);
        Assert.True(isClaimed);

        // Packed before the upload, so that the text which comes back can be compared with what
        // the player had at that moment.
        string saved = CloudSave.Pack();
        MyHttpUtil.UploadSave(isByHand: true);
        _game.World.Frame(realSeconds: 0);
        var copy = Assert.Single(
            Hear(tell => MyHttpUtil.AskForSaves(isLoginPage: false, tell)).List<BigDataObj>("list")
        );
        Assert.Equal((1, "1"), (copy.byhand, copy.level));
        // The copy is asked for by the same pair that the list just showed: made by hand, level 1.
        Assert.Equal(
            saved,
            Hear(tell => MyHttpUtil.getAllPlayerData(isByHand: true, levelOfCopy: 1, tell)).Text("bigdata")
        );
    }
}
