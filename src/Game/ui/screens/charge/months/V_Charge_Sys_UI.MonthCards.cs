namespace EmberWilds;

// Month cards, which open by themselves once enough was charged, and a daily gift for everybody
public partial class V_Charge_Sys_UI
{
    /// <summary>The coins in each of the free gifts of these tabs.</summary>
    private const int FreeCoins = 1666;

    public Button free_get_btn,
        month_charge_btn,
        month_card_1_get_btn,
        month_card_2_get_btn,
        month_card_3_get_btn;
    public SceneObject free_get_btn_alert_point,
        month_card_1_get_btn_alert_point,
        month_card_2_get_btn_alert_point,
        month_card_3_get_btn_alert_point;
    public Label month_card_1_pro_txt,
        month_card_1_day_txt,
        month_card_2_pro_txt,
        month_card_2_day_txt,
        month_card_3_title;

    private (Button Key, SceneObject Dot)[] CardKeys =>
        [
            (month_card_1_get_btn, month_card_1_get_btn_alert_point),
            (month_card_2_get_btn, month_card_2_get_btn_alert_point),
            (month_card_3_get_btn, month_card_3_get_btn_alert_point),
        ];

    /// <summary>Shows the tab of the month cards.</summary>
    public void openTabBg2()
    {
        checkMonthFreeRefresh();
        ShowTab(MonthTab);
        updateChargeCurGold();
        Offer(
            free_get_btn,
            free_get_btn_alert_point,
            isToClaim: Registry.Account.MonthCardGiftTaken == Noted.No
        );
        ShowCards();
    }

    /// <inheritdoc cref="openTabBg2"/>
    public void OpenMonthTab() => openTabBg2();

    /// <summary>A new day opens the daily claims again. One that was set back doesn't.</summary>
    public void checkMonthFreeRefresh()
    {
        Registry.Account.CloseExpiredMonthCards();
        if (Registry.Account.monthCardCheckSkipDay < Registry.PlayerDay)
            Registry.Account.BeginDayOfMonthCards();
    }

    public void free_get_btn_click(SceneObject? btn)
    {
        bool isPaid = Claim.MarkAndGrant(
            Claim.StateOf(isReached: true, isClaimed: Registry.Account.MonthCardGiftTaken != Noted.No),
            () =>
            {
                Registry.Account.MonthCardGiftTaken = Noted.Yes;
                SaveUtil.saveMonthCardInfo();
            },
            [new(ItemKey.Coins, FreeCoins)],
            sourceInServerLog: "免费奖励"
        );
        EndDailyClaim(isPaid, free_get_btn, free_get_btn_alert_point);
    }

    public void month_card_1_get_btn_click(SceneObject? btn) => ClaimCard(cardIndex: 0);

    public void month_card_2_get_btn_click(SceneObject? btn) => ClaimCard(cardIndex: 1);

    /// <summary>Takes today's gold of the third month card, which costs one yuan.</summary>
    public void month_card_3_get_btn_click(SceneObject? btn = null) => ClaimCard(cardIndex: 2);

    private void ClaimCard(int cardIndex)
    {
        var card = Registry.Account.monthCards[cardIndex];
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

    private void EndDailyClaim(bool isPaid, Button key, SceneObject dot)
    {
        Announce.Toast(isPaid ? "领取成功" : "今日已领取");
        Offer(key, dot, isToClaim: false);
        if (isPaid)
            RenewOffersAndDots();
    }

    private void ShowCards()
    {
        var cards = Registry.Account.monthCards;
        foreach (var (i, (key, dot)) in CardKeys.Index())
        {
            Offer(key, dot, isToClaim: cards[i].IsOpen && cards[i].ClaimedToday == Noted.No);
            key.Refuses = !cards[i].IsOpen;
            if (cards[i].IsOpen)
                continue;
            key.Usable = true; // tells how to open it
            key.Text = "未激活";
        }
        ShowProgress(cards[0], month_card_1_pro_txt, month_card_1_day_txt);
        ShowProgress(cards[1], month_card_2_pro_txt, month_card_2_day_txt);
        month_card_3_title.Text = cards[2].IsOpen
            ? $"1元月卡（剩余{cards[2].DaysLeft(Registry.LastServerTime)}天）"
            : "1元月卡（累计充值1元激活）";
    }

    private static void ShowProgress(MonthCard card, Label charged, Label days)
    {
        charged.Object.Active = !card.IsOpen;
        days.Object.Active = card.IsOpen;
        charged.Text = $"当前: {card.YuanPaid}/{card.Price}";
        days.Text = $"已激活，剩余{card.DaysLeft(Registry.LastServerTime)}天";
    }

    /// <summary>A key that works while something waits behind it.</summary>
    private static void Offer(Button key, SceneObject dot, bool isToClaim)
    {
        key.Usable = dot.Active = isToClaim;
        key.Text = isToClaim ? "领取" : "已领取";
    }

    private void WireMonthCards()
    {
        free_get_btn.OnClick(free_get_btn_click);
        month_charge_btn.OnClick(tab_1_Click);
        month_card_1_get_btn.OnClick(month_card_1_get_btn_click);
        month_card_2_get_btn.OnClick(month_card_2_get_btn_click);
        month_card_3_get_btn.OnClick(month_card_3_get_btn_click);
    }
}
