/*
 * Redraws the abyss's page from the current tier and opens the gifts of the chosen difficulty.
 */
namespace EmberWilds;

public partial class V_Gameing_UI_Root_2
{
    /// <summary>
    /// The mark differs from the mine's, so each tower pays its difference once on its own.
    /// </summary>
    private static readonly NightmareBackPay AbyssDifference = new(
        Mark: "send_deep2_reward_for_020",
        Tower: "无尽深渊"
    );

    public void ShowAbyssMilestone()
    {
        var tier = AbyssTier;
        deepHoleSheet.Show(
            tier,
            IsNightmareAbyss,
            SpawnLevels.InAbyss(tier.NextFloor, IsNightmareAbyss),
            IsNightmareAbyss ? "当前噩梦第{0}层" : "当前第{0}层",
            IsNightmareAbyss ? "噩梦{0}层奖励" : "{0}层奖励"
        );
        // On normal the key works even without sweeps left, because it opens the estimate. In
        // nightmare it sweeps at once and so needs a try.
        deepHoleSheet.sweep.Refuses = IsNightmareAbyss ? !tier.MaySweep : !tier.HasPassedAny;
        deepHoleSheet.sweep_text.Text = LangUtil.getStr(
            IsNightmareAbyss ? "快速探索"
            : tier is { HasPassedAny: true, SweepsLeft: < 1 } ? "查看奖励预估"
            : "快速探索\n（查看奖励预估）"
        );
        deepHoleSheet.ShowWayDown(ObstacleOnKey());
    }

    public void deepHoleRewardBtnClick(SceneObject? btn) =>
        Registry.Hud.OpenMilestones(IsNightmareAbyss ? MilestoneKind.AbyssNightmare : MilestoneKind.Abyss);
}
