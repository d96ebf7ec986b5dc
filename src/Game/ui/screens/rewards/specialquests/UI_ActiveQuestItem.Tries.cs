/*
 * Handles a click on a special quest's button. It refuses with a message, or takes stamina and a
 * try where the try is a paid one, and then leads on by the number of tries left before the click:
 * three go to the map, two run a sweep, one opens a choice.
 */
namespace EmberWilds;

public partial class UI_ActiveQuestItem
{
    public void clickGoBtn(SceneObject? btn)
    {
        // Kept from before the payment, since PayTry lowers Tries. A first try pays 3 down to 2,
        // and Begin would take that 2 for a sweep.
        int tries = Tries;
        if (Refusal is { } refusal)
            Announce.Toast(refusal);
        else if (tries < LastPaid || PayTry())
            Begin(tries);
    }

    private bool PayTry()
    {
        if (!Stamina.Demand(Cost, Registry.RewardWindows.activeQuestCloseClick))
            return false;
        // Stamina, the try and the save belong together, so that a try isn't lost without its
        // stamina or the other way round.
        SaveUtil.AllOrNothing(() =>
        {
            Stamina.Spend(Cost);
            Tries--;
            SaveUtil.saveActiveQuestAbout();
        });
        var player = Registry.Player;
        Registry.Account.SeasonQuests?.CountDeed(PassQuestKind.StartSpecialQuest);
        Registry.Account.FeatureTasks.CountUse(FeatureKind.SpecialQuests);
        player.NewServerEvent?.CountDeed(EventQuestKind.StartSpecialQuest);
        player.ThemeDays?.CountDeed(EventQuestKind.StartSpecialQuest);
        player.NewYearEvent?.CountDeed(NewYearQuestKind.SpecialQuest);
        return true;
    }

    private void Begin(int tries)
    {
        var hud = Registry.Hud;
        if (Registry.Player.curLevel < OpenLevel + LevelsThatNoteFirstUse)
            Util.MarkAsHappened("SysIsUse_avQuest");
        (Registry.ChosenSpecialQuest, Registry.ChosenSpecialQuestIdx) = (activeQuestObj, list_idx);
        if (tries >= Fresh)
        {
            hud.goToMap(goMapId: activeQuestObj.Record.type, Player_in_area_id.area0);
            // Closing clears the rows, this one among them, so the method returns without
            // updateInfo.
            Registry.RewardWindows.activeQuestCloseClick();
            Registry.Player.OwnRank.CountDeed(RankRule.SpecialQuest);
            MyHttpUtil.updateLog(LogKind.SpecialQuests, "特殊任务挑战1次");
            return;
        }
        if (tries == LastPaid)
        {
            hud.RunSweep(SweepKind.SpecialQuest);
            MyHttpUtil.updateLog(LogKind.SpecialQuests, "特殊任务扫荡1次");
        }
        else
            hud.openChoose(ChooseKind.ExtraSpecialQuest);
        // The window stays open after a sweep, so the row has to show the lowered number of tries.
        updateInfo();
    }
}
