namespace EmberWilds;

/// <summary>A daily quest.</summary>
public partial class QuestObj : EventQuest<GDEQuestRootData>
{
    public string data_key = "";

    /// <summary>The chapter that a quest to pass one asks for.</summary>
    public int paramVal;
    public int value1;

    public QuestObj(GDEQuestRootData data, int curProgress, int hasGet, int paramVal) : base(data, curProgress, hasGet) => this.paramVal = paramVal;

    public bool checkHasOver(int paramVal) => NotBuilt.Yet<bool>();
    public void getQuestReward() => NotBuilt.Yet();
}
