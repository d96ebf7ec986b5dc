namespace EmberWilds;

/// <summary>Three rewards for an advert.</summary>
public partial class V_Normal_Ad_Reward : Component
{
    public void open_normal_ad(List<CollectObj> rewardList_, int type, Action<int> getAdRewardOverCB_) =>
        NotBuilt.Yet();
}
