/*
 * Switches the red dots and the signs of finished lists. ShowMarks redraws the dots of the event's
 * button, main tabs and days from the state it is given, and checkCurTitleAlertPoint works out
 * those of the titles of the shown day. RefreshDots runs after a reward is taken or an offer
 * bought: it has the event refresh its marks, then updates the titles.
 */
namespace EmberWilds;

public partial class V_Day_7_Sys
{
    [Count(DaysOfWeek)]
    public SceneObject[] day_btn_alert_point_arr;

    [Count(MostTitles)]
    public SceneObject[] tab1_title_btn_alert_point_arr;

    [Count(MostTitles)]
    public SceneObject[] tab1_title_over_tip_arr;

    public SceneObject tab_1_new_icon,
        tab_2_new_icon,
        tab_3_new_icon;

    /// <summary>
    /// Everything is cleared first because the steps after it only switch dots on. The event's own
    /// button lights up if any of the three reasons holds.
    /// </summary>
    public void ShowMarks(List<int> days, bool hasScoreReward, bool canLike)
    {
        clearPoint();
        days.ForEach(showPointForQuest);
        if (hasScoreReward)
            tab_2_new_icon.Active = btnDay7BtnAlertPoint.Active = true;
        if (canLike)
            tab_3_new_icon.Active = btnDay7BtnAlertPoint.Active = true;
    }

    public void clearPoint()
    {
        Hide(day_btn_alert_point_arr);
        Hide(tab1_title_btn_alert_point_arr);
        Hide([tab_1_new_icon, tab_2_new_icon, tab_3_new_icon, btnDay7BtnAlertPoint]);
    }

    /// <summary>Shows red dots on the event's button, its first tab and the day's button.</summary>
    public void showPointForQuest(int day) =>
        day_btn_alert_point_arr[day - 1].Active = tab_1_new_icon.Active = btnDay7BtnAlertPoint.Active = true;

    public void checkCurTitleAlertPoint(int day)
    {
        // Before the first opening no week is known, so the titles can't be numbered. The title
        // dots belong to the shown day only, so other days are ignored; day_ckick therefore sets
        // last_click_day before it calls this.
        if (!HasBeenOpen || day != last_click_day)
            return;
        // Days differ in their number of titles, so marks beyond the new day's last title would
        // otherwise stay.
        Hide(tab1_title_btn_alert_point_arr);
        Hide(tab1_title_over_tip_arr);
        Dot(ShopTitle).Active = Day7QuestListObj.IsFirstOfferLeft(
            Registry.Player.NewServerEvent.allDay7ShopList,
            day
        );
        // The first week alone has gifts, at title 1 with the shop at 2. In the second week title
        // 1 is the shop, whose dot was just set.
        if (IsFirstWeek)
            Dot(title: 1).Active = Day7QuestListObj.IsFirstOfferLeft(
                Registry.Player.NewServerEvent.allDay7ChargeList,
                day
            );
        // The titles after the shop are quest groups. Day 1 of the first week has 6 titles, so
        // titles 3 to 6 check groups 1 to 4; in the second week titles 2 to 4 check groups 1 to 3.
        for (int title = ShopTitle + 1; title <= Titles[day].Length; title++)
        {
            var quests = Registry.Player.NewServerEvent.QuestsOf(day, title - ShopTitle).ToList();
            Dot(title).Active = quests.Exists(quest => quest.canGetReward());
            // The sign shows once each quest of the group is taken. TrueForAll also holds for an
            // empty group.
            tab1_title_over_tip_arr[title - 1].Active = quests.TrueForAll(quest => quest.RewardTaken == 1);
        }
    }

    public void RefreshDots()
    {
        Registry.Player.NewServerEvent.RefreshMarks();
        checkCurTitleAlertPoint(last_click_day);
    }

    /// <summary>
    /// Takes a title counted from 1, while the array starts at 0.
    /// </summary>
    private SceneObject Dot(int title) => tab1_title_btn_alert_point_arr[title - 1];

    private static void Hide(ReadOnlySpan<SceneObject> marks)
    {
        foreach (var mark in marks)
            mark.Active = false;
    }
}
