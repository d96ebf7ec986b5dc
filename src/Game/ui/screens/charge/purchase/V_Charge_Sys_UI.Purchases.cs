using System.Text.Json;
using System.Text.Json.Nodes;

namespace EmberWilds;

public partial class V_Charge_Sys_UI
{
    private const float PaymentSeconds = 3,
        RecheckSeconds = 12,
        SecondsPerRecheckedOrder = 0.1f;

    /// <summary>The longest time for which a payment holds up the next one.</summary>
    private const float PatienceSeconds = 30;

    private float _paysUntil;

    /// <summary>Number of the last question to the server about an earlier order. Answers to older questions don't continue a purchase.</summary>
    private int _asked;

    private ShownOffer? _shown;

    private Front_Time front_Time => World.Scenes.Find("server_clock")!.Get<Front_Time>();

    /// <summary>Begins a purchase for real money.</summary>
    /// <param name="kind">A <see cref="PurchaseKind"/>.</param>
    /// <param name="detail">Which of several things of this kind is bought; "" for a kind with only one thing.</param>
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

    /// <summary>
    /// Asks the server about an earlier order before the player pays again: it may be paid, but not confirmed yet.
    /// </summary>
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

    public void PayWithVouchers(int yuan, int kind, string detail) => chargeByOhter105(yuan, kind, detail);

    /// <summary>Returns the offer as it was when the player tapped the price.</summary>
    private string TakeShown(int yuan, int kind, string detail)
    {
        var shown = _shown ?? ShownOffer.Now(yuan, kind, detail);
        _shown = null;
        return shown.ToString();
    }

    /// <summary>
    /// Begins a payment on the platform. The order is kept before anything is sent, so that the player gets the goods
    /// even if the game ends meanwhile.
    /// </summary>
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

    /// <summary>There is no check of the age yet: everybody passes.</summary>
    public bool checkAge18About() => true;
}
