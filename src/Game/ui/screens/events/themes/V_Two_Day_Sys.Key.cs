namespace EmberWilds;

// The event's button, which stands at the top of the screen in the camp and the shelter, and the dots for what waits
// to be taken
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

    /// <summary>The pictures on the event's button, one for each theme.</summary>
    [Count(Themes)]
    public SceneObject[] btnTwoDayBtn_img_arr;
    public SceneObject top_img_panda1,
        top_img_panda2,
        top_img_box,
        top_img_knife,
        top_img_bag;

    /// <summary>Lit on a tab where something new waits for the player.</summary>
    public SceneObject tab_1_new_icon,
        tab_2_new_icon,
        tab_3_new_icon,
        tab_4_new_icon,
        tab_5_new_icon;

    /// <summary>Gives the event's button the look of today's theme.</summary>
    public void updateMainBtnShow()
    {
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

    /// <summary>Opens the day's two login gifts when their hours have come.</summary>
    public void checkLoginRewardRefresh()
    {
        if (Registry.ServerDay < FirstDay)
            return;
        if (Registry.Player.ThemeDays.allTwoDayLoginList.Count == 0)
            Registry.Player.ThemeDays.BeginTodaysTheme();
        foreach (var (gift, hour) in Registry.Player.ThemeDays.allTwoDayLoginList.Zip(HoursOfGifts))
            gift.IsReached |= gift.RewardTaken == 0 && Registry.ServerNow.Hour >= hour;
    }

    /// <summary>Puts out all dots of the event.</summary>
    public void clearPoint()
    {
        tab_1_new_icon.Active = tab_2_new_icon.Active = tab_3_new_icon.Active = false;
        tab_4_new_icon.Active = tab_5_new_icon.Active = btnTwoDayBtnAlertPoint.Active = false;
    }

    /// <summary>Marks the tabs with something new, and the event's button if any tab is marked.</summary>
    public void ShowMarks(bool loginGift, bool paidGift, bool quest, bool shop, bool secondQuest)
    {
        (tab_1_new_icon.Active, tab_2_new_icon.Active) = (loginGift, paidGift);
        (tab_3_new_icon.Active, tab_4_new_icon.Active, tab_5_new_icon.Active) = (quest, shop, secondQuest);
        btnTwoDayBtnAlertPoint.Active = loginGift || paidGift || quest || shop || secondQuest;
    }

    /// <summary>Lights the dot on the event's button.</summary>
    public void MarkButton() => btnTwoDayBtnAlertPoint.Active = true;
}
