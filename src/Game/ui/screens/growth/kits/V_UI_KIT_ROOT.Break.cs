/*
 * Shows a kit before and after its next breakthrough, and carries the breakthrough out. WireBreak
 * must have built _break, and openKitLevelUp must have set _kit, before openKitBreak is called.
 * updateKitBreakOver then fills both sides and the cost. A click on the button runs BreakKit
 * inside SaveUtil.AllOrNothing, which pays, raises the step, saves, and refreshes the other views
 * of the kit.
 */
namespace EmberWilds;

// A breakthrough uses up copies of the kit, and raises the highest level that the kit can reach
public partial class V_UI_KIT_ROOT
{
    /// <summary>
    /// The first place goes with an offer, the second with a success; both have the same height, so
    /// only the sideways position differs.
    /// </summary>
    private static readonly Vector2 ResultBesidePiece = new(137, 25.9f),
        ResultAlone = new(-11.7f, 25.9f);

    public SceneObject kit_break_main,
        kit_break_close_btn,
        kit_break_btn,
        kit_break_success;
    public Image kit_break_m_1_rarity,
        kit_break_m_1_icon,
        kit_break_m_2_rarity,
        kit_break_m_2_icon,
        kit_break_m_rarity,
        kit_break_m_icon,
        kit_break_burst;
    public Label kit_break_m_1_name,
        kit_break_m_1_lv,
        kit_break_m_1_val,
        kit_break_m_2_name,
        kit_break_m_2_lv,
        kit_break_m_2_val,
        kit_break_m_2_val_2,
        kit_break_m_name_txt;

    public Label kit_break_m_num_txt;

    public UI_Loop_Anim kit_break_m_1_anim_up,
        kit_break_m_2_anim_up;

    private Break _break;

    private WindowDoor BreakDoor =>
        new(
            kit_break_main,
            kit_break_close_btnClick,
            Door.NotRightAfterWindowChange | Door.ClosesOnBackKey,
            Sound: "ui_open_achieve"
        );

    public void openKitBreak()
    {
        // a double click doesn't close the window again
        if ((Registry.Hud.IsPastWindowChange && BreakDoor.Close()) || !BreakDoor.Open())
            return;
        updateKitBreakOver();
    }

    public void updateKitBreakOver()
    {
        var rules = Kits.Rules;
        // The step counts from 0 and is the index into Caps and Copies. At step 0 the sides show
        // Caps[0] and Caps[1], and the price is Copies[0]; the kit therefore needs a next step
        // that has an entry in Caps.
        int step = _kit.kit_step,
            next = step + 1;
        _break.Offer(ResultBesidePiece);
        _break.Before.Show(_kit, step, rules.Caps[step], ringRarity: step + 1, Kits.BreakBonus(_kit, step));
        _break.After.Show(_kit, next, rules.Caps[next], ringRarity: next + 1, Kits.BreakBonus(_kit, next));
        kit_break_m_1_lv.Tint = Util.getColorByJiJiaStep(step);
        Break.ShowUnlock(kit_break_m_2_val_2, ringRarity: next + 1);
        int held = rules.SpareCopies(Registry.Player.Bag.Items, _kit).Count;
        // The test is handed over as a lambda, so whenever it runs it judges the kit as it is
        // then, not as it was when the window was drawn.
        kit_break_btn.RefusesWhile(() => !rules.CanPayForBreak(_kit));
        _break.Cost.Show(_kit.Record, rules.Copies[step], held);
    }

    public void kit_break_btnClick(SceneObject? btn = null)
    {
        // While the success display is active a click does nothing, so a second click can't pay
        // for another breakthrough.
        if (!kit_break_success.Active)
            SaveUtil.AllOrNothing(BreakKit);
    }

    public void kit_break_close_btnClick(SceneObject? btn) => BreakDoor.Close(btn);

    private void BreakKit()
    {
        // Payment comes first and ends the method if it fails, so the step can't rise unpaid.
        if (!Kits.Rules.PayForBreak(_kit))
            return;
        // The step rises before the save, so that the saved list holds it, and before
        // ShowChangedKit, so that stats and card are worked out from the new step.
        _kit.kit_step++;
        SaveUtil.SavePlayerItemList();
        Announce.Toast("突破成功！", seconds: 3);
        Audio_Util.Play("ui_talent_level_up");
        _break.Succeed(ResultAlone, kit_break_burst);
        ShowChangedKit();
    }

    private void WireBreak()
    {
        // The m_1 widgets show the present step, the m_2 widgets the next one, and the m widgets
        // without a number the price. Many share a type, so a mix-up would still compile.
        _break = new(
            Before: new(
                kit_break_m_1_rarity,
                kit_break_m_1_icon,
                kit_break_m_1_name,
                kit_break_m_1_lv,
                kit_break_m_1_val,
                kit_break_m_1_anim_up
            ),
            After: new(
                kit_break_m_2_rarity,
                kit_break_m_2_icon,
                kit_break_m_2_name,
                kit_break_m_2_lv,
                kit_break_m_2_val,
                kit_break_m_2_anim_up
            ),
            Cost: new(kit_break_m_rarity, kit_break_m_icon, kit_break_m_name_txt, kit_break_m_num_txt),
            kit_break_btn,
            kit_break_success
        );
        kit_break_close_btn.OnClick(kit_break_close_btnClick);
        kit_break_btn.OnClick(kit_break_btnClick);
    }
}
