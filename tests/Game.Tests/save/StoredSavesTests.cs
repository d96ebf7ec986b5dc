/*
 * Checks which saves are kept for each hero, and which hero from another server is offered to a
 * player entering a zone. The heroes are plain preference records: Hero builds them, and Live
 * stores them under a player's slot together with the home they lived in. StoredSaves then finds
 * them again through the same preferences. The current slot, zone and zone names are static, so
 * the constructor sets them before each test.
 */
using EmberWilds.Wire;

namespace EmberWilds.Tests;

public sealed class StoredSavesTests : IDisposable
{
    private readonly TestGame _game = new();

    public StoredSavesTests()
    {
        Registry.SavePrefix = SaveSlots.Of(player: "1");
        Registry.ZoneId = "1";
        ZoneNames.Learn([new() { id = "1", name = "老区" }, new() { id = "3", name = "新区" }]);
    }

    public void Dispose()
    {
        ZoneNames.Learn([]);
        _game.Dispose();
    }

    /// <summary>
    /// The keys carry no slot yet; Live puts it in front. Level 28 becomes "28|0" and "28000".
    /// </summary>
    private static Dictionary<string, string> Hero(string name, int level, string session) =>
        new()
        {
            ["Player_Name_CreateTime"] = name,
            ["Player_Level_TalentPoint_QKey"] = $"{level}|0",
            ["Player_cur_exp"] = $"{level}000",
            ["Player_difficult_map_area_id"] = "1|1",
            ["p_c_itemList"] = "other2*1",
            [Sittings.MarksKey] = $"{name}|{session}",
            [Sittings.LatestKey] = $"{session}*5",
        };

    /// <summary>Lets a hero live in a zone, whose name he remembers.</summary>
    private void Live(string player, SlotHome home, string name, int level)
    {
        string slot = SaveSlots.Of(player);
        foreach (var (key, value) in Hero(name, level, session: player))
            _game.World.Preferences.Set(slot + key, value);
        SaveSlots.SetHome(slot, home);
    }

    [Fact]
    public void Each_hero_has_his_own_kept_saves()
    {
        StoredSaves.Keep(Hero("小木", 28, "x"), home: null, playedAt: 1);
        for (int i = 0; i < 8; i++)
        {
            StoredSaves.Keep(Hero("阿木", 35 + i, $"s{i}"), home: null, playedAt: 2 + i);
            StoredSaves.Keep(Hero($"new{i}", 1, "x"), home: null, playedAt: 20 + i);
        }
        Assert.Equal(
            ["new", "小木", "阿木"],
            StoredSaves
                .All.Select(save => save.Played.Name.TrimEnd([.. "01234567"]))
                .Distinct()
                .Order(StringComparer.Ordinal)
        );
        // Of eight saves of 阿木 five remain, and the eight beginners share five places although
        // their names differ. The single save of 小木 is the oldest, yet the later ones don't push
        // it out.
        Assert.Equal(1 + 5 + 5, StoredSaves.All.Count());
    }

    [Theory]
    [InlineData("1", "阿木", 42)] // lived in the zone with this id, and has come further elsewhere
    [InlineData("3", "小木", 28)] // lived in the zone with this name
    [InlineData("5", "老周", 60)] // has come furthest
    public void A_zone_offers_the_hero_who_belongs_there(string zone, string hero, int level)
    {
        SlotHome Lost(string id, string name) => new("https://lost.example.org/", id, "keys", "account", name);
        Live("7", Lost("1", "一区"), "阿木", level: 35);
        Live("12", Lost("6", "六区"), "阿木", level: 42);
        Live("13", Lost("1", "老区"), "路人", level: 1); // a beginner isn't offered in place of a hero
        Live("8", Lost("2", "新区"), "小木", level: 28);
        Live("9", Lost("9", "九区"), "老周", level: 60);
        Live("10", Lost("10", "十区"), "贝贝", level: 70);
        // 贝贝 has the highest levels, 70 and 71, but a home in zone 4 here rules out the lost save
        // too. That leaves 老周 with 60 as the furthest for zone 5, which matches no lost home.
        Live("11", SlotHome.In("4"), "贝贝", level: 71); // who lives on this server already isn't offered
        foreach (string player in new[] { "8", "9" })
            _game.World.Preferences.Delete(SaveSlots.Of(player) + Sittings.MarksKey); // as in the first versions
        Registry.ZoneId = zone;
        var offered = StoredSaves.FindFromElsewhere(["1", "3", "4", "5"])?.Played;
        Assert.Equal((hero, level), (offered?.Name, offered?.Level));
    }

    [Fact]
    public void Heroes_whom_an_older_version_played_last_arent_taken_for_one()
    {
        // Level and home are the same for both, so these can't tell the two apart.
        foreach (var (player, name) in new[] { ("7", "阿木"), ("8", "小木") })
        {
            Live(player, SlotHome.In("3"), name, level: 35);
            string slot = SaveSlots.Of(player);
            _game.World.Preferences.Delete(slot + Sittings.LatestKey);
            _game.World.Preferences.Set("slot_sent_" + slot, "what was sent before the last minutes of play");
        }
        PlayedSave[] heroes = [.. StoredSaves.All.Select(save => save.Played)];
        Assert.False(heroes[0].IsOfHeroOf(heroes[1]));
    }
}
