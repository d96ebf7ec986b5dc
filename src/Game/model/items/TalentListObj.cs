namespace EmberWilds;

/// <summary>The talent tree.</summary>
public partial class TalentListObj
{
    public void getOnePoint() => NotBuilt.Yet();
}
