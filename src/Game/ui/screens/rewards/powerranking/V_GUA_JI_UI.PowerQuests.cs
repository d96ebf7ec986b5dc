/*
 * Remembers the player's place in both rankings and lights the dots that depend on them. Each
 * board's LookForNews also marks the quests reached with the place, so refreshing the dots changes
 * quest state too.
 */
namespace EmberWilds;

public partial class V_GUA_JI_UI
{
    public SceneObject tab_4_alert_point;
    public SceneObject tab_5_alert_point;

    /// <summary>
    /// Differs from 0, which means no place and does overwrite the remembered one.
    /// </summary>
    private const int AsBefore = -1;

    public void checkShowAlert(int myZoneRank = AsBefore, int allZoneRank = AsBefore)
    {
        if (myZoneRank != AsBefore)
            myZoneRankNo = myZoneRank;
        if (allZoneRank != AsBefore)
            allZoneRankNo = allZoneRank;
        tab_4_alert_point.Active = PowerQuestBoard.OfOwnZone.LookForNews(myZoneRankNo);
        tab_5_alert_point.Active = PowerQuestBoard.OfAllZones.LookForNews(allZoneRankNo);
        Registry.Hud.btnPowerRankAlertPoint.Active =
            Registry.Account.PowerLikesLeft > 0 || tab_4_alert_point.Active || tab_5_alert_point.Active;
    }

    public void ShowPowerDots(int myZoneRank = AsBefore, int allZoneRank = AsBefore) =>
        checkShowAlert(myZoneRank, allZoneRank);

    public void BeginDay()
    {
        tab_4_bg.BeginDay();
        tab_5_bg.BeginDay();
        // Needed even with both pages hidden, since their BeginDay then does nothing.
        ShowPowerDots();
    }

    public void RememberPlace(PowerQuestBoard board, int place)
    {
        if (board == PowerQuestBoard.OfOwnZone)
            myZoneRankNo = place;
        else
            allZoneRankNo = place;
    }
}
