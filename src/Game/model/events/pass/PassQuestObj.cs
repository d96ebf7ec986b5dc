namespace EmberWilds;

/// <summary>A quest of the season pass.</summary>
public partial class PassQuestObj : EventQuest<GDEPassQuestRootData>
{
    public string data_key = "";
    public string name = "";

    public PassQuestObj(GDEPassQuestRootData data, int curProgress, int hasGet) : base(data, curProgress, hasGet) { }

    public bool checkHasOver() => NotBuilt.Yet<bool>();
}
