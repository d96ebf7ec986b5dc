/*
 * Shows the ranking that the opened mail tells of. A click picks the board from the mail's kind
 * and period and asks the server; the reply goes through Hear to getMiniRankSucc, which opens the
 * window, fills the rows and scrolls to the player's own. The rows in mailMiniRankList are shared
 * with MailRankRows, so they can be read right after Fill.
 */
using System.Text.Json;

namespace EmberWilds;

public partial class V_Gameing_UI_Root_3
{
    private const int MailRankPlaces = 50,
        PlacesAboveOwn = 2;

    public SceneObject uiMailMiniRankMain,
        uiMailMiniRankGrid,
        uiMailMiniRankCloseBtn,
        miniRankItemPb;
    public ScrollView uiMailMiniRankScrollView;
    public Grid mailMiniRankGrid;
    public Label uiMailMiniRankMyTxt;
    public List<UI_MiniRankItem> mailMiniRankList = [];

    /// <summary>The kind of the ranking that was asked for last, and what it counts: see <see cref="MailRanking"/>.</summary>
    public int curViewMiniRankType,
        curViewMiniRankSubType;

    private WindowDoor MailRankDoor =>
        new(uiMailMiniRankMain, uiMailMiniRankCloseBtnClick, Door.ClosesOnBackKey);

    private RowList<UI_MiniRankItem> MailRankRows =>
        field ??= new(miniRankItemPb, mailMiniRankGrid, mailMiniRankList);

    public void uiMailMiniRankBtnClick(SceneObject? btn)
    {
        Audio_Util.Play("ui_click");
        if (OpenedMail is not { } mail)
            return;
        (curViewMiniRankType, curViewMiniRankSubType) = (mail.rank_type, mail.rank_sub_type);
        // A kind without a board ends here silently. The two fields set above are passed on to the
        // rows later.
        if (MailRanking.KeyOf(mail.rank_type, mail.RankingPeriod) is not { } board)
            return;
        // The power ranking hands the period back with its reply. Hear doesn't need it, since it
        // still holds the mail.
        if (mail.rank_type == EventRankType.Power)
            MyHttpUtil.getPowerRank(
                (reply, _) => Hear(reply),
                board,
                MailRankPlaces,
                handedBack: mail.RankingPeriod
            );
        else
            MyHttpUtil.getRank(Hear, board, MailRankPlaces);

        // When the server answers, another mail may be open, or none
        void Hear(JsonElement reply)
        {
            if (LetterDoor.IsOpen && OpenedMail == mail)
                getMiniRankSucc(reply, mail.RankingPeriod);
        }
    }

    /// <param name="getRankId">Has no effect.</param>
    public void getMiniRankSucc(JsonElement reply, int getRankId)
    {
        var players = Ranked.Players(reply);
        // An empty ranking leaves the window as it is and only clears the own place.
        if (players.Count == 0)
        {
            Announce.Toast("你所查看的排行榜太过久远，已无法查看");
            uiMailMiniRankMyTxt.Text = "";
            return;
        }
        MailRankDoor.Open();
        string place = reply.Text("myRankNo", Ranked.NoPlace);
        uiMailMiniRankMyTxt.Text = LangUtil.getStr(
            "我的排名: {0}",
            place == Ranked.NoPlace ? LangUtil.getStr("未上榜") : place
        );
        // Rows are numbered from 0 in the order of the reply.
        int number = 0;
        MailRankRows.Fill(
            players.Take(MailRankPlaces),
            (row, player) => row.init(number++, curViewMiniRankType, player, curViewMiniRankSubType)
        );
        // Takes the first player's value as the full bar: with 200 there, a value of 50 fills
        // 0.25. The floor of 1 prevents a division by zero.
        float best = Math.Max(1, players[0].rankValue);
        foreach (var row in mailMiniRankList)
        {
            row.own_card.Active = $"{row.rankNum}" == place;
            row.shareOfBest.Value = row.rankVal / best;
        }
        // FindIndex gives -1 for a player outside the shown places, and Math.Max turns that into
        // the top of the list. An own index of 10 scrolls to cell 8, so two better players stay in
        // view.
        int own = mailMiniRankList.FindIndex(row => row.own_card.Active);
        mailMiniRankGrid
            .Object.FindInParents<ScrollView>()
            ?.ScrollToCell(Math.Max(0, own - PlacesAboveOwn), mailMiniRankGrid.Cell.Y);
    }

    public void uiMailMiniRankCloseBtnClick(SceneObject? btn)
    {
        if (MailRankDoor.Close(btn))
            Audio_Util.Play("ui_click");
    }

    private void WireMailRanks()
    {
        uiMailMiniRankBtn.OnClick(uiMailMiniRankBtnClick);
        uiMailMiniRankCloseBtn.OnClick(uiMailMiniRankCloseBtnClick);
    }
}
