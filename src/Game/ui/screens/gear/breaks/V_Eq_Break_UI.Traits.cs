/*
 * Lists what the tiers bring to the gear or pet on the item card, using one window for both.
 * openEqBreakEpic chooses ladder, stand and record by kind, fills the rows from TraitLine.Of and
 * scrolls to the next tier. It doesn't touch _gear.
 */
namespace EmberWilds;

public partial class V_Eq_Break_UI
{
    private const int StepsShownBefore = 3,
        StepsShownBehind = 3;

    public SceneObject Eq_Break_Epic_main,
        Eq_Break_Epic_close_btn,
        Eq_Break_Epic_row;
    public Stand Eq_Break_Epic_gear,
        Eq_Break_Epic_pet;
    public Grid Eq_Break_Epic_grid;
    public ScrollView Eq_Break_Epic_scroll;
    public Label Eq_Break_Epic_tip;
    public List<TraitRow> EqBreakEpicTxtList = [];

    /// <summary>
    /// Built on first use and kept, so closing clears the same rows that opening filled.
    /// </summary>
    private RowList<TraitRow> TraitRows =>
        field ??= new(Eq_Break_Epic_row, Eq_Break_Epic_grid, EqBreakEpicTxtList);
    private WindowDoor TraitDoor =>
        new(Eq_Break_Epic_main, Eq_Break_Epic_close_btn_click, Door.ClosesOnBackKey);

    public void openEqBreakEpic()
    {
        var item = Registry.ItemOnCard!;
        bool isPet = item.Record.type == ItemKind.Pet;
        var (ladder, stand) = isPet
            ? (BreakLadder.Pets, Eq_Break_Epic_pet)
            : (BreakLadder.Gear, Eq_Break_Epic_gear);
        BreakRecord? record = isPet ? Registry.Player.Pets.getPetBreakByItem(item) : RecordOf(item);
        if (record == null || !TraitDoor.Open())
            return;
        Eq_Break_Epic_pet.Object.Parent!.Active = isPet;
        Eq_Break_Epic_gear.Object.Parent!.Active = !isPet;
        stand.Show(item, $"+{record.curLevel}");
        stand.ShowHalo(record);
        Eq_Break_Epic_tip.Text = $@"进阶属性\特性数值，随{ladder.Noun}基础属性提升也同时提升";
        // Made into a list because the lines are needed twice, for the rows and for the search.
        var lines = TraitLine.Of(item, ladder, record).ToList();
        TraitRows.Fill(lines, (row, line) => row.Show(line));
        // Falls back to the last tier when all are reached. With four gains and curLevel 0, tier 1
        // is at index 6, so rows 3 to 9 are revealed.
        int next = lines.FindIndex(line => line.IsNext || line.Step == BreakLadder.LastLevel);
        float row = Eq_Break_Epic_grid.Cell.Y;
        Eq_Break_Epic_scroll.Reveal((next - StepsShownBefore) * row, (next + StepsShownBehind) * row);
    }

    public void Eq_Break_Epic_close_btn_click(SceneObject? btn)
    {
        if (TraitDoor.Close(btn))
            TraitRows.Clear();
    }
}
