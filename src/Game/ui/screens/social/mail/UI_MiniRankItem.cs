namespace EmberWilds;

/// <summary>The row of a player in the small ranking that a mail opens.</summary>
public class UI_MiniRankItem : Component
{
    public Image rank_bg;
    public Label rank_txt,
        name_txt,
        lv_txt;

    public Bar shareOfBest;
    public SceneObject own_card;

    [Count(RankMedal.Medals)]
    public SceneObject[] podium;

    public int rankVal;
    public int rankType,
        sub_type;

    public int rankNum;
    public string playerName = "",
        // the number of the player's zone, in rankings over several zones
        like_num = "";

    /// <param name="rankType">The kind of the ranking: see <see cref="MailRanking.KeyOf"/>.</param>
    /// <param name="subType">What a one-day contest counts, a <see cref="FunContestKind"/>.</param>
    /// <param name="place">Has no effect: the server's reply tells the place.</param>
    public void init(int place, int rankType, RankDataForOnePlayer onePlayer, int subType)
    {
        (this.rankType, this.sub_type) = (rankType, subType);
        (rankVal, playerName, rankNum, like_num) = (
            onePlayer.rankValue,
            onePlayer.displayName,
            onePlayer.rankNum,
            onePlayer.like
        );
        updateInfo(place);
    }

    /// <param name="place">Has no effect.</param>
    public void updateInfo(int place)
    {
        string zone = MailRanking.TellsZones(rankType) ? $"（{like_num}区）" : "";
        new RankMedal(rank_bg, rank_txt, podium).Show(rankNum);
        name_txt.Text = ShownName.Of(playerName, otherwise: "神秘组织") + zone;
        lv_txt.Text = MailRanking.ValueOf(rankType, sub_type, rankVal);
        lv_txt.Tint = rankType == EventRankType.Power ? MailRanking.StrengthTint : Colour.White;
    }
}
