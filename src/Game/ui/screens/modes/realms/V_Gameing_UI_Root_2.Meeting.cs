/*
 * Shows the proficiency gained by breaking up meetings, as a level, the experience within that
 * level and a bar. ShowProficiency ends early at the top level, where the bar is full and the
 * experience text empty.
 */
namespace EmberWilds;

// The secret realm in which the player breaks up a meeting of monsters. Its names begin with mi_jing_A
public partial class V_Gameing_UI_Root_2
{
    /// <summary>
    /// The refusal in MeetingSweepRefusal names level 3 in its own text, so both must change
    /// together.
    /// </summary>
    private const int MeetingSweepOpensAt = 3;

    public Label mi_jing_A_shu_lian_du_level_txt,
        mi_jing_A_shu_lian_du_exp_txt,
        mi_jing_A_key_count_txt,
        meetingSweepRefusal,
        meetingRefusal;
    public Bar mi_jing_A_shu_lian_du_pro;
    public Button mi_jing_A_go_right_btn,
        mi_jing_A_rush_btn,
        mi_jing_A_help_btn;
    public SceneObject mi_jing_A_go_right_btn_alert_point,
        mi_jing_A_rush_btn_alert_point;

    public void mi_jing_A_help_btn_click(SceneObject? btn) => ShowHelp(HelpTopic.BrokenUpMeeting);

    private void ShowProficiency(SysObj account)
    {
        string level = LangUtil.getStr("熟练度{0}级", $"{account.MeetingProficiency}");
        if (account.MeetingProficiency >= ModeExperience.TopLevel)
        {
            mi_jing_A_shu_lian_du_level_txt.Text = $"{level} {LangUtil.getStr("已满级")}";
            mi_jing_A_shu_lian_du_exp_txt.Text = "";
            mi_jing_A_shu_lian_du_pro.Value = 1;
            return;
        }
        mi_jing_A_shu_lian_du_level_txt.Text = level;
        if (account.MeetingRealmRecord is not { } row)
            return;
        // Experience is a running total, and row.exp is the total at which the level starts. A
        // total of 250 between 200 and 300 shows as 50/100, with the bar at 0.5.
        int gained = account.MeetingProficiencyExperience - row.exp,
            needed = row.next_exp - row.exp;
        mi_jing_A_shu_lian_du_exp_txt.Text = $"{gained}/{needed}";
        // Without the cast, whole-number division would hold the bar at 0 until the level is
        // complete.
        mi_jing_A_shu_lian_du_pro.Value = (float)gained / needed;
    }
}
