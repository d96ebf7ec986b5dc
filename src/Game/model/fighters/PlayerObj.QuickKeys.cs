/*
 * Shows the player's healing item, food and drink on the HUD's quick buttons and does nothing
 * without a HUD, as in survival. The items have to be chosen first, since these methods just read
 * the choice.
 */
namespace EmberWilds;

public partial class PlayerObj
{
    /// <summary>The HUD with the quick buttons; null on the survival islands.</summary>
    private static V_Gameing_UI_Root? QuickKeys => Registry.IsInSurvival ? null : Registry.Hud;

    public void ShowHealingOnKey() => initQItemView();

    public void initQItemView()
    {
        if (QuickKeys is not { } hud)
            return;
        if (HealingItem != null)
            hud.updateQBtn(HealingItem);
        // Runs for a null item too, so that a button whose item is gone gets hidden.
        hud.liveQBtn(isShow: HealingItem != null);
    }

    public void ShowFoodOnKey() => initFoodItemView();

    public void initFoodItemView()
    {
        if (QuickKeys is not { } hud)
            return;
        if (ChosenFood != null)
            hud.updateFoodKeyBtn(ChosenFood);
        hud.liveFoodKeyBtn(isShow: ChosenFood != null);
    }

    public void ShowDrinkOnKey() => initWaterItemView();
}
