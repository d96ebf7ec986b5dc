/*
 * Checks how a settings file is read and what its values do in a running server. Read turns a
 * piece of JSON into ServerSettings by way of a temporary file; the first tests start a server
 * with the result and ask it as a player. The others stay with the loader, which treats mistakes
 * in two ways: a fault throws a JsonException and yields no settings, while a doubtful value is
 * loaded and noted in Doubts.
 */
using System.Text.Json;

namespace EmberWilds.Server.Tests;

public class SettingsTests
{
    /// <summary>
    /// Goes through a real file because Load takes a path. The file is deleted even when Load
    /// throws, which the tests of faulty settings rely on.
    /// </summary>
    private static ServerSettings Read(string text)
    {
        string path = Path.GetTempFileName();
        try
        {
            File.WriteAllText(path, text);
            return ServerSettings.Load(path);
        }
        finally
        {
            File.Delete(path);
        }
    }

    [Fact]
    public async Task A_settings_file_can_move_one_event_and_switch_another_off()
    {
        await using var servers = new TestServers();
        // The outer firstDay makes today the zone's day 5. The holiday is moved to day 2, and a
        // firstDay of 0 switches the vending machine off.
        var settings = Read(
            """{ "firstDay": 5, "events": { "holiday": { "firstDay": 2 }, "vendingMachine": { "firstDay": 0 } } }"""
        );
        var ann = await servers.Join(await servers.Start(settings));
        // The id is the date on which the event began: day 2 lies three days before day 5, and
        // three days before 1 March is 26 February.
        var holiday = await ann.Ask("game.getFestival");
        // The holiday began on day 2, and today, 1 March, is day 5
        Assert.Equal(
            $"20270226 {new ServerSettings().Events.Holiday.Editions[0].Title}",
            holiday.Show("id title")
        );
        // An event that is switched off still gets a reply, only without a title.
        Assert.False((await ann.Ask("game.getLottery")).TryGetProperty("title", out _));
    }

    [Fact]
    public async Task The_usual_news_contains_a_gift_code_that_works()
    {
        await using var servers = new TestServers();
        // An empty object leaves every setting at its default, so this is the server as a host
        // gets it without changing anything.
        var ann = await servers.Join(await servers.Start(Read("{}")));
        string code = Assert.Single(new ServerSettings().Codes).Code;
        Assert.Contains(
            (await ann.Ask("game.getNewsPublic")).Show("news", "content"),
            one => one.Contains(code)
        );
        Assert.True(await ann.Agrees("user.useVerifyCode", ("code", code)));
        Assert.Equal("1", (await ann.Ask("user.getNotice")).Show("mail"));
        // A list in the file replaces the default list instead of adding to it, so an empty one
        // removes the usual news.
        Assert.Empty(Read("""{ "news": [] }""").News);
    }

    /// <summary>
    /// The expected text names the place or the reason, so the host can find the mistake. With
    /// cycleDays 27, for example, newYear no longer fits because it runs to day 28. ThrowsAny also
    /// accepts types derived from JsonException.
    /// </summary>
    [Theory]
    [InlineData("""{ "firstDai": 8 }""", "firstDai")]
    [InlineData("""{ "firstDay": 8, "firstDay": 9 }""", "firstDay")]
    [InlineData("[]", "between { and }")]
    [InlineData("""{ "zones": [] }""", "there is none")]
    [InlineData("""{ "mails": [{ "id": 1, "title": "a", "content": "b" }] }""", "Rewards")]
    [InlineData("""{ "codes": [{ "code": "A", "kind": "a", "rewards": ["other3"] }] }""", "is no reward")]
    [InlineData("""{ "events": { "cycleDays": 27 } }""", "newYear: days 20 to 28")]
    [InlineData("""{ "events": { "blessing": { "editions": [] } } }""", "blessing: there is no edition")]
    [InlineData("""{ "events": { "holiday": { "ranks": [] } } }""", "holiday: ranks")]
    public void A_fault_in_a_settings_file_is_reported_with_its_place(string text, string told) =>
        Assert.Contains(told, Assert.ThrowsAny<JsonException>(() => Read(text)).Message);

    /// <summary>The server only warns of these faults and still starts.</summary>
    [Theory]
    [InlineData("""{ "zones": [{ "id": "a", "name": "a" }] }""", "\"a\" is no number")]
    [InlineData(
        """{ "zones": [{ "id": "1", "name": "a" }, { "id": "1", "name": "b" }] }""",
        "\"1\" comes twice"
    )]
    [InlineData("""{ "zones": [{ "id": "1", "name": "" }] }""", "needs a name")]
    [InlineData("""{ "zones": [{ "id": "1", "name": "火🔥区" }] }""", "zones[0].name: the game can't draw 🔥")]
    [InlineData("""{ "firstDay": -5 }""", "days count from 1")]
    [InlineData("""{ "events": { "holiday": { "firstDay": 3 } } }""", "from a zone's day 4 on")]
    [InlineData("""{ "patch": { "version": 1.2, "url": "https://a.b/", "key": "none" } }""", "no file none")]
    [InlineData("""{ "switches": { "open_chrage": "" } }""", "no \"open_chrage\"")]
    [InlineData("""{ "codes": [{ "code": "A", "kind": "a", "rewards": ["gold*5"] }] }""", "no item gold")]
    [InlineData("""{ "mails": [{ "id": -1, "title": "a", "content": "b", "rewards": [] }] }""", "-1 is no id")]
    [InlineData("""{ "news": [{ "title": "a", "content": "b", "url": "example.org" }] }""", "is no page")]
    public void Doubtful_settings_are_reported_but_do_not_stop_the_server(string text, string told) =>
        Assert.Contains(told, Assert.Single(Read(text).Doubts));
}
