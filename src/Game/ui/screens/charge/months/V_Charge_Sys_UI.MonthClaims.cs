/*
 * Pays out a month card's gold for the day. The three buttons share ClaimCard, and EndDailyClaim
 * closes both this claim and that of the free gift.
 */
namespace EmberWilds;

public partial class V_Charge_Sys_UI
{
    public void month_card_1_get_btn_click(SceneObject? btn) => ClaimCard(cardIndex: 0);

    public void month_card_2_get_btn_click(SceneObject? btn) => ClaimCard(cardIndex: 1);

    public void month_card_3_get_btn_click(SceneObject? btn = null) => ClaimCard(cardIndex: 2);

    private void ClaimCard(int cardIndex)
    {
        var card = Registry.Account.monthCards[cardIndex];
        // Has to be checked here, since the claim below is always passed isReached: true.
        if (!card.IsOpen)
        {
            Announce.Toast($"{card.Name}尚未激活，任意充值达到{card.Price}元激活");
            return;
        }
        bool isPaid = Claim.MarkAndGrant(
            Claim.StateOf(isReached: true, isClaimed: card.ClaimedToday != Noted.No),
            () =>
            {
                card.ClaimedToday = Noted.Yes;
                SaveUtil.saveMonthCardInfo();
            },
            [new(ItemKey.Gold, card.GoldADay)],
            card.Title
        );
        EndDailyClaim(isPaid, CardKeys[cardIndex].Key, CardKeys[cardIndex].Dot);
        updateChargeCurGold();
    }

    /// <summary>
    /// The button is switched off even when nothing was paid, because the claim then counts as
    /// taken; the other offers and dots are renewed only after a payout.
    /// </summary>
    private void EndDailyClaim(bool isPaid, Button key, SceneObject dot)
    {
        Announce.Toast(isPaid ? "领取成功" : "今日已领取");
        Offer(key, dot, isToClaim: false);
        if (isPaid)
            RenewOffersAndDots();
    }
}
