namespace EmberWilds;

// The ways into the archery challenge: fought floor by floor, or swept
public partial class V_Gameing_UI_Root_2
{
    private const int ArcheryCoinsEach = 500,
        ArcherySweepMaterials = 10,
        FewSkipped = 10,
        MaterialsForFewFloors = 5,
        MaterialsForManyFloors = 10;
    private const string NoTryLeft = "次数不足，请等待明日恢复",
        NothingToSweep = "通关难度1后，可进行快速探索";

    /// <summary>The player sets out for the archery challenge.</summary>
    public void speed_battle_go_btn_click(SceneObject? btn)
    {
        if (Registry.Player.curLevel < Consts.ArcheryOpensAt)
            Announce.Toast(LangUtil.getStr("{0}级开启弓箭挑战", $"{Consts.ArcheryOpensAt}"), seconds: 3);
        else if (Registry.Account.ArcheryTriesLeft < 1)
            Announce.Toast(NoTryLeft, seconds: 3);
        else if (Registry.Hero.IsMech)
            Announce.Toast(MechRefusal);
        else if (!HasBow && !TakeStarterBow())
            Announce.Toast(BowRefusalToast);
        else if (new ArcheryCourse(Registry.ArcheryCourseNumber).Skippable is > 0 and var floors)
            Registry.Hud.openChoose(ChooseKind.SkipFloors, floors);
        else
            goToSpeedBattleNow(skippedFloors: 0);
    }

    /// <param name="skippedFloors">They are paid at once. 1 skips none, too: it is the floor at which he begins.</param>
    public void goToSpeedBattleNow(int skippedFloors)
    {
        // The question may have waited for long
        if (Registry.Account.ArcheryTriesLeft < 1 || !HasBow)
            return;
        speed_battle_close_btn_click();
        Registry.Hud.WorldMap.mapCloseBtnClick();
        TakeBowInHand();
        int skipped = skippedFloors > 1 ? skippedFloors : 0;
        SaveUtil.AllOrNothing(() =>
        {
            SpendArcheryTry();
            PaySkipped(skipped);
        });
        CountArchery("挑战弓箭挑战1次");
        Registry.Player.OwnRank.CountDeed(RankRule.Archery);
        Registry.Player.ResetRunRates();
        Registry.Player.RunBuffs.clearAllBuff();
        Registry.Hud.HideKeysForChallenge();
        RunStages.BeginArchery(skipped);
    }

    /// <summary>Sweeps the highest difficulty of the archery challenge that was won.</summary>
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
            PayArchery(isShown: false, "快速探索弓箭挑战", coins, materials);
        });
        ShowArcheryTries();
        update_speed_battle_reward_alert_point();
        ListRewardsIfSeveral([coins, materials]);
        Announce.Toast(
            LangUtil.getStr("快速探索完成，获得硬币x{0} 宠物进阶材料x10", $"{coins.count}"),
            seconds: 3
        );
        CountArchery("探索弓箭挑战1次");
        EventQuests.Count(EventQuestKind.ArcheryFloor, Registry.Account.BestArcheryFloor);
    }

    private static void SpendArcheryTry()
    {
        Registry.Account.ArcheryTriesLeft--;
        SaveUtil.SaveArchery();
    }

    private static void CountArchery(string log)
    {
        MyHttpUtil.updateLog(LogKind.Archery, log);
        Registry.Account.FeatureTasks.CountUse(FeatureKind.Archery);
        Registry.Player.NewServerEvent.CountDeed(EventQuestKind.Archery);
    }

    private static void PaySkipped(int floors)
    {
        if (floors == 0)
            return;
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
