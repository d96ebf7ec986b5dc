/*
 * Runs the breakthrough window, where the raised piece gains a step in exchange for a material and
 * spare copies of itself. WireBreak has to run first, as it builds the _break bundle that the
 * other methods draw through. ToggleBreak opens the window and has updateBreakOver fill in both
 * sides and the costs; a press on the button goes to break_btnClick, which asks the rules for the
 * breakthrough and turns the window to its result. The piece is Raised, which ToggleLevelUp sets,
 * so the level-up window must have been opened before.
 */
namespace EmberWilds;

public abstract partial class MechGearPanel
{
    /// <summary>
    /// Two pairs of places: the result moves from the first to the second on success, and the
    /// material's cell takes the third when copies are needed too, the fourth when it is the sole
    /// cost.
    /// </summary>
    private static readonly Vector2 ResultBesidePiece = new(160, 22.78f),
        ResultAlone = new(-11.7f, 22.78f),
        MaterialBesideCopies = new(125, -45),
        MaterialAlone = new(168.8f, -45);

    public SceneObject break_main;

    public SceneObject break_close_btn,
        break_btn,
        break_success;

    public MechStand break_stand;
    public Image break_1_rarity,
        break_1_icon,
        break_2_rarity,
        break_2_icon,
        break_burst;
    public Label break_1_name,
        break_1_lv,
        break_1_val,
        break_2_name,
        break_2_lv,
        break_2_val,
        break_2_rarity_txt;
    public UI_Loop_Anim break_1_anim_up,
        break_2_anim_up;

    public Image break_m_1_tran,
        break_m_1_icon;

    public Image break_m_2,
        break_m_2_icon;
    public Label break_m_1_name_txt,
        break_m_1_num_txt,
        break_m_2_name_txt;

    public Label break_m_2_num_txt;

    private Break _break;

    private WindowDoor BreakDoor =>
        new(break_main, break_close_btnClick, Door.ClosesOnBackKey, Sound: "ui_open_achieve");

    public void break_close_btnClick(SceneObject? btn) => BreakDoor.Close(btn);

    /// <summary>Shows what the next breakthrough brings.</summary>
    public void updateBreakOver()
    {
        // By now the piece already has its new step. After a breakthrough from step 2 to 3, a
        // refresh would compare 3 with 4 and wipe out the result.
        if (break_success.Active)
            return;
        int step = Rules.StepOf(Raised),
            ring = Util.RarityOfStep(step + 1);
        ShowSide(_break.Before, step);
        ShowSide(_break.After, step + 1);
        string ringName = $"{Util.getColorByRarity(ring)}{Util.QualityName(ring)}[-]";
        break_2_rarity_txt.Text = LangUtil.getStr("[52CDFF]解锁[-]{0}[52CDFF]光圈！[-]", ringName);
        break_2_rarity_txt.Object.Parent!.Active = MechGear.BringsNewRing(step);
        // Passed as a function, so the test reads Raised when it is run, not when the window is
        // filled.
        break_btn.RefusesWhile(() => !Rules.CanBreak(Raised));
        break_stand.Show(Raised, step);
        // Indexed by the step that the piece is leaving: entry 0 holds the copies for going from
        // step 0 to step 1.
        ShowCosts(Rules.Copies[step]);
    }

    public void break_btnClick(SceneObject? btn = null)
    {
        // The result view is tested first, so a press during it ends silently, without the toast
        // that RefusesAtTop may show.
        if (break_success.Active || RefusesAtTop())
            return;
        if (!Rules.Break(Raised))
        {
            Announce.Toast(Rules.Words.TooLittle);
            return;
        }
        _break.Succeed(ResultAlone, break_burst);
        break_m_2.Object.Active = false;
        // The step is read again after Break has succeeded, so that the stand shows the new one.
        break_stand.Show(Raised, Rules.StepOf(Raised));
        break_stand.Flash();
        Celebrate("突破成功！");
    }

    protected void ToggleBreak()
    {
        // Close returning true means that this call has shut an open window, which makes the same
        // key open and close it. If Open fails, nothing is filled in.
        if (BreakDoor.Close() || !BreakDoor.Open())
            return;
        // Has to come before updateBreakOver, which returns at once while break_success is active.
        _break.Offer(ResultBesidePiece);
        updateBreakOver();
        Registry.Hud.SupplyPackWindow.ShowKeysToIt(SupplyPacks);
    }

    protected void WireBreak()
    {
        _break = new(
            Before: new(break_1_rarity, break_1_icon, break_1_name, break_1_lv, break_1_val, break_1_anim_up),
            After: new(break_2_rarity, break_2_icon, break_2_name, break_2_lv, break_2_val, break_2_anim_up),
            Cost: new(break_m_1_tran, break_m_1_icon, break_m_1_name_txt, break_m_1_num_txt),
            break_btn,
            break_success
        );
        break_close_btn.OnClick(break_close_btnClick);
        break_btn.OnClick(break_btnClick);
    }

    /// <summary>
    /// Cap, ring and caption follow from the step passed in, not from the piece's own, so one
    /// method draws both sides: a piece at step 2 is drawn with 2 and then with 3.
    /// </summary>
    private void ShowSide(BreakSide side, int step)
    {
        int ring = Util.RarityOfStep(step);
        side.Show(Raised, step, MechGear.CapOf(step), ring, LangUtil.getStr("{0}阶", $"{step}"));
        side.Icon.Art = Rules.Picture(Raised, step);
    }

    private void ShowCosts(int copies)
    {
        var need = Rules.BreakNeed(Raised);
        // Serves to describe the material, hence the count of 0; the amounts needed and held are
        // passed separately.
        var material = new CollectObj(need.Key, count: 0);
        ShowCost(_break.Cost, material, need.Amount, Purse.Held(need.Key));
        ItemSlot.PreviewOnTap(break_m_1_tran, material);
        ShowCost(
            new(break_m_2, break_m_2_icon, break_m_2_name_txt, break_m_2_num_txt),
            Raised,
            copies,
            Rules.SpareCopies(Raised).Count
        );
        // The cell shows the part or wing as it will look after the breakthrough
        break_m_2_icon.Art = Rules.Picture(Raised, Rules.StepOf(Raised) + 1);
        // With copies at 0 this cell is hidden and the material moves to MaterialAlone; with 1 or
        // more both cells show side by side.
        break_m_2.Object.Active = copies > 0;
        var place = copies > 0 ? MaterialBesideCopies : MaterialAlone;
        break_m_1_tran.Object.LocalPosition = place;
        break_m_1_tran.SetRestingPlace(place);
    }

    /// <summary>Shows one of the things that a breakthrough costs.</summary>
    private static void ShowCost(BreakCost cell, CollectObj thing, int need, int held)
    {
        cell.Show(thing.Record, need, held);
        ItemSlot.Name(cell.Name, thing);
    }
}
