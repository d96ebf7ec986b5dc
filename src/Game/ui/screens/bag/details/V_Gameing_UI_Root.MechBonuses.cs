namespace EmberWilds;

// The two lists of the mech's bonuses: for matching parts, and for their levels
public partial class V_Gameing_UI_Root
{
    public SceneObject JiJia_Epic_Main,
        JiJia_Epic_open_btn,
        JiJia_Epic_close_btn,
        JiJia_Enhance_Epic_Main,
        JiJia_Enhance_Epic_close_btn,
        jiJiaEpicPb;
    public Grid UI_JiJia_Epic_Grid,
        UI_JiJia_Enhance_Epic_Grid;
    public List<MechBonusRow> JiJiaEpicTxtList = [],
        JiJiaEnhanceEpicTxtList = [];

    /// <summary>The parts as they stand beside each list.</summary>
    [Count(MechParts)]
    public WornSlot[] mechSetParts,
        mechLevelParts;
    public Label mechLowestLevel;

    private RowList<MechBonusRow> MechSetRows => field ??= new(jiJiaEpicPb, UI_JiJia_Epic_Grid, JiJiaEpicTxtList);
    private RowList<MechBonusRow> MechLevelRows =>
        field ??= new(jiJiaEpicPb, UI_JiJia_Enhance_Epic_Grid, JiJiaEnhanceEpicTxtList);
    private WindowDoor MechSetDoor => new(JiJia_Epic_Main, closeJiJiaEpic, Door.BackKey);
    private WindowDoor MechLevelDoor => new(JiJia_Enhance_Epic_Main, closeJiJiaEnhanceEpic, Door.BackKey);

    public void openJiJiaEpic(SceneObject? btn)
    {
        CloseSocketLists();
        MechSetDoor.Open();
        MechSetRows.Fill(MechBonus.OfSets(Player.Mech), (row, bonus) => row.Show(bonus));
        ShowMechParts(mechSetParts, withLevels: false);
    }

    public void closeJiJiaEpic(SceneObject? btn = null)
    {
        if (MechSetDoor.Close(btn))
            MechSetRows.Clear();
    }

    public void openJiJiaEnhanceEpic(SceneObject? btn)
    {
        CloseSocketLists();
        MechLevelDoor.Open();
        int lowest = Player.Mech.getCurEqJiJiaMinLevel();
        MechLevelRows.Fill(MechBonus.OfLevels(lowest), (row, bonus) => row.Show(bonus));
        mechLowestLevel.Text = ItemSlot.Level(lowest);
        ShowMechParts(mechLevelParts, withLevels: true);
    }

    public void closeJiJiaEnhanceEpic(SceneObject? btn = null)
    {
        if (MechLevelDoor.Close(btn))
            MechLevelRows.Clear();
    }

    private void WireMechBonuses()
    {
        JiJia_Epic_open_btn.OnClick(openJiJiaEpic);
        JiJia_Epic_close_btn.OnClick(closeJiJiaEpic);
        JiJia_Enhance_Epic_open_btn.OnClick(openJiJiaEnhanceEpic);
        JiJia_Enhance_Epic_close_btn.OnClick(closeJiJiaEnhanceEpic);
    }
}
