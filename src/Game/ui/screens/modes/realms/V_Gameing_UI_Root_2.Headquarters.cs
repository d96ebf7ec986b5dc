/*
 * Draws the headquarters part of the realm window from the player's record, the highest floor
 * passed. ShowHeadquarters picks the lift picture, writes the floor and the maps owned and offers
 * the floor above the record.
 */
namespace EmberWilds;

// The secret realm of the monsters' headquarters. Its names begin with mi_jing_B
public partial class V_Gameing_UI_Root_2
{
    public SceneObject mi_jing_B_lock_bg,
        mi_jing_B_unlock_bg,
        mi_jing_B_reset_tip,
        mi_jing_B_next_go_btn_alert_point;
    public Image mi_jing_B_big_icon,
        floor_list_lift;
    public Label mi_jing_B_floor_txt,
        mi_jing_B_key_count_txt,
        mi_jing_B_next_go_btn_txt;
    public Button mi_jing_B_next_go_btn;

    public Button mi_jing_B_help_btn;

    public void mi_jing_B_help_btn_click(SceneObject? btn) => ShowHelp(HelpTopic.Headquarters);

    private void ShowHeadquarters(int record, bool isNewSeason)
    {
        // Twenty floors share a picture: a record of 19 gives 19 / 20 + 1 = 1 and 20 gives 2. From
        // 120 on it stays at 7, the last picture.
        mi_jing_B_big_icon.Art = Lift(Math.Min(record / FloorsOfOneLift + 1, Lifts));
        mi_jing_B_floor_txt.Text = LangUtil.getStr("第{0}层", $"{record}");
        mi_jing_B_key_count_txt.Text = MapsText;
        bool isAtTop = record >= Consts.const_MiJing_B_max_level;
        mi_jing_B_next_go_btn_txt.Text = isAtTop
            ? LangUtil.getStr("已到顶层")
            : LangUtil.getStr("进入第{0}层", $"{record + 1}");
        mi_jing_B_next_go_btn_alert_point.Active = HeadquartersMapsOwned > 0 && !isAtTop;
        // This sets how the button presents itself; goToMiJingBNow checks the top floor and the
        // map again on a click.
        mi_jing_B_next_go_btn.Refuses = HeadquartersMapsOwned < 1 || isAtTop;
        mi_jing_B_reset_tip.Active = isNewSeason;
    }
}
