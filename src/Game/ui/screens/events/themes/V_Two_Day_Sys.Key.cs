/*
 * Runs the button that leads to the theme window, the red dots on it and on the tabs, and the
 * hours of the login gifts. updateMainBtnShow dresses the button for the current theme.
 * checkLoginRewardRefresh marks login gifts as reached once their hour has come, and ShowMarks
 * turns the results of such checks into dots.
 */
namespace EmberWilds;

public sealed partial class V_Two_Day_Sys
{
    private const int FirstDay = 8;

    /// <summary>The hours from which the day's login gifts can be taken.</summary>
    private static readonly int[] HoursOfGifts = [8, 13];

    public SceneObject btnTwoDayBtn;

    /// <summary>The part of the button that takes taps.</summary>
    public SceneObject btnTwoDayBtnEvent;

    public SceneObject btnTwoDayBtnAlertPoint;

    public Label btnTwoDayBtnTxt;

    [Count(Themes)]
    public SceneObject[] btnTwoDayBtn_img_arr;
    public SceneObject top_img_panda1,
        top_img_panda2,
        top_img_box,
        top_img_knife,
        top_img_bag;

    public SceneObject tab_1_new_icon,
        tab_2_new_icon,
        tab_3_new_icon,
        tab_4_new_icon,
        tab_5_new_icon;

    public void updateMainBtnShow()
    {
        // When the current type has no theme, the title keeps its last text, but the five guest
        // pictures are hidden, since a missing guest equals none of the values.
        var theme = DayTheme.Of(Registry.Player.ThemeDays.cur_event_type);
        if (theme != null)
            btnTwoDayBtnTxt.Text = theme.KeyTitle;
        top_img_panda1.Active = theme?.Guest == KeyGuest.Panda;
        top_img_panda2.Active = theme?.Guest == KeyGuest.OtherPanda;
        top_img_box.Active = theme?.Guest == KeyGuest.Box;
        top_img_knife.Active = theme?.Guest == KeyGuest.Knife;
        top_img_bag.Active = theme?.Guest == KeyGuest.Bag;
        ShowOnly(btnTwoDayBtn_img_arr, Registry.Player.ThemeDays.cur_event_type);
    }

    public void checkLoginRewardRefresh()
    {
        if (Registry.ServerDay < FirstDay)
            return;
        // An empty list means that there are no gifts to check yet, so today's theme is begun
        // first.
        if (Registry.Player.ThemeDays.allTwoDayLoginList.Count == 0)
            Registry.Player.ThemeDays.BeginTodaysTheme();
        // Zip pairs the gifts with the hours by place: at 10:00 the first gift (8) becomes
        // reached, and the second waits for 13. The |= never takes IsReached back, and a claimed
        // gift is left as it was.
        foreach (var (gift, hour) in Registry.Player.ThemeDays.allTwoDayLoginList.Zip(HoursOfGifts))
            gift.IsReached |= gift.RewardTaken == 0 && Registry.ServerNow.Hour >= hour;
    }

    public void clearPoint()
    {
        tab_1_new_icon.Active = tab_2_new_icon.Active = tab_3_new_icon.Active = false;
        tab_4_new_icon.Active = tab_5_new_icon.Active = btnTwoDayBtnAlertPoint.Active = false;
    }

    public void ShowMarks(bool loginGift, bool paidGift, bool quest, bool shop, bool secondQuest)
    {
        (tab_1_new_icon.Active, tab_2_new_icon.Active) = (loginGift, paidGift);
        (tab_3_new_icon.Active, tab_4_new_icon.Active, tab_5_new_icon.Active) = (quest, shop, secondQuest);
        btnTwoDayBtnAlertPoint.Active = loginGift || paidGift || quest || shop || secondQuest;
    }

    /// <summary>
    /// Lights the button's dot without touching the tabs. The next ShowMarks or clearPoint
    /// overwrites it.
    /// </summary>
    public void MarkButton() => btnTwoDayBtnAlertPoint.Active = true;
}
