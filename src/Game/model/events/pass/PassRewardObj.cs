namespace EmberWilds;

/// <summary>A level of the season pass with its free and its two elite rewards.</summary>
public partial class PassRewardObj
{
    public GDEPassRewardRootData baseData;

    /// <summary>Null where the level has none.</summary>
    public CollectObj? free_item,
        elite_1_item,
        elite_2_item;

    /// <summary>1 once the reward was taken, in the same order.</summary>
    public int hasGet1,
        hasGet2,
        hasGet3;

    /// <summary><paramref name="season"/> changes nothing.</summary>
    public PassRewardObj(int season, int level, int hasGet1, int hasGet2, int hasGet3)
    {
        baseData = GdeRootUtil.Needed<GDEPassRewardRootData>("season_reward_" + level);
        (this.hasGet1, this.hasGet2, this.hasGet3) = (hasGet1, hasGet2, hasGet3);
        refreshItem();
    }

    public void refreshItem()
    {
        free_item = EventRewards.Read(baseData.freeReward);
        elite_1_item = EventRewards.Read(baseData.eliteReward1);
        elite_2_item = EventRewards.Read(baseData.eliteReward2);
    }
}
