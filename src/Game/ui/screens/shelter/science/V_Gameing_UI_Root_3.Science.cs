namespace EmberWilds;

// The science window: the tree on its blackboard, and the card of the chosen science
public partial class V_Gameing_UI_Root_3
{
    /// <summary>Says which of the two numbers of a material is which.</summary>
    public SceneObject science_cost_note;

    public SceneObject scienceMain,
        scienceItemPb,
        science_info_line_1,
        science_up_btn_guide_shine,
        science_locked_mark,
        science_complete_mark;
    public Grid scienceGrid;
    public Image science_info_icon,
        science_desk;
    public Widget science_burst;
    public Label science_info_name,
        science_info_desc,
        // What the science does now; science_info_p_2 tells what it does at its next level
        science_info_p_1,
        science_info_p_2,
        science_info_level,
        science_info_time_txt,
        science_busy,
        science_info_tip;

    /// <summary>Begins to research the chosen science.</summary>
    public Button science_up_btn;
    public Button science_close_btn;

    [Count(6)]
    public Image[] scienceLevelUpMateriaRarityArr,
        sciencelevelUpMateriaIconArr;

    [Count(6)]
    public Label[] sciencelevelUpMateriaNumArr;

    private WindowDoor ScienceDoor =>
        new(scienceMain, scienceCloseBtnClick, Door.OpensWhileNoneIsOpen, Sound: "ui_open_science");
    private RowList<UI_ScienceItem> ScienceRows => field ??= new(scienceItemPb, scienceGrid, shown: []);

    /// <summary>Fills the blackboard with all sciences.</summary>
    public void initScience()
    {
        RestoreResearch();
        ScienceRows.Clear();
        var sciences = Registry.Player.Research.Columns.Values.SelectMany(column => column);
        foreach (var science in sciences.OrderBy(science => (science.row, science.col)))
            addSciencePrefabToGrid(science);
        ScienceRows.LayOut();
    }

    public void addSciencePrefabToGrid(ScienceObj scienceObj, bool isHide = false)
    {
        var row = scienceObj.scienceItemJs = ScienceRows.Add();
        row.init(scienceObj);
        row.updateInfo();
        row.hideWorking();
        row.Object.Active = !isHide;
        if (!IsResearchRunning || scienceObj.Key != curWorkScienceKey)
            return;
        curWorkScienceJs = row;
        row.showWorking();
    }

    /// <summary>Opens the science window; closes it when it is open.</summary>
    public void openScience()
    {
        if (Registry.Hud.IsPastWindowChange && ScienceDoor.IsOpen)
            scienceCloseBtnClick();
        else if (ScienceDoor.Open())
        {
            Registry.Hud.SupplyPackWindow.ShowKeysToIt(V_Pack_Sell_UI.SciencePacks);
            ShelterLooks.ShowWornLook(science_desk, SkinGroup.Science);
            ScienceRows.LayOut();
            MarkReadySciences();
            ScienceRows.First?.Choose();
            updateScienceRightTimeTxt();
        }
    }

    public void scienceCloseBtnClick(SceneObject? btn = null)
    {
        if (ScienceDoor.Close(btn))
            RowList.ChooseNone(ref Registry.ChosenScience);
    }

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
        science_info_p_2.Object.Active = level != science.maxLevel;

        var state = cell.State;
        bool isReady = state == ResearchState.Ready;
        (science_info_tip.Text, science_info_tip.Tint) = ResearchTexts.Tip(state, science);
        science_info_tip.Object.Active = !isReady;
        science_locked_mark.Active = state is ResearchState.Locked or ResearchState.ShelterTooLow;
        science_complete_mark.Active = state == ResearchState.Complete;
        science_up_btn.Object.Active = science_info_line_1.Active = isReady;
        bool mustWait = isReady && IsResearchRunning;
        science_up_btn.Refuses = KeyRefusals.Tell(
            mustWait ? "研发台正忙" : null,
            science_busy,
            science_info_time_txt
        );
        science_up_btn_guide_shine.Active = isReady && !mustWait && level <= 1 && science.row == 1;
        science_info_time_txt.Text = isReady
            ? LangUtil.getStr("研发用时:") + "  " + ClacUtil.DurationText(ResearchRules.Seconds(science))
            : "";
        ShowScienceMaterials(
            isReady || state == ResearchState.Running ? ResearchRules.MaterialsFor(science) : null
        );
    }

    private void ShowScienceMaterials(Materials? materials)
    {
        MaterialCells cells = new(
            scienceLevelUpMateriaRarityArr,
            sciencelevelUpMateriaIconArr,
            sciencelevelUpMateriaNumArr
        );
        cells.Show(materials);
        science_cost_note.Active = materials != null;
        science_up_btn.Usable = materials is { AreHeld: true };
    }

    private void WireScience()
    {
        science_close_btn.OnClick(scienceCloseBtnClick);
        science_up_btn.OnClick(scienceUpClick);
        science_spped_up_btn.OnClick(science_spped_up_btn_click);
        science_ad_speed_up_btn.OnClick(science_ad_speed_up_btn_click);
    }
}
