using System.Text.Json;

namespace EmberWilds;

public partial class V_Charge_Sys_UI
{
    /// <summary>Purchases of gold are reported to the server with this detail.</summary>
    private const string GoldTierDetail = "1";

    /// <summary>
    /// Hands out the goods of a paid order. They are saved together with the end of the order, so that they are handed
    /// out exactly once, even if the game ends in between.
    /// </summary>
    /// <param name="byVouchers">
    /// Whether the player has paid with vouchers (<see cref="ItemKey.ChargeVoucher"/>).
    /// </param>
    public void chargeSuccess(JsonElement reply, bool byVouchers)
    {
        Registry.Hud.hideUiLoadingAnim();
        var purchase = Purchase.Read(reply, byVouchers);
        Announce.Toast("充值成功！", seconds: 4);

        var goods = new PurchasedGoods(purchase, this);
        SaveUtil.AllOrNothing(() =>
        {
            string line = goods.Grant();
            if (byVouchers && line != "")
                MyHttpUtil.update105Log(line); // the item key of vouchers is "other105"
            goods.AddExtra();
            goods.AddLateGifts();
            SaveUtil.delChargeOrderId(purchase.OrderId);
        });
        if (Registry.Hud.IsAsideForWindow || MapId.IsHub(Registry.Player.getCurMapId())) // a late answer must not open a window during a fight
            Announce.To(() => Registry.RewardWindows?.ListRewardsIfSeveral(goods.Items));
        TellOfCharge(purchase);

        if (!byVouchers)
            MyHttpUtil.saveChargeOrder(
                purchase.OrderId,
                OrderStatus.HandedOut,
                purchase.Row,
                purchase.Kind,
                purchase.Kind == PurchaseKind.Gold ? GoldTierDetail : purchase.Detail
            );
        Announce.To(ShowGoldAndTiers);
        MyHttpUtil.UploadSave();
        Registry.Hud.reportAllInfoDelayTimeTip = Consts.SecondsUntilSaveIsUploaded;
        MyHttpUtil.updateLog(LogKind.Notable, Summary(purchase.Yuan));
    }

    /// <summary>
    /// Tells the account, the shops and the events of a purchase. If one of them fails, the others are told all the
    /// same.
    /// </summary>
    private void TellOfCharge(Purchase purchase)
    {
        int yuan = purchase.Yuan;
        string price = $"{yuan}";
        string[]? giftsShownWithPurchase = purchase.Shown?.Gifts;
        var account = Registry.Account;
        Announce.ToEach(
            () => account.BookPurchase(yuan),
            () => account.BodoShop.checkDoCharge(price, giftsShownWithPurchase),
            () => account.GuildShop.checkDoCharge(price, giftsShownWithPurchase),
            () =>
                Registry.Player.PurchaseGifts?.check_gift_for_charge_quest_pro(price, giftsShownWithPurchase),
            ShowChargeBonus,
            () => Registry.HolidayEvent?.checkAccumulateCharge(yuan),
            () => Registry.Player.GrowthQuests?.CountDeed(GoldQuestKind.Charge, chapterPriceOrDay: yuan),
            () => Registry.Hud.GrowthQuestsWindow.updateListView(),
            RenewOffersAndDots
        );
    }

    private static string Summary(int yuan)
    {
        var account = Registry.Account;
        return $"充值了{yuan}元，累计充值:{account.YuanPaid}元，Bodo:{Paid(account.BodoShop.curBodoShopList)}"
            + $"联盟商店:{Paid(account.GuildShop.curGuildShopList)}充值加送:"
            + string.Concat(
                Registry.Player.PurchaseGifts.allGiftForChargeList.Select(gift =>
                    $"{gift.Record.Key}充{gift.Yuan}元|"
                )
            );
    }

    private static string Paid(List<ShopItemObj> offers) =>
        string.Concat(
            offers
                .Where(offer => offer.price == ShopItemObj.ComesWithPurchase)
                .Select(offer => $"{offer.ItemKeyOnOffer}充{offer.YuanOfPurchase}|")
        );
}
