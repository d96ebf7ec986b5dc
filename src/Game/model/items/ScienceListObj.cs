namespace EmberWilds;

/// <summary>What has been researched, in four columns.</summary>
public partial class ScienceListObj
{
    /// <summary>"col0" to "col3".</summary>
    public Dictionary<string, List<ScienceObj>> col_arr = [];

    public ScienceListObj() => NotBuilt.Yet();

    public void updateScienceSkill() => NotBuilt.Yet();
}
