namespace EmberWilds;

/// <summary>The gold board's quests: lasting goals, in groups that each feed one kind of growth.</summary>
public partial class GoldQuestListObj
{
    public List<GoldQuestObj> allGoldQuestList = [], proGoldQuestList = [], overGoldQuestList = [], rewardGoldQuestList = [];

    public void refreshList() => NotBuilt.Yet();
    public void checkLoginQuest(bool isSave) => NotBuilt.Yet();
    public void updateShowQuestList() => NotBuilt.Yet();
    public bool addObjToList(GoldQuestObj goldQuestObj) => NotBuilt.Yet<bool>();
    public void check_one_quest_pro(int type, int paramVal, bool isSave) => NotBuilt.Yet();
}
