using System.Globalization;
using Engine;
using static EmberWilds.MyGameGolbal;

namespace EmberWilds;

/// <summary>A gift of the new server's first week: free, and there again the next day, or with a purchase.</summary>
public sealed class UI_Day7_Charge_Item : Component
{
    private const int Places = 4,
        DaysOfWeek = 7;
    private const string Free = "c0";

    public Day7ShopObj day7ShopObj = null!;

    [Count(Places)]
    public Image[] item_rairty_arr,
        item_icon_arr;

    [Count(Places)]
    public Label[] item_count_arr,
        item_name_arr;
    public Button buyBtn;
    public Label buyBtnTxt;
    public SceneObject buyBtnAlertPoint;

    /// <summary>The mark of a gift that costs money.</summary>
    public SceneObject off_tip;
    public Label lastCountLabel,
        reset_time,
        price_txt,
        last_time;

    private Countdown? _countdown;

    private bool IsFree => day7ShopObj.charge_key == Free;
    private int Yuan => int.Parse(day7ShopObj.charge_key[1..], CultureInfo.InvariantCulture);

    public void init(Day7ShopObj gift)
    {
        day7ShopObj = gift;
        _countdown = IsFree ? null : new(last_time, "(活动剩余时间: {0})", "(活动剩余时间 01:00)");
        buyBtn.OnClick(clickBuyBtn);
        updateInfo();
    }

    public void updateInfo()
    {
        if (IsFree)
        {
            playerObj!.day7QuestListObj.Renew(day7ShopObj);
            last_time.Text = "";
        }
        off_tip.Active = price_txt.Object.Active = !IsFree;
        reset_time.Object.Active = IsFree;
        reset_time.Text = $"每日{day7ShopObj.baseData.reset_time}:00点重置";
        ShowContents(day7ShopObj.chargeRewardList);
        int left = day7ShopObj.can_buy_count - day7ShopObj.hasBuyCount;
        lastCountLabel.Text = LangUtil.getStr("剩余次数:{0}", $"{left}");
        buyBtn.Usable = left > 0;
        buyBtnTxt.Text = $"{Yuan}元";
        buyBtnAlertPoint.Active = false;
    }

    /// <summary>The first gift of a day is marked until it is taken.</summary>
    public void showBtnAlertPoint() => buyBtnAlertPoint.Active = day7ShopObj.hasBuyCount == 0;

    public void clickBuyBtn(SceneObject? btn)
    {
        if (!vGameingUIRoot!.MayOpenWindow)
            return;
        Audio_Util.Play("ui_click");
        if (IsFree)
            TakeFreeGift();
        else if (!day7ShopObj.IsSoldOut)
        {
            last_click_day7_charge_item_js = this;
            vGameingUIRoot.v_Charge_Sys_UI.chargeNow(Yuan, PurchaseKind.SevenDays, day7ShopObj.baseData.Key);
        }
    }

    protected override void Update() => _countdown?.Show(server_open_time.AddDays(DaysOfWeek));

    private void TakeFreeGift()
    {
        var contents = day7ShopObj.chargeRewardList.Select(item => new CollectObj(
            item.data_key,
            item.count,
            null,
            false
        ));
        if (!Claim.Pay(Claim.StateOf(0, 0, day7ShopObj.IsSoldOut), NoteTaken, contents, "新服活动0元奖励"))
            return;
        updateInfo();
        vGameingUIRoot!.v_Day_7_Sys.MarkAgain();
    }

    private void NoteTaken()
    {
        day7ShopObj.hasBuyCount++;
        SaveUtil.saveDay7ChargeAbout();
    }

    private void ShowContents(List<CollectObj> contents)
    {
        new RewardSlots(item_rairty_arr, item_icon_arr, item_count_arr) { ShowType = PreviewKind.Charge }.Show(
            contents
        );
        foreach (var (name, item) in item_name_arr.Zip(contents))
            ItemSlot.Name(name, item);
        price_txt.Text = $"[FFF92B]{contents[0].count}金币[-]\n+赠送价值[FFF92B]{day7ShopObj.price1}金币[-]物资";
    }
}
