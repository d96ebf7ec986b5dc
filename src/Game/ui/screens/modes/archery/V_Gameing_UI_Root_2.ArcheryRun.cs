/*
 * Takes the player from the go button into an archery run. The click handler checks the conditions
 * and either asks about skipping floors or starts at once. goToSpeedBattleNow then closes the
 * windows, spends the try, pays for skipped floors, resets what belongs to a run, and hands over
 * to RunStages.
 */
namespace EmberWilds;

public partial class V_Gameing_UI_Root_2
{
    private const string NoTryLeft = "次数不足，请等待明日恢复",
        NothingToSweep = "通关难度1后，可进行快速探索";

    public void speed_battle_go_btn_click(SceneObject? btn)
    {
        // The order matters: TakeBowForArchery may change the player's weapon, so it comes after
        // the level, tries and mech checks. Difficulty 6 has 70 floors, 20 of them skippable, so
        // the question opens; difficulty 4 has 50 and starts directly.
        if (Registry.Player.curLevel < Consts.ArcheryOpensAt)
            Announce.Toast(LangUtil.getStr("{0}级开启弓箭挑战", $"{Consts.ArcheryOpensAt}"), seconds: 3);
        else if (Registry.Account.ArcheryTriesLeft < 1)
            Announce.Toast(NoTryLeft, seconds: 3);
        else if (Registry.Hero.IsMech)
            Announce.Toast(MechRefusal);
        else if (!TakeBowForArchery())
            Announce.Toast(BowRefusalToast);
        else if (new ArcheryCourse(Registry.ArcheryCourseNumber).Skippable is > 0 and var floors)
            Registry.Hud.openChoose(ChooseKind.SkipFloors, floors);
        else
            goToSpeedBattleNow(skippedFloors: 0);
    }

    public void goToSpeedBattleNow(int skippedFloors)
    {
        // The player may have lost his last try or his bow while the question about skipped floors was open
        if (Registry.Account.ArcheryTriesLeft < 1 || !HasBow)
            return;
        speed_battle_close_btn_click();
        Registry.Hud.WorldMap.mapCloseBtnClick();
        TakeBowInHand();
        // A value of 1 or less counts as no skip. With 20, the run begins at floor 21.
        int skipped = skippedFloors > 1 ? skippedFloors : 0;
        // The try and the pay for skipped floors go into one AllOrNothing call, so that they
        // belong to the same save.
        SaveUtil.AllOrNothing(() =>
        {
            SpendArcheryTry();
            PaySkipped(skipped);
        });
        CountArchery("挑战弓箭挑战1次");
        Registry.Player.OwnRank.CountDeed(RankRule.Archery);
        Registry.Player.ResetRunRates();
        // Buffs from an earlier run must be gone before the first map is entered.
        Registry.Player.RunBuffs.clearAllBuff();
        Registry.Hud.HideKeysForChallenge();
        RunStages.BeginArchery(skipped);
    }

    /// <summary>Gives a player without a bow one for this challenge.</summary>
    private static bool TakeBowForArchery()
    {
        if (!HasBow)
            StarterBow.PutOn();
        // Asked again, because PutOn gives nothing to a player above the newcomer levels.
        return HasBow;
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
}
