/*
 * Keeps the healing, food and water buttons up to date: picture, count, number of spares,
 * visibility and the shade that shows the wait. The update methods fill a button through ShowOnKey
 * and pass its result to Live, which decides whether the button may appear. TickQuickKeys runs the
 * shade timers down, also those of the weapons and the bag. BeginHealing and BeginEating set their
 * timers but decide by the times in Registry, not by the shade.
 */
namespace EmberWilds;

public partial class V_Gameing_UI_Root
{
    /// <summary>The text in place of a count in the survival mode, where the healing button uses nothing up.</summary>
    public const string HealsFree = "xS";

    /// <summary>
    /// Taken off the wait when the shade is worked out, so the bar stays full at first. With a wait
    /// of 2 seconds the divisor is 1.64: the bar is clamped to 1 until 0.36 seconds have passed,
    /// then sinks to 0 as the wait ends.
    /// </summary>
    private const float FullShadeSeconds = 0.36f;

    public SceneObject UI_Q;

    public SceneObject btnQ;

    public SceneObject healGlow;
    public SceneObject UI_FOOD_btn,
        UI_WATER_btn;

    public Image Q_icon;

    public Image UI_FOOD_icon,
        UI_WATER_icon;

    public Label Q_num;

    public Label UI_FOOD_num,
        UI_WATER_num;

    /// <summary>How many healing items of other kinds the player has.</summary>
    public Label Q_more;

    public Label UI_FOOD_more,
        UI_WATER_more;

    public Bar UI_Q_CD;

    public Bar UI_FOOD_cd,
        UI_WATER_cd,
        UI_1_CD,
        UI_2_CD,
        UI_3_CD;
    /// <summary>
    /// Key of the medicine last put on the button. It is kept when the medicine runs out, so
    /// getting the same kind again gives no hint, while another kind does.
    /// </summary>
    private string? _onHealingKey;

    public Button btnReload;

    public ref Button ReloadKey => ref btnReload;

    /// <summary>Seconds for which a button is still shaded; below 0 it can be used.</summary>
    public float timeCanUseQCdTip = -1,
        timeCanEatFoodWaterCdTip = -1,
        timeCanBagUseCdTip = -1,
        timeCanUse1CdTip = -1,
        timeCanUse2CdTip = -1,
        timeCanUse3CdTip = -1;

    public void updateQBtn(CollectObj? item)
    {
        liveQBtn(ShowOnKey(item, Q_icon, Q_num));
        if (item == null || item.Key == _onHealingKey)
            return;
        if (_onHealingKey != null)
            ShowHint(LangUtil.getStr("[key=q]换成了{0}", LangUtil.getStr(item.Record.name)), seconds: 2);
        _onHealingKey = item.Key;
    }

    public void updateFoodKeyBtn(CollectObj? item) =>
        liveFoodKeyBtn(ShowOnKey(item, UI_FOOD_icon, UI_FOOD_num));

    public void updateWaterKeyBtn(CollectObj? item) =>
        liveWaterKeyBtn(ShowOnKey(item, UI_WATER_icon, UI_WATER_num));

    /// <summary>
    /// While V_Player.IsInLimitOrArchery is true, Live can hide a visible button but doesn't bring
    /// back a hidden one.
    /// </summary>
    public void liveQBtn(bool isShow) => Live(UI_Q, isShow);

    public void liveFoodKeyBtn(bool isShow) => Live(UI_FOOD_btn, isShow);

    public void liveWaterKeyBtn(bool isShow) => Live(UI_WATER_btn, isShow);

    /// <summary>Shows or hides a button.</summary>
    private static void Live(SceneObject key, bool isShown) =>
        key.Active = isShown && (key.Active || !V_Player.IsInLimitOrArchery);

    /// <summary>
    /// Sets Active directly, past the rule in Live, and needs no item.
    /// </summary>
    public void updateQBtnForLive()
    {
        UI_Q.Active = true;
        Q_icon.Art = "Res_Texture/item/item_1001";
        Q_num.Text = HealsFree;
    }

    public void btnReloadForMobile(SceneObject? btn)
    {
        if (!IsUnableToAct)
            Registry.Hero.Reload();
    }

    private static bool ShowOnKey(CollectObj? item, Image icon, Label count)
    {
        // A missing or used-up item leaves the old picture and count in place; the caller hides
        // the button.
        if (item is not { count: > 0 })
            return false;
        icon.Art = ItemPictures.Icon(item);
        count.Text = $"x{item.count}";
        return true;
    }

    private void ShowSparesOnQuickKeys()
    {
        // In survival, default gives three zeros, which hide the labels.
        var (healing, food, water) = Registry.IsInSurvival ? default : Registry.Player.CountBehindQuickKeys();
        Show(Q_more, healing);
        Show(UI_FOOD_more, food);
        Show(UI_WATER_more, water);

        static void Show(Label label, int count)
        {
            const int Plenty = 99;
            // The single = is intended: it shows or hides the label and tests the same value. A
            // count of 120 reads "+99".
            if (label.Object.Active = count > 0)
                label.Text = $"+{Math.Min(count, Plenty)}";
        }
    }

    private void TickQuickKeys()
    {
        Drain(ref timeCanUseQCdTip, UI_Q_CD, Consts.const_delay_eat_heal_cd - FullShadeSeconds);
        Drain(
            ref timeCanEatFoodWaterCdTip,
            UI_FOOD_cd,
            Consts.const_delay_eat_food_water_cd - FullShadeSeconds
        );
        // Food and water have one timer between them. Draining it a second time for this bar would
        // halve the wait shown.
        UI_WATER_cd.Value = UI_FOOD_cd.Value;
        Drain(ref timeCanUse1CdTip, UI_1_CD, Consts.const_delay_change_weapon_cd);
        Drain(ref timeCanUse2CdTip, UI_2_CD, Consts.const_delay_change_weapon_cd);
        Drain(ref timeCanUse3CdTip, UI_3_CD, Consts.const_delay_change_weapon_cd);
        // Without a cell to shade, the bag's timer still runs on in the branch below.
        if (curBagUseItemJs is { Object.Exists: true } cell)
            Drain(
                ref timeCanBagUseCdTip,
                cell.UI_CD,
                Refreshment.WaitAfter(cell.Item.Record.type) - FullShadeSeconds
            );
        else if (timeCanBagUseCdTip >= 0)
            timeCanBagUseCdTip -= Clock.RealDelta;
    }

    private void Drain(ref float seconds, Bar shade, float full)
    {
        // Below 0 the timer rests. The last step may overshoot 0, and the clamp then still leaves
        // the bar empty.
        if (seconds < 0)
            return;
        seconds -= Clock.RealDelta;
        shade.Value = Math.Clamp(seconds / full, 0, 1);
    }
}
