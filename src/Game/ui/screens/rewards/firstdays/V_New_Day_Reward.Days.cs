/*
 * Draws and pays the daily gifts. Days count from 1 and arrays from 0, so each access uses day -
 * 1. ReadGifts must fill baseDataArr before a day is drawn or clicked, since GiftOf reads it;
 * Start does this, and opening the window then calls ShowDays. A click on a ready gift goes
 * through Claim.MarkAndGrant with Mark as its callback, and a success redraws that day alone.
 */
namespace EmberWilds;

// The seven gifts for a newcomer's first days, one for each day since the registration
public partial class V_New_Day_Reward
{
    private const int Days = 7;

    [Count(Days)]
    public Image[] day_item_rarity_arr,
        day_item_icon_arr;

    [Count(Days)]
    public Label[] day_item_count_arr,
        day_item_name_arr,
        day_item_title_arr;

    [Count(Days)]
    public SceneObject[] day_item_alert_point_arr,
        day_item_has_get_arr;

    public GDEDayRewardRootData[] baseDataArr = new GDEDayRewardRootData[Days];

    public void day_item_click_1(SceneObject? btn) => day_item_click(day: 1);

    public void day_item_click_2(SceneObject? btn) => day_item_click(day: 2);

    public void day_item_click_3(SceneObject? btn) => day_item_click(day: 3);

    public void day_item_click_4(SceneObject? btn) => day_item_click(day: 4);

    public void day_item_click_5(SceneObject? btn) => day_item_click(day: 5);

    public void day_item_click_6(SceneObject? btn) => day_item_click(day: 6);

    public void day_item_click_7(SceneObject? btn) => day_item_click(day: 7);

    public void day_item_click(int day)
    {
        var gift = GiftOf(day);
        var state = StateOf(day);
        // Only a ready gift gets past the first two cases; a gift for a later day is just
        // previewed.
        if (state == ClaimState.Claimed)
            Announce.Toast("该奖励已领取");
        else if (state == ClaimState.Unearned)
            ItemSlot.Preview(gift);
        else if (Claim.MarkAndGrant(state, () => Mark(day), [gift], sourceInServerLog: "七日签到"))
            ShowDay(day);
    }

    /// <summary>
    /// An entry other than 0 means taken: for day 3 this reads entry 2.
    /// </summary>
    private static ClaimState StateOf(int day) =>
        Claim.StateOf(
            Registry.PlayerDay,
            day,
            isClaimed: Registry.Account.NewcomerDayGiftsTaken[day - 1] != 0
        );

    private static void Mark(int day)
    {
        // The mark is saved in the same step, so a claimed day is stored as soon as it is set.
        Registry.Account.NewcomerDayGiftsTaken[day - 1] = 1;
        SaveUtil.saveNewDayRewardInfo();
    }

    private CollectObj GiftOf(int day) => Util.ToItemObj(baseDataArr[day - 1].reward1)!;

    private void ShowDays()
    {
        for (int day = 1; day <= Days; day++)
            ShowDay(day);
    }

    private void ShowDay(int day)
    {
        int i = day - 1;
        var gift = GiftOf(day);
        ItemSlot.Show(day_item_rarity_arr[i], day_item_icon_arr[i], day_item_count_arr[i], gift);
        ItemSlot.Name(day_item_name_arr[i], gift);
        var state = StateOf(day);
        day_item_alert_point_arr[i].Active = state == ClaimState.Ready;
        FreeGift.LetEnterTake(day_item_rarity_arr[i].Object.Get<Button>(), isFree: state == ClaimState.Ready);
        day_item_has_get_arr[i].Active = state == ClaimState.Claimed;

        var title = day_item_title_arr[i];
        // ShowDay runs again after a claim or a new day, so the old pulse is ended first.
        // Otherwise a claimed day's title would go on moving, or two chains would pull at one
        // title.
        HoldStill(title.Object);
        // On day 3 with days 1 and 2 taken, the titles are empty, empty, "今日可领", "明日可领", "第5日签到"
        // and so on. If day 1 was missed, it reads "第1日签到".
        title.Text =
            state == ClaimState.Claimed ? ""
            : day == Registry.PlayerDay ? "今日可领"
            : day == Registry.PlayerDay + 1 ? "明日可领"
            : $"第{day}日签到";
        if (day == Registry.PlayerDay + 1 && state != ClaimState.Claimed)
            Pulse(title.Object);
    }

    private void ReadGifts()
    {
        for (int day = 1; day <= Days; day++)
            baseDataArr[day - 1] = GdeRootUtil.Needed<GDEDayRewardRootData>("new_day_reward_" + day);
    }

    private void WireDays()
    {
        // The handlers stand in the order of the days, as ShowDay uses the first image for day 1.
        day_item_rarity_arr.OnClick(
            day_item_click_1,
            day_item_click_2,
            day_item_click_3,
            day_item_click_4,
            day_item_click_5,
            day_item_click_6,
            day_item_click_7
        );
    }
}
