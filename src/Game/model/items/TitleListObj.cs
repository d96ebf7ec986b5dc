namespace EmberWilds;

/// <summary>The player's titles.</summary>
public partial class TitleListObj
{
    public void check_one_title_progress(int type, int val) => NotBuilt.Yet();
}
