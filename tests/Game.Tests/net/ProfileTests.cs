/*
 * Checks what the game tells others about its player: the columns of PublicProfile, the titles,
 * and when a profile may be sent at all. The constructor connects a TestGame to a FakeServer and
 * fills Player and Registry, which the profile is built from. A test changes that state, calls
 * MyHttpUtil, runs a frame with Answer and reads the fields that the server received. Items travel
 * in three numbered pieces, which getPlayerData joins again.
 */
namespace EmberWilds.Tests;

public sealed class ProfileTests : IDisposable
{
    private readonly TestGame _game = new();
    private readonly FakeServer _server;

    /// <summary>
    /// The camp counts as home, so SendWholeProfile agrees to send unless a test changes the map or
    /// the other conditions.
    /// </summary>
    public ProfileTests()
    {
        _server = new FakeServer(_game);
        _game.Player.init();
        Registry.Account = new SysObj();
        Registry.Account.init();
        (_game.Player.cur_map_id, _game.Player.playerName, Registry.ZoneId) = (MapId.Camp, "Ann", "1");
    }

    public void Dispose()
    {
        _server.Dispose();
        _game.Dispose();
    }

    [Fact]
    public void A_new_players_profile_is_sent_complete()
    {
        Assert.True(MyHttpUtil.SendWholeProfile());
        _server.Answer();
        // Searches for base_info because a savePlayerData request can carry a single column, as
        // the one for titles does.
        var sent = _server
            .Calls.Find(call => call.Name == "user.savePlayerData" && call.Fields.ContainsKey("base_info"))
            .Fields;
        // item_about_list is left out, as only its numbered pieces are sent; "keys" is added, the
        // field that names the columns in the request.
        Assert.Equal(
            PublicProfile.Keys.Split('|').Where(key => key != "item_about_list").Append("keys").Order(),
            sent.Keys.Order()
        );
        // The player has no pet in any of the four slots, no follower, and no skin of any group
        Assert.Equal(
            ("null#null#null#null", "null", "0,0,0,0,0,0,0,0,0,0,0"),
            (sent["pet_info"], sent["follower_info"], sent["skin_info"])
        );
        // Name, level and zone are fields 0, 2 and 16, so 16 is the last of the 17.
        string[] basics = sent["base_info"].Split('|');
        // Other players' games expect this number of fields, here and in "prop_info"
        Assert.Equal(17, basics.Length);
        Assert.Equal(
            new
            {
                Name = "Ann",
                Level = "1",
                Zone = "1",
            },
            new
            {
                Name = basics[0],
                Level = basics[2],
                Zone = basics[16],
            }
        );
        Assert.Equal(9, sent["prop_info"].Split('|').Length);
        Assert.EndsWith("end", sent["item_about_list_3"]);
    }

    [Fact]
    public void The_profile_holds_a_worn_item_together_with_its_accessories()
    {
        var (blade, stone) = (
            new CollectObj("near1_95_1", 1, withoutAffixes: true) { SavedText = "blade" },
            new CollectObj(ItemKey.Biscuit, 1, withoutAffixes: true) { SavedText = "stone" }
        );
        blade.SecondStone = stone;
        _game.Player.Pets.InSlots = [null, blade, null, null];
        // Without weapons, the blade in the second pet slot and its stone are the first entries of
        // the piece.
        _game.Player.UsualWeapons.Slots = [null, null, null];
        Assert.StartsWith(
            "blade|stone|",
            new PublicProfile(_game.Player, Registry.Account).Columns()["item_about_list_1"]
        );
    }

    /// <summary>
    /// The three cases are a chapter map, a shelter that the player only visits, and a raid on the
    /// shelter. One of them is enough to make SendWholeProfile return false.
    /// </summary>
    [Theory]
    [InlineData(MapId.FirstChapter, false, false)]
    [InlineData(MapId.Shelter, true, false)]
    [InlineData(MapId.Shelter, false, true)]
    public void No_profile_is_sent_while_the_player_is_away_from_home_or_fights(
        int map,
        bool isVisiting,
        bool isFighting
    )
    {
        (_game.Player.cur_map_id, Registry.IsVisiting) = (map, isVisiting);
        Registry.ShelterRaid = new Map_999_monster_wave { is_battle_ing = isFighting };
        Assert.False(MyHttpUtil.SendWholeProfile());
    }

    [Fact]
    public void Titles_are_counted_from_one()
    {
        var titles = _game.Player.Titles.allTitleList;
        titles.ForEach(title => title.IsSeenByOthers = 0);
        // The titles at index 0 and 2 are sent as 1 and 3, after the leading 0 for the colour.
        titles[0].IsSeenByOthers = titles[2].IsSeenByOthers = 1;
        MyHttpUtil.updatePlayerTitle();
        _server.Answer();
        Assert.Equal("keys=nameFlag&nameFlag=0,1,3", _server.Sent("user.savePlayerData")); // 0: the name has no special colour
    }

    [Fact]
    public void Items_of_another_player_come_as_one_list()
    {
        // The pieces are joined with '|' and keep their "end" marks: "a|end", "end" and "b|end"
        // become "a|end|end|b|end". A piece without items still leaves its mark.
        _server.Reply = _ =>
            FakeServer.Ok(
                "\"item_about_list_1\":\"a|end\",\"item_about_list_2\":\"end\",\"item_about_list_3\":\"b|end\""
            );
        string items = "";
        MyHttpUtil.getPlayerData(
            playerId: "5",
            data => items = data.Text("item_about_list"),
            errorCallback: null
        );
        _server.Answer();
        Assert.Equal("a|end|end|b|end", items);
    }
}
