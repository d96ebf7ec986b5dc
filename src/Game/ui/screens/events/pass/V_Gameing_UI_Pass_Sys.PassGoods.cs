/*
 * Fills the two rows of goods in the sale of passes: the rarest elite rewards of the road, and the
 * fixed gifts that GrantAdvanced also hands out.
 */
namespace EmberWilds;

public partial class V_Gameing_UI_Pass_Sys
{
    [Count(ShownRewards)]
    public Image[] roadFrames,
        roadIcons;

    [Count(ShownRewards)]
    public Label[] roadCounts;

    [Count(PassRewardObj.Prizes)]
    public Image[] giftFrames,
        giftIcons;

    [Count(PassRewardObj.Prizes)]
    public Label[] giftCounts;

    private static List<CollectObj> Gifts =>
        [new(ItemKey.BlueStoneBox, 10), new(ItemKey.LargeSpeedUp, 10), new(ItemKey.AdvertTicket, 20)];

    private void ShowGoods()
    {
        // OfType drops stops' empty (null) items. Sorting by rarity must come before Take, or the
        // row would show the first six items of the road instead.
        var best = Registry
            .Account.SeasonRewards.passRewardList.SelectMany(stop =>
                new[] { stop.elite_1_item, stop.elite_2_item }
            )
            .OfType<CollectObj>()
            .OrderByDescending(item => item.Record.rarity)
            .DistinctBy(item => item.Key)
            .Take(ShownRewards);
        new RewardSlots(roadFrames, roadIcons, roadCounts).Show([.. best]);
        new RewardSlots(giftFrames, giftIcons, giftCounts).Show(Gifts);
    }
}
