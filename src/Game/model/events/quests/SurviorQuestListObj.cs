namespace EmberWilds;

/// <summary>Missions on which the shelter's free survivors are sent.</summary>
public partial class SurviorQuestListObj
{
    public List<SurviorQuestObj> allSurviorQuestList = [], progressQuestList = [], unuseQuestList = [], rewardQuestList = [], overQuestList = [];

    /// <summary>Missions offered at a time.</summary>
    public int refreshCount = 3;

    public void refreshList() => NotBuilt.Yet();
    public void updateShowSurviorQuestList() => NotBuilt.Yet();
    public bool addObjToList(SurviorQuestObj surviorQuestObj) => NotBuilt.Yet<bool>();
    public void genNewSurviorQuestList(bool isFirst) => NotBuilt.Yet();
    public void checkSurviorQuestOverTime(bool isUseServer, GetTimeResultData? request) => NotBuilt.Yet();
}
