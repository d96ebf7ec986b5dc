/*
 * Handles the healing, food and water buttons, whether pressed once or held. useQ, useFoodKey and
 * useWaterKey act on a press and may show why nothing is used. GoOnRefreshing checks silently
 * before it calls them, because UI_KEY asks it in each update while a button is held.
 */
namespace EmberWilds;

public partial class V_Gameing_UI_Root
{
    /// <summary>How many seconds too early the player may press the button.</summary>
    private const float EarlyHealSeconds = 0.5f;

    public void useQ()
    {
        // Unless IsSlip drops it, a press shortly before the end of the wait is kept: with
        // HealsAgainAt at 10.0 and the clock at 9.7, healing is tried after 0.3 seconds.
        float wait = Registry.HealsAgainAt - Clock.Now;
        if (Refreshment.IsSlip(Clock.Now, Registry.HealsAgainAt, Consts.const_delay_eat_heal_cd))
            return;
        if (wait is > 0 and < EarlyHealSeconds)
            After(wait, HealAfterWait);
        else if (Registry.IsInSurvival)
            HealInSurvival();
        else if (Registry.Player.HealingItem == null)
            showErrTxt(LangUtil.getStr("药品已耗尽"));
        else if (Consume(Registry.Player.HealingItem, withoutBagsWait: true))
            World.Interface.Motions.ShowGain(Q_icon);
    }

    private void HealAfterWait()
    {
        // Checks again, as things may have changed meanwhile. If two early presses were kept, the
        // second finds HealsAgainAt moved on and does nothing.
        if (!IsUnableToAct)
            GoOnRefreshing("Q");
    }

    public void useFoodKey() => EatByKey(Registry.Player.ChosenFood, UI_FOOD_icon, "食物已耗尽");

    public void useWaterKey() => EatByKey(Registry.Player.ChosenDrink, UI_WATER_icon, "饮用水已耗尽");

    /// <param name="key">The button that is held: "Q" heals, "O" eats and "P" drinks.</param>
    /// <returns>Whether the player has used an item now.</returns>
    public bool GoOnRefreshing(string key)
    {
        // Another key, such as a weapon's "1", yields default: has is false, so the null action is
        // never called.
        var (kind, readyAt, has, use) = key switch
        {
            "Q" => (
                ItemKind.Healing,
                Registry.HealsAgainAt,
                Registry.IsInSurvival || Registry.Player.HealingItem != null,
                useQ
            ),
            "O" => (ItemKind.Food, Registry.EatsAgainAt, Registry.Player.ChosenFood != null, useFoodKey),
            "P" => (
                ItemKind.Water,
                Registry.EatsAgainAt,
                Registry.Player.ChosenDrink != null,
                (Action)useWaterKey
            ),
            _ => default,
        };
        if (!has || Clock.Now < readyAt || RefusalToConsume(kind) != null)
            return false;
        use();
        return true;
    }

    private void EatByKey(CollectObj? item, Image icon, string noneLeft)
    {
        if (Refreshment.IsSlip(Clock.Now, Registry.EatsAgainAt, Consts.const_delay_eat_food_water_cd))
            return;
        if (item == null)
            showAlertTxt(LangUtil.getStr(noneLeft));
        else if (Consume(item, withoutBagsWait: true))
            World.Interface.Motions.ShowGain(icon);
    }
}
