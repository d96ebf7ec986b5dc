namespace EmberWilds;

// What the quick keys show
public partial class PlayerObj
{
    /// <summary>Null on the survival islands: their keys serve nothing from home, though rewards for home can be taken there.</summary>
    private static V_Gameing_UI_Root? QuickKeys => Registry.IsInSurvival ? null : Registry.Hud;

    /// <summary>Shows on its key what heals him.</summary>
    public void ShowHealingOnKey() => initQItemView();

    public void initQItemView()
    {
        if (QuickKeys is not { } hud)
            return;
        if (HealingItem != null)
            hud.updateQBtn(HealingItem);
        hud.liveQBtn(isShow: HealingItem != null);
    }

    /// <summary>Shows on its key what he eats.</summary>
    public void ShowFoodOnKey() => initFoodItemView();

    public void initFoodItemView()
    {
        if (QuickKeys is not { } hud)
            return;
        if (ChosenFood != null)
            hud.updateFoodKeyBtn(ChosenFood);
        hud.liveFoodKeyBtn(isShow: ChosenFood != null);
    }

    /// <summary>Shows on its key what he drinks.</summary>
    public void ShowDrinkOnKey() => initWaterItemView();
}
