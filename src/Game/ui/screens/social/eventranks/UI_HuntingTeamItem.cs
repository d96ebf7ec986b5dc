namespace EmberWilds;

/// <summary>The row of a player in the ranking of a hunting group, with the player's power.</summary>
public sealed class UI_HuntingTeamItem : EventRankedRow
{
    public Label power_txt;

    protected override LikeBoard? Likes => null;

    /// <param name="place">Has no effect: the server tells the place.</param>
    public void init(int place, RankDataForOnePlayer onePlayer)
    {
        Take(onePlayer);
        (power_txt.Text, power_txt.Tint) = (
            LangUtil.getStr("战力: {0}", Util.powerToStr(onePlayer.rankValue2)),
            Yellow
        );
        updateInfo(rankNum - 1);
    }

    /// <param name="place">From 0.</param>
    public void updateInfo(int place)
    {
        Draw(place + 1, numberWithoutMedal: rankNum);
        (lv_txt.Text, lv_txt.Tint) = (Filled("得分: {0}", rankVal), Colour.White);
    }
}
