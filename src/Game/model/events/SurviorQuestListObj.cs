namespace EmberWilds;

/// <summary>Missions on which the shelter's free survivors are sent.</summary>
public partial class SurviorQuestListObj
{
    public List<SurviorQuestObj> allSurviorQuestList = [], unuseQuestList = [];
}
