/*
 * Holds the flag, key and row that tell whether a research runs and which science it raises; the
 * steps that start, follow and end it share them. RestoreResearch reads the key and end time back
 * from the save, while the row is found later, when the rows are built. RedrawResearch refreshes
 * the ready marks, the wait panel and the chosen card after a change.
 */
namespace EmberWilds;

// The one research that runs, and what the blackboard shows of it
public partial class V_Gameing_UI_Root_3
{
    public SceneObject science_ad_speed_up_btn;
    public Button science_spped_up_btn;
    public bool is_science_working;

    /// <summary>
    /// Returned by ref, so an assignment here writes is_science_working itself.
    /// </summary>
    public ref bool IsResearchRunning => ref is_science_working;

    public string curWorkScienceKey = "";
    public UI_ScienceItem? curWorkScienceJs;

    private readonly ServerJob _researchStart = new(),
        _researchEnd = new();

    private void RestoreResearch()
    {
        IsResearchRunning = false;
        // Anything but exactly two parts, key and end time, counts as no research.
        if (SaveUtil.getWorkScience().Split('|') is not [var key, var end])
            return;
        (curWorkScienceKey, ResearchEnd) = (key, ClacUtil.strToTime(end));
        // A research of an unknown science would never end, and would block all others
        IsResearchRunning = Registry
            .Player!.Research.Columns.Values.SelectMany(column => column)
            .Any(science => science.Key == key);
    }

    private void TellResearchIsOffline()
    {
        if (ScienceDoor.IsOpen)
            ErrorLine.NoConnection();
    }

    private void MarkReadySciences()
    {
        foreach (var row in ScienceRows.Rows)
            row.ready_mark.Active = row.State == ResearchState.Ready;
        // Tried in order: one ready row decides the text, whatever the others are.
        science_free_txt.Text = LangUtil.getStr(
            ScienceRows.Rows.Any(row => row.State == ResearchState.Ready) ? "研发台空着，在黑板上挑一项吧"
            : ScienceRows.Rows.All(row => row.State == ResearchState.Complete) ? "黑板上的都研发完了"
            : "能研发的都到顶了，升级避难所再往下研发"
        );
    }

    private void RedrawResearch()
    {
        MarkReadySciences();
        updateScienceRightTimeTxt();
        if (Registry.ChosenScience is { } chosen)
            showScienceInfo(chosen);
    }
}
