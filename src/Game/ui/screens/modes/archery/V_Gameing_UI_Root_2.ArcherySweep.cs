/*
 * Pays archery rewards for floors that aren't played: a daily sweep, or the floors skipped at the
 * start of a run. Both go through PayArchery, and both can earn today's gift. A sweep spends its
 * own try here, while for skipped floors goToSpeedBattleNow has already spent it.
 */
namespace EmberWilds;

public partial class V_Gameing_UI_Root_2
{
    private const int ArcheryCoinsEach = 500,
        ArcherySweepMaterials = 10,
        FewSkipped = 10,
        MaterialsForFewFloors = 5,
        MaterialsForManyFloors = 10;

    /// <summary>
    /// Coins follow the highest open difficulty: with 4 open, the sweep pays 4 * 500 = 2000. With 1
    /// open, nothing has been won yet and the sweep is refused.
    /// </summary>
    public void speed_battle_rush_btn_click(SceneObject? btn)
    {
        int course = Registry.Account.OpenArcheryCourses;
        if (Registry.Account.ArcheryTriesLeft < 1)
            Announce.Toast(NoTryLeft, seconds: 3);
        else if (course <= 1)
            Announce.Toast(NothingToSweep, seconds: 3);
        else
            SweepArchery(new(ItemKey.Coins, course * ArcheryCoinsEach));
    }

    private void SweepArchery(CollectObj coins)
    {
        CollectObj materials = new(ItemKey.PetAdvance, ArcherySweepMaterials);
        SaveUtil.AllOrNothing(() =>
        {
            SpendArcheryTry();
            ArcheryWeek.EarnTodaysGift();
            // Not shown by the bag, since the list and the toast below tell of the same things.
            PayArchery(isShown: false, "快速探索弓箭挑战", coins, materials);
        });
        // The try and the gift have just changed, so the counter, the buttons and the alert are
        // drawn again.
        ShowArcheryTries();
        update_speed_battle_reward_alert_point();
        ListRewardsIfSeveral([coins, materials]);
        Announce.Toast(
            LangUtil.getStr("快速探索完成，获得硬币x{0} 宠物进阶材料x10", $"{coins.count}"),
            seconds: 3
        );
        CountArchery("探索弓箭挑战1次");
        // No floor is played in a sweep, so the best floor ever reached is reported to the event.
        EventQuests.Count(EventQuestKind.ArcheryFloor, Registry.Account.BestArcheryFloor);
    }

    private static void PaySkipped(int floors)
    {
        if (floors == 0)
            return;
        // Skipping 10 floors pays 10 coins and 5 materials without the gift; skipping 20 pays 20
        // coins and 10 materials, and earns today's gift.
        bool areMany = floors > FewSkipped;
        PayArchery(
            isShown: true,
            $"弓箭挑战奖励层{floors}",
            new(ItemKey.Coins, floors),
            new(ItemKey.PetAdvance, areMany ? MaterialsForManyFloors : MaterialsForFewFloors)
        );
        if (!areMany)
            return;
        ArcheryWeek.EarnTodaysGift();
        Timeline.Plan(
            seconds: 2,
            () => Announce.Toast(LangUtil.getStr("已获得前{0}层奖励", $"{floors}"), seconds: 3)
        );
    }

    private static void PayArchery(bool isShown, string sourceInServerLog, params CollectObj[] things)
    {
        foreach (var thing in things)
            Registry.Player.Bag.Gain(thing, sourceInServerLog, isTold: isShown);
    }
}
