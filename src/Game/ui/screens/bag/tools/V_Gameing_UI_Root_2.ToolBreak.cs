/*
 * Runs the window in which a body tool breaks through to its next step, paid for with spare
 * copies. The tool is _raisedTool, which the level-up window sets, so that window must have been
 * opened first. openBodyToolBreak draws the tool before and after the break together with the
 * price; the button then runs BreakTool, which pays, raises the step, saves, counts quests and
 * shows the success. WireToolBreak must have built _toolBreak before any of this.
 */
namespace EmberWilds;

// Breakthroughs of a body tool
public partial class V_Gameing_UI_Root_2
{
    /// <summary>
    /// Both places have the same height; they differ only sideways, by 150.6.
    /// </summary>
    private static readonly Vector2 BesideOldTool = new(138.9f, 21.9f),
        MiddleOfForge = new(-11.7f, 21.9f);

    public SceneObject bodyTool_break_main,
        bodyTool_break_close_btn,
        bodyTool_break_help_btn,
        bodyTool_break_btn,
        bodyTool_break_success;
    public Image bodyTool_break_m_1_rarity,
        bodyTool_break_m_1_icon,
        bodyTool_break_m_2_rarity,
        bodyTool_break_m_2_icon,
        bodyTool_break_m_rarity,
        bodyTool_break_m_icon,
        bodyTool_break_burst;
    public Label bodyTool_break_m_1_name,
        bodyTool_break_m_1_lv,
        bodyTool_break_m_1_val,
        bodyTool_break_m_2_name,
        bodyTool_break_m_2_lv,
        bodyTool_break_m_2_val,
        bodyTool_break_m_2_val_2,
        bodyTool_break_m_name_txt;

    public Label bodyTool_break_m_num_txt;

    public UI_Loop_Anim bodyTool_break_m_1_anim_up,
        bodyTool_break_m_2_anim_up;

    /// <summary>
    /// Groups the window's widgets, and is set by WireToolBreak during initBodyToolLevelUp.
    /// </summary>
    private Break _toolBreak;

    private WindowDoor ToolBreakDoor =>
        new(
            bodyTool_break_main,
            bodyTool_break_close_btnClick,
            Door.NotRightAfterWindowChange | Door.ClosesOnBackKey,
            Sound: "ui_open_achieve"
        );

    public void openBodyToolBreak()
    {
        // Works as a toggle: a call while the window is open closes it, and only a fresh opening
        // is drawn. Right after a window change the call does nothing.
        if (Registry.Hud.IsPastWindowChange && !ToolBreakDoor.Close() && ToolBreakDoor.Open())
            updateBodyToolBreakOver();
    }

    public void updateBodyToolBreakOver()
    {
        var (rules, tool) = (BodyTools.Rules, _raisedTool);
        // Needs a further step to exist, because Caps is read at next as well. At step 2 the cards
        // show Caps[2] and Caps[3], and the price is Copies[2].
        int step = tool.body_tool_step,
            next = step + 1,
            ring = rules.BreakRingRarity(tool);
        _toolBreak.Offer(BesideOldTool);
        _toolBreak.Before.Show(tool, step, rules.Caps[step], ring, BodyTools.BreakBonus(tool, step));
        _toolBreak.After.Show(tool, next, rules.Caps[next], ring + 1, BodyTools.BreakBonus(tool, next));
        Break.ShowUnlock(bodyTool_break_m_2_val_2, ring + 1);
        int held = rules.SpareCopies(Registry.Player.Bag.Items, tool).Count;
        // Passed as a check and not as a result, so that it can be asked again when the bag's
        // contents change.
        bodyTool_break_btn.RefusesWhile(() => !rules.CanPayForBreak(tool));
        _toolBreak.Cost.Show(tool.Record, rules.Copies[step], held);
    }

    public void bodyTool_break_btnClick(SceneObject? btn)
    {
        // While the success picture is up, a further press is ignored, so one offer cannot be paid
        // for twice.
        if (!bodyTool_break_success.Active)
            SaveUtil.AllOrNothing(BreakTool);
    }

    public void bodyTool_break_close_btnClick(SceneObject? btn) => ToolBreakDoor.Close(btn);

    private void BreakTool()
    {
        // Payment comes before the step rises, so a refusal leaves the tool as it was.
        if (!BodyTools.Rules.PayForBreak(_raisedTool))
            return;
        _raisedTool.body_tool_step++;
        SaveUtil.SavePlayerItemList();
        var quests = Registry.Player.NewServerEvent;
        quests.CountDeed(EventQuestKind.WearRedToolsWithBreaks);
        quests.CountDeed(EventQuestKind.BreakBodyTool, count: 1, thing: _raisedTool.Record.rarity);
        Announce.Toast("突破成功！", seconds: 3);
        Audio_Util.Play("ui_talent_level_up");
        _toolBreak.Succeed(MiddleOfForge, bodyTool_break_burst);
        // The item card, and for a fitted tool the player's stats too, still reflect the old step
        // until this runs.
        ShowChangedTool();
    }

    private void WireToolBreak()
    {
        // Both cards take the same six widgets in the same order. Rarity and icon are both images,
        // and the three texts are all labels, so a swapped pair would compile and draw in the
        // wrong place.
        _toolBreak = new(
            Before: new(
                bodyTool_break_m_1_rarity,
                bodyTool_break_m_1_icon,
                bodyTool_break_m_1_name,
                bodyTool_break_m_1_lv,
                bodyTool_break_m_1_val,
                bodyTool_break_m_1_anim_up
            ),
            After: new(
                bodyTool_break_m_2_rarity,
                bodyTool_break_m_2_icon,
                bodyTool_break_m_2_name,
                bodyTool_break_m_2_lv,
                bodyTool_break_m_2_val,
                bodyTool_break_m_2_anim_up
            ),
            Cost: new(
                bodyTool_break_m_rarity,
                bodyTool_break_m_icon,
                bodyTool_break_m_name_txt,
                bodyTool_break_m_num_txt
            ),
            bodyTool_break_btn,
            bodyTool_break_success
        );
        bodyTool_break_close_btn.OnClick(bodyTool_break_close_btnClick);
        bodyTool_break_help_btn.OnClick(bodyToolLevelUpHelpClick);
        bodyTool_break_btn.OnClick(bodyTool_break_btnClick);
    }
}
