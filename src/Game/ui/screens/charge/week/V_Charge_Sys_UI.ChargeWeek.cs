namespace EmberWilds;

// A road of five days on which the player charges, with a prize on each and one at its end, and two gifts a day for everybody
public partial class V_Charge_Sys_UI
{
    /// <summary>On so many days he must spend enough to get the prize at the end of the road.</summary>
    private const int PurchaseDaysForPrize = 5;

    private const int YuanOfADay = 35;

    /// <summary>The hour from which on one of the day's two free gifts can be taken.</summary>
    private const int NoonGiftHour = 13,
        EveningGiftHour = 20;

    public Label join_charge_title;

    /// <summary>How long this week's road still lasts.</summary>
    public Label join_charge_cd_txt;

    public Bar join_charge_pro;

    /// <summary>How much of the road is lit by days that have counted.</summary>
    public float[] join_charge_pro_rate_arr = [0, 0.055f, 0.258f, 0.463f, 0.667f, 1];

    [Count(PurchaseDaysForPrize)]
    public SceneObject[] join_charge_item_day_arr,
        join_charge_has_get_arr,
        join_charge_item_alert_point_arr;

    [Count(PurchaseDaysForPrize)]
    public Image[] join_charge_item_rarity_arr,
        join_charge_item_icon_arr;

    [Count(PurchaseDaysForPrize)]
    public Label[] join_charge_item_count_arr;
    public SceneObject join_charge_last_item,
        join_charge_last_item_alert_point,
        join_charge_last_item_has_get;
    public Image join_charge_last_item_icon;
    public Label join_charge_last_item_count;
    public Button join_charge_free_get_btn_1,
        join_charge_free_get_btn_2;
    public SceneObject join_charge_free_get_btn_1_alert_point,
        join_charge_free_get_btn_2_alert_point;

    /// <summary>The prize at the end of this week's road.</summary>
    public CollectObj join_charge_last_collectObj = null!;

    public void openTabBg5()
    {
        MyHttpUtil.getServerTime();
        ShowTab(WeekTab);
        _secondsToNextTick = 0;
        Registry.Account.EndFinishedPurchaseWeek();
        checkJoinFreeRefresh();
        ForgetYesterday();
        join_charge_last_collectObj = Prize(
            Registry.Account.join_charge_last_day_reward[ChargeWeek.RewardAt(Registry.PlayerDay)]
        );
        ShowFreeGifts();
        ShowLastPrize();
        for (int day = 0; day < PurchaseDaysForPrize; day++)
            ShowPrize(day);
        join_charge_pro.Value = join_charge_pro_rate_arr[
            Math.Min(Registry.Account.DaysOfEnoughSpending, PurchaseDaysForPrize)
        ];
        join_charge_title.Text = RoadText();
    }

    /// <summary>Shows the tab of the road on which purchases on five days bring prizes.</summary>
    public void OpenWeekTab() => openTabBg5();

    /// <summary>Each gift opens once a day, at its hour, and waits until it is taken.</summary>
    public void checkJoinFreeRefresh()
    {
        if (
            Registry.Account.FirstDailyGiftOpenedOn < Registry.PlayerDay
            && Registry.LastServerTime.Hour >= NoonGiftHour
        )
        {
            (Registry.Account.FirstDailyGiftTaken, Registry.Account.FirstDailyGiftOpenedOn) = (
                0,
                Registry.PlayerDay
            );
            SaveUtil.saveJoinChargeAbout();
        }
        if (
            Registry.Account.SecondDailyGiftOpenedOn < Registry.PlayerDay
            && Registry.LastServerTime.Hour >= EveningGiftHour
        )
        {
            (Registry.Account.SecondDailyGiftTaken, Registry.Account.SecondDailyGiftOpenedOn) = (
                0,
                Registry.PlayerDay
            );
            SaveUtil.saveJoinChargeAbout();
        }
    }

    /// <summary>Takes the free gift of noon.</summary>
    public void join_charge_free_get_btn_1_click(SceneObject? btn = null) =>
        TakeFreeGift(
            ref Registry.Account.FirstDailyGiftTaken,
            Registry.Account.FirstDailyGiftOpenedOn,
            NoonGiftHour,
            ("充值界面免费硬币", new(ItemKey.Coins, FreeCoins)),
            (PlayerItemListObj.NotInServerLog, new(ItemKey.RifleBullets, 200))
        );

    public void join_charge_free_get_btn_2_click(SceneObject? btn) =>
        TakeFreeGift(
            ref Registry.Account.SecondDailyGiftTaken,
            Registry.Account.SecondDailyGiftOpenedOn,
            EveningGiftHour,
            ("充值界面连充", new(ItemKey.Coins, FreeCoins)),
            ("充值界面连充", new(ItemKey.GreenAttackGem, 5))
        );

    public void join_charge_item_1_Click(SceneObject? btn) => join_charge_item_click(dayIndex: 0);

    public void join_charge_item_2_Click(SceneObject? btn) => join_charge_item_click(dayIndex: 1);

    public void join_charge_item_3_Click(SceneObject? btn) => join_charge_item_click(dayIndex: 2);

    public void join_charge_item_4_Click(SceneObject? btn) => join_charge_item_click(dayIndex: 3);

    public void join_charge_item_5_Click(SceneObject? btn) => join_charge_item_click(dayIndex: 4);

    /// <param name="dayIndex">The day on the road, from 0.</param>
    public void join_charge_item_click(int dayIndex)
    {
        string[] taken = Registry.Account.PurchaseDaysTaken;
        bool isPaid = TakePrize(
            Prize(Registry.Account.join_charge_5_day_reward[dayIndex]),
            isReached: dayIndex < Registry.Account.DaysOfEnoughSpending,
            isTaken: taken[dayIndex] != Noted.No,
            () => taken[dayIndex] = Noted.Yes
        );
        if (!isPaid)
            return;
        ShowPrize(dayIndex);
        Cheer.Flash(join_charge_item_icon_arr[dayIndex]);
    }

    /// <summary>Takes the prize at the end of the road.</summary>
    public void last_item_Click(SceneObject? btn = null)
    {
        bool isPaid = TakePrize(
            join_charge_last_collectObj,
            isReached: Registry.Account.DaysOfEnoughSpending >= PurchaseDaysForPrize,
            isTaken: Registry.Account.PurchaseWeekPrizeTaken == 1,
            () => Registry.Account.PurchaseWeekPrizeTaken = 1
        );
        if (!isPaid)
            return;
        ShowLastPrize();
        Cheer.Flash(join_charge_last_item_icon);
    }

    private static CollectObj Prize(string key) => new(key, 1);

    /// <summary>A prize that is still ahead explains itself.</summary>
    private bool TakePrize(CollectObj prize, bool isReached, bool isTaken, Action mark)
    {
        if (!isReached)
        {
            ItemSlot.Preview(prize, PreviewKind.RewardOnTop);
            return false;
        }
        bool isPaid = Claim.MarkAndGrant(
            Claim.StateOf(isReached: true, isClaimed: isTaken),
            () =>
            {
                mark();
                SaveUtil.saveJoinChargeAbout();
            },
            [prize],
            sourceInServerLog: "连充有奖"
        );
        if (isPaid)
            RenewOffersAndDots();
        else
            Announce.Toast("该奖励已领取", seconds: 1);
        return isPaid;
    }

    private void TakeFreeGift(
        ref int taken,
        int dayOpened,
        int hour,
        params (string Source, CollectObj Item)[] contents
    )
    {
        if (taken != 0)
        {
            Announce.Toast(
                dayOpened < Registry.PlayerDay ? $"请稍作等待，{hour}:00可领取" : "今日已领取",
                seconds: 1
            );
            return;
        }
        taken = 1;
        Claim.MarkAndGrant(stateNow: ClaimState.Ready, SaveUtil.saveJoinChargeAbout, contents);
        ShowFreeGifts();
        RenewOffersAndDots();
    }

    /// <summary>What was charged on another day no longer counts towards today's stage.</summary>
    private static void ForgetYesterday()
    {
        if (
            Registry.Account.LastDayOfEnoughSpending != Registry.PlayerDay
            && Registry.Account.TodayHasEnoughSpending != 0
        )
        {
            Registry.Account.TodayHasEnoughSpending = 0;
            SaveUtil.saveJoinChargeAbout();
        }
        if (Registry.Account.SpendingDay != Registry.PlayerDay)
        {
            (Registry.Account.SpendingDay, Registry.Account.YuanOfSpendingDay) = (Registry.PlayerDay, 0);
            SaveUtil.saveChargeAbout();
        }
    }

    private void ShowFreeGifts()
    {
        ShowFreeGift(
            join_charge_free_get_btn_1,
            join_charge_free_get_btn_1_alert_point,
            waits: Registry.Account.FirstDailyGiftTaken == 0,
            Registry.Account.FirstDailyGiftOpenedOn,
            NoonGiftHour
        );
        ShowFreeGift(
            join_charge_free_get_btn_2,
            join_charge_free_get_btn_2_alert_point,
            waits: Registry.Account.SecondDailyGiftTaken == 0,
            Registry.Account.SecondDailyGiftOpenedOn,
            EveningGiftHour
        );
    }

    /// <summary>The key of a gift that is still to come names its hour, and stays alive to explain it.</summary>
    private static void ShowFreeGift(Button key, SceneObject dot, bool waits, int dayOpened, int hour)
    {
        bool isStillToCome = !waits && dayOpened < Registry.PlayerDay;
        dot.Active = waits;
        key.Usable = waits || isStillToCome;
        key.Refuses = isStillToCome;
        key.Text =
            waits ? "领取"
            : isStillToCome ? $"{hour}:00"
            : "已领取";
    }

    private void ShowPrize(int day)
    {
        bool isTaken = Registry.Account.PurchaseDaysTaken[day] == Noted.Yes;
        ItemSlot.Show(
            join_charge_item_rarity_arr[day],
            join_charge_item_icon_arr[day],
            join_charge_item_count_arr[day],
            Prize(Registry.Account.join_charge_5_day_reward[day])
        );
        join_charge_item_day_arr[day].Active = !isTaken;
        join_charge_has_get_arr[day].Active = isTaken;
        join_charge_item_alert_point_arr[day].Active = !isTaken && day < Registry.Account.DaysOfEnoughSpending;
    }

    private void ShowLastPrize()
    {
        bool isTaken = Registry.Account.PurchaseWeekPrizeTaken == 1;
        join_charge_last_item_icon.Art = ItemPictures.Icon(join_charge_last_collectObj);
        join_charge_last_item_count.Text = ItemSlot.Times(join_charge_last_collectObj.count);
        join_charge_last_item_has_get.Active = isTaken;
        join_charge_last_item_alert_point.Active =
            !isTaken && Registry.Account.DaysOfEnoughSpending >= PurchaseDaysForPrize;
    }

    private static string RoadText()
    {
        if (Registry.Account.DaysOfEnoughSpending >= PurchaseDaysForPrize)
            return "[85FFF5]恭喜你已完成本次连充活动！请等待下轮活动！[-]";
        bool isReached = Registry.Account.TodayHasEnoughSpending == 1;
        int charged = Math.Min(Registry.Account.YuanOfSpendingDay, YuanOfADay),
            day = Registry.Account.DaysOfEnoughSpending + (isReached ? 0 : 1);
        return $"[85FFF5]今日已充值[-][36FF48][u]{charged}元[/u][-][85FFF5]，再充值[-][36FF48]{YuanOfADay - charged}元[-]"
            + $"[85FFF5]即可领取第{day}{(isReached ? "天奖励（已达成）[-]" : "天奖励[-]")}";
    }

    private void WireChargeWeek()
    {
        join_charge_item_rarity_arr.OnClick(
            join_charge_item_1_Click,
            join_charge_item_2_Click,
            join_charge_item_3_Click,
            join_charge_item_4_Click,
            join_charge_item_5_Click
        );
        join_charge_last_item.OnClick(last_item_Click);
        join_charge_free_get_btn_1.OnClick(join_charge_free_get_btn_1_click);
        join_charge_free_get_btn_2.OnClick(join_charge_free_get_btn_2_click);
    }
}
