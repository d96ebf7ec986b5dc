/*
 * Starts a run or a sweep of the limit challenge once its conditions hold. Both handlers ask
 * LimitChallenge for a refusal, demand the stamina, close the window and hand over to Begin or
 * Sweep, which spend the try. A run also needs the bow in hand, a sweep its price in coins.
 */
namespace EmberWilds;

public partial class V_Gameing_UI_Root_2
{
    public void ji_xian_go_btn_click(SceneObject? btn)
    {
        // The order matters: TakeBow changes what the hero holds, so it waits until level, tries
        // and gift are in order.
        if (Refuses(LimitChallenge.RefusalOfRun()) || !TakeBow() || !DemandLimitStamina())
            return;
        jiXianCloseBtnClick();
        Registry.Hud.HideKeysForChallenge();
        // Stamped before Begin, which enters the first street, so the clock covers the run from
        // its start.
        LimitOrRescueSince = Clock.Now;
        LimitChallenge.Begin();
    }

    public void ji_xian_rush_btn_click(SceneObject? btn)
    {
        if (Refuses(LimitChallenge.RefusalOfTry()) || !DemandLimitStamina())
            return;
        if (!LimitChallenge.SweepPrice.Pay(purpose: "快速探索"))
            return;
        jiXianCloseBtnClick();
        // Set ahead of Sweep, because Sweep itself drops the rewards.
        IsNextRewardListAlone = true;
        LimitChallenge.Sweep();
    }

    /// <summary>
    /// When both stand in the way, the missing try or waiting gift is named ahead of the bow.
    /// </summary>
    private static string? ObstacleToLimit() => LimitChallenge.RefusalOfTry() ?? ObstacleToBow();

    private static bool Refuses(string? refusal)
    {
        if (refusal != null)
            Announce.Toast(refusal, seconds: 3);
        return refusal != null;
    }

    /// <summary>Puts the bow into the player's hands. Returns false when he has none, or is a mech.</summary>
    private static bool TakeBow()
    {
        if (!HasBow)
        {
            Announce.Toast(BowRefusalToast);
            return false;
        }
        TakeBowInHand();
        if (Registry.Hero.IsMech)
            Announce.Toast(MechRefusal);
        return !Registry.Hero.IsMech;
    }

    private bool DemandLimitStamina() => Stamina.Demand(LimitChallenge.StaminaCost, jiXianCloseBtnClick);
}
