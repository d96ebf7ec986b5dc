/*
 * Draws one gift, free or paid, and keeps its purchase count. init stores the gift, decides
 * whether a countdown is needed and calls updateInfo, which can be called again to redraw the same
 * gift. The overrides tell the base row which gift it sells and what to save and refresh once it
 * is taken.
 */
namespace EmberWilds;

/// <summary>A gift in the first week of the event for new servers.</summary>
public sealed class UI_Day7_Charge_Item : PaidGiftRow
{
    private const int DaysOfWeek = 7;

    public Day7ShopObj day7ShopObj = null!;

    [Count(4)]
    public Label[] item_name_arr;

    /// <summary>The mark of a gift that costs real money.</summary>
    public SceneObject off_tip;
    public Label reset_time,
        price_txt,
        last_time;

    private Countdown? _countdown;

    protected override LimitedOffer Gift => day7ShopObj;
    protected override int Purchase => PurchaseKind.SevenDays;
    protected override string FreeSource => "新服活动0元奖励";

    public void init(Day7ShopObj gift)
    {
        day7ShopObj = gift;
        // Only a paid gift counts down. For a free one this stays null, so Update leaves alone the
        // text that updateInfo empties.
        _countdown = gift.IsFree
            ? null
            : new(last_time, "（活动剩余时间: {0}）", over: "（活动剩余时间 01:00）");
        updateInfo();
    }

    public override void updateInfo()
    {
        bool isFree = day7ShopObj.IsFree;
        if (isFree)
        {
            // Renewed before anything is drawn, so that the state shown below is the one after the
            // renewal.
            Registry.Player.NewServerEvent.Renew(day7ShopObj);
            last_time.Text = "";
        }
        off_tip.Active = price_txt.Object.Active = !isFree;
        reset_time.Object.Active = isFree;
        reset_time.Text = $"每日{day7ShopObj.Record.reset_time}:00点重置";
        price_txt.Text =
            $"[FFF92B]{day7ShopObj.Content[0].count}金币[-]\n+赠送价值[FFF92B]{day7ShopObj.UsualPrice}金币[-]物资";
        ShowGift();
        // Zip stops at the shorter side: with two items in the gift, only the first two of the
        // four labels are written.
        foreach (var (name, item) in item_name_arr.Zip(day7ShopObj.Content))
            ItemSlot.Name(name, item);
    }

    /// <summary>
    /// Lit while the gift has never been bought. The day's list calls this for its first gift only.
    /// </summary>
    public void showBtnAlertPoint() => buyBtnAlertPoint.Active = day7ShopObj.TimesBought == 0;

    /// <summary>
    /// Counts to seven days after the server's first day, the same moment at which the window's
    /// first week ends.
    /// </summary>
    protected override void Update() => _countdown?.Show(Registry.ServerFirstDay.AddDays(DaysOfWeek));

    protected override void Remember() => Registry.ChosenFirstWeekOffer = this;

    protected override void NoteTaken()
    {
        // The count is raised before saving, so the saved state includes this purchase.
        day7ShopObj.TimesBought++;
        SaveUtil.saveDay7ChargeAbout();
    }

    protected override void TellTaken() => Registry.Hud.NewServerWindow.RefreshDots();
}
