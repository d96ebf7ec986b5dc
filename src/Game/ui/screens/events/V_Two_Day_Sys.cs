namespace EmberWilds;

/// <summary>Window of the days with a theme.</summary>
public partial class V_Two_Day_Sys : Component
{
    /// <summary>Marks for login gifts, paid gifts, quests, shop and the second list of quests; then the one on the button.</summary>
    public SceneObject tab_1_new_icon,
        tab_2_new_icon,
        tab_3_new_icon,
        tab_4_new_icon,
        tab_5_new_icon,
        btnTwoDayBtnAlertPoint;

    public void clearPoint() => NotBuilt.Yet();

    /// <summary>The day's two login gifts open by the hour.</summary>
    public void checkLoginRewardRefresh() => NotBuilt.Yet();
}
