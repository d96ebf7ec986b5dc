/*
 * Shows the proficiency in the limit challenge and the next gift for it. ShowLimitMastery draws
 * the level and the progress bar; ShowLimitMilestone draws the gift button and then the tries,
 * since a waiting gift blocks a run. The reward button opens the milestones once the player's
 * level suffices.
 */
namespace EmberWilds;

public partial class V_Gameing_UI_Root_2
{
    public SceneObject ji_xian_reward_btn_new_tip;
    public Button ji_xian_reward_btn;
    public Label ji_xian_shu_lian_du_level_txt,
        ji_xian_shu_lian_du_exp_txt;

    public Bar ji_xian_shu_lian_du_pro;

    public void ji_xian_reward_btn_click(SceneObject? btn)
    {
        const int OpenLevel = Consts.LimitChallengeOpensAt;
        if (Registry.Player.curLevel < OpenLevel)
            Announce.Toast(LangUtil.getStr("{0}级开启", $"{OpenLevel}"), seconds: 1);
        else
            Registry.Hud.OpenMilestones(MilestoneKind.LimitChallengeProficiency);
    }

    public void ShowLimitMilestone()
    {
        // A milestone of 0 is treated as 1, so the label doesn't offer a gift for level 0.
        int next = Math.Max(1, Registry.Account.NextLimitChallengeMilestone);
        ji_xian_reward_btn.Object.Active = next <= LimitChallenge.BeyondLastMilestone;
        ji_xian_reward_btn_new_tip.Active = Registry.Account.LimitChallengeProficiency >= next;
        ji_last_5_reward_txt.Text = LangUtil.getStr("熟练度{0}级奖励", $"{next}");
        ShowLimitTries();
    }

    private void ShowLimitMastery()
    {
        var (level, row) = (
            Registry.Account.LimitChallengeProficiency,
            Registry.Account.LimitChallengeRecord!
        );
        // Experience is a running total: with row.exp 100, next_exp 300 and a total of 150, this
        // gives 50 of 200 and a bar at 0.25.
        int gained = Registry.Account.LimitChallengeExperience - row.exp,
            span = row.next_exp - row.exp;
        bool isFull = level >= LimitChallenge.LastProficiencyLevel;
        ji_xian_shu_lian_du_level_txt.Text = LangUtil.getStr("熟练度{0}级", $"{level}");
        ji_xian_shu_lian_du_exp_txt.Text = isFull ? LangUtil.getStr("已满级") : $"{gained}/{span}";
        // The cast keeps the fraction; int division would give 0 until the span is reached. At
        // full level the span isn't used.
        ji_xian_shu_lian_du_pro.Value = isFull ? 1 : (float)gained / span;
    }
}
