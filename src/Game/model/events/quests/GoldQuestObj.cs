namespace EmberWilds;

/// <summary>A quest of the gold board.</summary>
public partial class GoldQuestObj : EventQuest<GDEGoldQuestRootData>
{
    public CollectObj rewardItem;

    public GoldQuestObj(GDEGoldQuestRootData data, int curProgress, int hasGet) : base(data, curProgress, hasGet) { }

    public bool checkHasOver() => NotBuilt.Yet<bool>();
    public void getReward() => NotBuilt.Yet();
}
