/*
 * Shows what the raised body tool would become if the chosen materials were fed to it.
 * updateOverBodyTool is the one entry point: it adds up the experience in the slots, asks the
 * rules how far that climbs and for their verdict, and writes levels, texts and values. It keeps
 * no result, so it must be called again after each change of the slots or the tool.
 */
namespace EmberWilds;

public partial class V_Gameing_UI_Root_2
{
    public Image bodyTool_level_up_over_rarity,
        bodyTool_level_up_over_icon,
        bodyTool_level_up_burst;
    public Label bodyTool_level_up_btn_txt,
        bodyTool_level_up_over_name,
        bodyTool_level_up_over_level,
        bodyTool_level_up_over_exp,
        bodyTool_level_up_over_next_level,
        bodyTool_cap_txt,
        bodyTool_advice_txt,
        bodyTool_then_txt;
    public Bar bodyTool_level_up_over_pro;

    /// <summary>Shown while the chosen materials aren't worth a level.</summary>
    public SceneObject bodyTool_values_now;

    /// <summary>Shown once the chosen materials are worth a level.</summary>
    public SceneObject bodyTool_values_then;
    /// <summary>
    /// Gets the present values, the same lines as the labels ending in 1.
    /// </summary>
    public Label[] bodyTool_value_arr;

    /// <summary>
    /// The labels whose names end in 1 show the present values; those that end in 2 show the values after feeding.
    /// </summary>
    public Label bodyTool_level_up_val_1_1,
        bodyTool_level_up_val_1_2,
        bodyTool_level_up_val_2_1,
        bodyTool_level_up_val_2_2,
        bodyTool_level_up_val_3_1,
        bodyTool_level_up_val_3_2;

    private FeedPreview ToolPreview =>
        new(
            bodyTool_level_up_over_level,
            bodyTool_level_up_over_exp,
            bodyTool_level_up_over_next_level,
            bodyTool_level_up_over_pro,
            bodyTool_level_up_btn_txt
        );

    /// <summary>
    /// Needs a raised tool that has a BodyToolRecord, and a step within the rules' Caps.
    /// </summary>
    public void updateOverBodyTool()
    {
        var (rules, tool) = (BodyTools.Rules, _raisedTool);
        // The tighter of two limits counts: if the step allows level 20 and the rarity level 30,
        // the cap shown is 20.
        int offered = getCurBodyToolGiveExp(),
            level = tool.BodyToolRecord!.level,
            cap = Math.Min(rules.Caps[tool.body_tool_step], getBodyToolLvMaxByRarity(tool.Record.rarity));
        // The row the tool would reach with the offered experience; its level decides below which
        // block of values shows.
        var reach = rules.Climb(tool, offered);
        ItemSlot.Show(bodyTool_level_up_over_rarity, bodyTool_level_up_over_icon, tool);
        ItemSlot.Name(bodyTool_level_up_over_name, tool, tool.body_tool_step);
        _toolSlots.Invite = !rules.IsAtTop(tool);
        bodyTool_advice_txt.Text = rules.Advice(tool);
        bodyTool_cap_txt.Text = LangUtil.getStr("等级上限{0}级", $"{cap}");
        // Judged once and used twice, so the button's preview and the promise text can't disagree.
        var verdict = rules.Judge(tool, offered);
        ToolPreview.Show(level, offered, reach, verdict, action: "装置升级");
        bodyTool_then_txt.Text = FeedPreview.Promise(verdict);
        // From level 5, a reach of 7 shows the block with the later values; a reach of 5 shows the
        // one with the present values.
        bodyTool_values_then.Active = reach.Row.level > level;
        // Derived from the other block, so exactly one of the two is active.
        bodyTool_values_now.Active = !bodyTool_values_then.Active;
        string[] now = BodyTools.Lines(tool),
            then = BodyTools.LinesAt(tool, reach.Row);
        // All labels are written whichever block shows, so neither holds values of an earlier
        // tool.
        FeedPreview.Write(now, bodyTool_value_arr);
        FeedPreview.Write(
            now,
            bodyTool_level_up_val_1_1,
            bodyTool_level_up_val_2_1,
            bodyTool_level_up_val_3_1
        );
        FeedPreview.Write(
            then,
            bodyTool_level_up_val_1_2,
            bodyTool_level_up_val_2_2,
            bodyTool_level_up_val_3_2
        );
    }
}
