/*
 * Fetches two rankings from the server and draws them. Each open method clears its page and asks
 * through Ask; the reply then reaches getRankSucc or getPassSucc, which writes the player's own
 * place, fills the rows and says so if there are none. The floor ranking also uses its reply to
 * settle the rewards of an earlier season. Each page has its own ServerListNote, and closing the
 * window makes both forget.
 */
using System.Text.Json;

namespace EmberWilds;

// Two rankings: one by the floors of the headquarters, with rewards for the places, and one by the level of
// the season
public partial class V_Gameing_UI_Pass_Sys
{
    private const int ShownPlaces = 50;
    private const string FloorBoard = "b_floor_level_";

    public SceneObject floorRankItemPb,
        floorRankRewardItemPb;
    public Grid tab4Grid_1,
        tab4Grid_2,
        tab5Grid;
    public ScrollView tab4ScrollView_1,
        tab4ScrollView_2,
        tab5ScrollView;
    public Label tab_4_rank_txt,
        tab_4_floor_txt,
        tab_5_rank_txt;

    public ServerListNote floorNote;
    public ServerListNote levelNote;

    public List<UI_Power_Rank_Item> uiFloorRankItemJsList = [];

    public List<UI_RankItem> uiPassRankItemJsList = [];

    public List<UI_Day7_Rank_Reward_Item> floorBandRows = [];

    private RowList<UI_Power_Rank_Item> FloorRows =>
        field ??= new(floorRankItemPb, tab4Grid_1, uiFloorRankItemJsList);
    private RowList<UI_Day7_Rank_Reward_Item> BandRows =>
        field ??= new(floorRankRewardItemPb, tab4Grid_2, floorBandRows);
    /// <summary>
    /// The row is copied from an object of the HUD, unlike those of the other lists, so
    /// Registry.Hud must be set before the first use.
    /// </summary>
    private RowList<UI_RankItem> LevelRows =>
        field ??= new(Registry.Hud.rankItemPb, tab5Grid, uiPassRankItemJsList);

    public void openFloorRank()
    {
        tab_4_new_icon.Active = false;
        BandRows.Fill(FloorRanking.Bands(Registry.Account.SeasonNumber), (row, band) => row.init(band));
        // Old rows and texts go before the question is sent, so that a slow or failed reply
        // doesn't leave the last ranking on show.
        FloorRows.Clear();
        (tab_4_rank_txt.Text, tab_4_floor_txt.Text) = ("", "");
        // The season is part of the board's name: season 7 asks for b_floor_level_7.
        Ask(floorNote, FloorBoard + Registry.Account.SeasonNumber, getRankSucc);
    }

    public void getRankSucc(JsonElement reply)
    {
        tab_4_rank_txt.Text = PlaceText(reply);
        int floor = Registry.Account.HeadquartersFloorsPassed;
        // Before the first floor is passed the text stays empty, rather than showing a level of 0.
        tab_4_floor_txt.Text = floor >= 1 ? LangUtil.getStr("我的层级: {0}", $"{floor}") : "";
        var players = Ranked.Players(reply);
        // Index counts from 0 and these rows take it as it is, so the first player is passed as 0.
        FloorRows.Fill(
            players.Index(),
            (row, player) => row.init(placeFromZero: player.Index, player.Item, EventRankType.Headquarters)
        );
        TellEmpty(floorNote, players.Count);
        // The board goes in without a season number, and the player's latest headquarters season
        // and the current one go beside it, so that the season to settle can differ from the one
        // shown.
        RankRewards.SettleLast(
            FloorBoard,
            Registry.Account.LatestHeadquartersSeason,
            Registry.Account.SeasonNumber,
            reply,
            SettleFloors
        );
    }

    public void openPassRank()
    {
        tab_5_new_icon.Active = false;
        LevelRows.Clear();
        tab_5_rank_txt.Text = "";
        AskForLevelRanking();
    }

    public void getPassSucc(JsonElement reply)
    {
        tab_5_rank_txt.Text = PlaceText(reply);
        var players = Ranked.Players(reply);
        // These rows need their place as a number from 1, unlike the rows of the other ranking
        LevelRows.Fill(
            players.Index(),
            (row, player) => row.init(place: player.Index + 1, RankType.SeasonLevel, player.Item)
        );
        TellEmpty(levelNote, players.Count);
    }

    public void hideAllLikeBtn() => uiFloorRankItemJsList.ForEach(row => row.hideLikeBtn());

    public void hideAllLikeBtn2() => uiPassRankItemJsList.ForEach(row => row.hideLikeBtn());

    private static void SettleFloors(JsonElement reply)
    {
        // Settle decides whether there was something to pay out; the message about the mail
        // appears when it returns true.
        if (FloorRanking.Settle(Registry.Account, reply))
            Announce.Toast("上期排名奖励已发送至邮箱", seconds: 5);
    }

    private void AskForLevelRanking() =>
        Ask(levelNote, $"season_level_{Registry.Account.SeasonNumber}", getPassSucc);

    /// <summary>
    /// The note supplies the callbacks for success and failure that getRank needs, and is given
    /// hear for the reply. A new ranking should ask through here too, with a note that
    /// passMainCloseBtnClick forgets.
    /// </summary>
    private static void Ask(ServerListNote note, string board, Action<JsonElement> hear) =>
        note.Ask((answer, fail) => MyHttpUtil.getRank(answer, board, ShownPlaces, fail), hear);

    private static void TellEmpty(ServerListNote note, int players)
    {
        if (players == 0)
            note.Say("榜上还没有人");
    }

    /// <summary>
    /// A reply without a place for the player gives null, which fails the pattern and leads to the
    /// text for players who aren't ranked.
    /// </summary>
    private static string PlaceText(JsonElement reply) =>
        RankRewards.PlaceIn(reply) is { } place
            ? LangUtil.getStr("我的排名: {0}", $"{place}")
            : "我的排名: 未上榜";
}
