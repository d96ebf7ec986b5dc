/*
 * Runs the game's own senders against a fake server and holds what they send against the server's
 * profile columns and ranking limits. The constructor sets up a game, a fake server and a new
 * account, and xUnit makes a new instance for each test, so the recorded calls start empty. Two
 * tests go through Sent, which runs the senders, lets the server answer and returns the fields of
 * the matching calls. The others send nothing: they compare tables, item keys and drawable
 * characters of the two sides directly.
 */
using System.Globalization;
using System.Text;
using EmberWilds.Server;
using EmberWilds.Server.Players;
using EmberWilds.Server.Social;
using Engine;

namespace EmberWilds.Tests;

/// <summary>Compares the server's bounds with what the game can send.</summary>
public sealed class ServerBoundsTests : IDisposable
{
    private readonly TestGame _game = new();
    private readonly FakeServer _server;

    public ServerBoundsTests()
    {
        _server = new FakeServer(_game);
        // The map and the name are set after init, so nothing that init writes can replace them.
        _game.Player.init();
        // Registry is static and outlives a test, so a new account takes the place of whatever an
        // earlier test left there.
        Registry.Account = new SysObj();
        Registry.Account.init();
        (_game.Player.cur_map_id, _game.Player.playerName) = (MapId.Camp, "Ann");
    }

    public void Dispose()
    {
        // The server was built on the game, so it goes first, while the game still exists.
        _server.Dispose();
        _game.Dispose();
    }

    /// <summary>
    /// Runs the senders in the given order, then picks the recorded calls by name. The sending
    /// happens at once, since the method has no yield, but the result is a lazy query, so callers
    /// turn it into a list before they count it.
    /// </summary>
    private IEnumerable<Dictionary<string, string>> Sent(string request, params Action[] senders)
    {
        foreach (var send in senders)
        {
            send();
            // Answering after each sender settles its request before the next one goes out.
            _server.Answer();
        }
        return _server.Calls.Where(call => call.Name == request).Select(call => call.Fields);
    }

    [Fact]
    public void The_server_keeps_every_column_that_the_game_sends()
    {
        // These fields are taken out of the comparison below, so ProfileColumns is not asked about
        // them.
        string[] keptElsewhere = ["keys", "displayName", "level", "download_last_count"];
        // One field for each of the seven senders below, as proof that each of them has really
        // sent something.
        HashSet<string> oneOfEachSender =
        [
            "base_info",
            "nameFlag",
            "playerStep",
            "BaseCityLevel",
            "BFloorLevel",
            "SeasonLevel",
            "pass",
        ];
        var columns = Sent(
                "user.savePlayerData",
                () => MyHttpUtil.SendWholeProfile(),
                MyHttpUtil.updatePlayerTitle,
                MyHttpUtil.UploadOwnRank,
                MyHttpUtil.updateBaseCityLevelForRank,
                MyHttpUtil.updateMiJingBLevelForRank,
                () => MyHttpUtil.updateSeasonLevelForRank(withProfile: false),
                () => MyHttpUtil.SendProfile("pass", "1")
            )
            .SelectMany(fields => fields.Keys)
            .Distinct()
            .Except(keptElsewhere)
            .ToList();
        // The first argument is the larger set: the columns must contain the seven names. Without
        // this line a silent sender would go unnoticed, because Assert.All passes on an empty
        // list.
        Assert.Subset(columns.ToHashSet(), oneOfEachSender);
        Assert.All(columns, column => Assert.True(ProfileColumns.Has(column), column));
    }

    [Fact]
    public void The_server_accepts_the_best_results_that_a_player_can_reach()
    {
        const int TopScore = 10_000,
            TopScoreOf2048 = 3_000_000,
            TopArcheryFloor = 500;
        // Three stars on each of two difficulties make six for a level. The number of levels is
        // multiplied by this below.
        const int StarsOfMap = 2 * 3;
        // The senders for shelter and season take no level as an argument, so the account must
        // hold the top levels before they run.
        var account = Registry.Account;
        (account.ShelterLevel, account.SeasonLevelReached) = (ShelterUpgrade.TopLevel, SeasonLevel.Last);
        Registry.ServerDay = 3;
        var reports = Sent(
                "user.updateRank",
                () => MyHttpUtil.SendNewServerScore(TopScore),
                () => MyHttpUtil.ReportAbyss(Consts.EndOfAbyss),
                () => MyHttpUtil.ReportNightmareAbyss(Consts.EndOfAbyss),
                () => MyHttpUtil.ReportMine(Consts.EndOfMine),
                () => MyHttpUtil.ReportNightmareMine(Consts.EndOfMine),
                () => MyHttpUtil.updateSpeedBattleForRank(TopArcheryFloor),
                () => MyHttpUtil.updateJiXianTimeForRank(seconds: 60),
                () => MyHttpUtil.updateYingJiuTimeForRank(seconds: 60),
                () => MyHttpUtil.updateLiveBossTimeForRank(seconds: 1),
                () =>
                    MyHttpUtil.updateChapterTimeForRank(
                        seconds: 1,
                        Difficulty.Ruin,
                        Util.ChaptersOn(Difficulty.Ruin)
                    ),
                () =>
                    MyHttpUtil.updateChapterTimeForRank(
                        seconds: 60,
                        M_Ji_Xian_Reward_Box.MechRankings + MechBattle.Difficulties,
                        MechBattle.Chapters
                    ),
                () => MyHttpUtil.updateGameJewelScoreForRank(TopScore),
                () => MyHttpUtil.updateGame2048ScoreForRank(TopScoreOf2048),
                () => MyHttpUtil.updateGameSpaceScoreForRank(TopScore),
                () => MyHttpUtil.updateAdventureScoreForRank(new GameAdventureObj().LevelCount * StarsOfMap),
                MyHttpUtil.updateBaseCityLevelForRank,
                MyHttpUtil.updateMiJingBLevelForRank,
                () => MyHttpUtil.updateSeasonLevelForRank(withProfile: false),
                MyHttpUtil.updateWorldBossDamage
            )
            .ToList();
        // Nineteen senders must give nineteen reports. One that sent nothing would otherwise pass
        // the check below unseen.
        Assert.Equal(19, reports.Count);
        // The result of Check is not looked at, so only an exception from it can fail the test.
        Assert.All(reports, report => BoardBounds.Check(report["rankName"], report["rankValue"]));
    }

    [Fact]
    public void The_servers_highest_values_are_those_of_the_tables()
    {
        // The two anonymous objects are compared by property name. On the right the names come
        // from the members of BoardBounds, so those on the left must be spelled the same.
        Assert.Equivalent(
            new
            {
                HighestLevel = Consts.TopLevel,
                HighestShelter = ShelterUpgrade.TopLevel,
                HighestSeasonLevel = SeasonLevel.Last,
                Difficulties = Difficulty.Ruin,
            },
            new
            {
                BoardBounds.HighestLevel,
                BoardBounds.HighestShelter,
                BoardBounds.HighestSeasonLevel,
                BoardBounds.Difficulties,
            }
        );
        for (int difficulty = Difficulty.Normal; difficulty <= Difficulty.Ruin; difficulty++)
            Assert.Equal(Util.ChaptersOn(difficulty), BoardBounds.ChaptersOf(difficulty));
        long attack = EndOf("hero_attack"),
            defence = EndOf("hero_defence"),
            health = EndOf("hero_health");
        // Each bound must be 5 to 20 times what the growth curves end at: if attack ended at
        // 1,000, a bound from 5,000 to 20,000 would pass. Longer curves therefore call for higher
        // bounds.
        Assert.All(
            [
                BoardBounds.MostAttack / attack,
                BoardBounds.MostDefence / defence,
                BoardBounds.MostHealth / health,
                BoardBounds.MostPower / PowerService.Rate(health, (int)attack, (int)defence),
            ],
            times => Assert.InRange(times, 5, 20)
        );
    }

    /// <summary>
    /// Reads the third column of the last row of a curve. It relies on the rows of a curve standing
    /// in rising order, and Last throws if the curve is missing.
    /// </summary>
    private static long EndOf(string curve)
    {
        string curves = Path.Combine(TestGame.Content, "..", "..", "content", "data", "curves.balance.csv");
        // The comma belongs to the search, so a curve whose name only begins with the same letters
        // doesn't match.
        string last = File.ReadLines(curves)
            .Last(line => line.StartsWith(curve + ",", StringComparison.Ordinal));
        return long.Parse(last.Split(',')[2], CultureInfo.InvariantCulture);
    }

    [Fact]
    public void The_server_lets_its_host_give_out_every_item_of_the_game()
    {
        // Further keys that are tried beside those of the item table. They need not be items: the
        // game and the server only have to agree, whether on yes or on no.
        string[] others =
        [
            "near1_10_4",
            "near1_x_6",
            "kit_3x_5",
            "wing_3x_4",
            "jijia_6x_3",
            "gold",
            "near1_11_4",
            "other3_1_4",
            "sword_x_4",
            "kit_x_6",
            "wing_x_4",
            "near_x_4",
            "kit_6x_5",
        ];
        // The key is part of both tuples only so that a failure names it.
        Assert.All(
            GdeRootUtil.ItemRoot.Keys.Concat(others),
            key => Assert.Equal((key, ClacUtil.FindItemBaseData(key) != null), (key, GameKeys.IsItem(key)))
        );
    }

    [Fact]
    public void The_server_accepts_the_characters_that_the_games_font_can_draw()
    {
        const int End = 0x30000; // the rarest Chinese characters lie just before this number
        var font = _game.World.Fonts[Face.Bold];
        // Starts at the space, so control characters are not compared, and ends just before End.
        // Rune.IsValid leaves out the surrogates, which are no characters by themselves. A
        // difference in either direction fails.
        Assert.DoesNotContain(
            Enumerable.Range(' ', End - ' ').Where(Rune.IsValid),
            sign => Signs.Has(new(sign)) != font.Has(sign)
        );
    }
}
