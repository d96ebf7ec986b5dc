namespace EmberWilds;

/// <summary>A level of the season pass with its free and its two elite rewards.</summary>
public partial class PassRewardObj
{
    public GDEPassRewardRootData baseData;
    public CollectObj? free_item, elite_1_item, elite_2_item;
    public int hasGet1, hasGet2, hasGet3;

    public PassRewardObj(int season, int level, int hasGet1, int hasGet2, int hasGet3) =>
        (this.hasGet1, this.hasGet2, this.hasGet3) = (hasGet1, hasGet2, hasGet3);

    public void refreshItem() => NotBuilt.Yet();
}
