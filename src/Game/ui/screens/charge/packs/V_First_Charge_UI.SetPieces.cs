/*
 * Keeps the contents of the four sets on sale, two sets at two prices, and opens the preview of a
 * clicked piece. updateEqGroupList builds the lists from the sets stored in the account, and
 * SetOnShow picks one by the price on show and the group. Drawing, previewing and taking all go
 * through SetOnShow, so the player gets the list that he sees.
 */
namespace EmberWilds;

public partial class V_First_Charge_UI
{
    /// <summary>What is in the first and second set at the low price.</summary>
    public List<CollectObj> eqGroupList1 = [],
        eqGroupList2 = [];

    /// <summary>What is in the first and second set at the high price.</summary>
    public List<CollectObj> eqGroupList3 = [],
        eqGroupList4 = [];

    /// <summary>
    /// Must run before a tier is drawn, as openEqGroupSell does: the lists start empty, and reading
    /// a slot of an empty list throws.
    /// </summary>
    public void updateEqGroupList()
    {
        var (first, second) = (Registry.Account.FirstSetOnSale, Registry.Account.SecondSetOnSale);
        (eqGroupList1, eqGroupList2) = (
            SetSale.Tier(LowTier).Contents(first),
            SetSale.Tier(LowTier).Contents(second)
        );
        (eqGroupList3, eqGroupList4) = (
            SetSale.Tier(HighTier).Contents(first),
            SetSale.Tier(HighTier).Contents(second)
        );
    }

    public void eq_group_g1_click_1(SceneObject? btn) => showEqGroupItemInfo(set: 1, slot: 0);

    public void eq_group_g1_click_2(SceneObject? btn) => showEqGroupItemInfo(set: 1, slot: 1);

    public void eq_group_g1_click_3(SceneObject? btn) => showEqGroupItemInfo(set: 1, slot: 2);

    public void eq_group_g1_click_4(SceneObject? btn) => showEqGroupItemInfo(set: 1, slot: 3);

    public void eq_group_g1_click_5(SceneObject? btn) => showEqGroupItemInfo(set: 1, slot: 4);

    public void eq_group_g2_click_1(SceneObject? btn) => showEqGroupItemInfo(set: 2, slot: 0);

    public void eq_group_g2_click_2(SceneObject? btn) => showEqGroupItemInfo(set: 2, slot: 1);

    public void eq_group_g2_click_3(SceneObject? btn) => showEqGroupItemInfo(set: 2, slot: 2);

    public void eq_group_g2_click_4(SceneObject? btn) => showEqGroupItemInfo(set: 2, slot: 3);

    public void eq_group_g2_click_5(SceneObject? btn) => showEqGroupItemInfo(set: 2, slot: 4);

    public void showEqGroupItemInfo(int set, int slot) =>
        ItemSlot.Preview(SetOnShow(set)[slot], PreviewKind.Pack);

    /// <summary>
    /// A tier other than LowTier counts as the high one, and a group other than 1 as the second.
    /// With HighTier and group 1 the result is eqGroupList3.
    /// </summary>
    private List<CollectObj> SetOnShow(int group) =>
        (cur_eq_group_sell_type, group) switch
        {
            (LowTier, 1) => eqGroupList1,
            (LowTier, _) => eqGroupList2,
            (_, 1) => eqGroupList3,
            _ => eqGroupList4,
        };
}
