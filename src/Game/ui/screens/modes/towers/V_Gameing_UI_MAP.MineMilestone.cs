/*
 * Redraws the mine's page from the current tier and opens the gifts of the chosen difficulty.
 */
namespace EmberWilds;

public partial class V_Gameing_UI_MAP
{
    /// <summary>
    /// The mark is the key of the record that stops a second mail, so another mark would pay
    /// players again.
    /// </summary>
    private static readonly NightmareBackPay MineDifference = new(
        Mark: "send_kuang2_reward_for_020",
        Tower: "矿洞"
    );

    public void ShowMineMilestone()
    {
        var tier = MineTier;
        int? monsterLevel = SpawnLevels.InMine(tier.NextFloor, IsNightmareMine);
        kuangDongSheet.Show(
            tier,
            IsNightmareMine,
            monsterLevel,
            floorText: "当前第{0}层",
            giftText: "{0}层奖励"
        );
        // Refuses both when no floor is passed and when no sweep is left.
        kuangDongSheet.sweep.Refuses = !tier.MaySweep;
        kuangDongSheet.ShowWayDown(tier.IsAtBottom ? "已到底层" : null);
    }

    public void KuanDongRewardBtnClick(SceneObject? button) =>
        Registry.Hud.OpenMilestones(IsNightmareMine ? MilestoneKind.MineNightmare : MilestoneKind.Mine);
}
