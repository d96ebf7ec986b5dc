using System.Text.Json;

namespace EmberWilds;

// The button that leads into the hunt's arena: free once a day, and then for gold
public partial class V_Activity_Hunting_UI
{
    private const int WithoutPower = 0;

    /// <summary>The prices of another try in gold, by the number of tries that can still be bought.</summary>
    private static readonly int[] PriceByEntriesLeft = [0, 300, 150, 50];

    public SceneObject btn_goto_hunting;
    public SceneObject goto_hunt_btn_new_icon;
    public Label btn_goto_hunting_txt;

    public Label tab_4_tip_2_txt,
        go_btn_tip;

    public Label go_btn_gold_price;
    public Label day_1_score_txt,
        day_2_score_txt,
        all_score_txt;

    public SceneObject go_btn_gold_tip;
    public SceneObject boughtTriesNote;

    /// <summary>The ranking of the player's group, as it was when the fight began.</summary>
    public List<RankDataForOnePlayer> teamRankListTmp = [];

    public void btn_hunting_rank_click(SceneObject? btn = null)
    {
        if (!Registry.Account.HuntingContest.isOpen)
            return;
        day_1_score_txt.Text = $"第1日最好成绩: {Registry.Account.HuntingContest.day_1_score}分";
        day_2_score_txt.Text = $"第2日最好成绩: {Registry.Account.HuntingContest.day_2_score}分";
        all_score_txt.Text = $"总成绩: {TotalScore}分";
        bool isFree = Registry.Account.HuntingContest.FreeEntriesLeft > 0,
            isSold = !isFree && Registry.Account.HuntingContest.BuyableEntriesLeft > 0;
        btn_goto_hunting_txt.Text = isSold ? "再次挑战" : "进入挑战";
        goto_hunt_btn_new_icon.Active = isFree;
        UpdateRedPoint();
        go_btn_tip.Text = isFree ? "今日剩余次数: 1" : "今日剩余次数: 0";
        go_btn_tip.Object.Active = !isSold;
        boughtTriesNote.Active = !isFree && !isSold;
        go_btn_gold_tip.Active = go_btn_gold_price.Object.Parent!.Active = isSold;
        var price = new Price(
            PriceByEntriesLeft[Registry.Account.HuntingContest.BuyableEntriesLeft],
            Currency.Gold
        );
        ShowPrice();
        btn_goto_hunting.RefusesWhile(() => !isFree && !(isSold && price.IsAffordable), redraw: ShowPrice);

        void ShowPrice() => go_btn_gold_price.Text = $"x{price.Text}";
    }

    public void btn_goto_hunting_click(SceneObject? btn)
    {
        Registry.Account.HuntingContest.SettleOrOpen();
        if (!Registry.Account.HuntingContest.isOpen)
            Announce.Toast("活动已结束");
        else if (Registry.Account.HuntingContest.TakeFreeEntry())
            goBattleNow();
        else if (Registry.Account.HuntingContest.BuyableEntriesLeft < 1)
            Announce.Toast("已无挑战次数");
        else
            Registry.Hud.Confirm(
                ConfirmKind.HuntAgain,
                Registry.Account.HuntingContest.DayOfHunt,
                PriceByEntriesLeft[Registry.Account.HuntingContest.BuyableEntriesLeft]
            );
    }

    /// <summary>Heals the player and sends him into the arena.</summary>
    public void goBattleNow()
    {
        rankingMainCloseBtnClick();
        Registry.Player.changeHp(Registry.Player.maxHp);
        if (HuntKind.Current is { } kind)
            Registry.Hud.goToMap(kind.Arena, Player_in_area_id.area0);
        MyHttpUtil.getRank(getTeamRankSucc2, GroupBoard(WithoutPower), PlayersOfGroup);
        Registry.Hud.hideUiLoadingAnim();
    }

    /// <summary>Takes over the ranking of the player's group, and adds the player if he has no score yet.</summary>
    public void getTeamRankSucc2(JsonElement reply)
    {
        teamRankListTmp.Clear();
        teamRankListTmp.AddRange(Ranked.Players(reply));
        if (teamRankListTmp.All(static row => row.userid != Registry.UserId))
            teamRankListTmp.Add(new() { userid = Registry.UserId, displayName = Registry.Player.playerName });
    }
}
