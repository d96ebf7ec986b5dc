/*
 * Switches between free entry and entry by the leader's consent. A click sends the new rule to the
 * server, and only a confirmed reply changes Membership and redraws the two buttons and the label,
 * so a refused request leaves the old state on screen.
 */
namespace EmberWilds;

// Sets whether everybody may join the guild, or the leader has to accept each applicant
public partial class V_Gameing_UI_Guild_Sys
{
    public Label lbl_member_apply_setting;

    /// <summary>
    /// The visible button stands for the rule in force, so a click on it asks for the opposite one.
    /// </summary>
    public void memberApplySettingOnClick(SceneObject? btn) => SetReview(isReview: false);

    public void memberApplySettingOffClick(SceneObject? btn) => SetReview(isReview: true);

    private void SetReview(bool isReview)
    {
        Audio_Util.Play("ui_click");
        MyHttpUtil.setGuildAutoReview(
            isReview ? Noted.Yes : Noted.No,
            reply =>
            {
                if (!reply.IsDone())
                    return;
                Membership.isReview = isReview;
                ShowReview();
            }
        );
    }

    private void ShowReview()
    {
        bool isReview = Membership.isReview;
        btn_member_apply_setting_on.Active = isReview;
        btn_member_apply_setting_off.Active = !isReview;
        lbl_member_apply_setting.Text = LangUtil.getStr(isReview ? "需要审核" : "自由加入");
    }
}
