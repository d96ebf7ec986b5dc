using System.Globalization;

namespace EmberWilds;

/// <summary>A gift of a server's event that is paid for, and then taken: once for each purchase, up to a limit.</summary>
public abstract class PaidPackRow : EventGiftRow
{
    private const string Praise = "[FFFA58]超值~\n强烈推荐购买！[-]";

    /// <summary>The key that pays comes up under the finger that has just taken a gift.</summary>
    private const float SecondsAfterClaim = 0.6f;

    private PaidPack _pack = null!;
    private float _paysFrom;

    protected sealed override ServerReward Gift => _pack.data;

    protected sealed override ClaimState State =>
        _pack.CanReceive() ? ClaimState.Ready
        : _pack.CanCharge() ? ClaimState.Going
        : ClaimState.Locked;

    /// <summary>A <see cref="PurchaseKind"/>.</summary>
    protected abstract int Purchase { get; }

    protected abstract void Save();

    public void init(PaidPack offer)
    {
        _pack = offer;
        ui_recharge_btn!.OnClick(ui_recharge_click);
        UpdateUI();
    }

    protected sealed override void ShowWords()
    {
        gift_lbl_des.Text = LangUtil.getStr(Praise);
        gift_part_in.Text = LangUtil.getStr("可参与次数:{0}", $"{_pack.data.maxCount - _pack.receivedTimes}");
        ui_recharge_btn!.Text = LangUtil.getStr("{0}元", _pack.data.charge);
    }

    public void ui_recharge_click(SceneObject? btn)
    {
        int yuan = int.Parse(_pack.data.charge, CultureInfo.InvariantCulture);
        if (Clock.RealNow >= _paysFrom)
            Registry.vGameingUIRoot!.v_Charge_Sys_UI.chargeNow(yuan, Purchase, "");
    }

    protected sealed override void MarkTaken()
    {
        LogPurchase(Source);
        _pack.receivedTimes++;
        Save();
        _paysFrom = Clock.RealNow + SecondsAfterClaim;
    }
}
