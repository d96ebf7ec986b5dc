/*
 * Ties the four tabs to the four passes. A tap on a tab calls updateTimePassList with its pass
 * number, which marks the tab through PassTabs and redraws the page, so position in these arrays
 * has to match the pass number.
 */
namespace EmberWilds;

public partial class V_Charge_Sys_UI
{
    public SceneObject time_pass_tab_1,
        time_pass_tab_2,
        time_pass_tab_3,
        time_pass_tab_4,
        time_pass_tab_1_choose,
        time_pass_tab_2_choose,
        time_pass_tab_3_choose,
        time_pass_tab_4_choose,
        time_pass_tab_1_alert_point,
        time_pass_tab_2_alert_point,
        time_pass_tab_3_alert_point,
        time_pass_tab_4_alert_point;

    /// <summary>
    /// The bar is built anew at each access, so a change made to one instance does not reach the
    /// next.
    /// </summary>
    private TabBar PassTabs =>
        new(
            [time_pass_tab_1, time_pass_tab_2, time_pass_tab_3, time_pass_tab_4],
            [time_pass_tab_1_choose, time_pass_tab_2_choose, time_pass_tab_3_choose, time_pass_tab_4_choose]
        )
        {
            List = timePassGrid,
            PageDepth = 1,
        };

    private SceneObject[] PassDots =>
        [
            time_pass_tab_1_alert_point,
            time_pass_tab_2_alert_point,
            time_pass_tab_3_alert_point,
            time_pass_tab_4_alert_point,
        ];

    /// <summary>
    /// The button is optional because openTabBg7 calls this directly to start on pass 1.
    /// </summary>
    public void time_pass_tab_1_click(SceneObject? btn = null) => updateTimePassList(passNumber: 1);

    public void time_pass_tab_2_click(SceneObject? btn) => updateTimePassList(passNumber: 2);

    public void time_pass_tab_3_click(SceneObject? btn) => updateTimePassList(passNumber: 3);

    public void time_pass_tab_4_click(SceneObject? btn) => updateTimePassList(passNumber: 4);
}
