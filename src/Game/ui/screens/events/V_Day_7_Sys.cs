namespace EmberWilds;

/// <summary>Window of the seven-day event.</summary>
public partial class V_Day_7_Sys : Component
{
    public SceneObject tab_2_new_icon,
        tab_3_new_icon,
        btnDay7BtnAlertPoint;

    public void clearPoint() => NotBuilt.Yet();

    /// <summary>The day's likes are spent.</summary>
    public void hideAllLikeBtn() => NotBuilt.Yet();

    /// <summary>Marks a day, 1 to 7.</summary>
    public void showPointForQuest(int day) => NotBuilt.Yet();

    /// <summary>Marks the days and tabs with something to fetch, and the event's button with them.</summary>
    public void ShowMarks(List<int> days, bool hasScoreReward, bool canLike)
    {
        clearPoint();
        days.ForEach(showPointForQuest);
        if (hasScoreReward)
            tab_2_new_icon.Active = btnDay7BtnAlertPoint.Active = true;
        if (canLike)
            tab_3_new_icon.Active = btnDay7BtnAlertPoint.Active = true;
    }

    public SceneObject? day_7_main;

    /// <summary>The next opening is over another window.</summary>
    public bool isSecondLayer;

    public void readyOpenDay7() => NotBuilt.Yet();

    /// <summary>Marks a day while something waits in it.</summary>
    public void checkCurTitleAlertPoint(int day) => NotBuilt.Yet();

    public SceneObject btnDay7Btn;
    public Label btnDay7BtnTxt;

    public void getJiFenRankSuccForMail(System.Text.Json.JsonElement jsonData) => NotBuilt.Yet();
}
