namespace EmberWilds;

// The red dots of the power contest: for quests that are reached, for the day's free gold, and for likes that are
// left
public partial class V_GUA_JI_UI
{
    /// <summary>The red dot on the tab with the quests for the ranking of the player's own zone.</summary>
    public SceneObject tab_4_alert_point;
    public SceneObject tab_5_alert_point;

    /// <summary>Stands for a place that the server wasn't asked for again: the last known place is kept.</summary>
    private const int AsBefore = -1;

    /// <summary>Remembers the player's new places in the power rankings, and shows the red dots anew.</summary>
    public void checkShowAlert(int myZoneRank = AsBefore, int allZoneRank = AsBefore)
    {
        if (myZoneRank != AsBefore)
            myZoneRankNo = myZoneRank;
        if (allZoneRank != AsBefore)
            allZoneRankNo = allZoneRank;
        tab_4_alert_point.Active = PowerQuestBoard.OfOwnZone.HasNews(myZoneRankNo);
        tab_5_alert_point.Active = PowerQuestBoard.OfAllZones.HasNews(allZoneRankNo);
        Registry.Hud.btnPowerRankAlertPoint.Active =
            Registry.Account.PowerLikesLeft > 0 || tab_4_alert_point.Active || tab_5_alert_point.Active;
    }

    /// <inheritdoc cref="checkShowAlert"/>
    public void ShowPowerDots(int myZoneRank = AsBefore, int allZoneRank = AsBefore) =>
        checkShowAlert(myZoneRank, allZoneRank);

    /// <summary>Shows the new day at midnight, when there is free gold again.</summary>
    public void BeginDay()
    {
        tab_4_bg.BeginDay();
        tab_5_bg.BeginDay();
        ShowPowerDots();
    }

    /// <summary>Remembers the player's place in the ranking of this board.</summary>
    public void RememberPlace(PowerQuestBoard board, int place)
    {
        if (board == PowerQuestBoard.OfOwnZone)
            myZoneRankNo = place;
        else
            allZoneRankNo = place;
    }
}
