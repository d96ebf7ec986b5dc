namespace EmberWilds;

/// <summary>A row with a gift that the player buys with real money and then takes, up to a limit.</summary>
public abstract class PaidPackRow : EventGiftRow
{
    private const string Praise = "[FFFA58]超值~\n强烈推荐购买！[-]";

    /// <summary>
    /// The purchase button appears under the finger that has just taken a gift. It ignores taps for this long, so that
    /// a second tap doesn't start another purchase.
    /// </summary>
    private const float SecondsAfterClaim = 0.6f;

    public Image gift_parcel;

    private PaidPack _pack = null!;
    private bool _isPraised;
    private float _paysFrom;

    protected sealed override ServerReward Gift => _pack.data;

    protected sealed override ClaimState State =>
        _pack.CanReceive() ? ClaimState.Ready
        : _pack.CanCharge() ? ClaimState.Unearned
        : ClaimState.Locked;

    /// <summary>The <see cref="PurchaseKind"/> that pays for this gift.</summary>
    protected abstract int Purchase { get; }

    protected abstract void Save();

    /// <param name="praisedAmong">All gifts that are on offer; only the dearest is praised.</param>
    public void init(PaidPack offer, IEnumerable<PaidPack> praisedAmong)
    {
        (_pack, _isPraised) = (offer, offer == praisedAmong.MaxBy(pack => pack.Yuan));
        ui_recharge_btn!.OnClick(ui_recharge_click);
        UpdateUI();
    }

    protected sealed override void ShowWords()
    {
        gift_lbl_des.Text = _isPraised ? LangUtil.getStr(Praise) : "";
        gift_parcel.Art = _pack.Yuan switch
        {
            < 20 => "charge#parcel_1",
            < 100 => "charge#parcel_2",
            _ => "charge#parcel_3",
        };
        gift_part_in.Text = LangUtil.getStr("可参与次数:{0}", $"{_pack.data.maxCount - _pack.TakenGifts}");
        ui_recharge_btn!.Text = LangUtil.getStr("{0}元", _pack.data.charge);
    }

    public void ui_recharge_click(SceneObject? btn)
    {
        if (Clock.RealNow >= _paysFrom)
            Registry.Hud.PurchaseWindow.chargeNow(_pack.Yuan, Purchase);
    }

    protected sealed override void MarkTaken()
    {
        LogPurchase(Source);
        _pack.TakenGifts++;
        Save();
        _paysFrom = Clock.RealNow + SecondsAfterClaim;
    }
}
