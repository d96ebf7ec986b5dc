/*
 * Fills the card of one science from its row: texts, marks, time, materials and the start button.
 * showScienceInfo reads the row's state once and lets it decide what is seen. RedrawResearch calls
 * it again for the chosen science, so each mark is set both on and off, and nothing is left over
 * from the card shown before.
 */
namespace EmberWilds;

public partial class V_Gameing_UI_Root_3
{
    public Image science_info_icon,
        science_desk;
    public Widget science_burst;
    public Label science_info_name,
        science_info_desc,
        // The next two say what the science does now, and at its next level
        science_info_p_1,
        science_info_p_2,
        science_info_level,
        science_info_time_txt,
        science_busy,
        science_info_tip;

    public Button science_up_btn;

    public void showScienceInfo(UI_ScienceItem cell)
    {
        var science = cell.scienceObj;
        var record = science.Record;
        int level = science.curLevel;
        science_info_icon.Art = UI_ScienceItem.Icon(record.imgId);
        science_info_level.Text = ItemSlot.Level(level);
        string name = LangUtil.getStr(record.name) + ItemSlot.Level(level);
        ItemSlot.Write(science_info_name, name, ResearchTexts.RarityAt(level));
        science_info_desc.Text = LangUtil.getStr(record.desc);
        (science_info_p_1.Text, science_info_p_2.Text) = ResearchTexts.Effect(record, level);
        // At the highest level there is no next effect to show.
        science_info_p_2.Object.Active = level != science.maxLevel;

        var state = cell.State;
        bool isReady = state == ResearchState.Ready;
        (science_info_tip.Text, science_info_tip.Tint) = ResearchTexts.Tip(state, science);
        science_info_tip.Object.Active = !isReady;
        science_locked_mark.Active = state is ResearchState.Locked or ResearchState.ShelterTooLow;
        science_complete_mark.Active = state == ResearchState.Complete;
        science_up_btn.Object.Active = science_info_line_1.Active = isReady;
        // The science itself could start, but the one running research blocks it.
        bool mustWait = isReady && IsResearchRunning;
        science_up_btn.Refuses = KeyRefusals.Tell(
            mustWait ? "研发台正忙" : null,
            science_busy,
            science_info_time_txt
        );
        // Guides a beginner: a ready science of row 1 shines at levels 0 and 1, but not at 2, nor
        // while the desk is busy.
        science_up_btn_guide_shine.Active = isReady && !mustWait && level <= 1 && science.row == 1;
        science_info_time_txt.Text = isReady
            ? LangUtil.getStr("研发用时:") + "  " + ClacUtil.DurationText(ResearchRules.Seconds(science))
            : "";
        // A running science keeps its list of materials, though its start button is hidden.
        ShowScienceMaterials(
            isReady || state == ResearchState.Running ? ResearchRules.MaterialsFor(science) : null
        );
    }
}
