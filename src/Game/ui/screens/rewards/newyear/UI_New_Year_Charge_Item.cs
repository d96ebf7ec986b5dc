namespace EmberWilds;

/// <summary>The row of an offer in the new-year event.</summary>
public sealed class UI_New_Year_Charge_Item : PaidGiftRow
{
    public NewYearChargeObj newYearChargeObj = null!;

    protected override LimitedOffer Gift => newYearChargeObj;
    protected override int Purchase => PurchaseKind.NewYear;
    protected override string FreeSource => "新年活动0元";

    public void init(NewYearChargeObj offer)
    {
        newYearChargeObj = offer;
        updateInfo();
    }

    public override void updateInfo()
    {
        ShowGift();
        buyBtnAlertPoint.Active = newYearChargeObj is { IsFree: true, IsSoldOut: false };
    }

    protected override void Remember() => Registry.ChosenNewYearOffer = this;

    protected override void NoteTaken()
    {
        newYearChargeObj.lastBuyCount--;
        SaveUtil.saveNewYearChargeAbout();
    }

    /// <summary>Writes the free gift to the server's log, unless the gift's gold has been logged already.</summary>
    protected override void TellTaken()
    {
        const int ForGameMoney = 1;
        var (type, last) = (newYearChargeObj.type, newYearChargeObj.Content[^1]);
        if (type != ForGameMoney || last.Key != ItemKey.Gold)
            MyHttpUtil.updateGoldLog(change: 0, $"{FreeSource}{type}");
    }
}
