namespace EmberWilds;

/// <summary>A place in the small ranking of a mail.</summary>
public class UI_MiniRankItem : Component
{
    public Image rank_bg;
    public Label rank_txt,
        name_txt,
        lv_txt;

    /// <summary>How near he comes to the first.</summary>
    public Bar shareOfBest;

    /// <summary>Lies under the player's own place.</summary>
    public SceneObject own_card;

    /// <summary>The edges of the first three.</summary>
    [Count(RankMedal.Medals)]
    public SceneObject[] podium;

    /// <summary>What he is ranked by.</summary>
    public int rankVal;
    public int rankType,
        sub_type;

    /// <summary>His place, from 1.</summary>
    public int rankNum;
    public string playerName = "",
        // no likes: the number of his zone, in rankings over all zones
        like_num = "";

    /// <param name="rankType">The kind of the ranking: see <see cref="MailRanking.KeyOf"/>.</param>
    /// <param name="subType">What it is about, where a kind has several: a <see cref="FunContestKind"/>.</param>
    /// <param name="place">Changes nothing: the reply tells his place.</param>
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

    /// <param name="place">Changes nothing.</param>
    public void updateInfo(int place)
    {
        string zone = MailRanking.TellsZones(rankType) ? $"（{like_num}区）" : "";
        new RankMedal(rank_bg, rank_txt, podium).Show(rankNum);
        name_txt.Text = ShownName.Of(playerName, otherwise: "神秘组织") + zone;
        lv_txt.Text = MailRanking.ValueOf(rankType, sub_type, rankVal);
        lv_txt.Tint = rankType == EventRankType.Power ? MailRanking.StrengthTint : Colour.White;
    }
}
