using System.Text.Json.Nodes;
using System.Text.RegularExpressions;
using EmberWilds.Rehearsal;
using EmberWilds.Server.Residents;

namespace EmberWilds.Tests;

public sealed class ResidentProfileTests
{
    /// <summary>When items or their records have changed, run <c>tools/Residents</c>, which writes the profiles anew.</summary>
    [Fact]
    public void The_game_rebuilds_every_resident_with_all_that_it_wears()
    {
        using var session = new Session(Account.Camp);
        var ranked = session.AwaitReply(tell => MyHttpUtil.getRank(tell, "power_rank_1", places: 100));
        var rows = ranked
            .List<RankDataForOnePlayer>("rank")
            .Concat(
                session.AwaitReply(tell => MyHttpUtil.getNearPlayer(tell)).List<RankDataForOnePlayer>("rank")
            );
        foreach (var resident in Roster.All)
        {
            string id = rows.First(row => row.displayName == resident.Name).userid;
            var data = session.AwaitReply(tell => MyHttpUtil.getPlayerData(id, tell));
            var partner = new OtherPlayerObj(JsonNode.Parse(data.GetRawText())!);
            Assert.Equal((resident.Name, resident.Level), (partner.playerName, partner.curLevel));
            Assert.NotNull(partner.InHand);
            Assert.Equal(
                data.Text("equip_list").Split('|').Count(slot => slot != "null"),
                partner.Gear.Slots.Count(piece => piece != null)
            );

            string[] records = data.Text("item_about_list").Split('|');
            foreach (string record in records.Where(record => record != "end"))
            {
                var (key, localKey) = OtherPlayersItem.KeysOf(record.Split('*'));
                var item = OtherPlayersItem.Rebuild($"{key}*{localKey}", records)!;
                Assert.Equal(WithoutGemKeys(record), WithoutGemKeys(ItemRecord.InBag(item)));
            }
        }
    }

    /// <summary>
    /// An average player is at level 100 on day 50 and at 240 on day 311. The best residents are 12 days ahead of him, and
    /// those who begin below level 50 never rise.
    /// </summary>
    [Theory]
    [InlineData(80, 1, 80)]
    [InlineData(80, 50 - 12, 100)]
    [InlineData(80, 311 - 12, 240)]
    [InlineData(50, 50 - 12, 50)]
    [InlineData(50, 400, 240)]
    [InlineData(47, 400, 47)]
    public void The_highest_residents_keep_rising_from_day_to_day(int atFirst, int day, int level) =>
        Assert.Equal(level, new Resident(Name: "", atFirst).LevelOn(day));

    [Fact]
    public void Each_resident_has_a_profile_for_every_level_that_it_reaches() =>
        Assert.All(
            Roster.All.SelectMany(resident => resident.Levels.Select(level => (resident, level))),
            one => Assert.True(ResidentProfile.Of(one.resident, one.level).Power > 0)
        );

    /// <summary>Only the kind of a gem is sent, and the game gives it a new key.</summary>
    private static string WithoutGemKeys(string record) => Regex.Replace(record, @"[\d^]+@", "");
}
