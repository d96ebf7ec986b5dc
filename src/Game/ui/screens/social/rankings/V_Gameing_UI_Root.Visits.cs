/*
 * Takes the player from a ranking to another player's shelter, within a daily number of visits.
 * LoadVisits reads the visits left and the players already visited. VisitFromRanking then fetches
 * the host's data, and getSkinInfoSucc puts it into Registry, uses up one visit, closes the
 * ranking and enters the shelter. CountVisit credits the visit to quests and events.
 */
using System.Text.Json;

namespace EmberWilds;

public partial class V_Gameing_UI_Root
{
    /// <summary>
    /// Stands in when the answer has no skin_info, and gives skin 0 to each group it lists.
    /// </summary>
    private const string PlainSkins = "0,0,0,0,0,0,0,0,0,0,0,0,0,0,0,0,0";

    public int curTypeRankVisitCount;
    public string[] curTypeRankHasVisitUserArr = [];

    private void LoadVisits(int rankType)
    {
        // The first element is the number of visits left, the second the visited ids joined by
        // "#": "12#40" becomes "12" and "40". With nothing saved, the array is empty.
        string[] saved = SaveUtil.loadDailyVisitNum(rankType) ?? [];
        curTypeRankVisitCount = saved.ElementAtOrDefault(0).ToWhole();
        curTypeRankHasVisitUserArr = saved.ElementAtOrDefault(1)?.Split('#') ?? [];
    }

    /// <summary>Leads to another player's shelter, unless the ranking is closed before the server answers.</summary>
    /// <param name="failed">Called when no answer came and the player has been told so.</param>
    public void VisitFromRanking(int rankType, string playerId, Action failed) =>
        MyHttpUtil.getPlayerSkinData(
            playerId,
            data =>
            {
                hideUiLoadingAnim();
                // Checked only when the answer arrives, because the player may have changed the
                // ranking or spent his last visit meanwhile. Such an answer is dropped, and failed
                // isn't called.
                if (ShownRanking == rankType && curTypeRankVisitCount > 0)
                    getSkinInfoSucc(data, rankType, playerId);
            },
            () =>
            {
                ErrorLine.NoConnection();
                failed();
            }
        );

    private void getSkinInfoSucc(JsonElement reply, int rankType, string playerId)
    {
        var host = new OtherProfile(reply);
        string skins = host.Text("skin_info") is { Length: > 0 } sent ? sent : PlainSkins;
        // Cleared first, or groups that this host doesn't send would keep the previous host's
        // skins. Groups count from 1: "4,0,7" sets 1 to 4, 2 to 0 and 3 to 7.
        Registry.HostsSkins.Clear();
        foreach (var (group, skin) in skins.Split(',').Index())
            Registry.HostsSkins[group + 1] = skin.ToWhole();
        Registry.HostsPets = [.. host.Text("show_pet_info").Split(',', StringSplitOptions.RemoveEmptyEntries)];
        Registry.HostsSpecialSurvivorNames = host.Text("s_s_info");
        Registry.HostsName = ShownName.Of(host.Text("displayName"), otherwise: "神秘组织");
        showOtherBaseCityName(Registry.HostsName);
        // Lowers only the number in memory; saveDailyVisitNumByOnce below records the visit in the
        // save. Going from 1 to 0 hides the visit buttons.
        if (--curTypeRankVisitCount < 1)
            hideAllVisitBtn();
        SaveUtil.saveDailyVisitNumByOnce(rankType, playerId);
        rankCloseBtnClick();
        Registry.IsVisiting = true;
        GoHome(HomeKind.Shelter, entersAnew: true);
        MyHttpUtil.visitPlayer(playerId, VisitMark.Visit, rankName: "");
        CountVisit();
    }

    private static void CountVisit()
    {
        var player = Registry.Player;
        player.NewServerEvent?.CountDeed(EventQuestKind.VisitShelter);
        player.ThemeDays?.CountDeed(EventQuestKind.VisitShelter);
        player.GrowthQuests?.CountDeed(GoldQuestKind.VisitShelter);
        player.OwnRank.CountDeed(RankRule.Visit);
        Registry.Account.FeatureTasks.CountUse(FeatureKind.Visits);
    }
}
