namespace EmberWilds;

/// <summary>The gold board's quests.</summary>
public partial class GoldQuestListObj
{
    public void check_one_quest_pro(int type, int paramVal, bool isSave) => NotBuilt.Yet();
}
