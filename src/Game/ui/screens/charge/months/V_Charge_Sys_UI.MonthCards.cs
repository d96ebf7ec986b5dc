/*
 * Shows the three month cards and the free daily gift. openTabBg2 first lets expired cards close
 * and a new day begin, then draws each button from the account's state. Offer sets the look of a
 * daily claim, both here and after a claim has ended.
 */
namespace EmberWilds;

// A month card brings gold each day
public partial class V_Charge_Sys_UI
{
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

    /// <summary>
    /// Place i belongs to monthCards[i]; ShowCards and ClaimCard both rely on that order.
    /// </summary>
    private (Button Key, SceneObject Dot)[] CardKeys =>
        [
            (month_card_1_get_btn, month_card_1_get_btn_alert_point),
            (month_card_2_get_btn, month_card_2_get_btn_alert_point),
            (month_card_3_get_btn, month_card_3_get_btn_alert_point),
        ];

    public void openTabBg2()
    {
        // Must run before anything is drawn, or the buttons would show yesterday's claims and
        // cards that have run out.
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

    public void OpenMonthTab() => openTabBg2();

    private void ShowCards()
    {
        var cards = Registry.Account.monthCards;
        foreach (var (i, (key, dot)) in CardKeys.Index())
        {
            // For a closed card this yields a disabled key that reads as already taken, which the
            // lines after the continue replace.
            Offer(key, dot, isToClaim: cards[i].IsOpen && cards[i].ClaimedToday == Noted.No);
            key.Refuses = !cards[i].IsOpen;
            if (cards[i].IsOpen)
                continue;
            // The key stays usable although there is nothing to claim, because ClaimCard answers
            // for a closed card with the sum that opens it.
            key.Usable = true;
            key.Text = "未激活";
        }
        ShowProgress(cards[0], month_card_1_pro_txt, month_card_1_day_txt);
        ShowProgress(cards[1], month_card_2_pro_txt, month_card_2_day_txt);
        // The third card has a single label, which gives either the days left or the condition for
        // opening it.
        month_card_3_title.Text = cards[2].IsOpen
            ? $"1元月卡（剩余{cards[2].DaysLeft(Registry.LastServerTime)}天）"
            : "1元月卡（累计充值1元激活）";
    }

    /// <summary>
    /// Writes both labels but shows one: the sum paid so far, such as 12/30, while the card is
    /// closed, and the days left once it is open.
    /// </summary>
    private static void ShowProgress(MonthCard card, Label charged, Label days)
    {
        charged.Object.Active = !card.IsOpen;
        days.Object.Active = card.IsOpen;
        charged.Text = $"当前: {card.YuanPaid}/{card.Price}";
        days.Text = $"已激活，剩余{card.DaysLeft(Registry.LastServerTime)}天";
    }

    /// <summary>
    /// The key and its dot go together: both are on only while there is something to claim.
    /// </summary>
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
