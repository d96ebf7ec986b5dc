/*
 * Holds the theme buttons, which stand in other windows, with their dots and the marks on the
 * tabs. checkShowBtn goes through all themes, shows the buttons of the open ones and marks those
 * whose gift is waiting. It then passes the news on to the pet and core displays. It needs another
 * call whenever a gift is taken, as gift_item_btn_click does.
 */
namespace EmberWilds;

public partial class V_Week_Bonus_UI
{
    /// <summary>
    /// The values are theme groups, compared with WeekTheme.Group below, and differ from the tab
    /// numbers: GemWeek is 4 and sits on tab 4, but StoneWeek is 2 and sits on tab 1.
    /// </summary>
    public const int LimitChallengeWeek = 1,
        StoneWeek = 2,
        PetWeek = 3,
        GemWeek = 4,
        CoreWeek = 6,
        MechWeek = 7,
        PetBreakWeek = 8,
        WingWeek = 9;

    private const float PetMarkDelay = 2;

    /// <summary>The button in the window of the limit challenge, and its dot.</summary>
    public SceneObject? jixian_week_btn,
        jixian_week_btn_alert_point;
    public SceneObject stone_week_btn,
        stone_week_btn_alert_point,
        pet_week_btn_alert_point,
        rock_week_btn,
        rock_week_btn_alert_point,
        core_week_btn,
        core_week_btn_alert_point,
        jijia_week_btn,
        jijia_week_btn_alert_point,
        pet_break_btn,
        pet_break_btn_alert_point,
        wing_week_btn,
        wing_week_btn_alert_point;

    public SceneObject pet_week_btn;

    public SceneObject tab_1_new_icon,
        tab_2_new_icon,
        tab_3_new_icon,
        tab_4_new_icon,
        tab_5_new_icon,
        tab_6_new_icon,
        tab_dlc_1_new_icon,
        tab_dlc_2_new_icon;

    /// <summary>The buttons and marks of the themes, in the order of <see cref="WeekTheme.All"/>.</summary>
    private (
        SceneObject? Key,
        SceneObject? Dot,
        SceneObject TabMark,
        Action<SceneObject?> Click
    )[] ThemeKeys =>
        [
            (stone_week_btn, stone_week_btn_alert_point, tab_1_new_icon, stone_week_btn_click),
            (pet_week_btn, pet_week_btn_alert_point, tab_2_new_icon, pet_week_btn_click),
            (jixian_week_btn, jixian_week_btn_alert_point, tab_3_new_icon, jixian_week_btn_click),
            (rock_week_btn, rock_week_btn_alert_point, tab_4_new_icon, rock_week_btn_click),
            (core_week_btn, core_week_btn_alert_point, tab_5_new_icon, core_week_btn_click),
            (pet_break_btn, pet_break_btn_alert_point, tab_6_new_icon, pet_break_btn_click),
            (jijia_week_btn, jijia_week_btn_alert_point, tab_dlc_1_new_icon, jijia_week_btn_click),
            (wing_week_btn, wing_week_btn_alert_point, tab_dlc_2_new_icon, wing_week_btn_click),
        ];

    /// <param name="group">Has no effect.</param>
    public void ShowKeysToIt(int group = 0) => checkShowBtn(group);

    public void checkShowBtn(int group = 0)
    {
        // Zip pairs by position alone, and drops what is left over if one list is longer. A theme
        // added or moved in only one of them would give buttons the state of another theme.
        foreach (var (theme, (key, dot, mark, _)) in WeekTheme.All.Zip(ThemeKeys))
        {
            // The pet theme goes by ownership of the shelter and does not ask IsOpen, unlike the
            // others.
            bool isShown = theme.Group switch
            {
                PetWeek => Registry.Player.OwnsShelter,
                _ => theme.IsOpen(),
            };
            key?.Active = isShown;
            // A hidden theme gets no dot even if its gift is untaken, so no mark points to
            // something out of reach.
            bool waits = isShown && !theme.IsGiftTaken;
            dot?.Active = waits;
            mark.Active = waits;
        }
        // Read after the loop, which has just set this dot. The window is looked up when the
        // delayed call runs, and the call does nothing if there is none by then.
        if (pet_week_btn_alert_point.Active)
            Timeline.Plan(PetMarkDelay, () => Announce.To(() => Registry.RewardWindows?.openPetNewIcon()));
        // Only turns the core button's dot on; when no gift waits, the dot is left as it is, since
        // it may be lit for another reason.
        if (core_week_btn_alert_point.Active && Registry.Player.curLevel >= Consts.CoresOpenAt)
            Registry.Hud?.CoreWindows?.coreBtnForPlayerAlertPoint.Active = true;
    }
}
