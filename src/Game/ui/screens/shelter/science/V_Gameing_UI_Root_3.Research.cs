namespace EmberWilds;

// The one research that runs, and what the blackboard shows of it
public partial class V_Gameing_UI_Root_3
{
    /// <summary>The button that shortens the running research for an advert.</summary>
    public SceneObject science_ad_speed_up_btn;

    /// <summary>The button that shortens the running research.</summary>
    public Button science_spped_up_btn;

    /// <summary>True while a research is running.</summary>
    public bool is_science_working;

    /// <inheritdoc cref="is_science_working"/>
    public ref bool IsResearchRunning => ref is_science_working;

    /// <summary>The name of the record of the science that is being researched.</summary>
    public string curWorkScienceKey = "";

    /// <summary>The cell on the blackboard of the science that is being researched.</summary>
    public UI_ScienceItem? curWorkScienceJs;

    private readonly ServerJob _researchStart = new(),
        _researchEnd = new();

    /// <summary>Reads from the save which research is running, and until when.</summary>
    private void RestoreResearch()
    {
        IsResearchRunning = false;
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

    /// <summary>
    /// Marks the sciences on the blackboard that can be researched now.
    /// </summary>
    private void MarkReadySciences()
    {
        foreach (var row in ScienceRows.Rows)
            row.ready_mark.Active = row.State == ResearchState.Ready;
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
