using System.Text.Json.Nodes;
using System.Text.RegularExpressions;
using EmberWilds.Rehearsal;
using EmberWilds.Server.Residents;

namespace EmberWilds.Tests;

public sealed class ResidentProfileTests
{
    /// <summary>When items or their records have changed, <c>tools/Residents</c> writes the profiles anew.</summary>
    [Fact]
    public void The_game_rebuilds_every_resident_with_all_that_it_wears()
    {
        using var session = new Session(Account.Camp);
        var ranked = session.Hear(tell => MyHttpUtil.getRank(tell, "power_rank_1", 100));
        var rows = ranked
            .List<RankDataForOnePlayer>("rank")
            .Concat(session.Hear(tell => MyHttpUtil.getNearPlayer(tell)).List<RankDataForOnePlayer>("rank"));
        foreach (var resident in Roster.All)
        {
            string id = rows.First(row => row.displayName == resident.Name).userid;
            var data = session.Hear(tell => MyHttpUtil.getPlayerData(id, tell, errorCallback: null));
            var partner = new OtherPlayerObj(JsonNode.Parse(data.GetRawText())!);
            Assert.Equal((resident.Name, resident.Level), (partner.playerName, partner.curLevel));
            Assert.NotNull(partner.curWeaponObj);
            Assert.Equal(
                data.Text("equip_list").Split('|').Count(slot => slot != "null"),
                partner.normalEquipListObj.equipArr.Count(piece => piece != null)
            );

            string[] records = data.Text("item_about_list").Split('|');
            foreach (string record in records.Where(record => record != "end"))
            {
                string[] fields = record.Split('*');
                var item = OtherPlayersItem.Rebuild($"{fields[0]}*{fields[2]}", records)!;
                Assert.Equal(WithoutGemKeys(record), WithoutGemKeys(ItemRecord.InBag(item)));
            }
        }
    }

    /// <summary>Only a gem's kind travels; it gets a new local key.</summary>
    private static string WithoutGemKeys(string record) => Regex.Replace(record, @"[\d^]+@", "");
}
