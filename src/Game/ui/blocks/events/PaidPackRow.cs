using System.Globalization;

namespace EmberWilds;

/// <summary>A gift of a server's event that is paid for, and then taken: once for each purchase, up to a limit.</summary>
public abstract class PaidPackRow : EventGiftRow
{
    private const string Praise = "[FFFA58]超值~\n强烈推荐购买![-]";

    /// <summary>The key that pays comes up under the finger that has just taken a gift.</summary>
    private const float SecondsAfterClaim = 0.6f;

    protected PaidPack pack = null!;
    private float _paysFrom;

    protected sealed override ServerReward Gift => pack.data;

    protected sealed override ClaimState State =>
        pack.CanReceive() ? ClaimState.Ready
        : pack.CanCharge() ? ClaimState.Going
        : ClaimState.Locked;

    /// <summary>A <see cref="PurchaseKind"/>.</summary>
    protected abstract int Purchase { get; }

    protected void Show(PaidPack offer)
    {
        pack = offer;
        ui_recharge_btn!.OnClick(ui_recharge_click);
        UpdateUI();
    }

    protected sealed override void ShowWords()
    {
        gift_lbl_des.Text = LangUtil.getStr(Praise);
        gift_part_in.Text = LangUtil.getStr("可参与次数:{0}", $"{pack.data.maxCount - pack.receivedTimes}");
        ui_recharge_btn!.Text = LangUtil.getStr("{0}元", pack.data.charge);
    }

    public void ui_recharge_click(SceneObject? btn)
    {
        int yuan = int.Parse(pack.data.charge, CultureInfo.InvariantCulture);
        if (Clock.RealNow >= _paysFrom)
            MyGameGolbal.vGameingUIRoot!.v_Charge_Sys_UI.chargeNow(yuan, Purchase, "");
    }

    protected override void MarkTaken()
    {
        LogPurchase(Source);
        pack.receivedTimes++;
        _paysFrom = Clock.RealNow + SecondsAfterClaim;
    }
}
