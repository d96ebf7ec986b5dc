namespace EmberWilds;

/// <summary>The three small quests of a chapter's map: two collections and the way out.</summary>
public partial class MapQuestObj
{
    public int curCount_1, curCount_2, tarCount_1, tarCount_2;
    public string tarItemKey_1 = "", tarItemKey_2 = "";
    public int map_over;
    public CollectObj? tarItem1, tarItem2;
    public string dan_wei_1 = "", dan_wei_2 = "";
    public bool isOver1, isOver2;

    public void setCurMapQuest(int mapId, int diff) => NotBuilt.Yet();
    public void check_map_quest_pro(string itemKey, int count) => NotBuilt.Yet();
    public void overQuest(bool isBoss) => NotBuilt.Yet();
    public void updateProTxt() => NotBuilt.Yet();
}
