/*
 * Draws the difficulty level, its progress bar, the next gift and the state of the two start
 * buttons. Opening the window runs both methods, while a new day repeats only ShowMilestone,
 * because it changes the tries and not the level.
 */
namespace EmberWilds;

public sealed partial class V_YING_JIU_SYS_UI
{
    public Bar ying_jiu_shu_lian_du_pro;

    public void ying_jiu_reward_btn_click(SceneObject? btn) =>
        Registry.Hud.OpenMilestones(MilestoneKind.RescueLevel);

    public void ShowMilestone()
    {
        int next = RescueMission.NextMilestone;
        // After the gift for 95 is claimed, the next would be 100, so the button disappears.
        ying_jiu_reward_btn.Object.Active = next <= RescueMission.LastMilestone;
        ying_jiu_reward_btn_new_tip.Active = RescueMission.HasGift;
        ying_jiu_go_btn.Refuses = ying_jiu_rush_btn.Refuses = KeyRefusals.Tell(
            RescueMission.Refusal(),
            ying_jiu_refusal,
            shownOtherwise: ying_jiu_go_note
        );
        // Must follow the shared assignment above, which would overwrite it; missing coins block
        // only the sweep.
        ying_jiu_rush_btn.Refuses |= !RescueMission.SweepPrice.IsAffordable;
        ji_last_5_reward_txt.Text = LangUtil.getStr("难度{0}级奖励", $"{next}");
    }

    private void ShowDifficulty()
    {
        var row = Registry.Account.RescueRecord!;
        ying_jiu_shu_lian_du_level_txt.Text = LangUtil.getStr("难度{0}级", $"{Registry.Account.RescueLevel}");
        // The share of the current level: from 100 to 300, an experience of 150 gives 50 / 200 =
        // 0.25.
        ying_jiu_shu_lian_du_pro.Value =
            (float)(Registry.Account.RescueExperience - row.exp) / (row.next_exp - row.exp);
        foreach (var (i, kit) in RescueMission.Kits.Index())
            ItemSlot.Show(ying_jiu_item_btn_arr[i], ying_jiu_item_icon_arr[i], count: null, kit);
    }
}
