/*
 * Builds the blackboard, one row for each of the player's sciences. initScience restores the saved
 * research first, because addSciencePrefabToGrid compares each key with it to find the row at
 * work. That row becomes curWorkScienceJs, without which the wait and end steps do nothing.
 */
namespace EmberWilds;

public partial class V_Gameing_UI_Root_3
{
    public Grid scienceGrid;

    private RowList<UI_ScienceItem> ScienceRows => field ??= new(scienceItemPb, scienceGrid, shown: []);

    public void initScience()
    {
        RestoreResearch();
        ScienceRows.Clear();
        var sciences = Registry.Player.Research.Columns.Values.SelectMany(column => column);
        // Ordered by row, then by column: (1, 2) comes before (2, 1).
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
}
