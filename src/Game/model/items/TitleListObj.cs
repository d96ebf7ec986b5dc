namespace EmberWilds;

/// <summary>The player's titles.</summary>
public partial class TitleListObj
{
    public List<TitleObj> allTitleList = [];

    /// <summary>True when this call has earned a title of the kinds that are earned once.</summary>
    public bool check_one_title_progress(int type, int paramVal) => NotBuilt.Yet<bool>();
}
