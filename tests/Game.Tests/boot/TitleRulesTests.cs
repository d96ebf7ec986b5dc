/*
 * Tests the rules applied around the title: which server is proposed, how accounts, captions and
 * zone names are read, and what replies and commands from the server change. Most tests pass plain
 * strings to a static method and compare the result. Those for content packs and commands first
 * set up a TestGame, because their outcome is read from the Registry, the weapon table or the
 * player's bag.
 */
using System.Text.Json;

namespace EmberWilds.Tests;

public sealed class TitleRulesTests
{
    // Stored: the player's last choice, as id|name
    // Servers: id:status, the newest last. A server with the status 0 is closed; 1 (quiet) and 2 (busy) are open
    // Roles: the ids of the servers on which the player has a role
    [Theory]
    [InlineData("", "1:1 2:1 3:1", "", "3", false)]
    [InlineData("", "1:0 2:2 3:0", "", "2", false)]
    [InlineData("", "1:0 2:0 3:0", "", "3", true)]
    [InlineData("", "1:1 2:1 3:1", "1 2", "2", false)]
    [InlineData("1|x", "1:0 2:1 3:1", "2", "1", false)]
    [InlineData("9|x", "1:1 2:1 3:1", "1", "1", false)]
    [InlineData("9|x", "1:1 2:1 3:0", "", "3", false)]
    public void The_title_proposes_a_server_that_suits_the_player(
        string stored,
        string servers,
        string roles,
        string id,
        bool isForced
    )
    {
        var all = servers
            .Split(' ')
            .Select(s => new ServerInfo { id = s.Split(':')[0], status = s.Split(':')[1] })
            .ToList();
        // Without RemoveEmptyEntries, an empty text would give the player a role on a server with
        // an empty id.
        var players = roles
            .Split(' ', StringSplitOptions.RemoveEmptyEntries)
            .Select(r => new PlayerServer { zoneid = r })
            .ToList();
        // A stored server that is still listed wins, even when closed and even over a role
        // elsewhere. If it is gone, as 9 is, a role decides, and without roles the newest is taken
        // although it is closed. With nothing stored, the last server with a role comes first,
        // then the newest open one; if all are closed, the newest is forced.
        var choice = ServerChoice.Default(stored, all, all[^1], players);
        Assert.Equal((id, isForced), (choice.Id, choice.IsForced));
    }

    /// <summary>
    /// A fault leaves channel and name empty. The name ends at the next underscore, so
    /// "2000_fox_red" gives "fox" and drops "red".
    /// </summary>
    [Theory]
    [InlineData("abc", "", "", "最少4个英文字符")]
    [InlineData("两个", ShopChannel.Own, "两个", "")] // each of these characters counts as three
    [InlineData(PlayerName.None, "", "", "无效名称")]
    [InlineData("2000_fox_red", "2000", "fox", "")] // the text before the name is a channel
    [InlineData("brenmar_fox", ShopChannel.Own, "fox", "")] // "brenmar" stands for the game's own channel
    public void The_account_that_a_tester_types_is_read_and_checked(
        string text,
        string channel,
        string name,
        string fault
    ) => Assert.Equal(new TypedAccount(channel, name, fault), TypedAccount.Read(text));

    /// <summary>
    /// A platform's prefix is cut off on that platform and blanks the caption on the other; a title
    /// without a prefix is shown on both.
    /// </summary>
    [Theory]
    [InlineData("android_下载", "下载", "")]
    [InlineData("ios_下载", "", "下载")]
    [InlineData("详情", "详情", "详情")]
    public void The_caption_of_a_news_button_fits_the_players_platform(
        string title,
        string onAndroid,
        string onIos
    ) =>
        Assert.Equal(
            (onAndroid, onIos),
            (UI_News_Item.Caption(title, Device_Type.android), UI_News_Item.Caption(title, Device_Type.ios))
        );

    /// <summary>
    /// Closed channels are compared as whole entries: "200" stays open although "2000" is closed.
    /// </summary>
    [Theory]
    [InlineData("True", "1000,2000", "2000", false)]
    [InlineData("True", "1000,2000", "", true)]
    [InlineData("True", "1000,2000", "200", true)]
    [InlineData("false", "", "2000", false)]
    public void Sharing_is_closed_for_some_channels(
        string isOpen,
        string closed,
        string channel,
        bool expected
    ) => Assert.Equal(expected, AccountReply.IsShareOpen(isOpen, closed, channel));

    [Fact]
    public void The_highest_content_pack_says_which_weapons_drop()
    {
        using var game = new TestGame();
        // The raw string starts with two dollar signs, so single braces remain JSON and only
        // {{packs}} is filled in.
        void Hear(string packs) =>
            AccountReply.Apply(JsonSerializer.Deserialize<JsonElement>($$"""{"accountid":5,{{packs}}}"""));
        // Only "True" with a capital opens a pack, so the second stays shut
        Hear(
            """
            "dlc_1":"True","dlc_3":"True","dlc_2":"true"
            """
        );
        Assert.Equal((true, false), (Registry.IsCoreUpdateOut, Registry.IsMechUpdateOut));
        Assert.Equal(
            ["ak5|usp6|ak6|ak7", "ak6", Noted.None],
            [WeaponsOfLevelsOn(lastDigit: 0), WeaponsOfLevelsOn(lastDigit: 3), WeaponsOfLevelsOn(lastDigit: 9)]
        );
        // This reply leaves out dlc_3, and digit 0 falls back from four weapons to two: a reply
        // replaces the table instead of adding to it.
        Hear("\"dlc_1\":\"True\"");
        Assert.Equal(
            ("ak5|usp6", Noted.None, false),
            (WeaponsOfLevelsOn(lastDigit: 0), WeaponsOfLevelsOn(lastDigit: 6), Registry.IsWingUpdateOut)
        );
    }

    /// <summary>
    /// The player has ten gold and ten coins. After a command with a list of items, the game sends the server two
    /// copies of the save.
    /// </summary>
    [Theory]
    [InlineData($"ADD@{ItemKey.Gold},100|{ItemKey.Coins},5", 110, 15, 2)]
    [InlineData($"DEL@{ItemKey.Gold},4|{ItemKey.Coins},10", 6, 0, 2)]
    [InlineData($"DEL@{ItemKey.Gold},400", 0, 10, 2)]
    [InlineData($"GIVE@{ItemKey.Gold},100", 10, 10, 2)]
    [InlineData("OPEN_NEW_YEAR", 10, 10, 0)]
    public void The_server_can_give_and_take_items_by_a_command(
        string command,
        int gold,
        int coins,
        int copies
    )
    {
        using var game = new TestGame();
        game.Player.init();
        using var server = new FakeServer(game);
        var bag = game.Player.Bag;
        foreach (string key in new[] { ItemKey.Gold, ItemKey.Coins })
            bag.Gain(new CollectObj(key, 10), PlayerItemListObj.NotInServerLog, isTold: false);
        // Taking 400 of 10 gold stops at zero. The unknown verb GIVE changes no item, yet its item
        // list still leads to two copies of the save, while a command without a list leads to
        // none.
        ServerCommand.Run(command, game.Player);
        server.Answer(frames: 3);
        int Count(string key) => bag.getItem(key)?.count ?? 0;
        Assert.Equal((gold, coins), (Count(ItemKey.Gold), Count(ItemKey.Coins)));
        Assert.Equal(copies, server.Count("user.savePlayerBigData"));
    }

    /// <summary>
    /// Reads the table at the time of the call, so the result follows the latest reply.
    /// </summary>
    private static string WeaponsOfLevelsOn(int lastDigit) => Consts.SpecialWeaponsByDigit[lastDigit];

    /// <summary>
    /// An empty name falls back to one built from the id. The card drops the last character of 废土7区
    /// but keeps that of 老友区, so the ending alone does not decide.
    /// </summary>
    [Theory]
    [InlineData("废土7区", "废土7区", "区服: 废土7")]
    [InlineData("", "废土7区", "区服: 废土7")]
    [InlineData("老友区", "老友区", "区服: 老友区")]
    public void A_zone_has_the_name_that_its_host_has_chosen(string chosen, string name, string onCard)
    {
        ZoneNames.Learn([new() { id = "7", name = chosen }]);
        Assert.Equal((name, onCard), (ZoneNames.Of("7"), ZoneNames.OnPlayerCard("7")));
    }
}
