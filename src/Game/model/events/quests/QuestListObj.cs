namespace EmberWilds;

/// <summary>The player's daily quests.</summary>
public partial class QuestListObj
{
    public List<QuestObj> allQuestList = [], progressQuestList = [], overQuestList = [], rewardQuestList = [];

    public void refreshList() => NotBuilt.Yet();
    public void updateShowQuestList() => NotBuilt.Yet();
    public bool addObjToList(QuestObj questObj) => NotBuilt.Yet<bool>();
    public QuestObj? getQuestObjByType(int type) => NotBuilt.Yet<QuestObj?>();
    public void check_one_quest_progress(int type, int num, int paramVal) => NotBuilt.Yet();
    public void checkTimeToRefresh(bool isSkipDay) => NotBuilt.Yet();
}
