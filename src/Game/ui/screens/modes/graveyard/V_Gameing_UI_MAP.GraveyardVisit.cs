/*
 * Spends a graveyard try, either on a fight or on a sweep. Both handlers first call
 * DemandGraveyardTry, then take 5 stamina and count the visit inside AllOrNothing, and last report
 * the deed to the rank and the log. The fight closes the windows and travels to the graveyard,
 * whereas the sweep costs 1000 coins, stays in the window and redraws the tries.
 */
namespace EmberWilds;

public partial class V_Gameing_UI_MAP
{
    private const int GraveyardStamina = 5;
    private static readonly Price GraveyardSweepPrice = new(1000, Currency.Coins);

    public void muDiStartBtnClick(SceneObject? button)
    {
        if (Registry.Player.curLevel < Consts.GraveyardOpensAt || !DemandGraveyardTry())
            return;
        // The stamina and the try are one purchase, so both belong in the same block.
        SaveUtil.AllOrNothing(() =>
        {
            Stamina.Spend(GraveyardStamina);
            CountVisit();
        });
        mu_di_close_btn_click();
        // Set before goToMap, so the flag is already up when the journey starts.
        Registry.IsInGraveyard = true;
        mapCloseBtnClick();
        Registry.Hud.goToMap(MapId.Graveyard, Player_in_area_id.area0);
        Registry.Player.OwnRank.CountDeed(RankRule.Graveyard);
        MyHttpUtil.updateLog(LogKind.Graveyard, "挑战墓地1次");
    }

    public void muDiRushBtnClick(SceneObject? button)
    {
        // Pay stands last: the condition stops at the first refusal, so no coins go when a try or
        // the stamina is missing.
        if (!DemandGraveyardTry() || !GraveyardSweepPrice.Pay(purpose: "快速探索"))
            return;
        SaveUtil.AllOrNothing(() =>
        {
            Stamina.Spend(GraveyardStamina);
            CountVisit();
            Registry.Hud.RunSweep(SweepKind.Graveyard);
        });
        ShowGraveyardTries();
        Registry.Player.OwnRank.CountDeed(RankRule.Graveyard);
        MyHttpUtil.updateLog(LogKind.Graveyard, "扫荡墓地1次");
    }

    /// <summary>Returns whether the player has a try and the stamina for it. If not, tells him so.</summary>
    private bool DemandGraveyardTry()
    {
        if (Registry.Account.GraveyardTriesLeft < 1)
        {
            Announce.Toast("次数不足，请等待明日恢复", seconds: 3);
            return false;
        }
        return Stamina.Demand(GraveyardStamina, mu_di_close_btn_click);
    }

    /// <summary>
    /// Runs inside the callers' AllOrNothing. Both counters change before SaveGraveyard, so 3 tries
    /// left are saved as 2.
    /// </summary>
    private static void CountVisit()
    {
        var player = Registry.Player;
        Registry.Account.GraveyardVisitsToday++;
        Registry.Account.GraveyardTriesLeft--;
        SaveUtil.SaveGraveyard();
        player.NewServerEvent.CountDeed(EventQuestKind.Graveyard);
        player.ThemeDays.CountDeed(EventQuestKind.Graveyard);
        Registry.Account.FeatureTasks.CountUse(FeatureKind.Graveyard);
    }
}
