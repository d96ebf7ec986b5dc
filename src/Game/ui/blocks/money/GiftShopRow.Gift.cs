/*
 * Draws and hands over the offers that come with a purchase. ShowGift first writes the state in
 * which the button leads to charging, then updateByCharge overwrites the caption if the gift
 * already waits for the player. FetchGift pays it out.
 */
namespace EmberWilds;

public partial class GiftShopRow
{
    protected virtual string GiftSource => ShopNames.Purchase(Shop, isVisiting: false);

    protected abstract bool IsInShop { get; }

    private void ShowGift()
    {
        buyBtn.Object.Active = Build_Set.is_open_charge;
        if (!Build_Set.is_open_charge)
        {
            priceLabel.Text = LangUtil.getStr("缺货");
            return;
        }
        priceLabel.Text =
            LangUtil.getStr("在其它功能中，单笔充值") + shopItemObj.YuanOfPurchase + LangUtil.getStr("元赠送");
        buyBtn.Text = LangUtil.getStr("前往充值");
        updateByCharge();
    }

    public virtual void updateByCharge()
    {
        if (!shopItemObj.IsWaitingForPlayer)
            return;
        buyBtnNewIcon.Active = buyBtn.CallsForEnter = true;
        buyBtn.Text = LangUtil.getStr("领 取");
    }

    private void FetchGift()
    {
        var (bag, gift) = (Registry.Player.Bag, shopItemObj.Item);
        if (!IsInShop)
            return;
        // Counted before the gain, so that the log shows the old number plus the gift, such as
        // "3_+2".
        int held = bag.getItemsByOneKey(gift.Key).Sum(item => item.count);
        // Leaving the shop and gaining the gift belong to one save, so neither is kept without the
        // other.
        SaveUtil.AllOrNothing(() =>
        {
            LeaveShop();
            bag.Gain(gift, GiftSource);
        });
        MyHttpUtil.updateLog(
            LogKind.PaidRewards,
            $"{held}_+{gift.count}_{itemBase.name}{gift.Key}_Bodo充值任务"
        );
        Announce.Toast("领取成功");
        ShowGone("已领取");
    }
}
