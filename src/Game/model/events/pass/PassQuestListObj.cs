namespace EmberWilds;

/// <summary>Quests of the season pass.</summary>
public partial class PassQuestListObj
{
    /// <summary>Week 1 to 5.</summary>
    public Dictionary<int, List<PassQuestObj>> weekPassQuestDict = [];
    public List<PassQuestObj> dailyQuestList = [];

    public void genNewDailyQuest() => NotBuilt.Yet();
    public void checkTimeToRefreshDaily(bool isSkipDay) => NotBuilt.Yet();
    public List<PassQuestObj> getQuestObjListByType(int type, int param_val_1, string param_val_2) => NotBuilt.Yet<List<PassQuestObj>>();
    public void check_one_quest_progress(int type, int num, int param_val_1, string param_val_2) => NotBuilt.Yet();
}
