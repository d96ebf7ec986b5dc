using System.Text.Json;
using System.Text.Json.Nodes;

namespace EmberWilds;

// The way of a purchase: vouchers or the platform, the order that outlives the game, and the server's word that it is paid
public partial class V_Charge_Sys_UI
{
    private const float PaymentSeconds = 3,
        RecheckSeconds = 12,
        SecondsPerRecheckedOrder = 0.1f;

    /// <summary>A platform that hasn't answered by then never will.</summary>
    private const float PatienceSeconds = 30;

    private float _paysUntil;

    /// <summary>How often the server was asked about an earlier order before a new one.</summary>
    private int _asked;

    /// <summary>What was on show when the player tapped the price that is being paid now.</summary>
    private ShownOffer? _shown;

    private Front_Time front_Time => World.Scenes.Find("server_clock")!.Get<Front_Time>();

    /// <summary>Every key that sells something for real money ends here.</summary>
    /// <param name="yuan">The price.</param>
    /// <param name="kind">A <see cref="PurchaseKind"/>.</param>
    /// <param name="detail">Its detail, where the kind has one.</param>
    public void chargeNow(int yuan, int kind, string detail = "")
    {
        if (!PurchasePrices.Admit(kind, detail, yuan))
        {
            Log.Warn($"nothing of kind {kind} \"{detail}\" costs {yuan}");
            return;
        }
        if (Clock.RealNow < _paysUntil)
        {
            Announce.Toast("支付处理中，请稍候", seconds: 1);
            return;
        }
        _shown = ShownOffer.Now(yuan, kind, detail);
        if (PurchaseKind.IsLimited(kind) && SaveUtil.FindOrder(yuan, kind, detail) is { } earlier)
            AskBeforePayingAgain(earlier, () => Order(yuan, kind, detail));
        else
            Order(yuan, kind, detail);
    }

    /// <summary>The earlier order may be paid, and only the server's word of it still missing. After hasty taps only the last answer leads on.</summary>
    private void AskBeforePayingAgain(string[] earlier, Action order)
    {
        int question = ++_asked;
        Registry.Hud.showUiLoadingAnim(PaymentSeconds);
        MyHttpUtil.AskAboutOrder(
            earlier,
            (answer, fields) =>
            {
                getChargeOverSucc(answer, fields);
                if (!answer.IsOn("ok") && question == _asked)
                    order();
            },
            ErrorLine.NoConnection
        );
    }

    private void Order(int yuan, int kind, string detail)
    {
        if (Registry.Player.Bag.getItemCount(ItemKey.ChargeVoucher) >= yuan)
            Registry.Hud.openChoose(ChooseKind.Vouchers, yuan, kind, detail);
        else
            Registry.Hud.Confirm(ConfirmKind.Pay, yuan, kind, detail);
    }

    /// <summary>Pays with vouchers: one for each yuan.</summary>
    public void chargeByOhter105(int yuan, int kind, string detail)
    {
        int held = Registry.Player.Bag.getItemCount(ItemKey.ChargeVoucher);
        if (yuan > 0 && held < yuan)
        {
            MyHttpUtil.updateGoldLog(change: 0, $"购买异常，充值需要代币{yuan}实际代币{held}#{kind}#{detail}");
            return;
        }
        var record = new JsonObject
        {
            ["func"] = kind,
            ["sub_func"] = detail,
            ["price"] = yuan,
            ["orderNo"] = ItemKey.ChargeVoucher,
            ["shown"] = TakeShown(yuan, kind, detail),
        };
        SaveUtil.AllOrNothing(() =>
        {
            Registry.Player.Bag.Spend(ItemKey.ChargeVoucher, yuan);
            chargeSuccess(JsonSerializer.SerializeToElement(record), byVouchers: true);
        });
    }

    /// <inheritdoc cref="chargeByOhter105"/>
    public void PayWithVouchers(int yuan, int kind, string detail) => chargeByOhter105(yuan, kind, detail);

    /// <summary>Questions may have come between the tap and the payment, and midnight too.</summary>
    private string TakeShown(int yuan, int kind, string detail)
    {
        var shown = _shown ?? ShownOffer.Now(yuan, kind, detail);
        _shown = null;
        return shown.ToString();
    }

    /// <summary>The order is kept before anything is sent, so that it is paid out even if the game ends meanwhile.</summary>
    public void startSDKPay(GDEChargeRootData chargeRoot, int kind, string detail)
    {
        if (!checkAge18About())
            return;
        Registry.Hud.showUiLoadingAnim(PaymentSeconds);
        var order = new PaymentOrder(PaymentOrder.NewId(), chargeRoot, kind, detail);
        SaveUtil.addChargeOrderId(
            order.Id,
            $"{order.Yuan}",
            kind,
            detail,
            TakeShown(order.Yuan, kind, detail)
        );
        MyHttpUtil.saveChargeOrder(order.Id, OrderStatus.Begun, chargeRoot, kind, detail);
        _paysUntil = Clock.RealNow + PatienceSeconds;
        VornSdk.Instance.ExecuteSDK("Pay", order.Written());
    }

    /// <summary>The platform says that he has paid: asks the server about his newest order.</summary>
    public void HearOfPayment()
    {
        _paysUntil = 0;
        // The newest order stands first, and is asked about next
        MyHttpUtil.chargeCheckOrderIdx = 0;
        checkChargeOver();
    }

    /// <summary>The order stays open for a day: some payments are only late.</summary>
    public void TellUnpaid(string reason)
    {
        _paysUntil = 0;
        Registry.Hud.hideUiLoadingAnim();
        Registry.Hud.showErrTxt(reason != "" ? reason : "支付未完成，没有购买任何物品", seconds: 3);
    }

    /// <summary>The age gate before an order. So far it lets everybody pass.</summary>
    public bool checkAge18About() => true;

    /// <summary>Asks the server about the next purchase while a paying window is open.</summary>
    public void checkChargeOver()
    {
        if (IsPayingWindowOpen())
            MyHttpUtil.getChargeOver(getChargeOverSucc);
    }

    private bool IsPayingWindowOpen()
    {
        var firstCharge = Registry.Hud.PackAndSaleWindows;
        ReadOnlySpan<SceneObject?> windows =
        [
            uiChargeMain,
            Registry.Hud.NewServerWindow.day_7_main,
            Registry.Hud.ThemeDaysWindow.two_day_main,
            firstCharge.pet_first_charge_main,
            firstCharge.first_charge_Main,
            firstCharge.first_charge_Main_2,
            firstCharge.eq_group_charge_main,
            firstCharge.sp_sell_main,
            Registry.Hud.SeasonPassWindow.buy_pass_main,
            Registry.VendingMachineWindow?.autoSell_main,
            Registry.Hud.HolidayWindow.holiday_main,
            Registry.Hud.NewYearWindow.new_year_quest_main,
        ];
        foreach (var window in windows)
            if (window is { Active: true })
                return true;
        return false;
    }

    /// <summary>Two questions about one order can be on their way at once; the first answer pays it out.</summary>
    /// <param name="keptOrder">The order as <see cref="SaveUtil.addChargeOrderId"/> has kept it.</param>
    public void getChargeOverSucc(JsonElement reply, string[] keptOrder)
    {
        bool isPaid = reply.IsOn("ok");
        string order = keptOrder[SaveUtil.IdInOrder];
        if (isPaid && (reply.Text("orderNo") != order || !SaveUtil.IsChargeOrderOpen(order)))
            return;
        if (isPaid)
        {
            var record = new JsonObject
            {
                ["orderNo"] = order,
                ["price"] = keptOrder[2],
                ["func"] = keptOrder[3],
                ["sub_func"] = keptOrder[4],
                ["shown"] = keptOrder.ElementAtOrDefault(5) ?? "",
            };
            chargeSuccess(JsonSerializer.SerializeToElement(record), byVouchers: false);
        }
        Registry.Hud.hideUiLoadingAnim();
    }

    /// <summary>Asks about the newest order at once; the others follow in their turn.</summary>
    public void reChargeOrderBtnClick(SceneObject? btn)
    {
        Announce.Toast("自助补单检查中", seconds: 0.5f);
        int orders = SaveUtil.getAllChargeOrderId().Split('|', StringSplitOptions.RemoveEmptyEntries).Length;
        if (orders == 0)
            return;
        // The newest order stands first, and is asked about next
        MyHttpUtil.chargeCheckOrderIdx = 0;
        front_Time.chargeCheckTip = SecondsPerRecheckedOrder;
        Registry.Hud.showUiLoadingAnim(RecheckSeconds);
        Timeline.Plan(
            (orders + 1) * SecondsPerRecheckedOrder,
            () =>
            {
                // seconds; from then on Front_Time asks at its usual pace
                front_Time.chargeCheckTip = 1;
                Registry.Hud.hideUiLoadingAnim();
            },
            ignoreTimeScale: true
        );
    }
}
