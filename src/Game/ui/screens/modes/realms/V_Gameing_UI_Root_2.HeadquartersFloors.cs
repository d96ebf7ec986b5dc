/*
 * Lists floors that the player may sweep or enter again. Opening the list takes the lift picture
 * from the main panel and labels twelve buttons: the first for a sweep of the record floor, the
 * other eleven for floors in steps of three down from the record. mi_jing_B_go_floor works out the
 * floor again from the row, so both must use the same step.
 */
namespace EmberWilds;

public partial class V_Gameing_UI_Root_2
{
    private const int ListedFloors = 11;
    private const int FloorsBetweenListed = 3;
    /// <summary>
    /// Lifts caps the picture number in ShowHeadquarters and has to agree with the range 1..7 that
    /// Lift accepts.
    /// </summary>
    private const int FloorsOfOneLift = 20,
        Lifts = 7;

    public Button mi_jing_B_choose_floor_btn;
    public SceneObject mi_jing_B_choose_floor_alert;
    public Label floor_list_maps;
    public ScrollView mi_jing_B_choose_scroll_view;
    public Grid mi_jing_B_choose_grid;
    public Button mi_jing_B_close_choose_floor_btn;

    /// <summary>The first button sweeps a floor, which brings its rewards without a fight.</summary>
    [Count(ListedFloors + 1)]
    public Button[] mi_jing_B_go_floor_btn_arr;

    [Count(ListedFloors + 1)]
    public Label[] mi_jing_B_go_floor_btn_txt_arr;

    private WindowDoor RealmFloorsDoor =>
        new(
            mi_jing_B_choose_floor_alert,
            mi_jing_B_close_choose_floor_btn_click,
            Door.ClosesOnBackKey,
            Sound: "ui_alert"
        );

    public void mi_jing_B_choose_floor_btn_click(SceneObject? btn)
    {
        if (!RealmFloorsDoor.Open())
            return;
        int record = Registry.Account.HeadquartersFloorsPassed;
        floor_list_lift.Art = mi_jing_B_big_icon.Art;
        floor_list_maps.Text = MapsText;
        mi_jing_B_go_floor_btn_txt_arr[0].Text = LangUtil.getStr("快速探索第{0}层", $"{record}");
        for (int i = 1; i <= ListedFloors; i++)
        {
            // With a record of 20, button 1 reads 20, button 2 reads 17 and button 7 reads 2.
            // Button 8 would come to -1, so it and the rest are hidden.
            int floor = record - FloorsBetweenListed * (i - 1);
            mi_jing_B_go_floor_btn_txt_arr[i].Text = LangUtil.getStr("进入第{0}层", $"{floor}");
            mi_jing_B_go_floor_btn_arr[i].Object.Active = floor >= 1;
        }
        // Laid out after the loop, when it is settled which buttons show.
        mi_jing_B_choose_grid.Reposition();
        mi_jing_B_choose_scroll_view.ScrollToStart();
    }

    public void mi_jing_B_close_choose_floor_btn_click(SceneObject? btn = null) => RealmFloorsDoor.Close(btn);

    [PictureName]
    private static string Lift([CheckedWith("1..7")] int tier) => $"Res_Texture/miJingB/{tier}";
}
