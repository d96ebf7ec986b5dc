/*
 * Shows the seven daily gifts of the archery challenge in a window over the main one. Opening it
 * fills six rows through a RowList and the seventh day's separate row directly, both by ShowGift,
 * then scrolls to the day in turn. Closing clears the six rows. The alert icon on the main window
 * follows the state of the day in turn.
 */
namespace EmberWilds;

public partial class V_Gameing_UI_Root_2
{
    private const float GiftHeight = 216;
    private const int GiftsInARow = 3;

    public SceneObject speed_battle_reward_main,
        speed_battle_reward_grid,
        speedBattleRewardItemPb;
    public Button speed_battle_reward_close_btn;
    public ScrollView speed_battle_reward_scroll_view;
    public Grid ui_speed_battle_reward_grid;
    public List<UI_BattleSpeedDayRewardItem> uiBattleSpeedJsList = [];

    /// <summary>The row of the last day, which stands apart.</summary>
    public UI_BattleSpeedDayRewardItem ui_day_7_script;

    private WindowDoor ArcheryWeekDoor =>
        new(
            speed_battle_reward_main,
            speed_battle_reward_close_btn_click,
            Door.OpensOverAnother,
            Sound: "ui_alert"
        );

    /// <summary>
    /// Created on first use and then kept, so that Fill and Clear work on the same list of rows.
    /// </summary>
    private RowList<UI_BattleSpeedDayRewardItem> ArcheryGifts =>
        field ??= new(speedBattleRewardItemPb, ui_speed_battle_reward_grid, uiBattleSpeedJsList);

    public void speed_battle_reward_btn_click(SceneObject? btn)
    {
        if (!ArcheryWeekDoor.Open())
            return;
        ArcheryGifts.Fill(Enumerable.Range(1, ArcheryWeek.Days - 1), ShowGift);
        ShowGift(ui_day_7_script, ArcheryWeek.Days);
        // Integer division turns the day into a row: days 1 to 3 give row 1, day 5 gives 1 + 4 / 3
        // = 2, and day 7 gives 3.
        int row = 1 + (ArcheryWeek.DayInTurn - 1) / GiftsInARow;
        Util.scroll(speed_battle_reward_scroll_view, firstCell: row, GiftHeight);
    }

    public void speed_battle_reward_close_btn_click(SceneObject? btn)
    {
        if (ArcheryWeekDoor.Close(btn))
            ArcheryGifts.Clear();
    }

    /// <summary>
    /// Has to be called after each change to the gift's state, as the sweep and the claim do.
    /// </summary>
    public void update_speed_battle_reward_alert_point() =>
        speed_battle_reward_alert_icon.Active = ArcheryWeek.StateOf(ArcheryWeek.DayInTurn) == ClaimState.Ready;

    private static void ShowGift(UI_BattleSpeedDayRewardItem row, int day) =>
        row.init(ArcheryWeek.GiftOf(day), day, ArcheryWeek.DayInTurn, ArcheryWeek.StateOf(day));
}
