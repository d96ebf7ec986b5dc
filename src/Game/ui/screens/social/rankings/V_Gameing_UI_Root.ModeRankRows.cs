/*
 * Fetches and fills the ranking of a game mode. Both tabs go through AskForModeRanking, which
 * empties the window and sends the request, and getNormalRankSucc fills it from the reply. The two
 * share ShownRanking, which decides how the reply is read and how each row is drawn.
 */
using System.Text.Json;

namespace EmberWilds;

public partial class V_Gameing_UI_Root
{
    public Grid normalRankGrid;
    public ServerListNote normalRankNote;

    public List<UI_RankItem> uiNormalRankItemJsList = [];

    /// <summary>
    /// The rows are kept in uiNormalRankItemJsList, which the code for likes goes through as well.
    /// </summary>
    private RowList<UI_RankItem> ModeRankRows =>
        field ??= new(rankItemPb, normalRankGrid, uiNormalRankItemJsList);

    private TabBar ModeRankTabs =>
        new([uiNormalRankTab1, uiNormalRankTab2], [uiNormalRankTabChoose1, uiNormalRankTabChoose2])
        {
            List = normalRankGrid,
        };

    private void AskForModeRanking(ModeBoard board)
    {
        // Must be set before the request, since the reply is read by it.
        ShownRanking = board.Type;
        uiNormalRankBadge.Art = RankBadge.Of(board.Type);
        (uiNormalRankTitle.Text, uiNormalRankTitle.Tint) = (LangUtil.getStr(board.Title), board.TitleTint);
        uiNormalRankTab1Txt.Text = LangUtil.getStr(board.Header);
        uiNormalRankMyBar.Active = false;
        ModeRankRows.Clear();
        normalRankNote.Ask(RankingRequest(board.Key, board.Places), getNormalRankSucc);
    }

    public void uiNormalRankTab1Click(SceneObject? btn)
    {
        ModeRankTabs.Show(number: 1);
        // Relies on openNormalRank having stored a number that ModeBoard.Of knows.
        AskForModeRanking(ModeBoard.Of(curNormalRankType)!);
    }

    public void uiNormalRankTab2Click(SceneObject? btn)
    {
        ModeRankTabs.Show(number: 2);
        AskForModeRanking(ModeBoard.ChaptersOfAll);
    }

    public void getNormalRankSucc(JsonElement reply)
    {
        uiNormalRankMyBar.Active = true;
        // A missing place and the server's mark for no place both read as not ranked.
        uiNormalRankMyTxt.Text = reply.Text("myRankNo") is { } place and not Ranked.NoPlace
            ? LangUtil.getStr("我的排名:{0}", place)
            : LangUtil.getStr("我的排名: 未上榜");
        // No single zone fits a ranking of all zones, so the label stays empty there.
        uiNormalRankServerTxt.Text =
            ShownRanking == RankType.ChaptersInAllZones ? "" : ZoneNames.Of(Registry.ZoneId);
        lastNormalRankTxt.Text = LastPlace.Read(ShownRanking, reply);
        ShowRankRewards();
        FillRanking(ModeRankRows, normalRankNote, reply);
    }

    public void hideNormalAllLikeBtn() => uiNormalRankItemJsList.ForEach(row => row.hideLikeBtn());
}
