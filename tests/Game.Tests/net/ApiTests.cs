/*
 * Tests what the game sends to its server and what it makes of the answers. A typical test sets up
 * the player and the static Registry, calls a method of MyHttpUtil, lets FakeServer reply through
 * Answer, and then reads the sent fields as one string from Sent, which gives "nothing" if no such
 * request went out. Reply can be replaced to refuse a request or to return data. The state in
 * Registry, MyHttpUtil and Build_Set is static and outlives a test, so tests set the values they
 * depend on.
 */
using EmberWilds.Wire;

namespace EmberWilds.Tests;

public sealed class ApiTests : IDisposable
{
    /// <summary>
    /// The tests of uploads and downloads write records and read them back, so this game keeps its
    /// save.
    /// </summary>
    private readonly TestGame _game = new(keepsSave: true);
    private readonly FakeServer _server;

    public ApiTests()
    {
        _server = new FakeServer(_game);
        // These values reappear in the expected fields of Requests: level 7 as BaseCityLevel, 0.5
        // as ".5", and contest 12 on day 1 as "hunting_rank_12_1".
        var account = Registry.Account = new SysObj { ShelterLevel = 7, WorldBossDamageInTenThousands = 0.5f };
        account.HuntingContest = new HuntingObj { ContestId = 12, DayOfHunt = 1 };
        _game.Player.Bag = new PlayerItemListObj { Items = [] };
    }

    /// <summary>
    /// The server was built on the game, so it goes first.
    /// </summary>
    public void Dispose()
    {
        _server.Dispose();
        _game.Dispose();
    }

    /// <summary>
    /// Each row holds a call, the request it must cause, and the fields in the order they are sent.
    /// The calls are delegates because the rows are made before the test's constructor has set up
    /// server and account; they run only inside the test. Some values change on the way:
    /// Difficulty.Hard is sent as 2, and a debuff of 0.2 as -0.2.
    /// </summary>
    public static TheoryData<Action, string, string> Requests =>
        new()
        {
            {
                () => MyHttpUtil.updateChapterTimeForRank(seconds: 95, Difficulty.Hard, chapterId: 7),
                "user.updateRank",
                // "revert" marks rankings in which the lowest value, a time, is the best
                "rankName=instance_time_2_7&rankValue=95&revert=1"
            },
            {
                () => MyHttpUtil.updateHuntingRank(30),
                "user.updateRank",
                "rankName=hunting_rank_12_1&rankValue=30"
            },
            {
                () => MyHttpUtil.updateChapterRank(Difficulty.Hard, mapId: 7),
                "user.updateRank",
                "rankName=chapter&rankValue=2_7"
            },
            { MyHttpUtil.updateWorldBossDamage, "user.updateRank", "rankName=boss_damage&rankValue=.5" },
            {
                MyHttpUtil.updateBaseCityLevelForRank,
                "user.savePlayerData",
                "keys=BaseCityLevel&BaseCityLevel=7"
            },
            {
                () => MyHttpUtil.getFriendList(resultCallback: null, random: true, most: 6),
                "user.getFriendList",
                "random=True&rankCount=6"
            },
            {
                () => MyHttpUtil.visitPlayer(playerId: "5", VisitMark.LikeInRanking, rankName: "赛季榜"),
                "user.visitPlayer",
                "keys=userid|displayName&userid=5&displayName=Ann@@like赛季榜"
            },
            {
                () => MyHttpUtil.visitPlayer(playerId: "5", VisitMark.Visit, rankName: ""),
                "user.visitPlayer",
                "keys=userid|displayName&userid=5&displayName=Ann"
            },
            {
                () => MyHttpUtil.getGuildList(page: 3, isFull: 1, guildsOnPage: 20, resultCallback: null),
                "guild.getGuildList",
                "page=3&size=20&crowd=1"
            },
            {
                () => MyHttpUtil.commitDebuff(guildid: "9", RunBuffKind.Health, strength: 0.2f),
                "mine.commitDebuff",
                "guildid=9&buff=3&level=-0.2"
            },
            {
                () => MyHttpUtil.commitBuff(RunBuffKind.Health, strength: 5),
                "mine.commitBuff",
                "buff=3&level=5"
            },
            {
                () => MyHttpUtil.getPlayerSkinData(playerId: "8", _ => { }),
                "game.getOtherPlayerData",
                "keys=show_pet_info|displayName|skin_info|s_s_info|&userid=8"
            },
        };

    /// <summary>
    /// An Action cannot be serialised, so the rows are not listed one by one at discovery but read
    /// when the test runs.
    /// </summary>
    [Theory, MemberData(nameof(Requests), DisableDiscoveryEnumeration = true)]
    public void Each_request_sends_its_fields(Action request, string name, string fields)
    {
        // The name appears as "Ann" in the rows for visitPlayer.
        _game.Player.playerName = "Ann";
        request();
        _server.Answer();
        Assert.Equal(fields, _server.Sent(name));
    }

    /// <summary>
    /// Day 7 still belongs to the first board, which takes even a score of 0. Day 14 is the last
    /// day of the second board, and from day 15 on nothing is sent. On day 8 a score of 0 is not
    /// sent either.
    /// </summary>
    [Theory]
    [InlineData(7, 0, "rankName=new_server_score&rankValue=0")]
    [InlineData(8, 0, "nothing")]
    [InlineData(14, 5, "rankName=new_server_score_2&rankValue=5")]
    [InlineData(15, 5, "nothing")]
    public void Each_of_a_new_servers_first_two_weeks_has_its_own_ranking(int day, int score, string sent)
    {
        Registry.ServerDay = day;
        MyHttpUtil.SendNewServerScore(score);
        _server.Answer();
        Assert.Equal(sent, _server.Sent("user.updateRank"));
    }

    /// <summary>The first hunt begins on day 3, and another one every three days.</summary>
    [Theory]
    // Status 1 means that the hunt runs, and 2 that it is over
    [InlineData(7, 2, "hunting_rank_2", "1")]
    [InlineData(8, 2, "hunting_rank_2", "2")]
    [InlineData(9, 2, "hunting_rank_3", "1")]
    [InlineData(9, 1, "hunting_rank_1", "2")]
    public void A_hunt_runs_for_two_days_and_is_settled_on_the_third(
        int regionDay,
        int hunt,
        string board,
        string status
    )
    {
        // By the rule above, the second hunt begins on day 6, runs on days 6 and 7 and is over on
        // day 8; day 9 opens the third. On that day the argument 2 leads to board 3, while 1 still
        // asks for board 1, which is over.
        Registry.RegionDay = regionDay;
        MyHttpUtil.getHuntingActivityData(resultCallback: null, errorCallback: () => { }, hunt);
        _server.Answer();
        Assert.Equal($"rank_name={board}&hunting_status={status}", _server.Sent("user.getHuntingInfo"));
    }

    [Fact]
    public void Power_is_uploaded_from_level_4_on_and_the_save_counts_the_uploads()
    {
        // The new player is still below level 4, so this call must send nothing.
        MyHttpUtil.updatePowerRank();
        _server.Answer();
        Assert.Equal(0, _server.Count("user.updateRank"));
        Registry.ServerFirstDay = new DateTime(2026, 3, 1);
        _game.Player.curLevel = 4;
        _game.Player.AnnouncedPower = 320;
        // The status is static, so an upload in an earlier test could have left it at 1.
        MyHttpUtil.client_status = 0;
        // The first round expects value 1 with status 0, the second value 2 with status 1. The
        // count goes up with each upload, while the status only tells whether one has arrived
        // before.
        for (int i = 1; i <= 2; i++)
        {
            MyHttpUtil.updatePowerRank();
            _server.Answer();
            Assert.Equal(
                // The status is 1 once an upload has arrived in this run of the game
                $"rankName=power_rank_1&rankValue=320&clientValue={i}&clientStatus={i - 1}",
                _server.Sent("user.updateRank")
            );
        }
    }

    [Fact]
    public void Gold_changes_are_sent_again_until_the_server_has_them()
    {
        // While the server refuses, each change of gold has to be kept for later.
        _server.Reply = _ => FakeServer.Refuse(RefusalCode.NotAccepted);
        MyHttpUtil.updateGoldLog(change: 30, sourceInServerLog: "箱", tellsGoldHeld: false);
        MyHttpUtil.updateGoldLog(change: 30, sourceInServerLog: "箱", tellsGoldHeld: false);
        MyHttpUtil.updateCoinLog(change: 5, sourceInServerLog: "箱", tellsCoinsHeld: false);
        _server.Answer();
        // The list holds the same change of gold only once, and no changes of coins
        Assert.Equal(["0_+30_30_箱"], MyHttpUtil.goldUpdateErrLog);
        _server.Reply = _ => FakeServer.Ok();
        // An unrelated request that succeeds is enough to send the kept change again. Once the
        // server has accepted it, the list must be empty, or the same gold would be reported
        // twice.
        MyHttpUtil.getServerTime();
        _server.Answer();
        Assert.Equal("key=gold&value=断网重提:0_+30_30_箱", _server.Sent("user.operationlog"));
        Assert.Empty(MyHttpUtil.goldUpdateErrLog);
    }

    [Fact]
    public void A_gift_code_fills_the_bag()
    {
        // One count is a number and the other a string, and both must be read as amounts. The text
        // holds only the fields of the answer, without outer braces.
        _server.Reply = _ =>
            FakeServer.Ok(
                $$""" "ok":true,"rewards":[{"name":"{{ItemKey.Coins}}","count":40},{"name":"{{ItemKey.Biscuit}}","count":"2"}] """
            );
        MyHttpUtil.getCodeReward("ember");
        _server.Answer();
        Assert.Equal(
            (40, 2),
            (_game.Player.Bag.getItemCount(ItemKey.Coins), _game.Player.Bag.getItemCount(ItemKey.Biscuit))
        );
    }

    [Fact]
    public void A_save_comes_back_from_the_server_with_all_names_and_items()
    {
        // A copy without the record of the experience counts as empty, and is refused.
        SaveUtil.savePlayerExp(0);
        // A plus sign, a space, a percent sign and a Chinese character are what a form-encoded
        // request would spoil if they were not escaped.
        SaveUtil.WriteRecord("p_name", "a+b 50% 中");
        MyHttpUtil.UploadSave(isByHand: true);
        _server.Answer();
        // Taken from the request itself, so the copy restored below is the one that really went
        // through the upload.
        string pack = _server.Calls[^1].Fields["playerAllDataByHand"];
        Assert.Equal((CloudSave.Pack(), "1"), (pack, _server.Calls[^1].Fields["level"]));

        // Changes the record after the upload, so that only the restored copy can bring the old
        // name back.
        SaveUtil.WriteRecord("p_name", "later");
        Registry.CloudDownloadsLeft = 1;
        // Only the download gets the copy; other requests, such as the one that saves the download
        // count, get a plain success. Serialize adds the quotes and escapes that the packed text
        // needs inside JSON.
        _server.Reply = name =>
            name == "user.getPlayerBigData"
                ? FakeServer.Ok(
                    $$"""
                    "bigdata":{{System.Text.Json.JsonSerializer.Serialize(pack)}},"totalAmount":6,
                    "orders":[{"orderNo":"begun later","amount":30,"func":"1","sub_func":"0"}]
                    """
                )
                : FakeServer.Ok();
        // A level above FreeDownloadLevel makes the download cost one of the limited tries. The
        // count must fall from 1 to 0, and the new count must reach the server.
        MyHttpUtil.getAllPlayerData(
            isByHand: true,
            levelOfCopy: CloudSave.FreeDownloadLevel + 1,
            data => CloudSave.Restore(data.Text("bigdata"))
        );
        _server.Answer(frames: 2);
        Assert.Equal("a+b 50% 中", SaveUtil.ReadRecord("p_name"));
        // This order is only in the server's answer and not in the copy, so finding it shows that
        // orders are merged in on top of the restored save. Its amount, func and sub_func are
        // looked up as yuan, kind and detail.
        Assert.NotNull(SaveUtil.FindOrder(yuan: 30, kind: 1, detail: "0"));
        Assert.Equal(
            (0, "keys=download_last_count&download_last_count=0"),
            (Registry.CloudDownloadsLeft, _server.Sent("user.savePlayerData"))
        );
        // The voucher may lie in the mail list or in another local record, so all their texts are
        // joined and searched. The keys in the list are read as they stand, without the prefix of
        // the save slot.
        Assert.Contains(
            ItemKey.ChargeVoucher,
            SaveUtil.ReadRecord("my_mail_list")
                + string.Concat(
                    SaveUtil.localDataKeyList.Select(k => SaveUtil.ReadRecord(k, addsSlotPrefix: false))
                )
        );
    }

    [Fact]
    public void A_download_that_breaks_off_leaves_the_save_as_it_was()
    {
        // Without this record, the copy would be refused as empty before the disk fails
        SaveUtil.savePlayerExp(0);
        SaveUtil.WriteRecord("p_name", "now");
        // The copy differs from the save in this one name, so "now" at the end means that the
        // restored values were taken back.
        string pack = CloudSave.Pack().Replace("now", "old");
        _server.Reply = _ => FakeServer.Ok($"\"bigdata\":\"{pack}\",\"totalAmount\":6");
        // The callback restores the copy first and throws afterwards, so new values are already
        // written when the failure comes. The download has to undo them.
        MyHttpUtil.getAllPlayerData(
            isByHand: true,
            levelOfCopy: 0,
            data =>
            {
                CloudSave.Restore(data.Text("bigdata"));
                throw new IOException("the disk is gone");
            }
        );
        _server.Answer(frames: 2);
        Assert.Equal("now", SaveUtil.ReadRecord("p_name"));
    }

    [Fact]
    public void A_login_without_an_answer_fails_instead_of_waiting_for_ever()
    {
        // With no listener at this address, both logins must end in their error callbacks.
        Build_Set.ServerInPlay = TestGame.NobodyListens;
        var heard = new List<string>();
        MyHttpUtil.LogInToAccount(_ => { }, errorCallBack: () => heard.Add("account"));
        MyHttpUtil.loginToServer(
            zoneId: "1",
            entersClosedZone: Noted.No,
            _ => { },
            code => heard.Add("zone" + code)
        );
        _server.Answer();
        // The two failures may arrive in either order, hence the sorting. A bare "zone" means that
        // the error code added no text.
        Assert.Equal(["account", "zone"], heard.Order());
    }

    /// <summary>
    /// Ten floors become 8 and five become 4. Four is a true minimum: a player with only 2 passed
    /// floors is raised to 4.
    /// </summary>
    [Theory]
    [InlineData(10, 8)]
    [InlineData(5, 4)]
    [InlineData(4, 4)]
    [InlineData(2, 4)]
    public void A_new_season_lowers_the_number_of_passed_floors_but_never_below_four(int before, int after) =>
        Assert.Equal(after, MyHttpUtil.FloorOfNewSeason(before));

    [Fact]
    public void At_midnight_the_game_asks_for_the_servers_time_only_once()
    {
        // Saved before the clock is made, because the clock takes its lastDayTime from this
        // record.
        SaveUtil.SaveLastNewDay(new DateTime(2026, 3, 2, 9, 0, 0));
        var clock = _game.World.Scenes.Make("clock").Add(new Front_Time());
        Registry.ServerNow = new DateTime(2026, 3, 2, 23, 59, 58);
        // Sixty frames of 0.1 seconds make 6 seconds. Midnight comes after about 2, which leaves
        // some 40 frames in which a repeated request would be counted.
        for (int i = 0; i < 60; i++)
            _game.World.Frame(0.1f);
        Assert.Equal(1, _server.Count("game.getServerTime"));
        // The server has not answered yet, so the clock must still hold the old day. It may not
        // move on by its own reckoning.
        Assert.Equal(new DateTime(2026, 3, 2, 9, 0, 0), clock.lastDayTime);
    }

    /// <summary>
    /// A file address, the bare name of a program and an empty text are turned down, so a page
    /// needs a web address to be opened.
    /// </summary>
    [Theory]
    [InlineData("https://example.com/a", true)]
    [InlineData("file:///etc/passwd", false)]
    [InlineData("calc.exe", false)]
    [InlineData("", false)]
    public void Only_web_pages_are_opened(string address, bool isSafe) =>
        Assert.Equal(isSafe, WebPage.IsSafe(address));

    [Fact]
    public void Build_settings_are_used_only_when_they_are_complete()
    {
        // Holds eight settings below a comment line, with Windows line ends and one FALSE in
        // capitals. The ninth, APP_CHANNEL, is added by each call.
        const string Eight =
            "/** ours */\r\nPLAY_SERVER_ADDRESS=http://a/\r\nCHANGE_BACK_ADDRESS=http://b/\r\nCLIENT_VERSION=1.5\r\nIS_OPEN_CHARGE=false\r\n"
            + "IS_QATEST_VERSION=false\r\nIS_OPEN_LOG=FALSE\r\nIS_EARLY_TEST_VERSION=false\r\nIS_OPEN_HIGHBTN=true\r\n";
        // With the unknown key MORE in the text none of it is used, and the channel stays as it
        // was.
        Build_Set.Init(Eight + "APP_CHANNEL=x\nMORE=1");
        Assert.Equal("brenmar", Build_Set.channel);
        // A repeated key does no harm: the text is accepted, and the first value, x, stands.
        Build_Set.Init(Eight + "APP_CHANNEL=x\nAPP_CHANNEL=y");
        Assert.Equivalent(
            new
            {
                channel = "x",
                ServerInPlay = "http://a/",
                client_version_float = 1.5f,
                is_open_charge = false,
                is_open_high_btn = true,
            },
            new
            {
                Build_Set.channel,
                Build_Set.ServerInPlay,
                Build_Set.client_version_float,
                Build_Set.is_open_charge,
                Build_Set.is_open_high_btn,
            }
        );
        // A version that is not a number leaves the current 1.5 in place. The settings are static,
        // so the test then sets four of them again for the tests that follow.
        Build_Set.SetLatestVersion("new");
        Assert.Equal(1.5f, Build_Set.client_version_float);
        (
            Build_Set.channel,
            Build_Set.client_version_float,
            Build_Set.is_open_charge,
            Build_Set.is_open_high_btn
        ) = ("brenmar", 2.1f, true, false);
    }

    /// <summary>
    /// Opening chapter 4 means that chapter 3 was finished, so on Hard "2_3" is sent. With 3
    /// nothing new opens. On Normal nothing is sent, since Hard is already the highest open
    /// difficulty.
    /// </summary>
    [Theory]
    [InlineData(Difficulty.Hard, 4, "rankName=chapter&rankValue=2_3")]
    [InlineData(Difficulty.Hard, 3, "nothing")]
    [InlineData(Difficulty.Normal, 4, "nothing")]
    public void A_chapter_goes_into_the_ranking_when_it_is_finished_for_the_first_time(
        int difficulty,
        int next,
        string sent
    )
    {
        var player = _game.Player;
        (player.curDifficult, player.HighestOpenDifficulty, player.NextChapter) = (
            difficulty,
            Difficulty.Hard,
            3
        );
        player.OpenNextChapter(upTo: next);
        _server.Answer(frames: 3);
        Assert.Equal(sent, _server.Sent("user.updateRank"));
    }
}
