namespace EmberWilds;

/// <summary>Window of the days with a theme.</summary>
public partial class V_Two_Day_Sys : Component
{
    /// <summary>Marks for login gifts, paid gifts, quests, shop and the second list of quests; then the one on the button.</summary>
    public SceneObject? tab_1_new_icon,
        tab_2_new_icon,
        tab_3_new_icon,
        tab_4_new_icon,
        tab_5_new_icon;
    public SceneObject btnTwoDayBtnAlertPoint;

    public void clearPoint() => NotBuilt.Yet();

    /// <summary>The day's two login gifts open by the hour.</summary>
    public void checkLoginRewardRefresh() => NotBuilt.Yet();

    /// <summary>Marks the tabs with something new, and the event's button with them.</summary>
    public void ShowMarks(bool loginGift, bool paidGift, bool quest, bool shop, bool secondQuest)
    {
        Mark(tab_1_new_icon, loginGift);
        Mark(tab_2_new_icon, paidGift);
        Mark(tab_3_new_icon, quest);
        Mark(tab_4_new_icon, shop);
        Mark(tab_5_new_icon, secondQuest);
    }

    public void MarkButton() => btnTwoDayBtnAlertPoint.Active = true;

    private void Mark(SceneObject? tabMark, bool isNews)
    {
        if (!isNews)
            return;
        tabMark?.Active = true;
        MarkButton();
    }

    public SceneObject? two_day_main;
    public SceneObject btnTwoDayBtn;

    public void updateMainBtnShow() => NotBuilt.Yet();
}
