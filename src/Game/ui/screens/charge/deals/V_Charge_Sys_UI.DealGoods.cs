/*
 * Hands out a daily parcel and explains the parcels' items when they are clicked.
 * pickDayChargeReward marks the parcel, saves, grants its contents, has the tab and the dots
 * redrawn, and returns the contents so that the caller can announce them.
 */
namespace EmberWilds;

public partial class V_Charge_Sys_UI
{
    public SceneObject day_charge_item_1,
        day_charge_item_2,
        day_charge_item_3,
        day_charge_item_4,
        day_charge_item_5,
        day_charge_item_6;

    [Count(3)]
    public SceneObject[] hp_7_icon_arr,
        gold_icon_arr;

    /// <param name="byOther105Str">Has no effect.</param>
    public List<CollectObj> pickDayChargeReward(int price, string byOther105Str = "")
    {
        // The price serves as the key: 3 finds the parcel of size 2, while a price without a
        // parcel, such as 60, grants nothing and returns an empty list.
        if (Array.Find(DailyDeal.All, deal => deal.Yuan == price) is not { } bought)
            return [];
        var contents = bought.Contents;
        // Ready is passed without a look at the parcel's state, so the caller has to know that the
        // parcel is due. Take checks for Prepaid first.
        Claim.MarkAndGrant(
            stateNow: ClaimState.Ready,
            () =>
            {
                // State returns a reference, so this writes straight into the field of
                // Registry.Account for that size.
                bought.State = DailyDeal.Taken;
                SaveUtil.saveDayChargeInfo();
            },
            contents,
            sourceInServerLog: "每日充值礼包奖励"
        );
        Announce.ToEach(updateDayCharge, RenewOffersAndDots);
        return contents;
    }

    public void item_1_click(SceneObject? btn) => ExplainGoods(slot: 0);

    public void item_2_click(SceneObject? btn) => ExplainGoods(slot: 1);

    public void item_3_click(SceneObject? btn) => ExplainGoods(slot: 2);

    public void item_4_click(SceneObject? btn) => ExplainGoods(slot: 3);

    public void item_5_click(SceneObject? btn) => ExplainGoods(slot: 4);

    public void item_6_click(SceneObject? btn) => ExplainGoods(slot: 5);

    public void heal_point_click(SceneObject? btn) => Explain(ItemKey.Stamina);

    public void gold_click(SceneObject? btn) => Explain(ItemKey.Gold);

    /// <summary>
    /// DailyDealGoods holds indexes into the key array, two for each parcel: slots 0 and 1 belong
    /// to size 1, 2 and 3 to size 2, 4 and 5 to size 3.
    /// </summary>
    private static void ExplainGoods(int slot) =>
        Explain(Registry.Account.day_charge_item_key_arr[Registry.Account.DailyDealGoods[slot]]);

    private static void Explain(string key) => ItemSlot.Preview(new(key, 1), PreviewKind.RewardOnTop);
}
